import { type Ref, useImperativeHandle, useState } from 'react';
import { useBackHandler, useSettling } from '@/platform';
import { useDictionary } from '../DictionaryProvider';
import type { WordEntryModel, WordName } from '../records';
import type { WordDetailProps, WordDetailRef } from '../screens';
import type { Follow } from './references';
import { chooseEntry } from './wordClasses';

interface EntryView<Shown> {
  entry: Shown | WordEntryModel;
  /** Changes with each step, so that all of an entry starts anew: the `key` of what is drawn. */
  step: number;
  follow: Follow;
}

/**
 * The way from entry to entry along references, and back. It may begin at something else that a dictionary shows, which then has
 * a `category`. Back is heard while the view is there.
 */
export function useEntryView<Shown extends WordName = WordEntryModel>({
  data,
  onShowWordList,
  ref,
}: WordDetailProps<Shown> & { ref?: Ref<WordDetailRef> }): EntryView<Shown> {
  const { actions } = useDictionary();
  const [way, setWay] = useState<(Shown | WordEntryModel)[]>([data]);
  const step = way.length;
  const entry = way[step - 1] ?? data;
  useSettling(step);

  useImperativeHandle(
    ref,
    () => ({
      onBack() {
        const before = way[step - 2];
        if (!before) return true;
        setWay(way.slice(0, -1));
        if ('category' in before) return false;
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
