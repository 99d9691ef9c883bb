/*
 * Shows words as rows, or an empty view that repeats the search text when there are none. Pressing
 * a row hands its word to the caller, and a swipe uncovers a button that removes it. The words
 * belong to the caller: a removal is only reported, and the row goes when other words are passed
 * in. The searched part of a word is set in bold by way of splitAt.
 */
import { Trash2 } from 'lucide-react';
import { RowList, StyledTextBuilder, useOpenRow } from '@/hosted/kit';
import { SwipeRow } from '@/widgets';
import { I18n, inLanguage } from '../farvanes';
import type { UnitVocab } from '../server/records';
import { isTablet, normalize } from '../sizes';
import { EmptyView } from './EmptyView';
import { SpeakerButton } from './SpeakerButton';
import { splitAt } from './search';
import styles from './WordListView.module.css';
import { WordPicture } from './WordPicture';

interface WordListViewProps {
  words: UnitVocab[];
  /** What the words were searched for, which is shown in them. */
  searchText?: string;
  onSelectItem(word: UnitVocab, index: number): void;
  /** With it a row can be pulled open to remove the word. */
  onRemove?(word: UnitVocab): void;
}

/** Words with picture, meaning and sound. */
export function WordListView({ words, searchText = '', onSelectItem, onRemove }: WordListViewProps) {
  // Both hooks stand above the early return, since React needs the same hooks at each render, also
  // when a search goes from some hits to none.
  const t = I18n.useTexts();
  const openRows = useOpenRow();
  // The search text enters the message through a function because replace() gives patterns in a
  // plain string a meaning: a search for "$&" would put the placeholder {0} back.
  if (words.length === 0) {
    return (
      <EmptyView
        picture="search"
        title={t('No_Result')}
        lines={[t('No_Result_For').replace('{0}', () => searchText), t('Try_Searching_Another')]}
      />
    );
  }
  return (
    <RowList
      className={styles.list}
      items={words}
      searchText={searchText}
      keyOf={({ id }) => String(id)}
      render={(word, index) => (
        <SwipeRow
          {...openRows.of(word.id)}
          isLocked={!onRemove}
          width={isTablet() ? 80 : 65}
          className={styles.row}
          actions={
            <button
              type="button"
              className={styles.remove}
              aria-label={inLanguage(`Remove ${word.word}`, `Xoá ${word.word}`)}
              onClick={() => {
                // Closed before the caller is told, so the row is no longer held open when its
                // word leaves the list.
                openRows.close();
                onRemove?.(word);
              }}
            >
              <Trash2 />
            </button>
          }
        >
          <button type="button" className={styles.word} onClick={() => onSelectItem(word, index)}>
            <span className={styles.picture}>
              <WordPicture word={word} />
            </span>
            <span className={styles.texts} lang="en">
              <WordLine word={word} searchText={searchText} />
              <span lang="vi">{word.word_vi}</span>
            </span>
          </button>
          <SpeakerButton word={word} className={styles.speaker} />
        </SwipeRow>
      )}
    />
  );
}

function WordLine({ word: { word = '', word_form }, searchText }: { word: UnitVocab; searchText: string }) {
  // For "Apple" and "ap" the pieces are '', 'Ap' and 'ple'. Without a search text or a match the
  // whole word is in the first piece and nothing is bold.
  const [before, found, after] = splitAt(word, searchText);
  return StyledTextBuilder.getInstance({ color: '#374352', fontSize: normalize(16), fontWeight: 500 })
    .append(before)
    .appendBold(found)
    .append(after)
    .appendCustom(` ${word_form ?? ''}`, { color: '#738498', fontSize: normalize(12), fontWeight: 400 })
    .build();
}
