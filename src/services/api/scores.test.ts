/*
 * Checks uploads and downloads end to end: a sandbox plays the server, and rows go through
 * DatabaseService into tables. A test usually prepares answers with sandbox.answer, seeds rows
 * with add, calls the function, and then compares the rows through read and the request bodies
 * through sent. The tests share one sandbox and one database, so the reset before each of them is
 * what keeps their request counts and row lists independent.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { device, keyValue } from '@/platform';
import { DatabaseService } from '../DatabaseService';
import { insertRows } from '../rows';
import type { Row, TableName } from '../schema';
import { GetDataThemeLog, GetReviewTitle, SendDataThemeLog, SendRatingApp } from './ratings';
import { GetProcessApp, GetReportEreaderScore, GetScoreApp } from './scores';
import { openSandbox } from './testSandbox';
import { SendScoreApp, SendScoreEreader, SendScoreRUX } from './uploads';
import { GetLessonsVideoLesson, UpdateLessonVideosProgress } from './videoLessons';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.stop());

const tables = [
  'AccountUsageHistory',
  'MaterialActivityScore',
  'MaterialActivityExtra',
  'MaterialStarProcess',
  'Material',
  'ThemeLog',
  'RatingApp',
] as const;
// Forgetting IdAccount makes a test start without an account, so tests about an account set it
// themselves. ReviewTitle isn't among the emptied tables, and the last test is the one that fills
// it.
beforeEach(async () => {
  await sandbox.reset();
  keyValue.remove('IdAccount');
  await DatabaseService.transaction(tables.map((table) => ({ sql: `DELETE FROM ${table}` })));
});

/**
 * Each row gets an insert of its own, so rows of one call may name different columns. They share
 * one transaction and keep the order of the arguments.
 */
const add = <Table extends TableName>(table: Table, ...rows: Partial<Row<Table>>[]) =>
  DatabaseService.transaction(rows.flatMap((row) => insertRows(table, [row as Record<string, string>])));
/**
 * Sorting by Id makes the expected lists follow the order of insertion. A row that was deleted and
 * stored anew therefore moves to the end.
 */
const read = (columns: string, table: TableName) => DatabaseService.GetDataByQuery(`SELECT ${columns} FROM ${table} ORDER BY Id`);
/**
 * The path is matched as a part, so a short one such as 'history' also finds 'devices/history'.
 * Refused requests are counted too.
 */
const sent = async (path: string) =>
  (await sandbox.requests()).filter((request) => request.path.includes(path)).map(({ body }) => body);
/**
 * The answer that makes an upload count as accepted. With code 0 the rows must stay unsent.
 */
const taken = { code: 1, data: null };

/**
 * A result names theme, lesson and activity. A check-up has none of the three, and that tells the
 * two kinds apart in the same table.
 */
const result = { IdBook: 101, IdLevel: 101, IdApplicationMg: 101, IdTheme: 1, IdLesson: 2, IdActivity: 3, IsSend: 0 };
const checkUp = { IdBook: 107, IdLevel: 107, Total: 4, Right: 3, IsSend: 0 };

test('visits are marked as sent only when they were in the accepted request', async () => {
  await add(
    'AccountUsageHistory',
    { IdBook: 7, IdPage: 2, IdTheme: 0, IsSend: 0 },
    { IdBook: 7, IdSlide: 5, IdTheme: 3, IsSend: 0 },
  );
  await sandbox.answer({ path: 'history', body: { code: 0 } });
  await SendScoreApp();
  expect(await read('IsSend', 'AccountUsageHistory')).toEqual([{ IsSend: 0 }, { IsSend: 0 }]);

  // The delay holds the answer back, which leaves time to write a third visit between the request
  // and the marking.
  await sandbox.answer({ path: 'history', body: taken, delay: 100 });
  const upload = SendScoreApp();
  // Two, because the refused request before it is counted as well. Waiting for it proves that the
  // upload had read its rows before the next one is added.
  await expect.poll(async () => (await sent('history')).length).toBe(2);
  await add('AccountUsageHistory', { IdBook: 7, IdPage: 3, IsSend: 0 });
  await upload;
  // The third visit missed the request, so marking whatever is unsent at the end would lose it.
  expect(await read('IsSend', 'AccountUsageHistory')).toEqual([{ IsSend: 1 }, { IsSend: 1 }, { IsSend: 0 }]);
  // IdBook 7 goes out as ThemeId and IdTheme 3 as ThemeServerId. The IdTheme of 0 and the empty
  // columns are left out, and numbers travel as text.
  expect((await sent('devices/history'))[1]).toEqual({
    DeviceId: device.uniqueId,
    Data: [
      { ThemeId: '7', PageId: '2' },
      { ThemeId: '7', ThemeServerId: '3', SlideId: '5' },
    ],
  });
});

