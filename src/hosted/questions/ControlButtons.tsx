import { ArrowLeft, ArrowRight, CircleCheck } from 'lucide-react';
import { settle } from '@/platform';
import styles from './ControlButtons.module.css';

interface ControlButtonsProps {
  onBackButtonPressed(): void;
  onNextButtonPressed(): void;
  isBackDisabled?: boolean;
  isNextDisabled?: boolean;
  /** 0: arrows only; 1: "Back" and "Check"; 2: "Back" and "Next". */
  type?: 0 | 1 | 2;
}

/** The next step comes up in the place of this one, also where that is a film, a card or what is said of an answer. */
const leadOn = (go: () => void) => () => {
  go();
  settle();
};

/** The bar below a question. */
export function ControlButtons({
  onBackButtonPressed,
  onNextButtonPressed,
  isBackDisabled = false,
  isNextDisabled = false,
  type = 0,
}: ControlButtonsProps) {
  const Forward = type === 1 ? CircleCheck : ArrowRight;
  return (
    <nav className={styles.bar}>
      <button type="button" aria-label="Back" disabled={isBackDisabled} onClick={leadOn(onBackButtonPressed)}>
        <ArrowLeft strokeWidth={2.5} />
        {type > 0 && 'Back'}
      </button>
      <button
        type="button"
        aria-label={type === 1 ? 'Check' : 'Next'}
        disabled={isNextDisabled}
        onClick={leadOn(onNextButtonPressed)}
      >
        {type > 0 && (type === 1 ? 'Check' : 'Next')}
        <Forward strokeWidth={2.5} />
      </button>
    </nav>
  );
}
