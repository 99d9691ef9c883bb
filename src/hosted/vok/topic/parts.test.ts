/*
 * Checks that progress made in the app overrides the server's status only where some part got
 * further than the server knows.
 */
import { expect, test } from 'vitest';
import { statusOf } from './parts';

test.each<{ status: number; told: number[]; reached?: Record<number, number[]>; text: string }>([
  { status: 1, told: [0, 0], text: 'Not Yet Started' },
  { status: 1, told: [0, 0], reached: { 11: [40] }, text: 'In Progress' },
  { status: 2, told: [100, 40], reached: { 11: [40], 12: [100] }, text: 'Done' },
  { status: 2, told: [100, 100], reached: { 11: [100] }, text: 'In Progress' },
  { status: 3, told: [100, 40], reached: { 12: [60] }, text: 'Done' },
])('status $status at $told percent, reached $reached: $text', ({ status, told, reached = {}, text }) => {
  // The ids 11 and 12 match the keys in `reached`; one activity each makes both parts count as
  // offered.
  const videoActivity = told.map((progressPercent, index) => ({ id: 11 + index, progressPercent, activities: ['1'] }));
  expect(statusOf({ status, videoActivity } as never, reached).text).toBe(text);
});
