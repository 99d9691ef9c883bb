import { type EntryContent, Line, looks, present, textsOf } from '@/hosted/dictionary';
import styles from './entry.module.css';

/** Other forms of the head word, and where and how it is used. */
export function LabelLine({ content: { Geo, Registers, AltForms } }: { content: EntryContent }) {
  const labels = [...textsOf(Geo), ...textsOf(Registers)].join(' ');
  const forms = textsOf(AltForms).join(', ');
  return (
    <Line
      className={styles.part}
      pieces={present([forms && [`(${forms}) `, looks.altForm], labels && [`[${labels}]`, looks.label]])}
    />
  );
}
