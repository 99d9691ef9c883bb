import type { Edition } from '../editions';
import { foldings, foldPlain } from '../package/order';
import type { ViWordListItem, WordListItem } from '../records';
import type { DictionaryDatabase } from './database';
import { type Part, readPage } from './pages';

/** A key is also found behind one of them: "em" finds "'em". */
const marks = ["'", 'ˌ', '-', '&'];
const last = '\u{10FFFF}';

/** From where to where the texts stand that begin with the key, for each beginning that counts. */
const beginnings = (key: string, withMarks: boolean): [from: string, to: string][] =>
  ['', ...(withMarks ? marks : [])]
    .flatMap((mark) => foldings(mark + key))
    // One that another one covers would find the same again.
    .filter((start, _, all) => !all.some((other) => other !== start && start.startsWith(other)))
    .map((start) => [start, start + last]);

/** Left to itself the engine would rather read every row in its order than sort a few. */
const begins = (order: 'English' | 'Written', ranges: [string, string][]): Pick<Part, 'places' | 'parameters'> => ({
  places: ranges
    .map(() => `SELECT seq FROM ${order}Order INDEXED BY ${order}Fold WHERE fold >= ? AND fold < ?`)
    .join(' UNION ALL '),
  parameters: ranges.flat(),
});

/** One of the keys is a later word, or several. */
const isLater = (order: 'English' | 'Plain', keys: string[]): Pick<Part, 'places' | 'parameters'> => ({
  places: keys
    .map(() => `SELECT seq FROM ${order}Later WHERE tail = ? UNION SELECT seq FROM ${order}Later WHERE tail >= ? AND tail < ?`)
    .join(' UNION '),
  parameters: keys.flatMap((key) => [key, `${key} `, `${key}!`]),
});

type Database = Pick<DictionaryDatabase, 'read'>;

/** Head words that begin with the key, then those that have it as a later word; one that does both comes twice. */
export function searchEnglish(database: Database, { findsLaterWords }: Pick<Edition, 'findsLaterWords'>) {
  const rows = (places: string) => `SELECT id, head_word, word_class FROM EnglishOrder WHERE seq IN (${places}) ORDER BY seq`;
  return (key: string, start: number, limit: number): Promise<WordListItem[]> => {
    const parts = [{ ...begins('English', beginnings(key, findsLaterWords)), rows }];
    if (findsLaterWords) parts.push({ ...isLater('English', foldings(key)), rows });
    return readPage(database, parts, start, limit);
  };
}

/**
 * Vietnamese texts that begin with the key as it is typed, then those that do so without accents, then those that have it as a
 * later word. Each comes once.
 */
export function searchVietnamese(database: Database, { hasVietnameseIndex }: Pick<Edition, 'hasVietnameseIndex'>) {
  const rowsOf = (order: string) => (places: string) =>
    `SELECT word.id, head_word_vi AS head_word, head_word_en, word_class, head_word_vi_search
      FROM ${order} AS place CROSS JOIN WordViSchema AS word ON word.id = place.id WHERE place.seq IN (${places}) ORDER BY place.seq`;
  const rows = rowsOf('PlainOrder');
  const rowsOfEntries = (places: string) =>
    `SELECT entry.id, head_word_vi AS head_word, head_word AS head_word_en, word_class
      FROM WrittenOrder AS place CROSS JOIN WordSchema AS entry ON entry.id = place.id
      WHERE place.seq IN (${places}) ORDER BY place.seq`;
  return (key: string, start: number, limit: number): Promise<ViWordListItem[]> => {
    const plain = foldPlain(key);
    const written = beginnings(key, true);
    if (!hasVietnameseIndex) return readPage(database, [{ ...begins('Written', written), rows: rowsOfEntries }], start, limit);
    const isNew = `NOT (${written.map(() => 'written >= ? AND written < ?').join(' OR ')})`;
    const later = isLater('Plain', [plain]);
    const first = [plain, plain + last];
    return readPage(
      database,
      [
        { ...begins('Written', written), rows: rowsOf('WrittenOrder') },
        {
          places: `SELECT seq FROM PlainOrder INDEXED BY PlainFold WHERE fold >= ? AND fold < ? AND ${isNew}`,
          parameters: [...first, ...written.flat()],
          rows,
        },
        {
          places: `SELECT seq FROM (${later.places}) CROSS JOIN PlainOrder USING (seq)
            WHERE NOT (fold >= ? AND fold < ?) AND ${isNew}`,
          parameters: [...later.parameters, ...first, ...written.flat()],
          rows,
        },
      ],
      start,
      limit,
    );
  };
}