test('results go one by one, check-ups together, and an unreadable check-up holds up nothing', async () => {
  keyValue.set('IdAccount', '12');
  // The second question has neither an answer nor a verdict. It must go out as answer '0' and
  // 'false', as the details below show.
  const answers = JSON.stringify([{ IdQuestion: 1, IdAnswer: 2, IsCorrect: true }, { IdQuestion: 2 }]);
  await add(
    'MaterialActivityScore',
    { ...result, GameName: 'Lê & Con = 100%+', Total: 2, MaxScore: 2, Right: 2, Score: 2, CreatedDate: '05/03/2024 09:07:02' },
    { ...checkUp, GameName: answers },
    { ...checkUp, GameName: 'broken' },
  );
  // The first answer breaks one result upload. After that the wider '/score' serves both kinds of
  // upload.
  await sandbox.answer({ path: 'ruxs/score', body: 'no JSON', times: 1 }, { path: '/score', body: taken });
  expect(await SendScoreRUX()).toBe(1);
  expect(await read('IsSend', 'MaterialActivityScore'), 'a failure goes on to the next row').toEqual(
    Array(3).fill({ IsSend: 0 }),
  );
  await Promise.all([SendScoreRUX(), SendScoreRUX()]);
  const uploads = (await sent('ruxs/score')) as { IdAccount: string; Scores: Record<string, string>[] }[];
  // One offer comes from the failed run and one from the two parallel runs together, which makes
  // two in all.
  expect(
    uploads.filter(({ Scores }) => Scores[0]?.IdTheme === '1'),
    'two uploads at once send nothing twice',
  ).toHaveLength(2);
  // The characters &, =, % and + have a meaning in form data, so this name arrives whole only if
  // it is escaped. The row has no play time, which goes out as '0'.
  expect(uploads[0]).toMatchObject({
    IdAccount: '12',
    Scores: [{ ActivityName: 'Lê & Con = 100%+', TimePlay: '0', Create_Date: '05/03/2024 09:07:02' }],
  });
  // Empty columns of a check-up go out as the text 'null'.
  expect(uploads[1]?.Scores[0]).toMatchObject({ IdTheme: 'null', IdActivity: 'null' });
  expect(await read('IsSend', 'MaterialActivityScore')).toEqual([{ IsSend: 1 }, { IsSend: 0 }, { IsSend: 0 }]);

  // Of the two check-ups, the one whose GameName can't be parsed is left out of the request, and
  // the other is still delivered.
  expect(await SendScoreEreader()).toBe(1);
  expect(await sent('ereaders/score')).toMatchObject([
    {
      Scores: [
        {
          RightAnswer: '3',
          Details: [
            { IdQuestion: '1', IdAnswer: '2', IsCorrect: 'true' },
            { IdQuestion: '2', IdAnswer: '0', IsCorrect: 'false' },
          ],
        },
      ],
    },
  ]);
  // An accepted check-up is removed from the table here, while the unreadable one stays.
  expect(await read('GameName', 'MaterialActivityScore')).toEqual([{ GameName: 'Lê & Con = 100%+' }, { GameName: 'broken' }]);
});

test('a refused result holds up no newer one, and goes out as soon as the server takes results again', async () => {
  await add('MaterialActivityScore', result);
  // Three ways of being refused: a status for too many requests, a page in place of JSON, and a
  // proper answer with a refusing code. Activity 3 is offered once in each round.
  for (const answer of [{ status: 429, body: {} }, { body: '<html>Sign in to the Wi-Fi</html>' }, { body: { code: 0 } }]) {
    await sandbox.answer({ path: 'ruxs/score', ...answer });
    await SendScoreRUX();
  }
  // The last refusal is still in force, so these two are refused as well after their first offer.
  await add('MaterialActivityScore', { ...result, IdActivity: 4 }, { ...result, IdActivity: 5 });
  await SendScoreRUX();
  const offers = async () =>
    ((await sent('ruxs/score')) as { Scores: { IdActivity: string }[] }[]).map(({ Scores }) => Scores[0]?.IdActivity);
  // Of those that were refused before, one is offered anew.
  expect(await offers()).toEqual(['3', '3', '3', '4', '5', '3']);
  await SendScoreRUX();
  // The six offers checked above are skipped. By now no row is new, so a run makes a single offer,
  // and after 3 it is the turn of 4.
  expect((await offers()).slice(6)).toEqual(['4']);
  await sandbox.answer();
  await SendScoreRUX();
  await SendScoreRUX();
  // Now that results are taken, the turn goes on behind 4: first 5, then 3 and 4 again.
  expect((await offers()).slice(7)).toEqual(['5', '3', '4']);
});

