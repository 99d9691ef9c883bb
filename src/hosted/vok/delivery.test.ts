import { expect, test } from 'vitest';
import { hearPopups, openForTest } from '@/hosted/course/openForTest';
import { delivery, vok } from './vok';

const sandbox = openForTest(vok);
const { told } = hearPopups(vok);

const progress = (progressPercent: number) => ({ videoActivityId: 13, progressPercent });
const total = (totalPoint: number) => ({ videoActivityId: 13, totalPoint });
const lost = { path: 'external/vok', status: 500 };
const arrived = async () => (await sandbox.requests()).map(({ body }) => body);

test('What finds no connection goes out later: of each part the highest progress and the newest total', async () => {
  await sandbox.answer(lost);
  for (const work of [progress(70), progress(30), total(90), total(60)]) await expect(delivery.deliver(work)).rejects.toThrow();
  await sandbox.reset();
  await delivery.sendWaiting();
  await delivery.sendWaiting();
  expect(await arrived()).toEqual([progress(70), total(60)]);
});

test('Each delivery hears its own answer; a refusal is told once, and forgotten', async () => {
  const [, report] = await Promise.all([delivery.deliver(progress(100)), delivery.deliver(total(5))]);
  expect(report).toMatchObject({ isPassed: false, yourScoreMessage: expect.stringMatching(/^5\//) });

  const unknown = { videoActivityId: 99, totalPoint: 5 };
  await expect(delivery.deliver(unknown)).rejects.toThrow('not there');
  expect(told).not.toHaveBeenCalled();
  await sandbox.answer(lost);
  await expect(delivery.deliver(unknown)).rejects.toThrow();
  await sandbox.reset();
  await delivery.sendWaiting();
  expect(told).toHaveBeenCalledOnce();
  await delivery.sendWaiting();
  expect(await arrived()).toEqual([unknown]);
});
