import type { ReactNode } from 'react';
import type { ActivityRecord } from './record';

/** What every question is handed. It is made anew for each question, and keeps nothing that the next one would see. */
export interface QuestionProps<Answer = unknown, Data = ActivityRecord> {
  data: Data;
  /** Its place among the questions, from 0. */
  questionIndex: number;
  /** As it was last stored, in the form of its kind. Undefined until then: 0 is an answer. */
  answer: Answer | undefined;
  /** Stores it. Does nothing while the answers are only looked at. */
  setAnswer(answer: Answer): void;
  /** The pupil looks at his answers, and can't change them. */
  isResultAnswerView: boolean;
}

export interface Verdict {
  /** What the review says: "Correct" or "Incorrect". */
  isCorrect: boolean;
  /** What it adds to the result. */
  points: number;
}

/** One kind of question. What its answer is worth is asked whenever somebody wants to know, and stored nowhere. */
export interface QuestionKind<Answer = unknown, Props extends QuestionProps<Answer> = QuestionProps<Answer>> {
  Widget(props: Props): ReactNode;
  judge(record: ActivityRecord, answer: Answer | undefined): Verdict;
  /** False for a record without what the widget shows: it can only be passed over. */
  hasContent(record: ActivityRecord): boolean;
}

/** Most kinds: a right answer brings the points of its record. Ungraded ones bring none. */
export const byPoints = ({ totalPoint = 0 }: ActivityRecord, isCorrect: boolean): Verdict => ({
  isCorrect,
  points: isCorrect ? Math.max(0, totalPoint) : 0,
});

/** Some kinds: a right answer brings one point, whatever its record says. */
export const byCount = (isCorrect: boolean): Verdict => ({ isCorrect, points: isCorrect ? 1 : 0 });
