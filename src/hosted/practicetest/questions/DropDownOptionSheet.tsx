import { Popup } from '@/platform';
import styles from './DropDownOptionSheet.module.css';

interface DropDownOptionSheetProps {
  options: readonly string[];
  isShown: boolean;
  onChoose(option: string): void;
  onClose(): void;
}

/** The options of a gap, from the lower edge. */
export const DropDownOptionSheet = ({ options, isShown, onChoose, onClose }: DropDownOptionSheetProps) => (
  <Popup
    kind="sheet"
    closable="beside"
    back="stays"
    aria-label="Options"
    isShown={isShown}
    onClose={onClose}
    ground={styles.ground}
    className={styles.sheet}
  >
    {options.map((option, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two options may have the same text
      <button key={index} type="button" onClick={() => onChoose(option)}>
        {option}
      </button>
    ))}
  </Popup>
);