test('a download replaces what was sent and spares what was not', async () => {
  // With this row the download can find IdBook 101 from the pair of IdApplicationMg and IdLevel.
  await add('Material', { IdBook: 101, IdApplicationMg: 101, IdLevelMaterial: 101 });
  // One visit to be replaced, one still unsent, and one of book 108, which the answer doesn't
  // mention.
  await add(
    'AccountUsageHistory',
    { IdBook: 101, IdPage: 1, IsSend: 1 },
    { IdBook: 101, IdPage: 2, IsSend: 0 },
    { IdBook: 108, IdPage: 1, IsSend: 1 },
  );
  await add('MaterialActivityScore', { ...result, IsSend: 1 }, result);
  await add('MaterialActivityExtra', { IdBook: 101, IdLevel: 101, IdApplicationMg: 101, IdTheme: 1, IdLesson: 2, IdActivity: 3 });
  const visit = { IdAccount: null, IdDevice: 'd', IdBook: 101, IdThemeServer: 1, IdLessonServer: 4, IdPage: 0 };
  const score = { IdApplicationMg: 101, IdLevel: 101, IdTheme: 1, IdLesson: 2, Maxscore: 5, Score: 2 };
  // The same visit twice must give two rows, and its IdPage of 0 must not turn into null. Activity
  // 5 has a Total of 0, which tests the stars without a division by zero.
  const data = {
    Histories: [visit, visit],
    EreaderStarScores: [{ IdBook: 107, Total: 4, RightAnswer: 3 }],
    HomeworkScores: [
      { ...score, IdActivity: 3, Total: 3, RightAnswer: 2 },
      { ...score, IdActivity: 4, Total: 2, RightAnswer: 1 },
      { ...score, IdActivity: 5, Total: 0, RightAnswer: 0 },
    ],
  };
  await sandbox.answer({ path: 'books/history', body: { code: 1, data }, times: 1 });
  expect(await GetScoreApp([101, 107])).toBe(true);
  expect(await read('IdBook, IdPage, IdLesson, IsSend', 'AccountUsageHistory')).toEqual([
    { IdBook: 101, IdPage: 2, IdLesson: null, IsSend: 0 },
    { IdBook: 108, IdPage: 1, IdLesson: null, IsSend: 1 },
    { IdBook: 101, IdPage: 0, IdLesson: 4, IsSend: 1 },
    { IdBook: 101, IdPage: 0, IdLesson: 4, IsSend: 1 },
  ]);
  // Activity 3 appears once, so its old row was replaced. 2 of 3 right and 1 of 2 right both give
  // two stars, 0 of 0 gives none.
  expect(await read('IdBook, IdActivity, StarPoint', 'MaterialActivityExtra')).toEqual([
    { IdBook: 101, IdActivity: 3, StarPoint: 2 },
    { IdBook: 101, IdActivity: 4, StarPoint: 2 },
    { IdBook: 101, IdActivity: 5, StarPoint: 0 },
  ]);
  // Right is a keyword of SQL and needs the quotes. The unsent result comes first, and the
  // check-up stands before the results because it is stored before them.
  expect(await read('IdBook, IdActivity, "Right" AS n, IsSend', 'MaterialActivityScore')).toEqual([
    { IdBook: 101, IdActivity: 3, n: null, IsSend: 0 },
    { IdBook: 107, IdActivity: null, n: 3, IsSend: 1 },
    { IdBook: 101, IdActivity: 3, n: 2, IsSend: 1 },
    { IdBook: 101, IdActivity: 4, n: 1, IsSend: 1 },
    { IdBook: 101, IdActivity: 5, n: 0, IsSend: 1 },
  ]);

  // An empty list of results clears the stars and the sent results of 101, while the unsent one
  // stays. The check-up of 107 is replaced by its equal.
  await sandbox.answer({ path: 'books/history', body: { code: 1, data: { ...data, Histories: [], HomeworkScores: [] } } });
  await GetScoreApp([101]);
  expect(await read('StarPoint', 'MaterialActivityExtra')).toEqual([]);
  expect(await read('IdActivity, IsSend', 'MaterialActivityScore')).toEqual([
    { IdActivity: 3, IsSend: 0 },
    { IdActivity: null, IsSend: 1 },
  ]);
  // An empty list of apps ends before the request, so the count stays at two.
  expect([await GetScoreApp([]), (await sent('books/history')).length]).toEqual([false, 2]);
});

