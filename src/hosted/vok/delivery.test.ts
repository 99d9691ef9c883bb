import { expect, test } from 'vitest';
import { hearPopups, openForTest } from '@/hosted/course/openForTest';
import { delivery, vok } from './vok';

const sandbox = openForTest(vok);
const { told, lost } = hearPopups(vok);

const progress = (progressPercent: number) => ({ videoActivityId: 13, progressPercent });
const total = (totalPoint: number) => ({ videoActivityId: 13, totalPoint });
const arrived = async () => (await sandbox.requests()).map(({ body }) => body);

test('What the server does not take goes out later, without a word: of each part the highest progress and the newest total', async () => {
  const answers = [{ status: 500 }, { status: 429, body: {} }, { body: { status: 403 } }, { body: '<html>' }];
  for (const [index, work] of [progress(70), progress(30), total(90), total(60)].entries()) {
    await sandbox.answer({ path: 'external/vok', ...answers[index] });
    expect(await delivery.deliver(work)).toMatchObject({ kind: 'kept' });
  }
  expect(vok.store.getState().course.reached).toEqual({ 13: 70 });
  await sandbox.reset();
  await delivery.sendWaiting();
  await delivery.sendWaiting();
  expect(await arrived()).toEqual([progress(70), total(60)]);
  expect(told).not.toHaveBeenCalled();
  expect(lost).not.toHaveBeenCalled();
});

test('Each delivery hears its own answer; a refusal is told once, and forgotten', async () => {
  const [, report] = await Promise.all([delivery.deliver(progress(100)), delivery.deliver(total(5))]);
  expect(report).toMatchObject({ body: { isPassed: false, yourScoreMessage: expect.stringMatching(/^5\//) } });

  const unknown = { videoActivityId: 99, totalPoint: 5 };
  expect(await delivery.deliver(unknown)).toEqual({ kind: 'refused' });
  await delivery.sendWaiting();
  expect(told.mock.calls).toEqual([[{ message: expect.stringContaining('could not be found') }]]);
  expect(await arrived()).toEqual([progress(100), total(5), unknown]);
});
