import { expect, test, vi } from 'vitest';
import { config } from '@/core';
import { keyValue } from '@/platform';
import { changeCoins } from './authentication';
import { makeCourseApp } from './makeCourseApp';
import { hearPopups, openForTest } from './openForTest';

const app = makeCourseApp({ name: 'vok', loginPath: 'external/vok/login', slices: {} });
const sandbox = openForTest(app);
const { told, lost } = hearPopups(app);
const stranger = vi.spyOn(app.PopupManager, 'showAuthenError').mockReturnValue();

const signIn = () => new Promise((resolve) => app.actions.auth.login('', '7', 'ACTIVE', resolve));

test('Sign-in carries the owner, and the token of the moment', async () => {
  expect(await signIn()).toBe(true);
  const [request] = await sandbox.requests();
  expect(request?.body).toEqual({ deviceId: '', userId: '7', mode: 'ACTIVE', platform: 'MOBILE' });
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
  await vi.waitFor(() => expect(lost).toHaveBeenCalledOnce());
  expect(told).not.toHaveBeenCalled();
});

test("Another server's address doesn't get the token", async () => {
  await app.HttpRequest.GET(`${config.BaseUrlPelorin}mas/anything`, false).catch(() => {});
  const [request] = await sandbox.requests();
  expect(request?.headers.authorization).toBeUndefined();
});

test('What could not be sent waits for its owner and its app; trouble with one holds no other up', async () => {
  keyValue.set('IdAccount', '7');
  for (const id of [1, 2, 3, 4]) await app.unsentWork.keep({ id });
  keyValue.set('IdAccount', '8');
  const sent: unknown[] = [];
  await app.unsentWork.send(async (work) => sent.push(work));
  expect(sent).toEqual([]);

  keyValue.set('IdAccount', '7');
  await sandbox.answer({ path: '/work?1', status: 500 }, { path: '/work?3', status: 503 });
  const send = async (work: object) => {
    const { id } = work as { id: number };
    await app.HttpRequest.GET(`work?${id}`, false);
    sent.push(id);
  };
  await app.unsentWork.send(send);
  expect(sent).toEqual([2, 4]);
  await sandbox.answer();
  await app.unsentWork.send(send);
  expect(sent).toEqual([2, 4, 1, 3]);
});

test('Work is sent in the name of its owner only: what the next one has left waits until the app is opened for him', async () => {
  keyValue.set('IdAccount', '11');
  await app.unsentWork.keep({ by: '11' });
  keyValue.set('IdAccount', '12');
  await app.unsentWork.keep({ by: '12' });
  keyValue.set('IdAccount', '11');
  const sent: unknown[] = [];
  const send = async (work: object) => {
    sent.push(work);
    keyValue.set('IdAccount', '12');
  };
  await Promise.all([app.unsentWork.send(send), app.unsentWork.send(send)]);
  expect(sent).toEqual([{ by: '11' }]);
  await app.unsentWork.send(send);
  expect(sent).toEqual([{ by: '11' }, { by: '12' }]);
});

test('Of work on one part a single piece waits; what the server refuses is dropped', async () => {
  keyValue.set('IdAccount', '9');
  const highest = (waiting: object, next: object) => (Object.values(waiting)[0] > Object.values(next)[0] ? waiting : next);
  await Promise.all([60, 100, 30].map((progress) => app.unsentWork.keep({ progress }, 'lesson 1', highest)));
  await app.unsentWork.keep({ total: 5 }, 'total 1');
  await app.unsentWork.keep({ total: 4 }, 'total 1');
  const sent: unknown[] = [];
  const send = async (work: object) => {
    sent.push(work);
    await app.HttpRequest.POST('work', work, true, false, false);
  };
  await sandbox.answer({ path: '/work', body: { status: 400, message: 'No' } });
  await app.unsentWork.send(send);
  await app.unsentWork.send(send);
  expect(sent).toEqual([{ progress: 100 }, { total: 4 }]);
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
  expect(app.store.getState().auth.userInfo).toMatchObject({ diamond: 3 });
});
