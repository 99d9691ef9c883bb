import { useEffect, useEffectEvent } from 'react';
import type { LessonQuestionProps } from './contract';

/** Some kinds have an answer as soon as they are shown: untouched, it may be right. */
export function useFirstAnswer<Answer>(
  { answer, setAnswer, isResultAnswerView }: Pick<LessonQuestionProps<Answer>, 'answer' | 'setAnswer' | 'isResultAnswerView'>,
  first: Answer,
): Answer {
  const store = useEffectEvent(() => {
    if (answer === undefined && !isResultAnswerView) setAnswer(first);
  });
  useEffect(() => store(), []);
  return answer ?? first;
}
