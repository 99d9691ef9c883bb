import type { StageProps } from '../playground/stages';
import { QuestionView, useWalk, whileWatchingKinds } from '../questions';
import type { VideoPart } from '../records';

/** The lesson's film, then questions about it. */
export function WhileWatchingStage({ data, onEnd, ...shown }: StageProps<VideoPart>) {
  const questions = data[2]?.data ?? [];
  const walk = useWalk({ count: questions.length, onEnd });
  return <QuestionView {...shown} questions={questions} kinds={whileWatchingKinds} walk={walk} />;
}
