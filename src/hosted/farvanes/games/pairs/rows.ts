import { replaceAt } from '@/hosted/kit';
import { mix } from '../mix';

/** Words beside pictures: in each row the number of the word that stands there, and whether it is joined to its picture. */
export interface Rows {
  words: readonly number[];
  isConnected: readonly boolean[];
}

export const dealRows = (count: number): Rows => ({
  words: mix([...Array(count).keys()], (words) => words.every((word, row) => word === row)),
  isConnected: Array(count).fill(false),
});

export const toggleRow = ({ words, isConnected }: Rows, row: number): Rows => ({
  words,
  isConnected: replaceAt([...isConnected], row, !isConnected[row]),
});

/** Two words change places, and both are joined to the pictures they come to. */
export const exchangeRows = ({ words, isConnected }: Rows, one: number, other: number): Rows => ({
  words: words.map((word, row) => words[row === one ? other : row === other ? one : row] ?? word),
  isConnected: isConnected.map((was, row) => was || row === one || row === other),
});

/** A word beside its own picture counts only when it is joined to it. */
export const judgeRows = ({ words, isConnected }: Rows): boolean[] =>
  words.map((word, row) => word === row && isConnected[row] === true);
