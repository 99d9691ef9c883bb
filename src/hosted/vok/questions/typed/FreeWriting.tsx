/*
 * Two questions with free text, drawn by the same Paper, which passes each change straight to
 * setAnswer. They differ only in the limit on length.
 */
import type { LessonQuestion, LessonQuestionProps } from '../contract';
import { QuestionFrame } from '../QuestionFrame';
import styles from './typed.module.css';

/** A text of the pupil's own. */
const Paper = ({ data, answer = '', setAnswer, maxLength }: LessonQuestionProps<string> & { maxLength?: number }) => (
  <QuestionFrame instruction={data.instruction}>
    <textarea
      className={styles.paper}
      aria-label={data.instruction}
      placeholder="Write your answer here …..."
      maxLength={maxLength}
      value={answer}
      onChange={({ target }) => setAnswer(target.value)}
    />
  </QuestionFrame>
);

/**
 * No text can be judged right here, so judge gives no points whatever was written.
 */
const free = { judge: () => ({ isCorrect: false, points: 0 }), hasContent: () => true, isAlwaysOpen: true };

/**
 * The browser stops typing at 40 characters.
 */
export const answerInput: LessonQuestion<string> = { ...free, Widget: (props) => <Paper {...props} maxLength={40} /> };
export const writingInput: LessonQuestion<string> = { ...free, Widget: Paper };
