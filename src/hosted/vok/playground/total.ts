import type { ActivityRecord } from '@/hosted/questions';
import { afterWatchingKinds, beforeWatchingKinds, type Kinds, kindOf, whileWatchingKinds } from '../questions';
import type { VideoPart } from '../records';
import { LessonStage, type LessonStageId } from './stages';

/** What was answered in each stage, by the question's place. */
export type Answers = Partial<Record<LessonStageId, readonly unknown[]>>;

/** A question with broken content brings no points, and doesn't take the lesson away. */
function pointsFor(kinds: Kinds, question: ActivityRecord, answer: unknown): number {
  try {
    return kindOf(kinds, question)?.judge(question, answer).points ?? 0;
  } catch {
    return 0;
  }
}

const pointsOf = (kinds: Kinds, questions: readonly ActivityRecord[] = [], answers: readonly unknown[] = []): number =>
  questions.reduce((sum, question, index) => sum + pointsFor(kinds, question, answers[index]), 0);

/** Points of a whole lesson: the questions around its film count. */
export const totalOf = ([before, , during, after]: VideoPart, answers: Answers): number =>
  pointsOf(beforeWatchingKinds, before?.data, answers[LessonStage.beforeWatching]) +
  pointsOf(whileWatchingKinds, during?.data, answers[LessonStage.whileWatching]) +
  pointsOf(afterWatchingKinds, after?.data, answers[LessonStage.afterWatching]);