test('progress and reports; a broken answer changes nothing', async () => {
  const row = { IdBook: 101, StarPoint: 4, Process: 37.5 };
  // The path of listbookprocess also contains 'apiscore'. Once the first answer is used up, the
  // second call therefore meets the status 500.
  await sandbox.answer(
    { path: 'listbookprocess', body: { code: 1, data: [row] }, times: 1 },
    { path: 'apiscore', body: 'oops', status: 500 },
  );
  expect(await GetProcessApp([101])).toBe(true);
  expect(await GetProcessApp([108])).toBe(false);
  // The row of the first call is still there, so the failed call for 108 didn't empty the table.
  expect(await read('IdBook, StarPoint, Process', 'MaterialStarProcess')).toEqual([row]);
  expect(await GetReportEreaderScore(107)).toBeUndefined();
  expect(await GetScoreApp([101])).toBe(false);
});

const use = { IsRated: 0, TimeUsesApp: 0, IsShowAgain: 1, IsSend: 0 };
/**
 * The short names keep the expected rows readable: known is the stored total, more is what was
 * counted since and not yet sent.
 */
const uses = () =>
  read('IdBook, TimeUsesApp AS known, TimeUsesAppUnSend AS more, IsShowAgain AS ask, IsRated AS rated', 'ThemeLog');

test('counted uses are settled by the number that was sent, for the present owner only', async () => {
  // With nothing to send the result is false, and no request goes out.
  expect(await SendDataThemeLog()).toBe(false);
  expect(await sent('theme-logs')).toEqual([]);
  keyValue.set('IdAccount', '12');
  await add(
    'ThemeLog',
    { ...use, IdAccount: '12', IdBook: 7, TimeUsesAppUnSend: 2, IsShowAgain: 0 },
    { ...use, IdDevice: device.uniqueId, IdBook: 8, TimeUsesAppUnSend: 5 },
  );
  await sandbox.answer({ path: 'theme-logs', body: taken, delay: 100 });
  const upload = SendDataThemeLog();
  await expect.poll(async () => (await sent('theme-logs')).length).toBe(1);
  // Both rows are counted up while the answer is still on its way, as if the app were used during
  // the upload.
  await DatabaseService.UpdateDataByQuery('UPDATE ThemeLog SET TimeUsesAppUnSend = TimeUsesAppUnSend + 1');
  expect(await upload).toBe(true);
  expect(await sent('apiaccount/theme-logs')).toEqual([
    { AccountId: '12', ThemeLogs: [{ IdThemeApp: '7', IsShow: 'false', TimesUseApp: '2' }] },
  ]);
  // The account's row had 2, rose to 3 and loses the 2 that were sent, so 1 is left. The device's
  // row goes from 5 to 6 and loses nothing.
  expect((await uses()).map(({ more }) => more)).toEqual([1, 6]);
});

