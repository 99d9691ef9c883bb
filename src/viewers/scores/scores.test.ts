/*
 * Runs storing, visits and progress against an SQLite database and a sandbox server, then reads
 * the outcome from the tables, the store and the requests that arrived. One sandbox serves all
 * tests; before each, the account, the library list and the tables are set back to book 101 with
 * three activities and three lessons. Sending goes on after the tested functions have returned, so
 * requests are polled for where a test depends on them.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { type ActivityRecord, hostActions, hostStore, type LibraryCategory } from '@/core';
import { keyValue } from '@/platform';
import { DatabaseService, insertRows } from '@/services';
import { openSandbox } from '@/services/api/testSandbox';
import { SaveScore, storeResult, UpdateReduxProcessApp } from '.';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.stop());

const app = { IdBook: 101, IdLevel: 11, IdApplicationMg: 12 };
const lesson = { IdTheme: 1, IdLesson: 2 };
/**
 * The name has an ampersand and letters outside ASCII, which must reach both the table and the
 * server unchanged.
 */
const activity = (IdActivity: number) => ({ ...app, ...lesson, IdActivity, Name: 'Lê & Con' }) as ActivityRecord;
const tables = [
  'Material',
  'MaterialActivity',
  'MaterialActivityExtra',
  'MaterialActivityScore',
  'MaterialLesson',
  'MaterialLessonExtra',
  'MaterialStarProcess',
  'AccountUsageHistory',
];
const read = (sql: string) => DatabaseService.GetDataByQuery(sql);

beforeEach(async () => {
  await sandbox.reset();
  // The server knows nothing of these apps.
  await sandbox.answer({ path: 'api/apiscore', body: { code: 0 } });
  // Set anew each time, because one test removes it to become a user without an account.
  keyValue.set('IdAccount', '7');
  // Book 101 is second in its category, so a change that hits the wrong entry is noticed.
  hostActions.updateAppProcess([{ Apps: [{ IdBook: 5 }, { IdBook: 101, Percent: 1 }] }] as unknown as LibraryCategory[]);
  await DatabaseService.transaction([
    ...tables.map((table) => ({ sql: `DELETE FROM ${table}` })),
    ...insertRows('Material', [{ IdBook: 101 }]),
    ...insertRows('MaterialStarProcess', [{ IdBook: 101, Process: 1 }]),
    ...insertRows(
      'MaterialActivity',
      [3, 4, 5].map((IdActivity) => ({ ...app, ...lesson, IdActivity })),
    ),
    ...insertRows(
      'MaterialLesson',
      [2, 6, 7].map((IdLesson) => ({ ...app, IdTheme: 1, IdLesson })),
    ),
  ]);
});

test('the best stars only rise, and each activity counts once for its lesson', async () => {
  // Without fake timers this changes only the date. Real timers keep running, which the awaited
  // work may need.
  vi.setSystemTime(new Date(2024, 2, 5, 9, 7, 2));
  const play = (id: number, right: number) =>
    storeResult(activity(id), { right, total: 2, maxscore: 10, score: 5 * right, playtime: 9 }, app, 4000);
  // Two results at the same moment: only one of them is the first.
  expect(await Promise.all([play(3, 1), play(3, 2)])).toEqual([
    { stars: 2, previous: 0, gain: 2 },
    { stars: 3, previous: 2, gain: 1 },
  ]);
  // A worse result reports its own 0 stars, but the best of 3 stays and nothing is gained.
  expect(await play(3, 0)).toEqual({ stars: 0, previous: 3, gain: 0 });
  expect(await play(4, 0)).toEqual({ stars: 0, previous: 0, gain: 0 });
  vi.useRealTimers();

  expect(await read('SELECT IdActivity, StarPoint FROM MaterialActivityExtra')).toEqual([
    { IdActivity: 3, StarPoint: 3 },
    { IdActivity: 4, StarPoint: 0 },
  ]);
  // Activities 3 and 4 have results and 5 has none: 2 of 3 make 67 percent, although activity 3
  // was played three times.
  expect(await read('SELECT IdLesson, IdTheme, IdBook, Percent FROM MaterialLessonExtra')).toEqual([
    { ...lesson, IdBook: 101, Percent: 67 },
  ]);
  // Every attempt keeps its own row, also those that gained nothing. `Right` is quoted because it
  // is an SQL keyword.
  const scores = await read(
    'SELECT GameName, "Right" AS n, MaxScore, CreatedDate, PlayTimeInApp, IsSend FROM MaterialActivityScore',
  );
  expect(scores).toHaveLength(4);
  expect(scores[0]).toEqual({
    GameName: 'Lê & Con',
    n: 1,
    MaxScore: 10,
    CreatedDate: '05/03/2024 09:07:02',
    PlayTimeInApp: 4000,
    IsSend: 0,
  });
});

