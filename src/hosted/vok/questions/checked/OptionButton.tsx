import { ScaleButton } from '@/widgets';
import { Mark } from './Mark';
import styles from './OptionButton.module.css';

interface OptionButtonProps {
  title?: string;
  onPress(): void;
  isSelected?: boolean;
  /** The question has been checked: right and wrong are shown. */
  isAnswerView?: boolean;
  isCorrect?: boolean;
  /** Nothing was chosen: the right one is marked, though not praised. */
  isAnswerEmpty?: boolean;
  className?: string;
}

/** One of several answers. */
export function OptionButton({
  title,
  onPress,
  isSelected = false,
  isAnswerView = false,
  isCorrect = false,
  isAnswerEmpty = false,
  className = '',
}: OptionButtonProps) {
  const mark = isAnswerView && (isCorrect ? 'right' : isSelected && 'wrong');
  const look = isAnswerView ? !isAnswerEmpty && mark : isSelected && 'chosen';
  return (
    <ScaleButton
      className={`${styles.option} ${className}`}
      data-look={look || undefined}
      aria-pressed={isSelected}
      delayTime={0}
      onPress={onPress}
    >
      <span>{title}</span>
      {mark && <Mark kind={mark} className={styles.mark} />}
    </ScaleButton>
  );
}
