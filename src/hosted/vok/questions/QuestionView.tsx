import { type ReactNode, useRef, useState } from 'react';
import { LoadingIndicator } from '@/hosted/kit';
import { type ActivityRecord, ControlButtons, QuestionIndexBar } from '@/hosted/questions';
import { OneByOne } from '@/widgets';
import { SpeedMenu, type VideoHandle } from '../video';
import type { LessonQuestionProps } from './contract';
import { type Kinds, kindOf } from './kinds';
import styles from './QuestionView.module.css';
import type { Walk } from './useWalk';

interface QuestionViewProps extends Pick<LessonQuestionProps, 'isResultAnswerView' | 'activityState'> {
  questions: readonly ActivityRecord[];
  kinds: Kinds;
  walk: Walk;
  answers: readonly unknown[];
  setAnswer(questionIndex: number, answer: unknown): void;
  /** Its answered questions are marked in the strip. */
  isMarked?: boolean;
  /** The questions draw their own bar. */
  hasOwnBar?: boolean;
  /** Where these do more than walk. */
  onBack?(): void;
  onNext?(): void;
  /** A clip has taken the whole screen, or given it back. */
  onFullScreen?(isFull: boolean): void;
  /** What lies over the question, below the bar. */
  children?: ReactNode;
}

/** The numbers of a stage's questions, the question that the pupil has come to, and the bar that leads on. */
export function QuestionView({
  questions,
  kinds,
  walk,
  answers,
  setAnswer,
  isMarked,
  hasOwnBar,
  onBack = walk.back,
  onNext = walk.next,
  onFullScreen,
  children,
  ...shown
}: QuestionViewProps) {
  const { index, turn, isMoving } = walk;
  const clip = useRef<VideoHandle>(null);
  const [isFull, setFull] = useState(false);
  const [isSpeedShown, setSpeedShown] = useState(false);
  const question = questions[index];
  const kind = question && kindOf(kinds, question);
  const setIsFullScreen = (isNowFull: boolean) => {
    setFull(isNowFull);
    onFullScreen?.(isNowFull);
  };

  return (
    <>
      <div className={styles.view}>
        <QuestionIndexBar data={questions} questionIndex={index} chosenQuestionsIndex={isMarked ? answers : undefined} />
        <OneByOne shown={turn} onSkip={onNext} className={styles.question}>
          {isMoving && <LoadingIndicator />}
          {!isMoving && question && kind && (
            <kind.Widget
              {...shown}
              data={question}
              questionIndex={index}
              answer={answers[index]}
              setAnswer={(answer) => {
                if (!shown.isResultAnswerView || kind.isAlwaysOpen) setAnswer(index, answer);
              }}
              onBackButtonPressed={onBack}
              onNextButtonPressed={onNext}
              videoForwardRef={clip}
              setIsFullScreen={setIsFullScreen}
              setIsSpeedPopupShow={setSpeedShown}
            />
          )}
          {!isMoving && !kind && <p className={styles.unknown}>{question?.instruction}</p>}
        </OneByOne>
        {children}
        {!(hasOwnBar && kind) && !isFull && !isSpeedShown && (
          <ControlButtons onBackButtonPressed={onBack} onNextButtonPressed={onNext} isBackDisabled={index === 0} />
        )}
      </div>
      <SpeedMenu film={clip} isShown={isSpeedShown} setShown={setSpeedShown} />
    </>
  );
}
