import { endTyping } from '@/hosted/kit';
import type { Verdict } from '../blocks';
import styles from './Gap.module.css';

interface GapProps {
  /** Counts from 0. */
  slot: number;
  text: string;
  verdict: Verdict;
  isReadOnly: boolean;
  onChange(text: string): void;
}

/** A field within a sentence, as wide as what is typed. */
export const Gap = ({ slot, text, verdict, isReadOnly, onChange }: GapProps) => (
  <span className={styles.gap} data-text={text} data-verdict={verdict}>
    <input
      aria-label={`Gap ${slot + 1}`}
      size={1}
      autoCapitalize="none"
      autoComplete="off"
      autoCorrect="off"
      spellCheck={false}
      enterKeyHint="done"
      value={text}
      readOnly={isReadOnly}
      onChange={({ target }) => onChange(target.value)}
      onKeyDown={endTyping}
    />
  </span>
);