test("the server's counts replace everything but what it doesn't know yet", async () => {
  const own = { ...use, IdDevice: device.uniqueId, TimeUsesAppUnSend: 0 };
  // Books 1 to 3 each hold one thing the server hasn't heard of: uses, a declined question, a
  // rating. Book 4 is marked as sent, and book 5 belongs to an account.
  await add(
    'ThemeLog',
    { ...own, IdBook: 1, TimeUsesAppUnSend: 3 },
    { ...own, IdBook: 2, IsShowAgain: 0 },
    { ...own, IdBook: 3, IsRated: 1 },
    { ...own, IdBook: 4, IsSend: 1 },
    { ...use, IdAccount: '12', IdBook: 5, TimeUsesAppUnSend: 1 },
  );
  await add('RatingApp', { IdDevice: device.uniqueId, IdBook: 3, Score: 5, IsSend: 0 });
  const record = { HasVoteStar: false, TimesUseApp: 9, IsShow: true };
  const data = [1, 2, 3, 4, 6].map((IdThemeApp) => ({ ...record, IdThemeApp }));
  const refused = { code: 0 };
  // The refusal for PUT stands before the wider answer for the same path, so uploads fail while
  // the download succeeds.
  await sandbox.answer(
    { path: 'theme-logs', method: 'PUT', body: refused },
    { path: 'ratings/theme', body: refused },
    { path: 'theme-logs', body: { code: 1, data } },
  );
  await GetDataThemeLog();
  // Books 1 to 3 keep their own values although the server reports 9 uses for them. Book 4 is
  // stored anew and so comes after 5, and 6 is added.
  expect(await uses()).toEqual([
    { IdBook: 1, known: 0, more: 3, ask: 1, rated: 0 },
    { IdBook: 2, known: 0, more: 0, ask: 0, rated: 0 },
    { IdBook: 3, known: 0, more: 0, ask: 1, rated: 1 },
    { IdBook: 5, known: 0, more: 1, ask: 1, rated: 0 },
    { IdBook: 4, known: 9, more: 0, ask: 1, rated: 0 },
    { IdBook: 6, known: 9, more: 0, ask: 1, rated: 0 },
  ]);

  // Now the uploads are accepted and the server reports no records, so nothing is left that would
  // have to be spared.
  await sandbox.answer({ path: 'theme-logs', method: 'POST', body: { code: 1, data: [] } }, { path: '', body: taken });
  await DatabaseService.UpdateDataByQuery('UPDATE ThemeLog SET TimeUsesAppUnSend = 1 WHERE IdBook = 2');
  await GetDataThemeLog();
  expect(await uses(), 'all is sent').toEqual([]);
  expect(await sent('apiaccount/theme-logs')).toHaveLength(2);
});

test('each rating is sent for the one who gave it, and marked alone', async () => {
  keyValue.set('IdAccount', '12');
  const rating = { IdBook: 7, Score: 5, FullName: 'Lê & Con = 100%+', IsSend: 0 };
  // Two owners with the same rating: a device other than this one, and the account.
  await add('RatingApp', { ...rating, IdDevice: 'old' }, { ...rating, IdAccount: '12' });
  await sandbox.answer({ path: 'apiaccount/ratings', body: { code: 0 } }, { path: 'devices/ratings', body: taken });
  await SendRatingApp();
  // The account's rating was refused and must stay unsent, although the other went through in the
  // same run.
  expect(await read('IsSend', 'RatingApp')).toEqual([{ IsSend: 1 }, { IsSend: 0 }]);
  expect(await sent('devices/ratings/theme')).toEqual([
    { DeviceId: 'old', Ratings: [{ FullName: 'Lê & Con = 100%+', ThemeId: '7', Score: '5', Title: '', Description: '' }] },
  ]);
});

test('reasons and video lessons', async () => {
  const title = { Id: 4, IdReaction: 1, Title: 'Khó dùng', TitleEn: 'Hard to use' };
  await sandbox.answer(
    { path: 'review-titles', body: { code: 1, data: [title] }, times: 1 },
    { path: 'review-titles', body: { code: 0 } },
    { path: '/lessons', body: { code: 1, data: [{ Id: 1, Videos: [] }] } },
    { path: '/progress', body: { code: 1, data: 40 } },
  );
  expect([await GetReviewTitle(), await GetReviewTitle()]).toEqual([true, false]);
  // The server's Id is stored as IdReviewTitle. Setting Id to undefined takes it out of the
  // comparison, because toEqual ignores undefined fields.
  expect(await read('IdReviewTitle, IdReaction, Title, TitleEn', 'ReviewTitle')).toEqual([
    { ...title, Id: undefined, IdReviewTitle: 4 },
  ]);
  expect(await GetLessonsVideoLesson(103, 2)).toEqual([{ Id: 1, Videos: [] }]);
  expect(await UpdateLessonVideosProgress(9, 4000)).toMatchObject({ code: 1 });
  expect(await sent('lesson-videos/9/progress')).toEqual([{ DeviceId: device.uniqueId, Duration: '4000' }]);
  // An object where a list belongs must give an empty list.
  await sandbox.answer({ path: '/lessons', body: { code: 1, data: {} } });
  expect(await GetLessonsVideoLesson(103, 2)).toEqual([]);
});
