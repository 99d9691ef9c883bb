/*
 * Runs the session functions against a scripted server and the app's own database, through
 * sign-in, start and sign-out. The tests tell the sandbox what to answer, take a step, then
 * compare the session keys, the `GeneralInfo` row and the recorded requests, which must agree on
 * who uses the device. Database, keys and host store are shared by the tests, so `beforeEach`
 * brings back one signed-out row and no keys before each of them. Where a delay is scripted, the
 * session call or the load is left unawaited so that something else can happen while the request
 * is open.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { hostActions, hostStore, uncover } from '@/core';
import { device, keyValue } from '@/platform';
import { GetDataMyApp } from './api/library';
import { GetProcessApp } from './api/scores';
import { openSandbox } from './api/testSandbox';
import { SendScoreApp } from './api/uploads';
import { DatabaseService } from './DatabaseService';
import { insertRows } from './rows';
import type { TableName } from './schema';
import { checkSession, countUntakenResults, endSession, readProfile, startSession } from './session';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.stop());

const sessionKeys = ['Authorization', 'Type', 'IdAccount', 'Expired'];
const token = { access_token: 'the-token', token_type: 'Bearer', expires_in: 3600, IdAccount: '1001', UserLogin: '0912345678' };
/**
 * `IsSend: 0` marks it as still waiting, so the next sending takes it along.
 */
const visit = { IdBook: 104, IdPage: 10404, IsSend: 0 };
const rows = (table: TableName) => DatabaseService.GetDataByQuery(`SELECT * FROM ${table}`);
const paths = async () => (await sandbox.requests()).map(({ path }) => path);

beforeEach(async () => {
  // Servers fail here on purpose.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await sandbox.reset();
  await sandbox.answer();
  // A `TokenNotification` left behind would make every change of user send one more registration
  // and disturb the comparisons of paths.
  for (const key of [...sessionKeys, 'TokenNotification']) keyValue.remove(key);
  const tables = ['AccountUsageHistory', 'Modules', 'MaterialStarProcess', 'UnsentWork', 'GeneralInfo'];
  // One row without an account is the signed-out state: `updateRow` has no WHERE and counts on a
  // single row to change.
  await DatabaseService.transaction([
    ...tables.map((table) => ({ sql: `DELETE FROM ${table}` })),
    ...insertRows('GeneralInfo', [{ IdGrade: null }]),
  ]);
});

test('a session has its keys and its row, and what this device did before goes out for the account', async () => {
  keyValue.set('TokenNotification', 'push');
  await DatabaseService.transaction(insertRows('AccountUsageHistory', [visit]));
  await startSession(token);
  expect(keyValue.get('Authorization')).toBe('Bearer the-token');
  expect(keyValue.get('Type')).toBe('1');
  // 3600 seconds less the reserve of 300 are 3300, or 330 tens of seconds. Rounding to tens
  // absorbs the time the sign-in itself took.
  const life = Date.parse(keyValue.get('Expired') ?? '') - Date.now();
  expect(Math.round(life / 10_000)).toBe(330);
  // `Account` comes from the token's `UserLogin`, the full name and the role from the profile that
  // is asked for afterwards.
  const profile = { IdAccount: '1001', Account: '0912345678', Password: null, FullName: 'Nguyễn Minh Anh', RoleId: 5 };
  expect(await readProfile()).toMatchObject({ ...profile, RoleName: 'Students' });
  expect(hostStore.getState().generalInfo.generalInfo).toMatchObject(profile);
  expect(hostStore.getState().notification.num).toBe(7);

  await endSession();
  const history = (await sandbox.requests()).find(({ path }) => path.endsWith('/history'));
  expect(history?.body).toMatchObject({ AccountId: '1001', Data: [{ PageId: '10404' }] });
  // The order counts: results and push messages are dealt with while the account is still signed
  // in, and the logout comes last. As the requests keep their order, the comparison also shows
  // that each went out just once.
  const ends = ['/history', '/removetokennotification', '/logout'];
  expect((await paths()).flatMap((path) => ends.filter((end) => path.endsWith(end)))).toEqual(ends);
  expect(sessionKeys.map((key) => keyValue.get(key))).toEqual([null, null, null, null]);
  expect(await rows('AccountUsageHistory')).toEqual([]);
  expect(await readProfile()).toBeNull();
  // The messages of this device come to it alone again.
  await vi.waitFor(async () => {
    // The sign-in has registered the device too, with the account, so only the last registration
    // tells. It isn't awaited by `endSession`, hence the waiting here.
    const last = (await sandbox.requests()).findLast(({ path }) => path.endsWith('/tokennotification'));
    expect(last?.body).toMatchObject({ IdDevice: device.uniqueId, TokenNotification: 'push' });
    expect(last?.body).not.toHaveProperty('IdAccount');
  });
});

