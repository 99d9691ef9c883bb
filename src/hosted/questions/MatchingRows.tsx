import { DropField } from '@/widgets';
import { Mark } from './Mark';
import styles from './MatchingRows.module.css';

export interface MatchingRow {
  /** None beside a right piece that is left over: such a row takes no piece from another one. */
  left?: string;
  right: string;
  /** Tells the right pieces apart, also those with the same text. */
  piece: number;
  isConnected: boolean;
  /** What a review says of it. */
  isCorrect?: boolean;
}

interface MatchingRowsProps {
  rows: readonly MatchingRow[];
  isDisabled: boolean;
  /** A tap on either piece joins the two, or parts them. */
  onToggle(row: number): void;
  /** A right piece was dropped on another row: the two rows change theirs. */
  onExchange(from: number, to: number): void;
}

/** Halves of sentences on pieces that fit into each other. The left ones stay, the right ones are dragged to their partners. */
export const MatchingRows = ({ rows, isDisabled, onToggle, onExchange }: MatchingRowsProps) => (
  <DropField
    isByHeight
    isDisabled={isDisabled}
    onDrop={(piece, target) => {
      const from = rows.findIndex((row) => String(row.piece) === piece);
      if (target === undefined) return;
      // A finger that trembled within its row has tapped.
      if (Number(target) === from) onToggle(from);
      else onExchange(from, Number(target));
    }}
  >
    <ul className={styles.rows}>
      {rows.map(({ left, right, piece, isConnected, isCorrect }, row) => (
        <li
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows stay, only what lies in them moves
          key={row}
          className={styles.row}
          data-target={left === undefined ? undefined : row}
          data-alone={left === undefined || undefined}
          data-connected={isConnected}
          data-correct={isCorrect}
        >
          {left !== undefined && (
            <button type="button" className={styles.left} disabled={isDisabled} onClick={() => onToggle(row)}>
              <span className={styles.face}>{left}</span>
            </button>
          )}
          <button
            key={piece}
            type="button"
            className={styles.right}
            data-piece={piece}
            disabled={isDisabled}
            aria-pressed={isConnected}
            onClick={() => left !== undefined && onToggle(row)}
          >
            <span className={styles.face}>{right}</span>
            {isCorrect !== undefined && <Mark kind={isCorrect ? 'right' : 'wrong'} />}
          </button>
        </li>
      ))}
    </ul>
  </DropField>
);
