import type { Ref } from 'react';
import type { QuestionKind, QuestionProps } from '@/hosted/questions';
import type { VideoHandle } from '../video';

/** What every question of a lesson is handed. Most kinds leave the rest of it alone. */
export interface LessonQuestionProps<Answer = unknown> extends QuestionProps<Answer> {
  /** Questions of the vocabulary and grammar stages draw a bar of their own, with "Check" on it. */
  onBackButtonPressed(): void;
  onNextButtonPressed(): void;
  /** 1 while the highlighted instruction is shown, before watching; undefined in the other stages. */
  activityState?: 0 | 1;
  /** Questions about a clip give the stage its handle, and tell when the clip takes the screen or its speed button is pressed. */
  videoForwardRef: Ref<VideoHandle>;
  setIsFullScreen(isFull: boolean): void;
  setIsSpeedPopupShow(isShown: boolean): void;
}

export interface LessonQuestion<Answer = unknown> extends QuestionKind<Answer, LessonQuestionProps<Answer>> {
  /** Nobody judges it: the pupil may change it while he looks at his answers, too. */
  isAlwaysOpen?: boolean;
}
