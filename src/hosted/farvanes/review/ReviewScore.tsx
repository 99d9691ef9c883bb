/*
 * Shows how a review went: a title, a sentence, a ring filled to the score around the review's
 * picture, and the buttons. What is drawn depends on whether the score passes and whether the
 * review is the fourth. `GameResult` chooses what the right button does and this code chooses its
 * text, so both must go by `isPassed`.
 */
import type { CSSProperties } from 'react';
import { ProgressCircle } from '@/widgets';
import { I18n } from '../farvanes';
import { isPassed } from '../server/records';
import { getDimensions } from '../sizes';
import { ReviewPicture } from '../unit/ReviewPicture';
import { inked } from '../widgets/inked';
import { Confetti } from './Confetti';
import { FinishButton, ResultButtons } from './ResultButtons';
import styles from './ReviewScore.module.css';
import { reviewColor } from './reviewColors';

interface ReviewScoreProps {
  reviewNumber: number;
  score: number;
  /**
   * Takes effect only after a pass; a failed review can still be tried again.
   */
  isNextLocked: boolean;
  onLeave(): void;
  onGoOn(): void;
}

/**
 * The gradient of one button. Where two pairs stand together, the first is for the left button and
 * the second for the right.
 */
type Pair = [light: string, dark: string];

/** Grounds of the two buttons after a passed review; the fourth has another one. */
const passedButtons: Partial<Record<number, [Pair, Pair]>> = {
  1: [
    ['#EFFAFC', '#D4F4FA'],
    ['#A5E4F2', '#4FBEDB'],
  ],
  2: [
    ['#FCF4EE', '#FAE0CD'],
    ['#F2B28A', '#E07031'],
  ],
  3: [
    ['#EFEEFA', '#D5D4FC'],
    ['#9E9DE3', '#4D4BD1'],
  ],
};
/**
 * Used after a failure whatever the review's number.
 */
const failedButtons: [Pair, Pair] = [
  ['#FCF2F2', '#F7D1D0'],
  ['#ED9691', '#D44942'],
];

/**
 * `GameResult` also uses it for the results link below a lost hangman review.
 */
export const failedColor = '#D44942';
/**
 * A failure hides the review's own colour. The title, the ring and the results link take theirs
 * from here, so they agree.
 */
export const scoreColor = (reviewNumber: number, score: number): string =>
  isPassed(score) ? reviewColor(reviewNumber) : failedColor;

/** How good it was, in words, as a ring, and by what comes next. */
export function ReviewScore({ reviewNumber, score, isNextLocked, onLeave, onGoOn }: ReviewScoreProps) {
  const t = I18n.useTexts();
  const hasPassed = isPassed(score);
  const isLast = reviewNumber === 4;
  const color = scoreColor(reviewNumber, score);
  // The ring takes two thirds of this again: on a screen 360 wide the picture gets 240 and the
  // ring 160.
  const width = (2 * getDimensions().width) / 3;
  // A passed fourth review finds no entry and falls back to the red pairs, which don't show
  // because `FinishButton` is drawn instead.
  const [colorsBtn1, colorsBtn2] = (hasPassed && passedButtons[reviewNumber]) || failedButtons;
  return (
    <>
      <h1 className={styles.title} style={{ color: inked(color) }}>
        {t(hasPassed ? (isLast ? 'Excellent' : 'Good_Job') : 'Bad_Job')}
      </h1>
      {isLast ? (
        <p>{t(hasPassed ? 'Completed_Game' : 'InCompleted_Game')}</p>
      ) : (
        <p>
          {t(hasPassed ? 'Good_Job_Desc1' : 'Bad_Job_Desc1')} <b>{score}%</b> {t('Good_Job_Desc2')}
        </p>
      )}
      <div className={styles.picture} style={{ '--width': `${width}px` } as CSSProperties}>
        {hasPassed && <Confetti reviewNumber={reviewNumber} />}
        <ReviewPicture reviewNumber={reviewNumber} />
        <ProgressCircle
          width={(2 * width) / 3}
          progress={score / 100}
          colorBook={color}
          colorZero="#E7EFF8"
          colorGround="transparent"
          textContent={null}
          thickness={(7 * 107) / ((2 * width) / 3)}
          duration={2000}
        />
      </div>
      {isLast ? (
        <FinishButton onFinish={onLeave} />
      ) : (
        <ResultButtons
          goBack={onLeave}
          onPressRight={onGoOn}
          colorsBtn1={colorsBtn1}
          colorsBtn2={colorsBtn2}
          textColorBtn1={color}
          textBtn2={hasPassed ? `${t('Review')} ${reviewNumber + 1}` : t('Try_Again')}
          disabledRight={hasPassed && isNextLocked}
        />
      )}
    </>
  );
}
