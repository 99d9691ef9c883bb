import { useEffect, useEffectEvent } from 'react';
import { useDictionary } from '../DictionaryProvider';
import { ListFrame } from '../frame';
import { type EntrySettings, useEntry } from '../lists';
import type { WordName } from '../records';

/** An entry as a screen of its own, opened by the route "WordDetail" with the name of the word. */
export function EntryScreen({ WordDetail }: Pick<EntrySettings, 'WordDetail'>) {
  const { I18n, OrvoRootNavigation } = useDictionary();
  const t = I18n.useTexts();
  const leave = () => OrvoRootNavigation.pop();
  const entry = useEntry({ WordDetail, asker: 'route', onClose: leave });
  const open = useEffectEvent(() => {
    const word = OrvoRootNavigation.getParams<WordName>('WordDetail');
    if (word) entry.open(word);
  });
  useEffect(() => open(), []);
  const back = () => {
    if (!entry.back()) leave();
  };
  return (
    <ListFrame title={t('search_title')} hideSearchBar backButtonVisiable onBack={back}>
      {entry.draw(back)}
    </ListFrame>
  );
}
