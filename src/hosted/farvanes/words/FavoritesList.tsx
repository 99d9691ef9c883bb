/*
 * Lists the favourite words and lets the user take them out, from the row or from the cards.
 * Removal doesn't load anew: the ids are gathered in state and filtered out of the loaded words.
 * Once none is left, an empty view leads back to the word list.
 */
import { useState } from 'react';
import { useLoad } from '@/hosted/kit';
import { logger } from '@/platform';
import { I18n } from '../farvanes';
import { FarvanesWaiting } from '../widgets/FarvanesWaiting';
import { EmptyView } from './EmptyView';
import { loadFavorites, setFavorite } from './notes';
import { showWordCards } from './WordCardSheet';
import { WordListView } from './WordListView';

/** The user's favourite words. One that was removed comes back with the next load only. */
export function FavoritesList({ backToWordList }: { backToWordList(): void }) {
  const t = I18n.useTexts();
  const loading = useLoad(loadFavorites);
  const [removed, setRemoved] = useState<readonly number[]>([]);
  // Builds on the last state, so removals in quick succession don't overwrite each other.
  const leave = (id: number) => setRemoved((last) => [...last, id]);
  if (!loading.data) return <FarvanesWaiting loading={loading} />;

  // The index a row reports counts in this filtered list, so the cards must get the same array.
  // Open cards keep the array they were given, even when a word leaves the list behind them.
  const words = loading.data.filter(({ id }) => !removed.includes(id));
  if (words.length === 0) {
    return (
      <EmptyView
        picture="search"
        title={t('No_Favorite')}
        lines={[t('Go_Back_And_Add')]}
        button={{ text: t('Back_To_Word_List'), onPress: backToWordList }}
      />
    );
  }
  return (
    <WordListView
      words={words}
      onSelectItem={(_, index) => showWordCards(words, index, leave)}
      onRemove={({ id }) => {
        // The row goes at once, before the server answers. A failure is only logged and doesn't
        // bring it back.
        leave(id);
        setFavorite(id, false).catch((error) => logger.warn('A favourite was not removed:', error));
      }}
    />
  );
}
