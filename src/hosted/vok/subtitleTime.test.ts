/*
 * Checks that times are read as seconds, and that a line counts only after its start: at exactly 1
 * second the answer is still -1.
 */
import { expect, test } from 'vitest';
import { lineAt, secondsOf } from './subtitleTime';

test.each([
  ['0:1:5', 65],
  ['0:1:9.5', 69.5],
  ['1:00:02', 3602],
  ['00:00:04,500', 4.5],
  ['12.5', 12.5],
  [7, 7],
])('%j are %d seconds', (time, seconds) => {
  expect(secondsOf(time)).toBe(seconds);
});

test('A line stays until the next one begins', () => {
  const lines = [{ startTime: '00:00:01,000' }, { startTime: '00:00:05,000' }];
  expect([0.5, 1, 1.1, 4.8, 5, 5.1, 9].map((seconds) => lineAt(lines, seconds))).toEqual([-1, -1, 0, 0, 0, 1, 1]);
});
