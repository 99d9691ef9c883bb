import { Mark, type Option } from '@/hosted/questions';
import { ScaleButton } from '@/widgets';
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
}

/** One of several answers. */
export function OptionButton({
  title,
  onPress,
  isSelected = false,
  isAnswerView = false,
  isCorrect = false,
  isAnswerEmpty = false,
}: OptionButtonProps) {
  const mark = isAnswerView && (isCorrect ? 'right' : isSelected && 'wrong');
  const look = isAnswerView ? !isAnswerEmpty && mark : isSelected && 'chosen';
  return (
    <ScaleButton
      className={styles.option}
      data-look={look || undefined}
      aria-pressed={isSelected}
      delayTime={0}
      onPress={onPress}
    >
      <span>{title}</span>
      {mark && <Mark kind={mark} />}
    </ScaleButton>
  );
}

interface CheckedOptionsProps {
  options: readonly Option[];
  /** The chosen one, -1 for none. */
  pick: number;
  isChecked: boolean;
  choose(pick: number): void;
}

/** The answers to a question that is checked at once. */
export const CheckedOptions = ({ options, pick, isChecked, choose }: CheckedOptionsProps) =>
  options.map(({ text, isCorrect }, index) => (
    <OptionButton
      key={text}
      title={text}
      isCorrect={isCorrect}
      isSelected={index === pick}
      isAnswerView={isChecked}
      isAnswerEmpty={pick < 0}
      onPress={() => choose(index)}
    />
  ));
