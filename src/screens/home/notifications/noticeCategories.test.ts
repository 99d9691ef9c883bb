/*
 * Checks the unread counts for each row of the tab and the trimming of marks from titles.
 */
import { expect, it, test } from 'vitest';
import type { NotificationPayload } from '@/core';
import { cleanTitle, countUnseen } from './noticeCategories';

/**
 * The cast stands in for the other fields, which countUnseen does not read.
 */
const notice = (TypeReference: number | string, IsLoaded: number | boolean) =>
  ({ Id: 1, TypeReference, IsLoaded }) as NotificationPayload;

it('counts what was not seen, all notices of the course together', () => {
  const unseen = countUnseen([
    notice(2, 0),
    notice(3, true),
    notice(5, false),
    notice('12', 0),
    notice(13, 0),
    notice(14, 1),
    notice(15, 0),
    notice(99, 0),
  ]);
  // Row 12 gathers kinds 12 to 15: '12', 13 and 15 are unseen and 14 is loaded, which makes 3.
  // Kind 99 belongs to no row.
  expect(unseen.map(({ TypeReference, MountUnRead }) => [TypeReference, MountUnRead])).toEqual([
    [2, 1],
    [3, 0],
    [5, 1],
    [7, 0],
    [12, 3],
  ]);
});

test.each([
  ['#New#', 'New'],
  ['#New', 'New'],
  ['New#', 'New'],
  ['We are #1 now', 'We are #1 now'],
  ['##', ''],
  [null, ''],
])('the title %s shows as %s', (title, shown) => expect(cleanTitle(title)).toBe(shown));
