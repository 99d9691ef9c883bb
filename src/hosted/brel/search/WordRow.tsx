/*
 * Draws one search result as a row with a button for its text and, unless it is a phrase, a
 * speaker. A record without `category` shows its word alone, an EXAMPLE shows the sentence with
 * the key marked and then its word, and any other category shows just the phrase. The row keeps no
 * state: presses go to the caller, who also says whether the sound plays.
 */
import type { SearchRecord, WordListItem } from '@/hosted/dictionary';
import { Speaker } from '../Speaker';
import { markKey } from './markKey';
import styles from './WordRow.module.css';

interface WordRowProps {
  data: WordListItem | SearchRecord;
  searchKey: string;
  onPressItem(): void;
  isPlaying: boolean;
  onPlay(): void;
}

/** What was found: a head word, an idiom or phrasal verb, or an example with the word below which it stands. */
export function WordRow({ data, searchKey, onPressItem, isPlaying, onPlay }: WordRowProps) {
  const isPhrase = 'category' in data && data.category !== 'EXAMPLE';
  return (
    <div className={styles.row} data-kind={'category' in data ? data.category : undefined}>
      <button type="button" className={styles.text} onClick={onPressItem}>
        {'category' in data && <Found text={data.example_en ?? ''} searchKey={isPhrase ? '' : searchKey} />}
        {!isPhrase && (
          <span className={styles.word}>
            <b>{data.head_word}</b>
            <i>{data.word_class}</i>
          </span>
        )}
      </button>
      {!isPhrase && <Speaker className={styles.speaker} isPlaying={isPlaying} disabled={isPlaying} onClick={onPlay} />}
    </div>
  );
}

function Found({ text, searchKey }: { text: string; searchKey: string }) {
  // markKey gives null for an empty key or no match; the whole text is then `before`, and the
  // other two stay undefined. “We run.” with “run” gives “We ”, “run” and “.”.
  const [before, key, after] = markKey(text, searchKey) ?? [text];
  return (
    <span className={styles.found}>
      {before}
      {key && <mark>{key}</mark>}
      {after}
    </span>
  );
}
