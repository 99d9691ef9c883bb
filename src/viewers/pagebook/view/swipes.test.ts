/*
 * Tries swipes over pages of 300 by 420, where a pull has to reach 0.08 * 420 = 33.6 units to
 * turn.
 */
import { expect, test } from 'vitest';
import { judgeSpread } from './swipes';

test.each([
  ['right from the left page', 100, 40, -1],
  ['left from the right page', 500, -40, 1],
  ['not far enough yet', 500, -30, 'wait'],
  ['the wrong way, and it may still come back', 100, -80, 'wait'],
  ['from the middle, however far', 200, 300, 'nothing'],
])('a spread is swiped %s', (_, from, by, verdict) => {
  expect(judgeSpread({ from, by }, { width: 300, height: 420 })).toBe(verdict);
});
