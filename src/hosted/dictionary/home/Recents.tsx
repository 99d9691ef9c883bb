/*
 * Shows the words looked at last, and the entry of a chosen one in their place within the same
 * frame. `load` asks the dictionary's actions for the words and puts the answer in `words`. It is
 * also handed to the closing of an entry, to deleting and to the heart, so the list is read again
 * rather than changed by hand. `useEntry` decides whether list or entry is in front, and title,
 * back button and padding follow its `isOpen`.
 */
import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from 'react';
import { useDictionary } from '../DictionaryProvider';
import { useHeart } from '../folders';
import { ListFrame, type ListFrameProps } from '../frame';
import { leaveDictionary } from '../leaveDictionary';
import { EmptyList, type EntrySettings, useEntry, WordList, WordRow } from '../lists';
import { ImageAssets, type Picture } from '../pictures';
import type { RecentWord } from '../records';
import type { TabProps } from '../screens';
import styles from './Recents.module.css';

interface RecentsProps extends TabProps, Pick<EntrySettings, 'WordDetail'> {
  /** Below the picture of an empty list. */
  logo?: ReactNode;
  Frame?: ComponentType<ListFrameProps>;
  /** Of what saves a word and takes it out. */
  marks?: Record<'unsaved' | 'saved', Picture>;
  deleteText?: string;
}

const hearts = { unsaved: ImageAssets.ic_love, saved: ImageAssets.ic_love_full };

/** The words that were looked at last. Each can be saved and deleted. */
export function Recents({
  WordDetail,
  logo,
  Frame = ListFrame,
  marks = hearts,
  deleteText,
  paddingBottomView,
  setVisibleMenu,
}: RecentsProps) {
  const dictionary = useDictionary();
  const { actions, edition, I18n } = dictionary;
  const t = I18n.useTexts();
  // Null until the first answer. The picture of an empty list needs a length of 0, so it doesn't
  // flash up while the words are still being read; until then the list is drawn without rows.
  const [words, setWords] = useState<RecentWord[] | null>(null);
  const load = useCallback(() => {
    actions.word.getRecentWord(setWords, 'recent words');
  }, [actions]);
  useEffect(load, [load]);
  // `load` also runs when a word is given up while it is still being looked up, since `useEntry`
  // counts that as closing.
  const entry = useEntry({ WordDetail, asker: 'recent words', setVisibleMenu, onClose: load });
  const pressHeart = useHeart();
  // `entry.back()` is false only when no entry is shown or on its way, so Back leaves the
  // dictionary from the bare list alone.
  const back = () => {
    if (!entry.back()) leaveDictionary(dictionary);
  };

  return (
    <Frame
      title={t(entry.isOpen && !edition.arrowLeaves ? 'menu_recent' : 'recent_title')}
      hideSearchBar
      backButtonVisiable={entry.isOpen || !edition.arrowLeaves}
      onBack={back}
      contentStyle={{ paddingBottom: entry.isOpen ? 0 : paddingBottomView }}
    >
      {entry.draw(
        back,
        words?.length === 0 ? (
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
                deleteText={deleteText}
              >
                <Mark
                  picture={marks[word.favorite ? 'saved' : 'unsaved']}
                  isSaved={Boolean(word.favorite)}
                  onPress={() => pressHeart(word, Boolean(word.favorite), load)}
                />
              </WordRow>
            )}
          />
        ),
      )}
    </Frame>
  );
}

function Mark({ picture: Picture, isSaved, onPress }: { picture: Picture; isSaved: boolean; onPress(): void }) {
  const { inLanguage } = useDictionary().I18n;
  return (
    <button type="button" className={styles.mark} aria-pressed={isSaved} aria-label={inLanguage('Save', 'Lưu')} onClick={onPress}>
      <Picture />
    </button>
  );
}
