/*
 * Runs sign-in and coin changes on a whole course app, with a sandbox answering in place of the
 * server. Tests set replies by path, dispatch real actions, and then look at the recorded
 * requests, the popups and the store. The app and its spies are shared by all tests here.
 */
import { expect, test, vi } from 'vitest';
import { config } from '@/core';
import { keyValue } from '@/platform';
import { ApiPaths } from './ApiPaths';
import { changeCoins } from './authentication';
import { makeCourseApp } from './makeCourseApp';
import { hearPopups, openForTest } from './openForTest';

const app = makeCourseApp({ name: 'vok', paths: ApiPaths.vok, slices: {} });
const sandbox = openForTest(app);
const { told, lost } = hearPopups(app);
const stranger = vi.spyOn(app.PopupManager, 'showAuthenError').mockReturnValue();

/**
 * The callback is the promise's own `resolve`, so only its first argument, `isDone`, comes out.
 */
const signIn = () => new Promise((resolve) => app.actions.auth.login('', '7', 'ACTIVE', resolve));

test('Sign-in carries the owner, and the token of the moment', async () => {
  expect(await signIn()).toBe(true);
  const [request] = await sandbox.requests();
  expect(request?.body).toEqual({ deviceId: '', userId: '7', mode: 'ACTIVE', platform: 'MOBILE' });
  // Only the end is compared, which holds the account id.
  expect(request?.headers.authorization).toMatch(/###7$/);
  expect(keyValue.get('tokenKey')).toBeNull();
});

test.each([
  ['the server no longer knows the user', { body: { status: 401, message: 'Who?' } }, 'Who?'],
  ['it only says no', { body: { status: 200 } }, 'An error occurred during processing'],
  ['a page answers', { body: '<html>' }, 'An error occurred during processing'],
])('A refused sign-in says so: %s', async (_, rule, message) => {
  await sandbox.answer({ path: '/login', ...rule });
  expect(await signIn()).toBe(false);
  expect(told.mock.calls).toEqual([[{ message }]]);
  expect(stranger).not.toHaveBeenCalled();
});

test('Without an answer the connection is named, once', async () => {
  await sandbox.answer({ path: '/login', status: 500 });
  expect(await signIn()).toBe(false);
  // The popup may come after the callback, hence the wait.
  await vi.waitFor(() => expect(lost).toHaveBeenCalledOnce());
  expect(told).not.toHaveBeenCalled();
});

test("Another server's address doesn't get the token", async () => {
  // Whether the request succeeds doesn't matter, only the headers it went out with.
  await app.HttpRequest.GET(`${config.BaseUrlPelorin}mas/anything`, false).catch(() => {});
  const [request] = await sandbox.requests();
  expect(request?.headers.authorization).toBeUndefined();
});

test.each([
  ['just enough', 'reduction', { diamond: 10 }, { diamond: 0, point: 5 }],
  ['more of both', 'increment', { diamond: 1, point: 2 }, { diamond: 11, point: 7 }],
  ['new counters', 'assign', {}, { diamond: 0, point: 0 }],
] as const)('Coins: %s', (_, kind, change, user) => {
  expect(changeCoins({ diamond: 10, point: 5 }, kind, change)).toEqual({ user });
});

test('Coins: too little of one is told before too little of the other; two changes in a row both count', () => {
  expect(changeCoins({ diamond: 9, point: 0 }, 'reduction', { diamond: 10, point: 1 })).toEqual({
    refusal: 'Your diamond number is not enough',
  });
  const { auth } = app.actions;
  auth.updateCoin('increment', { diamond: 5 }, () => {});
  auth.updateCoin('reduction', { diamond: 2 }, () => {});
  // From no user at all: 0 + 5 = 5, then 5 - 2 = 3. Nothing is awaited, so both changes must be
  // finished when their dispatch returns.
  expect(app.store.getState().auth.userInfo).toMatchObject({ diamond: 3 });
});
