import { kept, union } from './kept.ts';

/** Of the vocabulary course, by the ids of its words and reviews. */
export const vocabulary = {
  favoriteWords: kept<number[]>(() => [], union),
  wordMemos: kept<Record<string, string>>(
    () => ({}),
    (own, gathered) => ({ ...gathered, ...own }),
  ),
  /** The last percent that was sent, also when an earlier one was higher. */
  reviewScores: kept<Record<string, number>>(
    () => ({}),
    (own, gathered) => ({ ...gathered, ...own }),
  ),
};
