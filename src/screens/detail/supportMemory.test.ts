/*
 * Checks that a size is split before its last two characters, a space staying with the number, and
 * that empty or null gives 0 MB.
 */
import { expect, test } from 'vitest';
import { SupportMemory } from './supportMemory';

test.each([
  ['1.5GB', '1.5', 'GB'],
  ['120 MB', '120 ', 'MB'],
  ['', '0', 'MB'],
  [null, '0', 'MB'],
])('a size of %j', (memory, number, unit) => {
  expect(SupportMemory(memory)).toEqual({ number, unit });
});