test('a sign-in is finished without any further answer, and so is a sign-out', async () => {
  await sandbox.answer({ path: '/', status: 500, body: 'down' });
  await startSession(token);
  // The phone number is the token's `UserLogin`, written before any server is asked; name and role
  // stay null because no profile was stored.
  expect(await readProfile()).toMatchObject({ IdAccount: '1001', Phone: '0912345678', FullName: null, RoleId: null });
  expect(keyValue.get('IdAccount')).toBe('1001');
  await endSession();
  expect([keyValue.get('IdAccount'), await readProfile()]).toEqual([null, null]);
});

test('what a server says of an account in an odd shape is left out, and the sign-in goes on', async () => {
  // `writeRow` judges column by column: the list and the object become null, while the phone
  // number and `IdSubject` 1 beside them are kept.
  await sandbox.answer(
    { path: '/user/profile', body: { code: 1, data: { FullName: ['Minh', 'Anh'], Phone: '0912345678', Roles: {} } } },
    { path: '/getseriesusagehistory', body: { IdGrade: { Id: 3 }, IdSubject: 1 } },
  );
  await startSession(token);
  expect(await readProfile()).toMatchObject({ FullName: null, Phone: '0912345678', RoleId: null, IdGrade: null, IdSubject: 1 });
  // What this device gathered joins the account all the same.
  expect(await paths()).toContain('/api/apiaccount/syncdata');
});

test('as soon as somebody is signed in, known by his number, no slow server keeps him', async () => {
  await sandbox.answer({ path: '/user/profile', delay: 600 });
  const session = startSession(token);
  // The cover is there before `startSession` first gives way, so this needs no waiting.
  expect(hostStore.getState().loading.isShow).toBe(true);
  // Looking every 10 ms catches the moment the cover goes, long before the profile arrives after
  // 600 ms. The row is written before that moment, so the number can be read at once.
  await vi.waitFor(() => expect(hostStore.getState().loading.isShow).toBe(false), { interval: 10 });
  expect(await readProfile()).toMatchObject({ IdAccount: '1001', Phone: '0912345678', FullName: null });
  await session;
  expect(await readProfile()).toMatchObject({ FullName: 'Nguyễn Minh Anh' });
});

test('nobody is signed in by a token that names no account', async () => {
  // The first two are caught as empty. The object is truthy and needs the check of its type, or
  // `String` would make '[object Object]' an account. All are refused before anything is written.
  for (const IdAccount of [undefined, '', {} as string]) {
    await expect(startSession({ ...token, IdAccount })).rejects.toThrow('names no account');
  }
  expect([keyValue.get('IdAccount'), await readProfile()]).toEqual([null, null]);
});

const readKeys = () => sessionKeys.map((key) => keyValue.get(key));

