/*
 * Runs the lesson delivery against a sandbox server whose next answers the tests set themselves.
 * The tests share one app, one delivery and one sandbox, so the parts they use differ where
 * leftovers would disturb them. They look at three things: what deliver returns, which bodies
 * reached the server, and what the store or the finished lesson says afterwards.
 */
import { describe, expect, test } from 'vitest';
import { ApiPaths, withId } from '@/hosted/course';
import { makeToken } from '@/hosted/course/handOff';
import { hearPopups, openForTest } from '@/hosted/course/openForTest';
import { settingsOf } from '@/hosted/kit';
import { sleep } from '@/platform';
import { ApiService, endSession, startSession, storedOwner } from '@/services';
import type { LessonRecord } from './records';
import { delivery, vok } from './vok';

const sandbox = openForTest(vok);
const { told, lost } = hearPopups(vok);

const progress = (progressPercent: number) => ({ videoActivityId: 13, progressPercent });
const total = (totalPoint: number) => ({ videoActivityId: 13, totalPoint });
/**
 * Bodies alone, in the order of the requests, to be compared directly with the work that was
 * delivered.
 */
const arrived = async () => (await sandbox.requests()).map(({ body }) => body);

test('What the server does not take goes out later, without a word: of each part the highest progress and the newest total', async () => {
  // Four ways of not taking work: a 500, a 429, a body that carries its own status 403, and a body
  // that is no JSON. Each must leave the work kept.
  const answers = [{ status: 500 }, { status: 429, body: {} }, { body: { status: 403 } }, { body: '<html>' }];
  for (const [index, work] of [progress(70), progress(30), total(90), total(60)].entries()) {
    await sandbox.answer({ path: 'external/vok', ...answers[index] });
    expect(await delivery.deliver(work)).toMatchObject({ kind: 'kept' });
  }
  // The 30 that came after 70 leaves no trace, because the higher progress is chosen before
  // anything is posted.
  expect(vok.store.getState().course.reached).toEqual({ 13: [70] });
  await sandbox.reset();
  await delivery.sendWaiting();
  // The second round must add nothing: what was taken in the first no longer waits.
  await delivery.sendWaiting();
  expect(await arrived()).toEqual([progress(70), total(60)]);
  expect(told).not.toHaveBeenCalled();
  expect(lost).not.toHaveBeenCalled();
});

test('Each delivery hears its own answer; a refusal is told once, and forgotten', async () => {
  // Both concern part 13 and go out together, but partOf gives progress and points separate names,
  // so neither replaces the other.
  const [, report] = await Promise.all([delivery.deliver(progress(100)), delivery.deliver(total(5))]);
  expect(report).toMatchObject({ body: { isPassed: false, yourScoreMessage: expect.stringMatching(/^5\//) } });

  const unknown = { videoActivityId: 99, totalPoint: 5 };
  expect(await delivery.deliver(unknown)).toEqual({ kind: 'refused' });
  await delivery.sendWaiting();
  expect(told.mock.calls).toEqual([[{ message: expect.stringContaining('could not be found') }]]);
  expect(await arrived()).toEqual([progress(100), total(5), unknown]);

  const reached = () => vok.store.getState().course.reached[14];
  // The 30 is taken and the 70 refused with 400. The refusal takes back its own value alone, which
  // leaves [30].
  for (const progressPercent of [30, 70]) {
    await sandbox.answer({ path: 'external/vok', body: { status: progressPercent === 70 ? 400 : 200 } });
    await delivery.deliver({ videoActivityId: 14, progressPercent });
  }
  expect(reached(), 'done once more, it is sent once more').toEqual([30]);
});

describe('A pupil’s work as a guest joins his account, where older work still waits: the better total stays', () => {
  const open = () => {
    // The owner is read anew at each call, so the same helper opens the course for the guest and
    // for the account.
    const { IdAccount, IdDevice } = storedOwner();
    vok.OrvoHelper.setToken(
      makeToken(settingsOf('vok').SECRET_KEY ?? '', { IdAccount: IdAccount ?? '', IdDevice: IdDevice ?? '' }),
    );
    return delivery.sendWaiting();
  };
  const signIn = async (Phone: string) => {
    const Transactionid = (await ApiService.SendMessageOTP(Phone))?.Obj?.TransactionId ?? '';
    const checked = await ApiService.CheckOTP({ Phone, Transactionid, SendMethod: 1, OTP: await sandbox.codeFor(Phone) });
    await startSession((checked || undefined)?.Obj?.Obj ?? {});
    await open();
  };
  const down = { path: 'external/vok', status: 503 };

  // The columns are the fate of the guest's work, the account's older total, the guest's total,
  // and the server's answers meanwhile. In the refused row the guest's 90 must not count, so 80 is
  // the expected result there too.
  test.each([
    ['taken', 60, 80, []],
    ['taken', 80, 60, []],
    ['waiting too', 60, 80, [down]],
    ['waiting too', 80, 60, [down]],
    ['refused', 80, 90, [{ path: 'external/vok', body: { status: 400 } }]],
    ['still on its way', 60, 80, [{ path: 'external/vok', delay: 300 }]],
  ])('the guest’s is %s: %i, then %i', async (_, own, asGuest, whileGuest) => {
    await signIn('0912345678');
    // With the server down, the account's own total has to wait on the device past the end of the
    // session.
    await sandbox.answer(down);
    await delivery.deliver(total(own));
    await endSession();
    await sandbox.answer(...whileGuest);
    await open();
    const given = delivery.deliver(total(asGuest));
    // In the delayed row the answer takes 300 ms, so the race ends after 100 and the sign-in
    // happens while the guest's work is still on its way.
    await Promise.race([given, sleep(100)]);
    // The first piece that goes out after the sign-in meets a server in trouble.
    await sandbox.answer({ ...down, times: 1 });
    await signIn('0912345678');
    await given;
    await open();
    await sandbox.answer();
    await open();
    const [lesson] = (await vok.HttpRequest.GET(withId(ApiPaths.vok.vok_detail, 1), false)) as LessonRecord[];
    expect(lesson?.report?.yourScoreMessage).toMatch(/^80\//);
    await endSession();
  });
});
