/** What every stage is handed. Their closing popups belong to the playground. */
export interface StageProps<Data> {
  /** The running part of the lesson, whole. */
  data: Data;
  /** What was answered, by the question's place. */
  answers: readonly unknown[];
  setAnswer(questionIndex: number, answer: unknown): void;
  /** The pupil came back from the result to look at his answers. */
  isResultAnswerView: boolean;
  /** The pupil has reached the end: the playground asks whether he wants to go on, or goes on in a review. */
  onEnd(): void;
  /** How much of the lesson's part is done, from 0 to 1. The server is told where it is news. */
  onProgress(progress: number): void;
  /** Grows when the pupil wants to begin the stage again. */
  restarts: number;
}
