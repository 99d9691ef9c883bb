import { inOrder, type ReferencesProps, SearchMark, wordClassOf } from '@/hosted/dictionary';
import styles from './References.module.css';
import { readReferences } from './references';

/** References to other entries, a row for each. */
export const References = ({ list, onTappedWord }: ReferencesProps) =>
  inOrder(readReferences(list), ({ mark, text, target, wordClass }) => (
    <button type="button" className={styles.row} onClick={() => onTappedWord(target, wordClassOf(wordClass))}>
      <span>{mark}</span>
      <b>{text}</b>
      <SearchMark />
    </button>
  ));
