/*
 * Searches the dictionary while the user types and shows either the list of hits or the entry
 * opened from it. The trimmed text and the stored direction together form the key for usePages,
 * whose answers feed the list. Turning the direction locks the tabs below, and the next answer
 * frees them shortly afterwards.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  EmptyList,
  ImageAssets,
  ListFrame,
  leaveDictionary,
  type SearchRequest,
  type TabProps,
  useDictionary,
  useEntry,
  usePages,
  type ViWordListItem,
  WordList,
  type WordListItem,
  wordnookConstants,
} from '@/hosted/dictionary';
import { WordDetail } from './entry';
import styles from './SearchWord.module.css';
import { WordnookLogo } from './WordnookLogo';

/** Something to see before the first letter is typed. */
const firstKey = 'A';

/** What the list of subjects hands over. It travels with the request, and narrows nothing. */
interface SubjectParams {
  type?: string;
  /**
   * These become subject and fieldQuery in the search condition, and stay undefined when the
   * screen was opened without parameters.
   */
  data?: { name_en?: string; field_query?: string };
}

/** Searches at each letter, in English or in Vietnamese. Also a screen of its own, which then has no tabs below it. */
export function SearchWord({ paddingBottomView, onDisblePressMenu, setVisibleMenu }: TabProps) {
  const dictionary = useDictionary();
  const { actions, I18n, OrvoRootNavigation, use } = dictionary;
  const t = I18n.useTexts();
  const direction = use(({ word }) => word.searchWordType);
  const [key, setKey] = useState(firstKey);
  const entry = useEntry({ WordDetail, asker: 'search', setVisibleMenu });

  // The direction is part of the key, so "en A" and "vi A" count as different searches. An empty
  // text gives null instead of a key.
  const found = usePages<WordListItem | ViWordListItem>(key ? `${direction} ${key}` : null, (page, receive) => {
    const { type, data } = OrvoRootNavigation.getParams<SubjectParams>('SearchWord') ?? {};
    const searchCondition = {
      type,
      subject: data?.name_en,
      fieldQuery: data?.field_query,
      level: wordnookConstants.LEVEL.Common,
      searchKey: key,
    };
    const request: SearchRequest = { searchCondition, ...page };
    if (direction === 'vi') actions.word.searchWordVi(request, receive);
    else actions.word.searchWordEn(request, receive);
  });

  // An effect event sees the latest onDisblePressMenu without making the effect below run again
  // when that callback changes.
  const unlockTabs = useEffectEvent(() => onDisblePressMenu?.(false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: at each answer
  useEffect(() => {
    // Each new answer restarts the 200 ms wait, because the cleanup drops the timer that is still
    // pending.
    const timer = setTimeout(() => unlockTabs(), 200);
    return () => clearTimeout(timer);
  }, [found.answers]);

  const changeText = (text: string) => {
    // Spaces at the ends change nothing: "A " after "A" neither closes the open entry nor searches
    // again.
    if (text.trim() === key) return;
    entry.close();
    setKey(text.trim());
  };
  const turn = () => {
    // Nothing is searched without a key, and so no answer would free the tabs again.
    if (key) onDisblePressMenu?.(true);
    entry.close();
    actions.word.setSearchType(direction === 'vi' ? 'en' : 'vi');
  };
  // The entry gets the first chance to go back; the dictionary is left only when it reports that
  // it had nothing to do.
  const back = () => {
    if (!entry.back()) leaveDictionary(dictionary);
  };

  // Without the check on answers, the empty notice would show before the first answer has come.
  // The notice then tells three cases apart: a failure, a key without hits, and no key.
  const isEmpty = found.answers > 0 && found.rows.length === 0;
  const Direction = direction === 'vi' ? ImageAssets.ic_vi_en : ImageAssets.ic_en_vi;
  return (
    <ListFrame
      title={t('search_title')}
      initValueSearchKey={firstKey}
      onSearchTextChange={changeText}
      backButtonVisiable
      onBack={back}
      rightComponentHeader={() => (
        <button type="button" className={styles.direction} aria-label={labels[direction]} onClick={turn}>
          <Direction />
        </button>
      )}
      contentStyle={{ paddingBottom: entry.isOpen ? 0 : paddingBottomView }}
    >
      {entry.draw(
        back,
        isEmpty ? (
          <EmptyList
            text={t(found.hasFailed ? 'common_error' : key ? 'search_word_list_empty' : 'search_word_key_empty')}
            logo={<WordnookLogo />}
          />
        ) : (
          <WordList
            key={found.answers}
            data={found.rows}
            canLoadMore={found.canLoadMore}
            handleLoadMore={found.loadMore}
            onPressItem={(word) => entry.open(word, actions.word.saveRecentWord)}
          />
        ),
      )}
    </ListFrame>
  );
}

const labels = { en: 'English → Tiếng Việt', vi: 'Tiếng Việt → English' } as const;
