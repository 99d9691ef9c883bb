/*
 * Checks the accent-free search form of texts, also for separate combining accents, and the date
 * format.
 */
import { expect, test } from 'vitest';
import { convertVietnameseToEnglish, formatDate } from './text';

test.each([
  ['Tiếng Việt', 'tieng viet'],
  ['ĐẶNG Thị Ổn', 'dang thi on'],
  ['Hello, 123!', 'hello, 123!'],
  ['a\u0302\u0301 o\u031B\u0300', 'a\u0302 o'],
])('%s is searched as %s', (text, expected) => {
  expect(convertVietnameseToEnglish(text)).toBe(expected);
});

test('dates are written with two digits each', () => {
  // Months count from 0, so 2 is March.
  expect(formatDate(new Date(2024, 2, 5, 7, 4, 9))).toBe('05/03/2024 07:04:09');
});
