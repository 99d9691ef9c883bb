/*
 * Draws the record button and keeps no state of its own. SayWord tells it when a recording runs,
 * and disables it during that time and while the word is still spoken.
 */
import { Mic } from 'lucide-react';
import { I18n, inLanguage } from '../../farvanes';
import styles from './RecordButton.module.css';

interface RecordButtonProps {
  isActive: boolean;
  disabled: boolean;
  onPressRecord(): void;
}

/** A microphone, which pulses while it listens. */
export const RecordButton = ({ isActive, disabled, onPressRecord }: RecordButtonProps) => (
  <button
    type="button"
    className={styles.button}
    lang={I18n.language}
    aria-label={inLanguage('Record', 'Ghi âm')}
    data-active={isActive || undefined}
    disabled={disabled}
    onClick={onPressRecord}
  >
    <span>
      <Mic />
    </span>
  </button>
);
