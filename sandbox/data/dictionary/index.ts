import type { PackageRecords, WordRecord, WordViRecord } from '../../../src/hosted/dictionary/package/makePackage.ts';
import { fullEntries } from './fullEntries.ts';
import { words } from './words.ts';
import { type Entry, simple } from './write.ts';

const entries: Entry[] = [...Object.values(fullEntries), ...words.map(simple)];

/** Vietnamese texts whose entry is missing, as real dictionaries have some. */
const withoutEntry = [{ vi: 'xe ngựa', head: 'carriage', class: 'noun' }];

/** What the sandbox's package of Wordnook is made of. */
export function wordnookRecords(): PackageRecords {
  const WordSchema: WordRecord[] = entries.map(({ head, class: wordClass, content, box }, index) => ({
    id: index + 1,
    head_word: head,
    word_class: wordClass || null,
    content,
    box,
  }));
  const vietnamese = [
    ...entries.flatMap((entry) => entry.vi.map((vi) => ({ vi, head: entry.head, class: entry.class }))),
    ...withoutEntry,
  ];
  const WordViSchema: WordViRecord[] = vietnamese.map(({ vi, head, class: wordClass }, index) => ({
    id: index + 1,
    head_word_vi: vi,
    head_word_en: head,
    word_class: wordClass || null,
  }));
  return { WordSchema, WordViSchema, ExtraSchema: [] };
}
