/*
 * Pins down how progress is rounded and what is stripped from a word.
 */
import { expect, test } from 'vitest';
import { percentOfProgress, plainWord } from './content';

test('Progress is told in whole percents, begun ones included', () => {
  // In floating point 100 * 0.55 lies a trace above 55, so rounding up gives 56.
  expect([0, 0.3, 0.55, 0.7, 1].map(percentOfProgress)).toEqual([0, 30, 56, 70, 100]);
});

test('A word is looked up without its signs', () => {
  expect(["don't!", 'ice cream,', 'café'].map(plainWord)).toEqual(['dont', 'ice cream', 'caf']);
});