test('at a start the row says who is signed in, whatever a crash has left of the keys, and nothing is sent before', async () => {
  await startSession(token);
  const whole = readKeys();
  // Keys and row agree and the guest's work has already been joined, so the start has nothing to
  // report.
  expect(await checkSession()).toBe(false);
  // First the keys are gone, then they name another account. Both differ from the row's '1001', so
  // `checkSession` puts the row's keys back and returns true.
  for (const left of [null, '1004']) {
    for (const key of sessionKeys) keyValue.remove(key);
    if (left) keyValue.set('IdAccount', left);
    await DatabaseService.transaction(insertRows('AccountUsageHistory', [visit]));
    await sandbox.reset();
    // `checkSession` has to be called first, as it holds the queue that `SendScoreApp` waits in.
    // Otherwise the visit could go out under the keys as the crash left them, for '1004' or for
    // nobody.
    const [hasChanged] = await Promise.all([checkSession(), SendScoreApp()]);
    expect([hasChanged, readKeys()]).toEqual([true, whole]);
    const sent = (await sandbox.requests()).filter(({ path }) => path.endsWith('/history'));
    expect(sent.map(({ body }) => body)).toMatchObject([{ AccountId: '1001' }]);
  }

  // An earlier version kept the token in the keys alone.
  await DatabaseService.UpdateDataByQuery('UPDATE GeneralInfo SET Authorization = NULL, Type = NULL, Expired = NULL');
  // Here the keys fill the row. Copying the row to the keys, as at other starts, would wipe the
  // only token.
  expect(await checkSession()).toBe(false);
  expect([readKeys(), (await readProfile())?.Authorization]).toEqual([whole, 'Bearer the-token']);

  // The browser has deleted the database to make room, but not the keys. A full device doesn't even take the new row.
  await DatabaseService.UpdateDataByQuery('DELETE FROM GeneralInfo');
  // With no row to change, `writeRow` goes on to insert one, and the trigger refuses it.
  // `compareSession` catches that before it touches the keys.
  await DatabaseService.UpdateDataByQuery(
    "CREATE TRIGGER Full BEFORE INSERT ON GeneralInfo BEGIN SELECT RAISE(FAIL, 'full'); END",
  );
  expect([await checkSession(), readKeys(), await rows('GeneralInfo')]).toEqual([false, whole, []]);
  await DatabaseService.UpdateDataByQuery('DROP TRIGGER Full');
  // The same start now has room and builds the row from the keys. The name isn't among them:
  // `completeProfile` fetches it without being awaited.
  expect([await checkSession(), readKeys()]).toEqual([false, whole]);
  const profile = { IdAccount: '1001', Authorization: 'Bearer the-token', FullName: 'Nguyễn Minh Anh' };
  await vi.waitFor(async () => expect(await readProfile()).toMatchObject(profile));

  // The browser hadn't yet forgotten the keys of an account that has signed out.
  await DatabaseService.UpdateDataByQuery('UPDATE GeneralInfo SET IdAccount = NULL');
  // A row that is there but names no account wins over the keys, unlike a missing row.
  expect([await checkSession(), readKeys()]).toEqual([true, [null, null, null, null]]);
});

test('what a guest couldn’t send from hosted apps is the account’s, and stays its own when the next one comes', async () => {
  const { uniqueId } = device;
  // The device's id stands both in `Part` and, in quotes, inside the JSON of `Work`; joining has
  // to replace it in both.
  const waiting = { App: 'course', Part: `${uniqueId} 7`, Work: JSON.stringify({ userId: uniqueId, progress: 80 }) };
  await DatabaseService.transaction(insertRows('UnsentWork', [{ IdDevice: uniqueId, ...waiting }]));
  for (const IdAccount of ['1001', '1004']) {
    await startSession({ ...token, IdAccount });
    // The second round expects the same: after the first, `IdDevice` is null, so the update for
    // '1004' finds nothing to take over. Signing out doesn't empty `UnsentWork`.
    const owned = { IdAccount: '1001', IdDevice: null, Part: '1001 7', Work: '{"userId":"1001","progress":80}' };
    expect(await rows('UnsentWork')).toMatchObject([owned]);
    await endSession();
  }
});

test('a score that an earlier version of Farvanes kept for an account stays beside a better one of the guest', async () => {
  const score = (owner: object, user: string, progress: number) => ({
    ...owner,
    App: 'farvanes',
    Part: `${user} 1`,
    Work: JSON.stringify({ userId: user, progress }),
    Worth: progress,
  });
  const { uniqueId } = device;
  const scores = [
    score({ IdAccount: '1001', IdDevice: null }, '1001', 60),
    score({ IdAccount: null, IdDevice: uniqueId }, uniqueId, 80),
  ];
  await DatabaseService.transaction(insertRows('UnsentWork', scores));
  await startSession({ ...token, IdAccount: '1001' });
  // Once joined, both rows have the part '1001 1'. For another app the 60 would be deleted as
  // worth less than the 80.
  expect((await rows('UnsentWork')).map(({ Worth }) => Worth)).toEqual([60, 80]);
  await endSession();
});

test('what a guest did is not the next pupil’s, though the server didn’t join it to the account at once', async () => {
  const joined = async () =>
    (await sandbox.requests()).flatMap(({ path, body }) =>
      path.endsWith('/syncdata') ? [(body as { Token: string }).Token] : [],
    );
  // Any code but 1 leaves `IsJoining` set, so every later start and the sign-out try again.
  await sandbox.answer({ path: '/syncdata', body: { code: 0 } });
  await startSession(token);
  await checkSession();
  await vi.waitFor(async () => expect(await joined()).toHaveLength(2));
  await sandbox.answer({ path: '/syncdata', body: { code: 1 } });
  await endSession();
  // Sign-in, start and sign-out make three tries. The last still carries the account's token
  // because it precedes the logout.
  expect(await joined()).toEqual(Array(3).fill('Bearer the-token'));
  await startSession(token);
  await checkSession();
  await endSession();
  // The new sign-in sets `IsJoining` again and its first try succeeds, so the start and sign-out
  // after it add nothing: 3 + 1 = 4.
  expect(await joined()).toHaveLength(4);
});

