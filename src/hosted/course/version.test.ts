/*
 * Checks `needsUpdate` with parts compared as numbers, so 10 is above 2, with versions of unequal
 * length, and without a minimum.
 */
import { expect, test } from 'vitest';
import { needsUpdate } from './version';

test.each([
  ['1.2.0', '1.2.0.45', false],
  ['1.2.0.46', '1.2.0.45', true],
  ['1.3', '1.2.9.1', true],
  ['2.0', '10.0.0.1', false],
  ['1.2.0', '1.2', true],
  [undefined, '1.2', false],
])('At least %s, installed %s: update needed %s', (minimum, installed, expected) => {
  expect(needsUpdate(minimum, installed)).toBe(expected);
});
