/*
 * Draws one answer as a toggle button. It keeps no state of its own: the parent passes in what the
 * box shows and hears of each press.
 */
import { Check, X } from 'lucide-react';
import styles from './ChoiceRow.module.css';

/**
 * An empty box is undefined. Any other value counts as pressed, even a right answer that the pupil
 * never ticked.
 */
export type CheckBoxState = 'ticked' | 'right' | 'wrong' | undefined;

interface ChoiceRowProps {
  text: string;
  state: CheckBoxState;
  isDisabled: boolean;
  onPress(): void;
}

/** One of several answers that may be right together. */
export const ChoiceRow = ({ text, state, isDisabled, onPress }: ChoiceRowProps) => (
  <button type="button" aria-pressed={state !== undefined} className={styles.row} disabled={isDisabled} onClick={onPress}>
    <span className={styles.box} data-state={state}>
      {state === 'ticked' && <Check strokeWidth={4} />}
      {state === 'right' && <Check aria-label="Right" strokeWidth={4} />}
      {state === 'wrong' && <X aria-label="Wrong" strokeWidth={4} />}
    </span>
    {text}
  </button>
);
