/*
 * Checks how amounts are read, when a price can be paid and how a report's picture is named.
 */
import { expect, test } from 'vitest';
import { FeedbackUtils } from './feedback';
import { amountOf, covers } from './prices';

test.each([
  [1500, 1500],
  ['20', 20],
  [0, 0],
  ['', null],
  [' ', null],
  ['soon', null],
  [null, null],
  [undefined, null],
  [true, null],
])('%j is shown as %j', (value, amount) => {
  expect(amountOf(value)).toBe(amount);
});

// A price as text is refused here, although amountOf would read it.
test.each([
  [50, 50, true],
  [49, 50, false],
  [undefined, 1, false],
  [undefined, 0, true],
  [100, '50', false],
  [100, Number.NaN, false],
])('With %j in hand a price of %j can be paid: %j', (balance, price, isEnough) => {
  expect(covers(balance, price)).toBe(isEnough);
});

// Months of a Date count from 0, so 5 is June and gives "06" in the name.
test('A picture of a report is named by its moment', () => {
  expect(FeedbackUtils.getFileName('q12', new Date(2021, 5, 28, 14, 5, 9))).toBe('20210628140509_q12.png');
});
