/*
 * Runs the score code against a sandbox server and checks which scores arrive there, in what
 * order, and what the next list shows. Failures are set up with `sandbox.answer`; `arrived` reads
 * back the requests and `best` the score that a screen would show. `best` is more than a reading:
 * loading a list also starts the sending of waiting scores and doesn't wait for it, which is why
 * the tests poll for what arrives.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { device, keyValue, logger } from '@/platform';
import { endSession, startSession } from '@/services';
import { openSandbox } from '@/services/api/testSandbox';
import { farvanes } from '../farvanes';
import { loadReviews, recordScore, totalPercent } from './scores';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
const path = '/reviews/progress';

beforeAll(async () => {
  sandbox = await openSandbox();
});
// Scores fail here on purpose. Other files' mocks stay: a popup may still be on its way to one of them.
const warnings = vi.spyOn(logger, 'warn').mockImplementation(() => {});
afterAll(() => {
  warnings.mockRestore();
  return sandbox.stop();
});
beforeEach(() => sandbox.reset());

/** Each test has a user of its own: the best scores since the start are remembered. */
const playAs = (UserId: string) => keyValue.set('DataTranfer', JSON.stringify({ UserId }));
/**
 * Progress values posted since the last reset, in order of arrival. Refused ones count too, so
 * this shows attempts, not what the server kept.
 */
const arrived = async () =>
  (await sandbox.requests()).flatMap((request) =>
    request.path.endsWith(path) ? [(request.body as { progress: number }).progress] : [],
  );
const best = async () => (await loadReviews(1))[0]?.progress;

test('A higher score waits for the one before it, however long that takes; a lower one is not sent, and none twice', async () => {
  playAs('slow');
  const ask = fetch;
  let isFirst = true;
  vi.stubGlobal('fetch', async (address: string, request?: RequestInit) => {
    const isSlow = isFirst && address.endsWith(path);
    // Lowered before the wait, so that just the first score is slow and a later one could overtake
    // it if `send` didn't queue them.
    if (isSlow) isFirst = false;
    if (isSlow) await new Promise((resolve) => setTimeout(resolve, 100));
    return ask(address, request);
  });
  // All three calls compare before anything is sent: 40 beats 0, 80 beats 40 and the listed 20,
  // and 60 stops at the 80 already noted.
  const sent = Promise.all([recordScore(1, 40), recordScore(1, 80, 20), recordScore(1, 60)]);
  // Who leaves the result meanwhile sees it in the list.
  await expect.poll(best).toBe(80);
  await sent;
  vi.unstubAllGlobals();
  await recordScore(1, 90);
  expect(await arrived()).toEqual([40, 80, 90]);
  expect(await best()).toBe(90);
});

// Neither answer is a clear refusal, so the score stays in `unsentWork` and the next list can
// deliver it.
test.each([
  ['a server in trouble', { status: 503 }],
  ["the page of a school's Wi-Fi", { body: '<html>Sign in</html>' }],
])('A score that met %s shows in the next list, and is sent again', async (user, answer) => {
  playAs(user);
  await sandbox.answer({ path, ...answer });
  await recordScore(1, 50);
  await sandbox.reset();
  expect(await best()).toBe(50);
  await expect.poll(arrived).toEqual([50]);
  await expect.poll(best).toBe(50);
  expect(await arrived()).toEqual([50]);
});

test('A refused score doesn’t count: the same one can be sent again, and a lower one that waited comes after all', async () => {
  playAs('refused');
  const refusal = { path, body: { status: 400 } };
  await sandbox.answer(refusal);
  await recordScore(1, 50);
  await sandbox.answer();
  await recordScore(1, 50);
  expect(await arrived()).toEqual([50, 50]);

  // Put straight into the store under the key that `partOf` builds, as if left by an earlier run.
  // The first list sends 90, the highest. Once that is refused and taken out of the reached
  // scores, 70 is the highest and goes with a later list.
  for (const progress of [70, 90]) {
    await farvanes.unsentWork.keep({ userId: 'refused', reviewId: 1, progress }, 'refused 1');
  }
  await sandbox.answer({ ...refusal, times: 1 });
  await expect.poll(best).toBe(70);
  await expect.poll(arrived).toEqual([50, 50, 90, 70]);
});

// The refusal of 90 must take away only 90. With 50 still stored and now the highest reached, the
// next list sends it.
test('A score that waits is not lost with a better one that the server refuses', async () => {
  playAs('unlucky');
  await sandbox.answer({ path, status: 503 });
  await recordScore(1, 50);
  await sandbox.answer({ path, body: { status: 400 } });
  await recordScore(1, 90);
  await sandbox.reset();
  expect(await best()).toBe(50);
  await expect.poll(arrived).toEqual([50]);
});

test.each([
  ['which the server doesn’t count as his', 80, { body: {} }, 60],
  ['which waits too', 90, { status: 503 }, 90],
])('A pupil’s score waits while he makes a better one as a guest, %s', async (account, asGuest, answer, sent) => {
  const token = { IdAccount: account, access_token: 'token', token_type: 'bearer', expires_in: 3600 };
  await startSession(token);
  playAs(account);
  await sandbox.answer({ path, status: 503 });
  await recordScore(1, 60);
  await endSession();
  playAs(device.uniqueId);
  await sandbox.answer({ path, ...answer });
  await recordScore(1, asGuest);
  await startSession(token);
  playAs(account);
  await sandbox.reset();
  // The second round shows that nothing is sent twice. It also clears the store: once the server
  // lists 90, the waiting 60 is no better and is forgotten unsent.
  for (const _ of [1, 2]) {
    expect(await best()).toBe(sent);
    await expect.poll(arrived).toEqual([sent]);
  }
  await expect.poll(() => farvanes.unsentWork.list()).toEqual([]);
  await endSession();
});

// A `null` name has to be gone, not just harmless: defaults such as `progress = 0` step in for a
// missing field but not for `null`.
test('What a list of the server lacks is left out of it', async () => {
  playAs('odd');
  await sandbox.answer({ path: '/reviews/unit/1', body: [null, { id: 5, name: null, progress: 20 }] });
  expect(await loadReviews(1)).toEqual([{ id: 5, progress: 20 }]);
  await sandbox.answer();
});

// 100 + 50 + 0 + 0 over four reviews is 37.5, rounded down to 37. Without any reviews the result
// is 0, not a division by zero.
test('The percent of the course counts every review, also one that was never played', () => {
  const reviews = [{ id: 1, progress: 100 }, { id: 2, progress: 50 }, { id: 3 }, { id: 4, progress: 0 }];
  expect(totalPercent([{ id: 1, reviews }, { id: 2 }])).toBe(37);
  expect(totalPercent([{ id: 1 }])).toBe(0);
});
