import { type ReactNode, useState } from 'react';
import { type ActivityRecord, MenuViewAnswer, type Verdict } from '@/hosted/questions';
import type { LessonQuestionProps } from './contract';
import styles from './QuestionFrame.module.css';

interface QuestionFrameProps {
  /** A clip, above everything else. */
  clip?: ReactNode;
  /** The bar of `useReview`. */
  review?: ReactNode;
  instruction?: string;
  className?: string;
  children?: ReactNode;
}

/** A question whose answers are judged later: its instruction and what is done with it, in a page that scrolls. */
export const QuestionFrame = ({ clip, review, instruction, className = '', children }: QuestionFrameProps) => (
  <section className={styles.frame}>
    {clip}
    {review}
    <div className={`${styles.page} ${className}`}>
      {instruction && <p className={styles.instruction}>{instruction}</p>}
      {children}
    </div>
  </section>
);

/** The bar above a question that is looked at again, and whether it shows the pupil's own answer: always, outside of a review. */
export function useReview<Answer>(
  { isResultAnswerView, data, answer }: Pick<LessonQuestionProps<Answer>, 'isResultAnswerView' | 'data' | 'answer'>,
  judge: (record: ActivityRecord, answer: Answer | undefined) => Verdict,
): [bar: ReactNode, isOwn: boolean] {
  const [isOwn, setOwn] = useState(true);
  const bar = isResultAnswerView && (
    <MenuViewAnswer isUserCorrect={judge(data, answer).isCorrect} isViewYourAnswer={isOwn} onPressViewAnswer={setOwn} />
  );
  return [bar, isOwn];
}
