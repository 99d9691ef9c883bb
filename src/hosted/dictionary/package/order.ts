import { withoutAccents } from '@/core/accents';

/**
 * How words are folded for searching, and ordered. The package holds both, made by these rules, since the engine knows no
 * language; a search folds its key by the same ones.
 */

/** Packages hold texts that are folded so. One more sign in here, and words that have it are lost in every package there is. */
export const foldApostrophes = (text: string): string => text.replace(/[‘’]/g, "'");

/** Whatever language the machine speaks that makes a package. */
const english = new Intl.Collator('en');
const vietnamese = new Intl.Collator('vi');

/** Small raised and lowered digits take no part; a hyphen stands before letters, a blank behind them. */
const headWordSortKey = (headWord: string): string =>
  headWord
    .replace(/[\u2070\u00b9\u00b2\u00b3\u2074-\u2079\u2080-\u2089]/g, '')
    .replaceAll('-', '1')
    .replaceAll(' ', 'z')
    .toLowerCase();

/** A text as it is typed without accents. Signs become blanks. */
export const removeVietnameseTones = (text: string): string =>
  withoutAccents(text)
    .replace(/ {2,}/g, ' ')
    .replace(/^ +| +$/g, '')
    .replace(/[!@%^*()+=<>?/,.:;'"&#[\]~$_`\-{}|\\]/g, ' ');

/** What follows each blank: "hand in hand" is found by "in" and "hand" too. */
export const laterWords = (text: string): string[] => {
  const parts = text.split(' ').slice(1);
  return [...new Set(parts.map((_, place) => parts.slice(place).join(' ')))];
};

type Compare<Row> = (one: Row, other: Row) => number;
const by = <Row>(collator: Intl.Collator, text: (row: Row) => string): Compare<Row> => {
  const texts = new Map<Row, string>();
  const textOf = (row: Row) => {
    const known = texts.get(row) ?? foldApostrophes(text(row));
    texts.set(row, known);
    return known;
  };
  return (one, other) => collator.compare(textOf(one), textOf(other));
};

export interface Indexed {
  id: number;
  text: string;
}

/** The orders of results: of head words, of Vietnamese texts as they are written, and of the same without accents. */
const orders = {
  English: () => [by<Indexed>(english, ({ text }) => headWordSortKey(text))],
  Written: () => [by<Indexed>(vietnamese, ({ text }) => text)],
  Plain: () => [
    by<Indexed>(vietnamese, ({ text }) => foldPlain(text)),
    by<Indexed>(vietnamese, ({ text }) => text.replaceAll(' ', '')),
  ],
} satisfies Record<string, () => Compare<Indexed>[]>;

type OrderName = keyof typeof orders;

/** Neither capitals nor the kind of an apostrophe count. */
export const foldWord = (text: string): string => foldApostrophes(text).toLowerCase();
export const foldPlain = (text: string): string => removeVietnameseTones(foldWord(text));

/** How packages may hold a text: the first ones have its apostrophes as they were written. */
export function spellings(text: string): string[] {
  const folded = foldApostrophes(text);
  return [...new Set([folded, folded.replaceAll("'", '’'), text])];
}
export const foldings = (text: string): string[] => spellings(text.toLowerCase());

/** Rows that tie keep the order of the package. */
export function inOrder<Row extends Indexed>(rows: Row[], order: OrderName): Row[] {
  const rules = orders[order]();
  return rows.toSorted((one, other) => {
    for (const compare of rules) {
      const found = compare(one, other);
      if (found) return found;
    }
    return one.id - other.id;
  });
}

/**
 * Examples are searched with capitals as they are typed, in an index that knows none: it gets each with a sign of ours before
 * it, and a key too.
 */
export const markCapitals = (text: string): string => text.replace(/\p{Lu}/gu, '\ue000$&');
