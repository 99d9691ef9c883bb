import { type ComponentType, type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { KeyboardHelper } from '@/hosted/kit';
import { useSettling } from '@/platform';
import type { LookedUp } from '../actions';
import { useDictionary } from '../DictionaryProvider';
import type { WordEntryModel } from '../records';
import type { TabProps, WordDetailProps, WordDetailRef } from '../screens';
import { EmptyList } from './EmptyList';
import styles from './useEntry.module.css';

export interface EntrySettings<Other = never> extends Pick<TabProps, 'setVisibleMenu'> {
  /** The view of an entry, and of whatever else may be shown in its place. */
  WordDetail: ComponentType<WordDetailProps<WordEntryModel | Other> & { ref?: Ref<WordDetailRef> }>;
  /** Names the screen among those that look words up. */
  asker: string;
  /** Name of the folder or subject that the list belongs to. */
  notLeftHeadWord?: string;
  /** It was closed, and the list is there again. */
  onClose?(): void;
}

interface Entry<Other> {
  isOpen: boolean;
  /** Looks a word up, and shows it; `onFound` is not told of one that the dictionary lacks. */
  open(word: LookedUp, onFound?: (entry: WordEntryModel) => void): void;
  /** Shows what needn't be looked up. */
  show(record: WordEntryModel | Other): void;
  /** Also keeps one from opening that is still being looked up. */
  close(): void;
  /** One step back in it; false when none is open. */
  back(): boolean;
  /** The entry, if one is open, in place of the list, which waits behind it as it was. `onBack` is told of the device's own Back. */
  draw(onBack: () => void, list?: ReactNode): ReactNode;
}

/** The entry that a screen shows in place of its list. */
export function useEntry<Other = never>({
  WordDetail,
  asker,
  notLeftHeadWord,
  setVisibleMenu,
  onClose,
}: EntrySettings<Other>): Entry<Other> {
  const { actions, I18n } = useDictionary();
  const t = I18n.useTexts();
  const [shown, setShown] = useState<{ number: number; entry: WordEntryModel | Other | null } | null>(null);
  const detail = useRef<WordDetailRef>(null);
  const wanted = useRef({ number: 0, isComing: false });
  useSettling(shown?.number);

  useEffect(
    () => () => {
      wanted.current.number++;
    },
    [],
  );

  const close = () => {
    const wasThere = shown !== null || wanted.current.isComing;
    wanted.current = { number: wanted.current.number + 1, isComing: false };
    if (!wasThere) return;
    setShown(null);
    setVisibleMenu?.(true);
    onClose?.();
  };

  const begin = (isComing: boolean): number => {
    KeyboardHelper.dismiss();
    const number = wanted.current.number + 1;
    wanted.current = { number, isComing };
    return number;
  };

  /** At once with the tab bar's going: the list behind keeps its place only if it doesn't grow before. */
  const show = (number: number, entry: WordEntryModel | Other | null) => {
    setVisibleMenu?.(false);
    setShown({ number, entry });
  };

  return {
    isOpen: shown !== null,
    show: (entry) => show(begin(false), entry),
    open(word, onFound) {
      const number = begin(true);
      actions.word.getWordDetail(
        word,
        (entry) => {
          if (wanted.current.number !== number) return;
          wanted.current.isComing = false;
          if (entry) onFound?.(entry);
          show(number, entry);
        },
        asker,
      );
    },
    close,
    back() {
      if (!shown && !wanted.current.isComing) return false;
      if (!detail.current || detail.current.onBack()) close();
      return true;
    },
    draw: (onBack, list) => (
      <>
        {list && (
          <div className={styles.list} inert={shown !== null}>
            {list}
          </div>
        )}
        {shown?.entry && (
          <WordDetail
            key={shown.number}
            ref={detail}
            data={shown.entry}
            notLeftHeadWord={notLeftHeadWord}
            onShowWordList={onBack}
          />
        )}
        {shown?.entry === null && <EmptyList text={t('search_word_list_empty')} />}
      </>
    ),
  };
}
