import { inOrder, Line, looks, type Piece, present, type ReferencesProps } from '@/hosted/dictionary';
import styles from './entry.module.css';
import { own } from './looks';
import { readReferences } from './references';

/** References to other entries, a line for each. */
export const References = ({ list, onTappedWord }: ReferencesProps) =>
  inOrder(readReferences(list), ({ lead, targets, wordClass, comment }) => (
    <Line
      className={styles.reference}
      pieces={[
        [lead, { color: '#000' }],
        ...targets.flatMap((target, place): Piece[] => [
          ...present([place > 0 && [', ', own.plain]]),
          [target, looks.emphasis, () => onTappedWord(target.trim(), wordClass)],
        ]),
        ...present([comment && [` : ${comment}`, own.comment]]),
      ]}
    />
  ));
