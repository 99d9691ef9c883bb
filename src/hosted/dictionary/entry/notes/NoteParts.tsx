/*
 * Holds what both kinds of notes share: the form that belongs to the current edition, tables, and
 * grammar patterns. Callers hand over data alone; the rules and bullets are fetched here, and
 * `drawRuns` makes the pieces for `Line`.
 */
import { listOf } from '@/services';
import { useDictionary } from '../../DictionaryProvider';
import type { NoteBox, NoteSentence } from '../../entryTypes';
import { inOrder } from '../inOrder';
import { Line } from '../pieces';
import { drawRuns } from '../runs';
import { noteForms } from './forms';
import styles from './notes.module.css';

export const useNoteForm = () => noteForms[useDictionary().edition.name];

interface NoteTableProps {
  rows: NonNullable<NoteSentence['Table']>;
  /** Where the dictionary tints the cells of such a table. */
  isTinted?: boolean;
}

/**
 * Each cell is drawn as a line of one run, so no mark passes from cell to cell. `flexGrow` is 1/3
 * in a row of three or more cells and 1/2 in a shorter one. `isTinted` changes both the class,
 * which is named after the edition, and the rules.
 */
export function NoteTable({ rows, isTinted = false }: NoteTableProps) {
  const { edition } = useDictionary();
  const { rules } = useNoteForm();
  return (
    <table className={`${styles.table} ${isTinted ? styles[edition.name] : ''}`}>
      <tbody>
        {inOrder(rows, ({ Row }) => (
          <tr>
            {inOrder(Row, (cell) => (
              <td style={{ flexGrow: 1 / (listOf(Row).length > 2 ? 3 : 2) }} data-bold={cell.IsBold}>
                <Line pieces={drawRuns([cell], isTinted ? rules.tintedCell : rules.cell).pieces} />
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  );
}

/** Grammar in which the word stands. */
export function NotePatterns({ list }: { list: NoteBox['Patterns'] }) {
  const { rules, bullets, patterns } = useNoteForm();
  // Without this the heading would stand alone over an empty list.
  if (listOf(list).length === 0) return null;
  return (
    <>
      <Line className={styles.patterns} pieces={[patterns]} />
      {inOrder(
        list,
        ({ Txt }) =>
          Array.isArray(Txt) && <Line hang={0.75} pieces={[bullets.pattern, ...drawRuns(Txt, rules.pattern).pieces]} />,
      )}
    </>
  );
}
