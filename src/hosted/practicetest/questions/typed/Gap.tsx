/*
 * Shows one gap as an input that reports each change to its owner or, when read-only, as a judged
 * text; it keeps no state, so the owner has to pass the new text back in.
 */
import { endTyping } from '@/hosted/kit';
import { JudgedGap, type MarkKind, unaided } from '@/hosted/questions';
import styles from './Gap.module.css';

interface GapProps {
  /** Counts from 0. */
  slot: number;
  text: string;
  /**
   * Has an effect only when read-only: the input shows no judgement.
   */
  mark: MarkKind | undefined;
  isReadOnly: boolean;
  onChange(text: string): void;
}

/** A field within a sentence, as wide as what is typed. */
export const Gap = ({ slot, text, mark, isReadOnly, onChange }: GapProps) =>
  isReadOnly ? (
    <JudgedGap text={text} mark={mark} />
  ) : (
    <span className={styles.gap} data-text={text}>
      <input
        aria-label={`Gap ${slot + 1}`}
        size={1}
        {...unaided}
        enterKeyHint="done"
        value={text}
        onChange={({ target }) => onChange(target.value)}
        onKeyDown={endTyping}
      />
    </span>
  );
