/*
 * Checks `formOf` alone, without a server: each row pairs a body with the exact text it becomes,
 * including the order of its fields.
 */
import { expect, test } from 'vitest';
import { formOf } from './request';

test.each([
  ['lists of records', { Data: [{ Id: 1 }, { Id: 2, Page: 0 }] }, 'Data[0].Id=1&Data[1].Id=2&Data[1].Page=0'],
  [
    'lists inside lists',
    { Scores: [{ Details: [{ No: 1 }, { No: 2 }] }] },
    'Scores[0].Details[0].No=1&Scores[0].Details[1].No=2',
  ],
  ['plain lists and single records', { Platforms: [3], Notification: { Id: 7 } }, 'Platforms[0]=3&Notification.Id=7'],
  ['bare lists', [{ IdTheme: 5, Version: 1 }], '[0].IdTheme=5&[0].Version=1'],
  ['empty values are sent as "null" or left out', { a: null, b: undefined, c: '', d: false }, 'a=null&c=&d=false'],
])('form bodies: %s', (_, body, expected) => {
  // `URLSearchParams` percent-encodes the brackets; decoding lets the rows above spell them
  // plainly.
  expect(decodeURIComponent(formOf(body).toString())).toBe(expected);
});
