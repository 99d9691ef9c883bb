import { foldApostrophes, foldWord, markCapitals, spellings } from '../package/order';
import type { SearchCategory, SearchRecord } from '../records';
import type { DictionaryDatabase } from './database';
import { type Part, readPage } from './pages';

/** The text of a row as it is compared. Its apostrophes matter only to a key that has one. */
const textFor = (key: string): string =>
  key.includes("'") ? "replace(replace(example_en, '‘', ''''), '’', '''')" : 'example_en';

/**
 * In all statements ?1 chooses the rows that come into question, and ?2 is the key. Alternatives in a text are separated by
 * slashes: a text in which the key stands beside one counts only where it is a whole alternative.
 */
const asAlternative = (text: string, otherwise: string) => `CASE
  WHEN instr(${text}, '/' || ?2) THEN instr(${text} || '/', '/' || ?2 || '/')
  WHEN instr(${text}, ?2 || '/') THEN substr(${text}, 1, length(?2) + 1) = ?2 || ' ' OR instr(${text}, ' ' || ?2 || '/')
  ELSE ${otherwise} END`;

/** Between blanks, or at an end of the text, where a full stop may follow. A text that is nothing but the key has neither. */
const asWord = (text: string) => `instr(${text}, ' ' || ?2 || ' ')
  OR substr(${text}, 1, length(?2) + 1) = ?2 || ' '
  OR substr(${text}, -length(?2) - 1) = ' ' || ?2
  OR substr(${text}, -length(?2) - 2) = ' ' || ?2 || '.'`;

type Places = Pick<Part, 'places' | 'parameters'>;

const asPhrase = (key: string): string => `"${markCapitals(key).replaceAll('"', '""')}"`;

function examplesWith(typed: string): Places | null {
  const plain = foldApostrophes(typed).replace(/[*?\\]/g, '');
  const key = plain.indexOf('/') === plain.length - 1 ? plain.replace('/', '') : plain;
  if (!key) return null;
  // What holds none of them isn't in the index of words: then every example is read.
  const hasWords = /[\p{L}\p{M}\p{N}\p{P}\p{S}]/u.test(key.replace(/[./]/g, ''));
  const text = textFor(key);
  const isFound = asAlternative(text, asWord(text));
  return {
    places: hasWords
      ? `SELECT ExampleWords.rowid AS seq FROM ExampleWords CROSS JOIN SearchSchema AS example ON example.seq = ExampleWords.rowid
          WHERE ExampleWords MATCH ?1 AND ${isFound}`
      : `SELECT seq FROM SearchSchema WHERE category = ?1 AND ${isFound}`,
    parameters: [hasWords ? spellings(key).map(asPhrase).join(' OR ') : 'EXAMPLE', key],
  };
}

/** Those that stand under a head word. */
function phrasesOf(typed: string, category: SearchCategory): Places {
  const key = foldWord(typed);
  const pattern = key.trim();
  const start = pattern.replace(/[*?'].*$/s, '');
  return {
    places: `SELECT seq FROM SearchSchema INDEXED BY SearchFold WHERE category = ?1 AND fold >= ?3 AND fold < ?4 AND fold GLOB ?5
      AND ${asAlternative(textFor(key), '1')}`,
    // Brackets hold a list of letters.
    parameters: [category, key, start, `${start}\u{10FFFF}`, pattern.replaceAll('[', '[[]').replaceAll("'", "['‘’]")],
  };
}

const rows = (places: string) =>
  `SELECT id, head_word, word_class, example_en, content, category FROM SearchSchema WHERE seq IN (${places}) ORDER BY seq`;

/** Brel: idioms and phrasal verbs by their head word, and examples by a word in them, with capitals as it is typed. */
export const searchByType =
  (database: Pick<DictionaryDatabase, 'read'>) =>
  async (key: string, category: SearchCategory, start: number, limit: number): Promise<SearchRecord[]> => {
    const places = key ? (category === 'EXAMPLE' ? examplesWith(key) : phrasesOf(key, category)) : null;
    return places ? readPage(database, [{ ...places, rows }], start, limit) : [];
  };
