import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { say } from '@/platform';
import { useDictionary } from '../DictionaryProvider';
import { useHeart } from '../folders';
import { ListFrame } from '../frame';
import { leaveDictionary } from '../leaveDictionary';
import { EmptyList, type EntrySettings, useEntry, WordList, WordRow } from '../lists';
import { ImageAssets } from '../pictures';
import type { RecentWord } from '../records';
import type { TabProps } from '../screens';
import styles from './Recents.module.css';

interface RecentsProps extends TabProps, Pick<EntrySettings, 'WordDetail'> {
  /** Below the picture of an empty list. */
  logo?: ReactNode;
}

/** The words that were looked at last, each with its heart. */
export function Recents({ WordDetail, logo, paddingBottomView, setVisibleMenu }: RecentsProps) {
  const dictionary = useDictionary();
  const { actions, I18n } = dictionary;
  const t = I18n.useTexts();
  const [words, setWords] = useState<RecentWord[] | null>(null);
  const load = useCallback(() => {
    actions.word.getRecentWord(setWords, 'recent words');
  }, [actions]);
  useEffect(load, [load]);
  const entry = useEntry({ WordDetail, asker: 'recent words', setVisibleMenu, onClose: load });
  const pressHeart = useHeart();
  const back = () => {
    if (!entry.back()) leaveDictionary(dictionary);
  };

  return (
    <ListFrame
      title={t(entry.isOpen ? 'menu_recent' : 'recent_title')}
      hideSearchBar
      backButtonVisiable
      onBack={back}
      contentStyle={{ paddingBottom: entry.isOpen ? 0 : paddingBottomView }}
    >
      {entry.draw(back) ??
        (words?.length === 0 ? (
          <EmptyList text={t('recent_list_empty_list')} logo={logo} />
        ) : (
          <WordList
            data={words ?? []}
            onPressItem={entry.open}
            renderItemList={(word, openRow) => (
              <WordRow
                data={word}
                openRow={openRow}
                onPressItem={() => entry.open(word)}
                onDelete={() => actions.word.deleteRecentWord(word, load)}
              >
                <Heart isSaved={Boolean(word.favorite)} onPress={() => pressHeart(word, Boolean(word.favorite), load)} />
              </WordRow>
            )}
          />
        ))}
    </ListFrame>
  );
}

const Heart = ({ isSaved, onPress }: { isSaved: boolean; onPress(): void }) => {
  const Picture = isSaved ? ImageAssets.ic_love_full : ImageAssets.ic_love;
  return (
    <button type="button" className={styles.heart} aria-pressed={isSaved} aria-label={say('Save', 'Lưu')} onClick={onPress}>
      <Picture />
    </button>
  );
};
