import { plainApostrophes } from '@/core';
import type { LookedUp } from '../actions';
import type { Edition } from '../editions';
import { parseContent } from '../entries';
import type { EntryContent, NoteBox } from '../entryTypes';
import { foldings } from '../package/order';
import type { WordEntryModel, WordName } from '../records';
import type { DictionaryDatabase } from './database';

/** Parts that can't be read count as missing: the rest of the entry is worth showing. */
interface StoredEntry extends Omit<WordEntryModel, 'content' | 'box' | 'isFavorite'> {
  content: string | null;
  box: string | null;
  isSaved: number;
}

export const isSameWord = (one: WordName, other: WordName): boolean =>
  one.head_word === other.head_word && (one.word_class || '') === (other.word_class || '');

function toEntry({ content, box, isSaved, ...entry }: StoredEntry): WordEntryModel {
  const boxes = parseContent<NoteBox[]>(box);
  return {
    ...entry,
    content: parseContent<EntryContent>(content),
    box: Array.isArray(boxes) ? boxes : undefined,
    ...(isSaved && { isFavorite: true as const }),
  };
}

export function lookUp({ read }: Pick<DictionaryDatabase, 'read'>, { ignoresCapitals }: Pick<Edition, 'ignoresCapitals'>) {
  /** The entries of a head word, in the package's order. Without their contents, which can be large. */
  const namesakes = async (headWord: string) => {
    const wanted = ignoresCapitals ? headWord : headWord.trim();
    const rows = await read<WordName & { id: number }>(
      'SELECT id, head_word, word_class FROM EnglishOrder WHERE fold IN (SELECT value FROM json_each(?)) ORDER BY id',
      [JSON.stringify(foldings(wanted))],
    );
    return ignoresCapitals ? rows : rows.filter(({ head_word }) => plainApostrophes(head_word) === plainApostrophes(wanted));
  };

  const entriesOf = async (ids: number[]): Promise<WordEntryModel[]> => {
    const rows = await read<StoredEntry>(
      `SELECT *, EXISTS (SELECT 1 FROM FavoritesSchema AS saved WHERE saved.word = head_word
        AND saved.word_class = ifnull(entry.word_class, '')) AS isSaved
        FROM WordSchema AS entry WHERE id IN (SELECT value FROM json_each(?)) ORDER BY id`,
      [JSON.stringify(ids)],
    );
    return rows.map(toEntry);
  };

  return {
    /** The entry that a row of any list stands for. */
    async entry({ id, head_word, head_word_en, word_class }: LookedUp): Promise<WordEntryModel | null> {
      const word = { head_word: head_word_en ?? head_word, word_class };
      const all = await namesakes(word.head_word);
      const fitting = word_class ? all.filter((each) => each.word_class === word_class) : all;
      const same = fitting.filter((each) => isSameWord(each, word));
      // Rows of the English search know their entry. Others have ids of their own, which may be anybody's.
      const found = same.find((each) => each.id === id) ?? same[0] ?? fitting[0];
      return found ? ((await entriesOf([found.id]))[0] ?? null) : null;
    },

    async homographs(headWord: string): Promise<WordEntryModel[]> {
      const all = await namesakes(headWord);
      return all.length > 0 ? entriesOf(all.map(({ id }) => id)) : [];
    },
  };
}