test('a visit is written and sent once for each user', async () => {
  // Neither call waits for the other. The check and the insert are one statement, so only one call
  // sees a changed row and goes on to report it.
  await Promise.all([SaveScore({ ...app, ...lesson }, 'activityPlayer'), SaveScore({ ...app, ...lesson }, 'activityPlayer')]);
  keyValue.remove('IdAccount');
  // `lessonTab` has the same keys as `activityPlayer`, so it is the new owner alone that makes
  // this a second row.
  await SaveScore({ ...app, ...lesson }, 'lessonTab');
  const rows = await read(
    'SELECT IdBook, IdTheme, IdLesson, IdAccount, IdDevice IS NOT NULL AS device, IsSend FROM AccountUsageHistory',
  );
  const visit = { IdBook: 101, ...lesson, IsSend: 0 };
  expect(rows).toEqual([
    { ...visit, IdAccount: '7', device: 0 },
    { ...visit, IdAccount: null, device: 1 },
  ]);
  // One request for each new row, whether it went out for the account or for the device.
  const sent = async () => (await sandbox.requests()).filter(({ path }) => /(accounts|devices).history$/.test(path));
  await expect.poll(async () => (await sent()).length).toBe(2);
});

test('what the device has no room for is sent all the same, and the pupil sees the stars', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // SQLite now refuses writes but still answers queries, much like a device whose storage is full.
  await DatabaseService.UpdateDataByQuery('PRAGMA query_only = ON');
  const message = { right: 2, total: 2, maxscore: 10, score: 10, playtime: 9 };
  expect(await storeResult(activity(3), message, app, 4000)).toEqual({ stars: 3, previous: 0, gain: 3 });
  // The insert throws, so `SaveScore` takes its `catch` branch and sends the visit without a row.
  await SaveScore({ IdBook: 101, IdPage: 8 }, 'page');
  const sent = async () => (await sandbox.requests()).map(({ body }) => body);
  await expect.poll(sent).toMatchObject([
    { IdAccount: '7', Scores: [{ IdActivity: '3', Right: '2', ActivityName: 'Lê & Con' }] },
    { AccountId: '7', Data: [{ ThemeId: '101', PageId: '8' }] },
  ]);
  // The setting belongs to the connection and would outlast this test; the next `beforeEach` has
  // to write.
  await DatabaseService.UpdateDataByQuery('PRAGMA query_only = OFF');
});

// Worked out from the visits below: lessons 2 and 6 of three give 66.67. Three pages of 4 give 75,
// and of 2 they are capped at 100. For the read-along book, 3/4 * 0.7 + 1/3 * 0.3 = 0.625. Without
// sizes both shares are 0, not a division by zero.
test.each([
  ['visitedLessons', {}, 66.67],
  ['pageBook', { pages: 4 }, 75],
  ['pageBook', { pages: 2 }, 100],
  ['readAlong', { pages: 4, questions: 3 }, 62.5],
  ['readAlong', {}, 0],
] as const)('the library shows the percent by the rule %s %o', async (rule, sizes, percent) => {
  // Lesson 2 is there twice and must count once.
  const visits = [
    { IdLesson: 2 },
    { IdLesson: 2 },
    { IdLesson: 6 },
    ...[1, 2, 3].map((IdPage) => ({ IdPage })),
    { IdQuestion: 9 },
  ];
  const owner = { IdBook: 101, IdAccount: '7', IsSend: 1 };
  // The 0 stands for no lesson. If it were counted, 0, 2 and 6 would make three of three lessons,
  // and the first case would give 100.
  const none = { IdLesson: 0, IdPage: null, IdQuestion: null };
  await DatabaseService.transaction(
    insertRows(
      'AccountUsageHistory',
      visits.map((visit) => ({ ...owner, ...none, ...visit })),
    ),
  );
  await UpdateReduxProcessApp(101, rule, sizes);
  expect(hostStore.getState().appProcess.AppProcess[0]?.Apps).toEqual([
    { IdBook: 5 },
    { IdBook: 101, HasData: 1, Percent: percent },
  ]);
  expect(await read('SELECT Process FROM MaterialStarProcess')).toEqual([{ Process: percent }]);
});

