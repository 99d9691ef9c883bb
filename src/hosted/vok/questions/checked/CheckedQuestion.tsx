import { type ReactNode, useRef, useState } from 'react';
import { SoundManager } from '@/hosted/kit';
import { ControlButtons, SwipeCover } from '@/hosted/questions';
import { announce, logger } from '@/platform';
import { useDrag } from '@/widgets';
import type { LessonQuestionProps } from '../contract';
import styles from './CheckedQuestion.module.css';

const { eLearning } = SoundManager.SoundTypes;

interface CheckedQuestionProps
  extends Pick<LessonQuestionProps, 'data' | 'questionIndex' | 'onBackButtonPressed' | 'onNextButtonPressed'> {
  /** Whether the answer is right. Asked once: then the pupil sees it. */
  check(): boolean;
  /** The way back, where something has to be kept first. */
  onBack?(): void;
  isChecked: boolean;
  /** Swipes lead on and back, before "Check" too. */
  isSwiped?: boolean;
  /** Once it is checked, a tap anywhere leads on or back, or only on. */
  cover?: 'open' | 'onward' | 'waiting' | 'none';
  children: ReactNode;
}

/** How far a finger goes before it has swiped. */
const swipe = 44;

/** A question of the first two parts of a lesson: the pupil answers, presses "Check", hears and sees whether he is right, and goes on. */
export function CheckedQuestion({
  data,
  questionIndex,
  onBackButtonPressed,
  onNextButtonPressed,
  check,
  onBack = onBackButtonPressed,
  isChecked,
  isSwiped = false,
  cover = 'open',
  children,
}: CheckedQuestionProps) {
  const page = useRef<HTMLElement>(null);
  useDrag(page, {
    threshold: 12,
    isFollowed: () => isSwiped,
    onDrop({ way: { x } }, isLost) {
      if (isLost || Math.abs(x) <= swipe) return;
      if (x < 0) onNextButtonPressed();
      else onBackButtonPressed();
    },
  });
  const pressCheck = () => {
    try {
      const isRight = check();
      SoundManager.play(isRight ? eLearning.correct : eLearning.inCorrect);
      // By then the sentence says what was answered, or what would have been right.
      requestAnimationFrame(() => {
        const sentence = page.current?.querySelector('[data-sentence]')?.textContent ?? '';
        announce(`${isRight ? 'Right' : 'Wrong'}. ${sentence}`, 'en');
      });
    } catch (error) {
      // What can't be judged can be passed over.
      logger.error('Question:', error);
      onNextButtonPressed();
    }
  };

  return (
    <section ref={page} className={styles.page} data-swiped={isSwiped || undefined}>
      <p className={styles.instruction}>{data.instruction}</p>
      <div className={styles.body}>{children}</div>
      <ControlButtons
        type={isChecked ? 2 : 1}
        isBackDisabled={questionIndex === 0}
        onBackButtonPressed={onBack}
        onNextButtonPressed={isChecked ? onNextButtonPressed : pressCheck}
      />
      {isChecked && cover !== 'none' && (
        <SwipeCover
          onBack={() => cover === 'open' && onBackButtonPressed()}
          onNext={() => cover !== 'waiting' && onNextButtonPressed()}
        />
      )}
    </section>
  );
}

/** One option is chosen, then checked. What was chosen is kept at once. */
export function usePick({ answer, setAnswer }: Pick<LessonQuestionProps<number>, 'answer' | 'setAnswer'>) {
  const [isChecked, setChecked] = useState(false);
  return { pick: answer ?? -1, choose: setAnswer, isChecked, setChecked };
}