test('only what the server still doesn’t take is told before a sign-out', async () => {
  const result = { IdBook: 101, IdLevel: 101, IdTheme: 1011, IdLesson: 1, IdActivity: 2, Total: 2, Right: 2, IsSend: 0 };
  await DatabaseService.transaction(insertRows('MaterialActivityScore', [result]));
  await sandbox.answer({ path: '/score', status: 500, body: 'down' });
  // The count is taken again after the try, so a result that gets through at the last moment isn't
  // reported as lost.
  expect(await countUntakenResults()).toBe(1);
  await sandbox.answer();
  expect(await countUntakenResults()).toBe(0);
});

test.each([
  ['his results are on their way', '/history'],
  ['the push messages are taken away', '/removetokennotification'],
])('who gives up a sign-out while %s stays signed in, with all that is his', async (_, path) => {
  keyValue.set('TokenNotification', 'push');
  await startSession(token);
  await DatabaseService.transaction(insertRows('AccountUsageHistory', [visit]));
  await sandbox.reset();
  // The delay keeps the request open long enough to give up during it.
  await sandbox.answer({ path, delay: 300, status: 500, body: 'down' });
  const end = endSession();
  await vi.waitFor(async () => expect((await paths()).at(-1)).toContain(path));
  // Giving up skips the steps that are left, registers the device again and ends `endSession`
  // before the owner changes.
  uncover();
  expect(await end).toBe(false);
  // His messages come to this device again, and nothing else follows.
  await vi.waitFor(async () => expect((await paths()).at(-1)).toMatch(/\/tokennotification$/));
  // That no logout follows can't be waited for, so one gets 100 ms to show itself.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect((await paths()).map((each) => each.split('/').at(-1))).not.toContain('logout');
  expect((await readProfile())?.IdAccount).toBe('1001');
  expect(await rows('AccountUsageHistory')).toHaveLength(1);
});

test('who can’t be forgotten is still signed in, with all that is theirs', async () => {
  await startSession(token);
  await sandbox.answer({ path: '/history', status: 500, body: 'down' });
  await DatabaseService.transaction(insertRows('AccountUsageHistory', [visit]));
  // The table is the last to be emptied, so the transaction fails after the row and the other
  // tables were cleared, and all of that is undone. The keys are removed only after it and so
  // remain.
  await DatabaseService.UpdateDataByQuery('ALTER TABLE MaterialEvalute RENAME TO Elsewhere');
  await expect(endSession()).rejects.toThrow('MaterialEvalute');
  // Later tests use the same database and need the table under its name.
  await DatabaseService.UpdateDataByQuery('ALTER TABLE Elsewhere RENAME TO MaterialEvalute');
  expect(await readProfile()).toMatchObject({ FullName: 'Nguyễn Minh Anh' });
  expect(await rows('AccountUsageHistory')).toHaveLength(1);
  expect(keyValue.get('IdAccount')).toBe('1001');
});

test('an answer for the former owner that comes late is not the next one’s', async () => {
  await startSession(token);
  // Any number but 0 would do: it shows that the sign-out resets the badge.
  hostActions.updateNotificationNum(3);
  const module = { IdTheme: 102, IdGrade: 3, IdSubject: 1, IdSeries: 31 };
  await sandbox.answer(
    { path: '/my-app', delay: 400, body: { code: 1, data: { Modules: [module] } } },
    { path: '/listbookprocess', delay: 400, body: { code: 1, data: [{ IdBook: 101, StarPoint: 3, Process: 80 }] } },
  );
  const late = Promise.all([GetDataMyApp(), GetProcessApp([101])]);
  // The sign-out must fall between request and answer, so it waits until the request has reached
  // the server.
  await vi.waitFor(async () => expect(await paths()).toContain('/api/apiscore/listbookprocess'));
  await endSession();
  await late;
  expect([await rows('Modules'), await rows('MaterialStarProcess')]).toEqual([[], []]);
  expect(hostStore.getState().notification.num).toBe(0);

  // The same answer is stored when the owner stays the same, so the tables were empty above
  // because of the change and not because of the data.
  await GetDataMyApp();
  expect(await rows('Modules')).toHaveLength(1);
});