// The last case plays more tracks than the CD is said to have: the percent stops at 100.
test.each([
  [12, 3, 25, 1],
  [12, 10, 83.33, 3],
  [3, 2, 66.67, 2],
  [2, 5, 100, 3],
])('of a CD with %i tracks %i were played', async (tracks, played, Process, StarPoint) => {
  // `SaveScore` returns before the progress is counted, so the outcome is polled for. The table is
  // written before the store, and the polls follow that order.
  for (let track = 1; track <= played; track++) await SaveScore({ IdBook: 101, IdClassCD: track }, 'track', { tracks });
  await expect.poll(() => read('SELECT Process, StarPoint FROM MaterialStarProcess')).toEqual([{ Process, StarPoint }]);
  await expect
    .poll(() => hostStore.getState().appProcess.AppProcess[0]?.Apps[1])
    .toEqual({ IdBook: 101, HasData: 1, Percent: Process, StarScore: StarPoint });
  // Needs no polling: `HasData` is written before the percent that was just waited for.
  expect(await read('SELECT HasData FROM Material')).toEqual([{ HasData: 1 }]);
});

// The rounds build on each other, with no reset between them: the second brings 1 star, finds 2 in
// the table and keeps the larger. The percent stays 0 because no page or question was visited.
test('a check-up raises the stars and never lowers them', async () => {
  for (const [stars, StarPoint] of [
    [2, 2],
    [1, 2],
    [3, 3],
  ]) {
    await UpdateReduxProcessApp(101, 'checkUp', { pages: 4, questions: 2, stars });
    expect(await read('SELECT Process, StarPoint FROM MaterialStarProcess')).toEqual([{ Process: 0, StarPoint }]);
    expect(hostStore.getState().appProcess.AppProcess[0]?.Apps[1]).toMatchObject({ StarScore: StarPoint });
  }
});

// The two rules reach `renewProgress` by different ways: `activity` through `rebuildLibrary`,
// `pageBook` through the check for an empty list in `refresh`.
test.each(['activity', 'pageBook'] as const)(
  'by the rule %s a closed library learns the new stars, and forgets no other app',
  async (rule) => {
    hostActions.updateAppProcess([]);
    // A second known book, with a percent that differs from the server's 50. It has to be asked
    // for along with 101, and its 40 replaced.
    await DatabaseService.transaction(insertRows('MaterialStarProcess', [{ IdBook: 5, Process: 40 }]));
    const data = [5, 101].map((IdBook) => ({ IdBook, StarPoint: 3, Process: 50 }));
    await sandbox.answer({ path: 'listbookprocess', body: { code: 1, data } });
    await UpdateReduxProcessApp(101, rule, { pages: 4 });
    const asked = (await sandbox.requests()).find(({ path }) => path.endsWith('listbookprocess'));
    expect(asked?.body).toMatchObject({ ListId: [{ Id: '5' }, { Id: '101' }] });
    // For `pageBook` too the server's 50 is what counts: with the library closed, the device
    // doesn't reckon a percent from its own visits, which would be 0 here.
    expect(await read('SELECT IdBook, StarPoint, Process FROM MaterialStarProcess ORDER BY IdBook')).toEqual(data);
  },
);
