import type { ActivityRecord } from '@/hosted/questions';
import { afterWatchingKinds, beforeWatchingKinds, type Kinds, whileWatchingKinds } from '../questions';
import type { VideoPart } from '../records';
import { LessonStage, type LessonStageId } from './stages';

/** What was answered in each stage, by the question's place. */
export type Answers = Partial<Record<LessonStageId, readonly unknown[]>>;

const pointsOf = (kinds: Kinds, questions: readonly ActivityRecord[] = [], answers: readonly unknown[] = []): number =>
  questions.reduce((sum, question, index) => {
    const kind = kinds[question.activityType];
    return kind?.hasContent(question) ? sum + kind.judge(question, answers[index]).points : sum;
  }, 0);

/** Points of a whole lesson: the questions around its film count. */
export const totalOf = ([before, , during, after]: VideoPart, answers: Answers): number =>
  pointsOf(beforeWatchingKinds, before?.data, answers[LessonStage.beforeWatching]) +
  pointsOf(whileWatchingKinds, during?.data, answers[LessonStage.whileWatching]) +
  pointsOf(afterWatchingKinds, after?.data, answers[LessonStage.afterWatching]);
