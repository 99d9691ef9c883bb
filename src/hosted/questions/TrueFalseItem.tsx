import type { ReactNode } from 'react';
import { AutoFitText } from './AutoFitText';
import { Mark } from './Mark';
import styles from './TrueFalseItem.module.css';

interface TrueFalseToggleProps {
  isActive?: boolean;
  onPress(): void;
  isDisabled?: boolean;
  /** What it reads in either position. */
  ActiveComponent?: ReactNode;
  InactiveComponent?: ReactNode;
  /** Of what is judged by it. */
  label?: string;
}

/** A switch between two words. It shows what it is told; the change glides. */
const TrueFalseToggle = ({
  isActive = true,
  onPress,
  isDisabled = false,
  ActiveComponent = 'True',
  InactiveComponent = 'False',
  label,
}: TrueFalseToggleProps) => (
  <button
    type="button"
    role="switch"
    aria-checked={isActive}
    aria-label={label}
    className={styles.toggle}
    disabled={isDisabled}
    onClick={onPress}
  >
    <span className={styles.word}>{isActive ? ActiveComponent : InactiveComponent}</span>
  </button>
);

interface TrueFalseItemProps extends Omit<TrueFalseToggleProps, 'label'> {
  text?: string;
  /** Whether the statement was judged rightly. */
  isCorrect?: boolean;
  className?: string;
}

/** A statement with its switch. */
export const TrueFalseItem = ({ text = '', isActive = false, isCorrect, className = '', ...toggle }: TrueFalseItemProps) => (
  <div className={`${styles.item} ${className}`} data-correct={isCorrect}>
    {isCorrect !== undefined && <Mark kind={isCorrect ? 'right' : 'wrong'} at="line" />}
    <AutoFitText className={styles.statement} maxLines={3}>
      {text}
    </AutoFitText>
    <TrueFalseToggle {...toggle} isActive={isActive} label={text} />
  </div>
);
