/*
 * Keeps a short list of words as JSON under the edition's own key in the key-value store. Each
 * change reads the whole list, builds a new one and writes it back.
 */
import { parseJson } from '@/hosted/kit';
import { keyValue } from '@/platform';
import type { Edition } from '../editions';
import type { RecentWord, WordName } from '../records';
import { isSameWord } from './lookUp';

const most = 20;

/** The words that were looked at last, the newest first. They outlive every package. */
export function makeRecentWords({ constants: { Key_Recent_Word: key } }: Pick<Edition, 'constants'>) {
  // Anything but a list counts as empty, and items without a head word are dropped.
  const read = (): RecentWord[] => {
    const words = parseJson<RecentWord[]>(keyValue.get(key));
    return Array.isArray(words) ? words.filter((word) => typeof word?.head_word === 'string') : [];
  };
  // New words come in at the front, so the cut takes the oldest.
  const keep = (words: RecentWord[]) => keyValue.set(key, JSON.stringify(words.slice(0, most)));
  const without = (word: WordName) => read().filter((each) => !isSameWord(each, word));

  return {
    read,
    // Taking the word out first moves a repeated one to the front instead of listing it twice.
    save: (word: RecentWord) =>
      keep([{ id: word.id, head_word: word.head_word, word_class: word.word_class ?? undefined }, ...without(word)]),
    remove(word: WordName): RecentWord[] {
      keep(without(word));
      return read();
    },
  };
}
