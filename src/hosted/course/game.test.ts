/*
 * Drives a whole course app, with its shop and practice tests, against sandboxed services. The
 * tests call the app's actions, wait for the callbacks, then look at the user in the store or at
 * the requests that the sandbox received. Store and sandbox are shared by the whole file, so hooks
 * set the balance and reset the services before each test. The balance in the store is the
 * device's own: the server reckons with another, which a test doesn't set.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/core';
import { ApiPaths } from './ApiPaths';
import type { CourseApp } from './authentication';
import { makeCourseApp } from './makeCourseApp';
import { openForTest } from './openForTest';
import { type SoldItem, shop } from './shop';
import { testCatalogue, watchTestCatalogue } from './testCatalogue';

/**
 * The slice named `shopReducer` is what makes `makeCourseApp` watch the shop. Nothing there
 * watches the practice tests, so that is done by hand below; without it their callbacks would
 * never be called.
 */
const app = makeCourseApp({
  name: 'vok',
  paths: ApiPaths.vok,
  slices: { shopReducer: shop, practiceTest: testCatalogue },
});
watchTestCatalogue(app as unknown as CourseApp);
const { auth, practiceTest, shopReducer } = app.actions;
const balances = () => {
  const { diamond, point } = app.store.getState().auth.userInfo ?? {};
  return { diamond, point };
};

/**
 * Its hooks are registered before the one below, so the services are reset and the token is set
 * before the balance is.
 */
const sandbox = openForTest(app);
beforeEach(() => {
  auth.updateCoinSuccess({ diamond: 80, point: 10, firstName: 'Minh' });
});

const ticket = { id: 1, payDiamond: 50, pointPurchase: 100 };
/**
 * Resolves for a refusal too, so a test can compare both outcomes with `toBe` or `toEqual`.
 */
const buy = (item: SoldItem) =>
  new Promise<unknown>((resolve) =>
    shopReducer.purchaseItem(
      item,
      () => resolve('bought'),
      (message) => resolve({ message }),
    ),
  );

test('A purchase takes the diamonds and gives the points; one that is refused changes nothing', async () => {
  // 80 - 50 leaves 30 diamonds, and 10 + 100 makes 110 points. The shop doesn't compare price and
  // balance itself, so the refusal that follows is the server's.
  expect(await buy(ticket)).toBe('bought');
  expect(balances()).toEqual({ diamond: 30, point: 110 });
  expect(await buy(ticket)).toEqual({ message: 'You don’t have enough diamonds for this.' });
  expect(await buy({ id: 99 })).toEqual({ message: 'The shop no longer has this.' });
  expect(balances()).toEqual({ diamond: 30, point: 110 });
});

test('What the server sells beyond the balance of the device adds only its points', async () => {
  // The price of 50 is more than these 20 diamonds. The balance stays at 20 instead of falling to
  // -30, while the points still grow from 10 to 110.
  auth.updateCoinSuccess({ diamond: 20, point: 10 });
  await buy(ticket);
  expect(balances()).toEqual({ diamond: 20, point: 110 });
});

const email = 'minh@example.com';
/**
 * Gathers all arguments of the callback, so a test sees a missing message as well as a wrong one.
 */
const ask = (start: (callback: (...answer: unknown[]) => void) => void) =>
  new Promise<unknown[]>((resolve) => start((...answer) => resolve(answer)));
const confirm = (code: string) => ask((callback) => auth.verifyCodeEmail(email, code, callback));

test('Only the code that was sent confirms an address', async () => {
  expect(await ask((callback) => auth.sendVerifyCodeEmail('nowhere', callback))).toEqual([
    false,
    'We can’t send a code there. Please check what you typed.',
  ]);
  expect(await ask((callback) => auth.sendVerifyCodeEmail(email, callback))).toEqual([true]);
  // A wrong code brings no message, only `false`, and the address isn't stored, since that happens
  // only after an accepted answer.
  expect(await confirm('no code')).toEqual([false]);
  expect(app.store.getState().auth.userInfo?.email).toBeUndefined();
});

