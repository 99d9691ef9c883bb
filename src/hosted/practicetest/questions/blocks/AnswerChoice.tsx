import type { ReactNode } from 'react';
import { AutoFitText, Mark, type MarkKind, type Option } from '@/hosted/questions';
import { ScaleButton } from '@/widgets';
import type { TestQuestionProps } from '../contract';
import styles from './AnswerChoice.module.css';

type Review = Pick<TestQuestionProps, 'isResultAnswerView' | 'isViewYourAnswer'>;

/** What a review says of an option: the pupil sees how good his own choice was, or all that is right. */
export function markOf(
  { isCorrect }: Option,
  isPicked: boolean,
  { isResultAnswerView, isViewYourAnswer }: Review,
): MarkKind | undefined {
  if (!isResultAnswerView || (isViewYourAnswer ? !isPicked : !isCorrect)) return undefined;
  return isCorrect ? 'right' : 'wrong';
}

interface AnswerChoiceProps {
  /** A plain box that grows with its text, in place of a frame of one size. */
  isBoxed?: boolean;
  isChosen: boolean;
  mark?: MarkKind;
  isDisabled: boolean;
  onPress(): void;
  children: ReactNode;
}

const AnswerChoice = ({ isBoxed = false, isChosen, mark, isDisabled, onPress, children }: AnswerChoiceProps) => (
  <ScaleButton
    className={isBoxed ? styles.box : styles.choice}
    aria-pressed={isChosen}
    data-mark={mark}
    disabled={isDisabled}
    onPress={onPress}
  >
    <span className={styles.face}>{children}</span>
    <Mark kind={mark} />
  </ScaleButton>
);

interface AnswerListProps extends Review {
  options: readonly Option[];
  /** The place of the chosen one. */
  picked: number | null;
  onPick(option: number): void;
  isBoxed?: boolean;
  /** Draws a text, if it isn't just written. */
  render?(text: string): ReactNode;
}

/** Options of which one can be chosen. */
export const AnswerList = ({ options, picked, onPick, isBoxed, render, ...review }: AnswerListProps) =>
  options.map((option, index) => (
    <AnswerChoice
      // biome-ignore lint/suspicious/noArrayIndexKey: options never move
      key={index}
      isBoxed={isBoxed}
      isChosen={review.isViewYourAnswer && index === picked}
      mark={markOf(option, index === picked, review)}
      isDisabled={review.isResultAnswerView}
      onPress={() => onPick(index)}
    >
      {render?.(option.text) ?? (isBoxed ? option.text : <AutoFitText maxLines={3}>{option.text}</AutoFitText>)}
    </AnswerChoice>
  ));
