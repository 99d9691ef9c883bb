/*
 * Checks the counting, rating and reporting of app uses by reading back the rows they leave in
 * ThemeLog and RatingApp. Both tables are emptied before each test, so every count starts without
 * a row. A finished sending is played by updates that set IsSend to 1.
 */
import { beforeEach, expect, test } from 'vitest';
import { checkTable, DatabaseService } from '@/services';
import { countUse, neverAskAgain, type Rating, reportSoon, saveRating } from './usageLog';

const app = 108;
const device = { IdAccount: null, IdDevice: 'D1' };
const account = { IdAccount: 'A1', IdDevice: null };
const rating = (Score: number): Rating => ({ Score, FullName: 'Na', Title: '', Description: '' });
const read = (columns: string, table: string) => DatabaseService.GetDataByQuery(`SELECT ${columns} FROM ${table} ORDER BY Id`);

beforeEach(async () => {
  await checkTable();
  await DatabaseService.transaction([{ sql: 'DELETE FROM ThemeLog' }, { sql: 'DELETE FROM RatingApp' }]);
});

// A rating by the account also ends the asking, since the app's row in ThemeLog is marked by
// IdBook alone.
test.each([
  ['goes on until there is an answer', async () => {}, true],
  ['ends with a rating', () => saveRating(app, device, rating(5)), false],
  ['ends with a rating by who has signed in since', () => saveRating(app, account, rating(5)), false],
  ['ends with the wish never to be asked again', () => neverAskAgain(app), false],
])('asking begins with the second use and %s', async (_, answer, isAskedAgain) => {
  // The first call finds no row, so it answers false while storing a count of 1; the second reads
  // that 1.
  expect(await countUse(app, device)).toBe(false);
  expect(await countUse(app, device)).toBe(true);
  await answer();
  expect(await countUse(app, device)).toBe(isAskedAgain);
  // Uses are still counted once the asking has ended.
  expect(await read('TimeUsesAppUnSend, IsSend', 'ThemeLog')).toEqual([{ TimeUsesAppUnSend: 3, IsSend: 0 }]);
});

test('a rating takes the place of one that waits, never of one that was sent or is another owner’s', async () => {
  await saveRating(app, device, rating(1));
  await saveRating(app, device, rating(2));
  await saveRating(app, account, rating(3));
  // Only the device's row, by now with score 2, is marked, so the 4 finds none waiting and is
  // inserted.
  await DatabaseService.UpdateDataByQuery('UPDATE RatingApp SET IsSend = 1 WHERE IdDevice = ?', ['D1']);
  await saveRating(app, device, rating(4));
  expect(await read('Score, IdAccount, IsSend', 'RatingApp')).toEqual([
    { Score: 2, IdAccount: null, IsSend: 1 },
    { Score: 3, IdAccount: 'A1', IsSend: 0 },
    { Score: 4, IdAccount: null, IsSend: 0 },
  ]);
});

test('closing the screen reports the app without losing a count', async () => {
  for (let use = 0; use < 3; use++) await countUse(app, device);
  await reportSoon(app);
  // A waiting count is kept, as max(3, 1) is 3; after a sending, max(0, 1) gives 1.
  expect(await read('TimeUsesAppUnSend', 'ThemeLog')).toEqual([{ TimeUsesAppUnSend: 3 }]);
  await DatabaseService.UpdateDataByQuery('UPDATE ThemeLog SET TimeUsesAppUnSend = 0, IsSend = 1');
  await reportSoon(app);
  expect(await read('TimeUsesAppUnSend, IsSend', 'ThemeLog')).toEqual([{ TimeUsesAppUnSend: 1, IsSend: 0 }]);
});
