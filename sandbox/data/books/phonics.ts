/*
 * Defines a book with one theme but no pages or lessons.
 */
import { empty, type LeveledBook } from './kit.ts';

export const phonics: LeveledBook = {
  ...empty,
  pages: [],
  themes: [{ id: 1131, name: 'Short vowels', title: 'a, e, i, o, u', folder: 'ShortVowels' }],
  lessons: [],
};
