import { type Ref, useImperativeHandle, useState } from 'react';
import { useBackHandler } from '@/platform';
import { useDictionary } from '../DictionaryProvider';
import type { WordEntryModel } from '../records';
import type { WordDetailProps, WordDetailRef } from '../screens';
import type { Follow } from './References';
import { chooseEntry } from './wordClasses';

interface EntryView {
  entry: WordEntryModel;
  /** Changes with each step, so that all of an entry starts anew: the `key` of what is drawn. */
  step: number;
  follow: Follow;
}

/** The way from entry to entry along references, and back. Back is heard while the view is there. */
export function useEntryView({ data, onShowWordList, ref }: WordDetailProps & { ref?: Ref<WordDetailRef> }): EntryView {
  const { actions } = useDictionary();
  const [way, setWay] = useState([data]);
  const step = way.length;
  const entry = way[step - 1] ?? data;

  useImperativeHandle(
    ref,
    () => ({
      onBack() {
        const before = way[step - 2];
        if (!before) return true;
        setWay(way.slice(0, -1));
        // It may have been saved since, or taken out.
        actions.word.getWordDetail(
          before,
          (now) => now && setWay((present) => present.map((each) => (each === before ? now : each))),
          'reference',
        );
        return false;
      },
    }),
    [way, step, actions],
  );
  useBackHandler(() => {
    onShowWordList?.();
    return true;
  });

  const follow: Follow = (headWord, wordClass, [next, ...others] = []) =>
    actions.word.getHomographs(
      headWord,
      (entries) => {
        const chosen = chooseEntry(entries, headWord, wordClass);
        // One that comes late, when the pupil has gone on, leads nowhere.
        if (chosen) setWay((present) => (present.length === step ? [...present, chosen] : present));
        else if (next) follow(next, wordClass, others);
      },
      'reference',
    );
  return { entry, step, follow };
}
