/*
 * Checks the four orders of saved words and what a press on a sort button leads to.
 */
import { expect, test } from 'vitest';
import { type FavoriteSortOrder, nameOf, sorted, turned } from './favoriteOrder';

/**
 * The times run 0, 1, 2, 0, 1, so "đá" ties with "ăn" and "dê" with "an"; ties keep this order
 * both ways.
 */
const words = ['đá', 'dê', 'An', 'ăn', 'an'].map((head_word, id) => ({ id, head_word, created_time: new Date(id % 3) }));

test.each<[FavoriteSortOrder, string]>([
  ['date_asc', 'đá ăn dê an An'],
  ['date_desc', 'An dê an đá ăn'],
  ['name_asc', 'an An ăn dê đá'],
  ['name_desc', 'đá dê ăn An an'],
])('saved words by %s', (order, names) => {
  expect(sorted(words, order).map(nameOf).join(' ')).toBe(names);
});

test('a press on the order goes up first', () => {
  expect([turned(null, 'date'), turned('date_asc', 'date'), turned('date_desc', 'date'), turned('date_asc', 'name')]).toEqual([
    'date_asc',
    'date_desc',
    'date_asc',
    'name_asc',
  ]);
});