test('A confirmed code leaves a balance as it was that the answer lacks', async () => {
  // The answer names points only, so the diamonds are taken from the store: 80 stays and 10
  // becomes 15.
  await sandbox.answer({ path: 'verify-email', body: { point: 15 } });
  expect(await confirm('123456')).toEqual([true]);
  await vi.waitFor(() => expect(balances()).toEqual({ diamond: 80, point: 15 }));
  expect(app.store.getState().auth.userInfo).toMatchObject({ email, firstName: 'Minh' });
});

test('The profile keeps what the server made of a name, and sends a picture as a file', async () => {
  // The spaces are sent as typed. The name in the reply goes before the typed one, hence 'Lan' in
  // the store.
  expect(await ask((callback) => auth.submitProfile('firstName', '  Lan ', callback))).toEqual([
    true,
    'Update Profile successfuly',
  ]);
  expect(app.store.getState().auth.userInfo?.firstName).toBe('Lan');
  // A falsy value is turned down before a request is made.
  expect(await ask((callback) => auth.submitProfile('firstName', 0, callback))).toEqual([false, 'Invalid input type']);

  // Made without a type, so it is wrapped as `image/png` before it is sent; the name of the file
  // is kept, whatever its ending says.
  const picture = new File(['<svg/>'], 'IMG_1.jpg');
  expect(await ask((callback) => auth.updateAvatar(picture, callback))).toEqual([true, 'Your new picture has been saved.']);
  const sent = (await sandbox.requests()).at(-1);
  expect(sent?.body).toMatchObject({ avatarFile: { name: 'IMG_1.jpg', type: 'image/png' } });
});

test('A refusal that looks like any other answer is told, and changes nothing', async () => {
  // One answer serves all six calls. Profile and picture drop its message, the senders of codes
  // pass it on, and the confirmations give just `false`. Its name and its 99 points must not reach
  // the store.
  await sandbox.answer({ path: 'account/', body: { success: false, message: 'Not today.', firstName: 'Lan', point: 99 } });
  const phone = '0912345678';
  expect([
    await ask((callback) => auth.submitProfile('firstName', 'Lan', callback)),
    await ask((callback) => auth.updateAvatar(new File(['<svg/>'], 'IMG_1.jpg'), callback)),
    await ask((callback) => auth.sendVerifyCodeEmail(email, callback)),
    await ask((callback) => auth.sendVerifyCodePhone(phone, callback)),
    await confirm('123456'),
    await ask((callback) => auth.verifyCodePhone(phone, '123456', callback)),
  ]).toEqual([[false, ''], [false, ''], [false, 'Not today.'], [false, 'Not today.'], [false], [false]]);
  expect(app.store.getState().auth.userInfo).toMatchObject({ firstName: 'Minh', point: 10 });
});

test('A crash is told to its own server, if there is one, without the token', async () => {
  // Changed in place, as the address is looked up anew for each report. The first report finds
  // none and isn't sent, so exactly one request may arrive.
  const settings = config.hostedApps?.vok ?? {};
  vi.stubGlobal('location', { host: 'pelorin.example' });
  auth.sendCrashAppReport('nobody hears of this');
  settings.crashReportAddress = `${settings.API_URL}/../crash_report`;
  auth.sendCrashAppReport('A picture was missing');
  await vi.waitFor(async () => expect(await sandbox.requests()).toHaveLength(1));
  const [report] = await sandbox.requests();
  // Reports go past the app's own client and carry no header but the content type.
  expect(report?.headers.authorization).toBeUndefined();
  expect(report?.body).toMatchObject({ desc: 'A picture was missing', userInfo: { firstName: 'Minh' }, deviceInfo: {} });
});

test('Tests of a grade are asked for by its whole id; a failure brings its message', async () => {
  // Unescaped, the `&` would end the id and begin a second one. As `%26` and `%3D` it stays within
  // the single id.
  await ask((callback) => practiceTest.getUnitTest('1&id=2', callback));
  expect((await sandbox.requests()).at(-1)?.path).toContain('academy/unittest?id=1%26id%3D2');
  const missing = 'This test could not be found.';
  // Here `null` stands where the test would be, so the message comes third; the list of grades
  // below gives it second.
  expect(await ask((callback) => practiceTest.getUnitTestDetail(99, callback))).toEqual([false, null, missing]);
  await sandbox.answer({ path: 'academy/grade', body: { status: 400, message: missing } });
  expect(await ask((callback) => practiceTest.getGradeList(1, callback))).toEqual([false, missing]);
});
