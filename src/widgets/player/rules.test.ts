/*
 * Checks by tables where a pulled knob stands and how times read, at the bar's ends and with odd
 * input.
 */
import { expect, test } from 'vitest';
import { draggedTo, remainingTime, timeText } from './rules';

test.each([
  { start: 0.25, way: 100, width: 300, end: 0.25 + 1 / 3 },
  { start: 0.9, way: 100, width: 300, end: 1 },
  { start: 0.1, way: -100, width: 300, end: 0 },
  { start: 0.4, way: 10, width: 0, end: 0.4 },
])('a knob at $start pulled by $way of $width stands at $end', ({ start, way, width, end }) => {
  expect(draggedTo(start, way, width)).toBeCloseTo(end);
});

// 59.5 s are cut to 59 before `timeText` could round them up to 60; a time of -3 can't leave more
// than the 10 s there are.
test.each([
  [0, 0, '00:00'],
  [3725.9, 0, '62:05'],
  [60, 0.5, '00:59'],
  [10, 12, '00:00'],
  [10, -3, '00:10'],
])('a video of %d s at %d s shows %s', (duration, currentTime, text) => {
  expect(remainingTime(duration, currentTime)).toBe(text);
});

test.each([
  [59.6, '01:00'],
  [35.4, '00:35'],
  [6000, '100:00'],
  [Number.NaN, '00:00'],
])('%d s read %s', (seconds, text) => {
  expect(timeText(seconds)).toBe(text);
});
