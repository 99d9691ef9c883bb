/*
 * Answers lookups in tables of the Brel package through the `read` it is given, so the lists are
 * empty while the dictionary isn't open. Group names arrive as one string joined by "_" and are
 * split here. `discoveries` serves callers directly and also supplies the rows of `picturedWords`.
 */
import type { MergedGroups } from '../actions';
import type { DiscoveryRecord, WordListItem } from '../records';
import type { DictionaryDatabase } from './database';

/** What only Brel has: words by subject, pictured words and first names. All in the package's order. */
export function makeAppendices({ read }: Pick<DictionaryDatabase, 'read'>) {
  const discoveries = (category: string): Promise<DiscoveryRecord[]> =>
    read(
      `SELECT id, head_word, word_class, description_en, description_vi, content, seq_no, category
        FROM DiscoverySchema WHERE category = ? ORDER BY id`,
      [category],
    );

  return {
    discoveries,

    /** Those whose subject begins so. */
    wordsOfSubject: (subject: string): Promise<WordListItem[]> =>
      read(
        `SELECT id, head_word, word_class FROM WordSchema
          WHERE sub >= ?1 COLLATE NOCASE AND sub < ?1 || '\u{10FFFF}' COLLATE NOCASE ORDER BY id`,
        [subject],
      ),

    // `Promise.all` keeps the order of the names, whichever read ends first.
    async picturedWords(groups: string): Promise<DiscoveryRecord[]> {
      return (await Promise.all(groups.split('_').map(discoveries))).flat();
    },

    /** Groups of one English title belong together; the last Vietnamese one counts. */
    async mergedGroups(groups: string): Promise<MergedGroups> {
      // The names travel as one JSON parameter. `part.key` is the place in that array, so rows
      // follow the order asked for.
      const rows = await read<{ name: string; description_en: string | null; description_vi: string | null }>(
        `SELECT name, description_en, description_vi FROM json_each(?) AS part JOIN ExtraSchema ON name = part.value
          ORDER BY part.key, ExtraSchema.id`,
        [JSON.stringify(groups.split('_'))],
      );
      // A Map keeps a title where it first came, even when a later row sets it again.
      const merged = new Map<string, { names: Set<string>; title: string }>();
      for (const { name, description_en, description_vi } of rows) {
        const english = description_en ?? '';
        const names = merged.get(english)?.names ?? new Set();
        merged.set(english, { names: names.add(name), title: `${english}: ${description_vi ?? ''}` });
      }
      const found = [...merged.values()];
      return { final: found.map(({ names }) => [...names]), title: found.map(({ title }) => title) };
    },
  };
}
