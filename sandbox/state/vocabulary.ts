import { highest, kept, ownFirst, union } from './kept.ts';

/** Of the vocabulary course, by the ids of its words and reviews. */
export const vocabulary = {
  favoriteWords: kept<number[]>(() => [], union),
  wordMemos: kept<Record<string, string>>(() => ({}), ownFirst),
  /** The last percent that was sent, also when an earlier one was higher. */
  reviewScores: kept<Record<string, number>>(() => ({}), highest),
};
