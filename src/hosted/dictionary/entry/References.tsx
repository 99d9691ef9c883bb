import type { CrossRef } from '../entryTypes';
import { ImageAssets } from '../pictures';
import { inOrder } from './inOrder';
import styles from './References.module.css';
import { readReferences } from './references';
import { wordClassOf } from './wordClasses';

/** Opens the entry of a head word, which may have further spellings; of several entries the one with this word class. */
export type Follow = (headWord: string, wordClass?: string, spellings?: readonly string[]) => void;

interface ReferencesProps {
  list?: CrossRef[];
  onTappedWord: Follow;
}

/** References to other entries, a row for each. */
export const References = ({ list, onTappedWord }: ReferencesProps) =>
  inOrder(readReferences(list), ({ mark, text, target, wordClass }) => (
    <button type="button" className={styles.row} onClick={() => onTappedWord(target, wordClassOf(wordClass))}>
      <span>{mark}</span>
      <b>{text}</b>
      <SearchMark />
    </button>
  ));

/** Beside a word that can be looked up by a tap. */
export const SearchMark = () => (
  <span className={styles.search}>
    <ImageAssets.ic_search strokeWidth={3} />
  </span>
);
