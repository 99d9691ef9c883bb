/*
 * Turns the help texts of an entry into styled lines, and draws nothing when none remain.
 */
import { inOrder, Line } from '@/hosted/dictionary';
import styles from './entry.module.css';
import { readHelp } from './helpLines';

/** What helps to use the word well. */
export function MarkedUpText({ data }: { data?: string[] }) {
  // Anything but an array counts as no help. Lines of several pieces get a hanging indent.
  const lines = Array.isArray(data) ? readHelp(data) : [];
  return (
    lines.length > 0 && (
      <div className={styles.help}>
        {inOrder(lines, (pieces) => (
          <Line hang={pieces.length > 1 ? 1.1 : 0} pieces={pieces} />
        ))}
      </div>
    )
  );
}
