/*
 * Draws words as rows that can be pulled open, either as `WordRow` or as `renderItemList` wants
 * them. One `useOpenRow` serves the whole list, and each row takes its part by its index.
 */
import type { ReactNode } from 'react';
import { type OpenRow, RowList, useOpenRow } from '@/hosted/kit';
import type { WordName } from '../records';
import { WordRow } from './WordRow';

interface WordListProps<Word> {
  data: readonly Word[];
  canLoadMore?: boolean;
  handleLoadMore?(): void;
  onPressItem(word: Word): void;
  /** Without it rows can't be pulled open. */
  onDeleteItemTapped?(word: Word): void;
  /** Draws a row in place of `WordRow`. */
  renderItemList?(word: Word, openRow: OpenRow): ReactNode;
}

/**
 * `onPressItem` and `onDeleteItemTapped` reach only the default row; a `renderItemList` must wire
 * up its own presses. Where it returns null, the default row is drawn.
 */
export function WordList<Word extends WordName>({
  data,
  onPressItem,
  onDeleteItemTapped,
  renderItemList,
  ...list
}: WordListProps<Word>) {
  const openRow = useOpenRow();
  return (
    <RowList
      {...list}
      items={data}
      render={(word, index) =>
        renderItemList?.(word, openRow.of(index)) ?? (
          <WordRow
            data={word}
            openRow={openRow.of(index)}
            onPressItem={() => onPressItem(word)}
            onDelete={onDeleteItemTapped && (() => onDeleteItemTapped(word))}
          />
        )
      }
    />
  );
}
