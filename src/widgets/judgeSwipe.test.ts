/*
 * With the line at 200, a swipe beginning on it counts as right of it, and 6 is too short to
 * judge.
 */
import { expect, test } from 'vitest';
import { judgeSwipe } from './judgeSwipe';

test.each([
  ['right from the left half', 100, 20, -1],
  ['left from the line itself', 200, -20, 1],
  ['right from the line', 200, 20, 'nothing'],
  ['by a press that shakes', 300, -6, 'wait'],
])('a book is swiped %s', (_, from, by, verdict) => {
  expect(judgeSwipe({ from, by }, 200)).toBe(verdict);
});
