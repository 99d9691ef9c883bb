import type { MarkKind } from '@/hosted/questions';
import type { TestQuestionProps } from '../contract';

type Shown = Pick<TestQuestionProps<string>, 'answer' | 'scores' | 'isResultAnswerView' | 'isViewYourAnswer'>;

/** What stands in a slot for a text: the pupil's own, or in a review the key. One that he left empty has no colour. */
export function shownAnswer(
  { answer, scores, isResultAnswerView, isViewYourAnswer }: Shown,
  slot: number,
  key = '',
): { text: string; mark: MarkKind | undefined } {
  if (isResultAnswerView && !isViewYourAnswer) return { text: key, mark: 'right' };
  const text = answer[slot] ?? '';
  const mark = scores[slot] === 1 ? 'right' : 'wrong';
  return { text, mark: isResultAnswerView && text ? mark : undefined };
}
