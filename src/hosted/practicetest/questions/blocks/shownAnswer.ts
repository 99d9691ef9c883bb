import type { TestQuestionProps } from '../contract';
import type { Verdict } from './AnswerChoice';

type Shown = Pick<TestQuestionProps<string>, 'answer' | 'scores' | 'isResultAnswerView' | 'isViewYourAnswer'>;

/** What stands in a slot for a text: the pupil's own, or in a review the key. One that he left empty has no colour. */
export function shownAnswer(
  { answer, scores, isResultAnswerView, isViewYourAnswer }: Shown,
  slot: number,
  key = '',
): { text: string; verdict: Verdict } {
  if (isResultAnswerView && !isViewYourAnswer) return { text: key, verdict: 'right' };
  const text = answer[slot] ?? '';
  const verdict = scores[slot] === 1 ? 'right' : 'wrong';
  return { text, verdict: isResultAnswerView && text ? verdict : undefined };
}
