/*
 * Walks the pupil through the questions in the film part's entry at index 3, or none where that
 * entry is missing, until onEnd is called.
 */
import { afterWatchingKinds, QuestionView, useWalk } from '../questions';
import type { VideoPart } from '../records';
import type { StageProps } from './contract';

/** Questions about the film, with clips to see again. */
export function AfterWatchingStage({ data, onEnd, ...shown }: StageProps<VideoPart>) {
  const questions = data[3]?.data ?? [];
  const walk = useWalk({ count: questions.length, pause: 100, onEnd });
  return <QuestionView {...shown} questions={questions} kinds={afterWatchingKinds} walk={walk} />;
}
