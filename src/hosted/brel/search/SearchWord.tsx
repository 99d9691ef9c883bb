/*
 * Runs the search tab: typed text and chosen type make up a query, usePages collects its rows, and
 * a pressed row opens its entry within the same frame. ListFrame reports typing, a change of type
 * and going back; entry holds what is open, so both a new search and the way back go through it.
 */
import { useState } from 'react';
import {
  brelConstants,
  EmptyList,
  type Pages,
  RowList,
  type SearchCategory,
  type SearchRecord,
  type TabProps,
  useDictionary,
  useEntry,
  usePages,
  type WordListItem,
} from '@/hosted/dictionary';
import { KeyboardHelper } from '@/hosted/kit';
import { WordDetail } from '../entry';
import { useRowSounds } from '../useRowSounds';
import { ListFrame } from './ListFrame';
import { NothingFound, NothingTyped } from './pictures';
import type { SearchType } from './SearchTypeBar';
import { WordRow } from './WordRow';

const { SearchType: types } = brelConstants;

/** Under which the package has what is searched for; head words are entries. */
const categories: Record<SearchType, SearchCategory | null> = {
  [types.HEAD_WORD]: null,
  [types.IDIOM]: 'IDIOM',
  [types.PHRASAL_VERBS]: 'PHRASAL',
  [types.EXAMPLE]: 'EXAMPLE',
};

const pageSize = 50;

/**
 * Only a search record is told by its category key; the press handler below and WordDetail both go
 * by that.
 */
type Row = WordListItem | SearchRecord;

/** Searches at each letter: head words, idioms, phrasal verbs or examples. */
export function SearchWord({ paddingBottomView, setVisibleMenu }: TabProps) {
  const { actions, I18n } = useDictionary();
  const t = I18n.useTexts();
  const [key, setKey] = useState('');
  const [type, setType] = useState<SearchType>(types.HEAD_WORD);
  const entry = useEntry({ WordDetail, asker: 'search', setVisibleMenu });
  const category = categories[type];

  // The type is part of the query, so the same word under another type is another search. With no
  // text, idioms, phrasal verbs and examples give null, while head words still give a string.
  const found = usePages<Row>(
    key || !category ? `${type} ${key}` : null,
    (page, receive) => {
      if (category) {
        actions.word.searchWordEnType({ searchCondition: { searchKey: key, searchType: category }, ...page }, receive);
      } else actions.word.searchWordEn({ searchCondition: { searchKey: key }, ...page }, receive);
    },
    pageSize,
  );

  // New text or another type concerns the list, so an open entry is closed first.
  const search = (change: () => void) => {
    entry.close();
    change();
  };
  const back = () => {
    KeyboardHelper.dismiss();
    entry.back();
  };

  // Until the first answer this stays false, so no message about an empty list appears too early.
  const isEmpty = found.answers > 0 && found.rows.length === 0;
  const Empty = key ? NothingFound : NothingTyped;
  // Text is compared after trimming: a space typed behind "cat" starts no search and leaves an
  // open entry alone.
  return (
    <ListFrame
      title={t('search_title')}
      backButtonVisiable={entry.isOpen}
      onBack={back}
      onSearchTextChange={(text) => text.trim() !== key && search(() => setKey(text.trim()))}
      searchByType={type}
      onSearchTypeChange={(next) => search(() => setType(next))}
      contentStyle={{ paddingBottom: entry.isOpen ? 0 : paddingBottomView }}
    >
      {entry.draw(
        back,
        isEmpty ? (
          <EmptyList
            text={t(found.hasFailed ? 'common_error' : key ? 'search_word_list_empty' : 'search_word_key_empty')}
            picture={<Empty />}
          />
        ) : (
          <Results
            key={found.answers}
            found={found}
            searchKey={key}
            onPressItem={(row) => {
              // An idiom or phrasal verb is shown from the row itself. Head words and examples are
              // opened as entries, and only these are handed saveRecentWord.
              if ('category' in row && row.category !== 'EXAMPLE') entry.show(row);
              else entry.open(row, actions.word.saveRecentWord);
            }}
          />
        ),
      )}
    </ListFrame>
  );
}

interface ResultsProps {
  found: Pages<Row>;
  searchKey: string;
  onPressItem(row: Row): void;
}

/**
 * SearchWord keys this by the number of answers, so when that changes it is mounted afresh and the
 * state of its sounds starts over.
 */
function Results({ found, searchKey, onPressItem }: ResultsProps) {
  const sounds = useRowSounds();
  return (
    <RowList
      items={found.rows}
      canLoadMore={found.canLoadMore}
      handleLoadMore={found.loadMore}
      render={(row) => (
        <WordRow
          data={row}
          searchKey={searchKey}
          onPressItem={() => {
            // Stopped first, or the row's sound could go on while the entry opens.
            sounds.stop();
            onPressItem(row);
          }}
          isPlaying={sounds.playing === row.id}
          onPlay={() => sounds.play(row.id, row)}
        />
      )}
    />
  );
}
