/*
 * Checks how dates turn into the texts of a date field and back, and how a day is held within its
 * limits. A fixed `now` is passed in, so the results don't depend on the day of the run.
 */
import { expect, test } from 'vitest';
import { dayOf, dayWithin, fromField, limitsOf, toField } from './calendarDay';

/**
 * Months count from 0: this is 9 March 2026, in local time.
 */
const now = new Date(2026, 2, 9, 15, 30);

test.each([
  ['a date with its time', new Date(2020, 4, 6, 23, 59), '2020-05-06'],
  ['a time stamp', new Date(2020, 4, 6, 1).getTime(), '2020-05-06'],
  ['nothing', undefined, '2026-03-09'],
  ['no date at all', 'soon', '2026-03-09'],
])('the panel begins at the day of %s', (_, value, day) => {
  expect(toField(dayOf(value, now))).toBe(day);
});

test('the panel begins at a day that it takes', () => {
  const limits = limitsOf(new Date(2001, 0, 1), undefined, now);
  // Too early gives the lower limit, too late the upper one, which is `now` here because no
  // maximum was given.
  expect(['1999-12-31', '2020-05-06', '2026-03-10'].map((day) => dayWithin(day, limits))).toEqual([
    '2001-01-01',
    '2020-05-06',
    '2026-03-09',
  ]);
});

test('a chosen day stays the same day wherever it is read', () => {
  expect(fromField('2026-03-05')?.toISOString()).toBe('2026-03-05T00:00:00.000Z');
  expect(fromField('')).toBeNull();
});

test('limits that are no dates are left out', () => {
  // A text is no `Date` object, even if it reads like one, so the default minimum takes its place.
  expect(limitsOf('2001-01-01', undefined, now)).toEqual({ min: '1900-02-01', max: '2026-03-09' });
  expect(limitsOf(new Date(2001, 0, 1), new Date(2030, 0, 1), now)).toEqual({ min: '2001-01-01', max: '2030-01-01' });
});
