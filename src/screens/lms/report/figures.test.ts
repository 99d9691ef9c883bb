/*
 * Checks the shares and line values behind the report's drawings, above all for zero targets and
 * for more than the whole.
 */
import { expect, test } from 'vitest';
import { dayShare, homeworkShare, scaleOf, starShare, usedShare } from './figures';

test('a week without a target has a scale, and full columns', () => {
  expect(scaleOf(120)).toEqual([120, 100, 80, 60, 40, 20, 0]);
  // The top is 1 here, and the named parts 4/6 and 2/6 round to 1 and 0.
  expect(scaleOf(0).filter((_, line) => line % 2 === 0)).toEqual([1, 1, 0, 0]);
  expect([usedShare(0, 0), usedShare(30, 0), usedShare(40, 120), usedShare(300, 120)]).toEqual([0, 0, 1 / 3, 1]);
  expect([dayShare(0, 0), dayShare(1, 0), dayShare(30, 120), dayShare(200, 120)]).toEqual([0, 1, 0.25, 1]);
});

test('nothing is divided by nothing', () => {
  // Two of none stays 2, as this share isn't cut at 1.
  expect([homeworkShare(0, 0), homeworkShare(2, 0), homeworkShare(1, 3)]).toEqual([0, 2, 0.333]);
  expect([starShare(0, 0), starShare(5, undefined), starShare(9, 42), starShare(50, 42)]).toEqual([0, 1, 9 / 42, 1]);
});
