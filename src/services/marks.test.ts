/*
 * Checks that stars stay between 0 and 3 and how percents are rounded and limited.
 */
import { expect, test } from 'vitest';
import { percentOf, starsOf } from './marks';

test.each([
  [0, 4, 0],
  [1, 6, 1],
  [1, 2, 2],
  [5, 6, 3],
  [0, 0, 0],
  [3, 0, 0],
  [9, 2, 3],
  [-1, 2, 0],
  [Number.NaN, 2, 0],
])('%d of %d right give %d stars', (right, total, stars) => {
  // 1 of 6 comes to 0.5 before rounding, which becomes 1 star.
  expect(starsOf(right, total)).toBe(stars);
});

test('percents have two decimals and may have a limit', () => {
  expect([percentOf(1, 3), percentOf(2, 3, { decimals: 0 }), percentOf(5, 0), percentOf(5, 4)]).toEqual([33.33, 67, 0, 125]);
  expect(percentOf(5, 4, { most: 100 })).toBe(100);
});
