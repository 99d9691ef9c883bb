/*
 * Checks how the other forms of a name are paired with their sounds by place, and how joined
 * sounds are spaced.
 */
import { expect, test } from 'vitest';
import { spaced, variantsOf } from './nameForms';

test('other forms of a name are told only with how they are said', () => {
  const word_extends = ['Kate', 'Cathy'];
  expect(variantsOf({ word_extends, word_extends_phonetic: ['keɪt'] })).toEqual([
    ['Kate', 'keɪt'],
    ['Cathy', ''],
  ]);
  // The missing form takes 'bet' away with it, so Kate still pairs with the empty second place and
  // Cathy with the third.
  expect(variantsOf({ word_extends: [null, ...word_extends], word_extends_phonetic: ['bet', null, 'ˈkæθi'] })).toEqual([
    ['Kate', ''],
    ['Cathy', 'ˈkæθi'],
  ]);
  expect(variantsOf({ word_extends, word_extends_phonetic: [] })).toEqual([]);
  expect(variantsOf({})).toEqual([]);
  expect(spaced('məˈriːə;məˈraɪə')).toBe('məˈriːə; məˈraɪə');
});
