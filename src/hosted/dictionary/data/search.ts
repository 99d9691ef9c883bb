import type { Edition } from '../editions';
import { foldPlain } from '../package/order';
import type { ViWordListItem, WordListItem } from '../records';
import type { DictionaryDatabase } from './database';
import { readPage } from './pages';

/** A key is also found behind one of them: "em" finds "'em". */
const marks = ["'", 'ˌ', '-', '&'];
const last = '\u{10FFFF}';

/** Where texts begin with the key, for each beginning that counts. One that the key itself already covers finds nothing. */
const beginnings = (key: string, withMarks: boolean): string[] =>
  ['', ...(withMarks ? marks : [])].flatMap((mark) =>
    mark && key === mark.repeat(key.length) ? ['', ''] : [mark + key, mark + key + last],
  );

const beginsWith = (field: string, count: number): string =>
  Array.from({ length: count }, () => `${field} >= ? AND ${field} < ?`).join(' OR ');

/** Rows of a table in which the key is a later word, or several. */
const isLater = (table: string) => `seq IN (SELECT seq FROM ${table} WHERE tail = ? OR tail >= ? AND tail < ?)`;
const laterParameters = (key: string): string[] => [key, `${key} `, `${key}!`];

type Database = Pick<DictionaryDatabase, 'read'>;

/** Head words that begin with the key, then those that have it as a later word; one that does both comes twice. */
export function searchEnglish(database: Database, { findsLaterWords }: Pick<Edition, 'findsLaterWords'>) {
  return (searchKey: string, start: number, limit: number): Promise<WordListItem[]> => {
    const key = searchKey.toLowerCase();
    const found = beginnings(key, findsLaterWords);
    const rows = (places: string) => `SELECT id, head_word, word_class FROM EnglishOrder WHERE seq IN (${places}) ORDER BY seq`;
    const parts = [{ from: `FROM EnglishOrder WHERE ${beginsWith('fold', found.length / 2)}`, parameters: found, rows }];
    if (findsLaterWords) {
      parts.push({ from: `FROM EnglishOrder WHERE ${isLater('EnglishLater')}`, parameters: laterParameters(key), rows });
    }
    return readPage(database, parts, start, limit);
  };
}

/**
 * Vietnamese texts that begin with the key as it is typed, then those that do so without accents, then those that have it as a
 * later word. Each comes once.
 */
export function searchVietnamese(database: Database) {
  return (searchKey: string, start: number, limit: number): Promise<ViWordListItem[]> => {
    const key = searchKey.toLowerCase();
    const plain = foldPlain(key);
    const written = beginnings(key, true);
    const begins = beginsWith('fold', written.length / 2);
    const isNew = `NOT (${beginsWith('written', written.length / 2)})`;
    const rowsOf = (order: string) => (places: string) =>
      `SELECT word.id, head_word_vi AS head_word, head_word_en, word_class, head_word_vi_search
        FROM ${order} AS place CROSS JOIN WordViSchema AS word ON word.id = place.id WHERE place.seq IN (${places}) ORDER BY place.seq`;
    const rows = rowsOf('PlainOrder');
    const isFirst = 'fold >= ? AND fold < ?';
    const first = [plain, plain + last];
    return readPage(
      database,
      [
        { from: `FROM WrittenOrder WHERE ${begins}`, parameters: written, rows: rowsOf('WrittenOrder') },
        { from: `FROM PlainOrder WHERE ${isFirst} AND ${isNew}`, parameters: [...first, ...written], rows },
        {
          from: `FROM PlainOrder WHERE ${isLater('PlainLater')} AND NOT (${isFirst}) AND ${isNew}`,
          parameters: [...laterParameters(plain), ...first, ...written],
          rows,
        },
      ],
      start,
      limit,
    );
  };
}
