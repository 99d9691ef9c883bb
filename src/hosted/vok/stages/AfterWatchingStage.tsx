import type { StageProps } from '../playground/stages';
import { afterWatchingKinds, QuestionView, useWalk } from '../questions';
import type { VideoPart } from '../records';

/** Questions about the film, with clips to see again. */
export function AfterWatchingStage({ data, onEnd, ...shown }: StageProps<VideoPart>) {
  const questions = data[3]?.data ?? [];
  const walk = useWalk({ count: questions.length, pause: 100, onEnd });
  return <QuestionView {...shown} questions={questions} kinds={afterWatchingKinds} walk={walk} />;
}
