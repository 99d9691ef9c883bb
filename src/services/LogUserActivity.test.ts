import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { config } from '@/core';
import { device, keyValue } from '@/platform';
import { checkTable, DatabaseService } from './DatabaseService';
import { LogUserActivity } from './LogUserActivity';

type Batch = { path?: string; authorization?: string; data: Record<string, unknown>[] };

const received: Batch[] = [];
let answer: { status: number; body: unknown };

const server = createServer(async (request, response) => {
  const chunks = await request.toArray();
  const { data } = JSON.parse(Buffer.concat(chunks).toString());
  received.push({ path: request.url, authorization: request.headers.authorization, data });
  response.writeHead(answer.status).end(JSON.stringify(answer.body));
});

const waiting = async () =>
  (await DatabaseService.GetDataByQuery<{ Type: number }>('SELECT Type FROM LogUserActivity ORDER BY Id')).map(
    ({ Type }) => Type,
  );

const insert = (count: number, type: number, exception: string | null = null) =>
  DatabaseService.transaction(
    Array.from({ length: count }, (_, index) => ({
      sql: 'INSERT INTO LogUserActivity (DeviceId, ScreenId, IsSend, Type, Exception) VALUES (?, ?, 0, ?, ?)',
      parameters: ['d', index, type, exception],
    })),
  );

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, resolve));
  Object.assign(config, {
    BaseLogUrl: `http://localhost:${(server.address() as AddressInfo).port}/`,
    AuthorizeLogAPI: 'Basic log',
  });
  await checkTable();
});
afterAll(() => void server.close());
beforeEach(async () => {
  received.length = 0;
  answer = { status: 200, body: { succeeded: true } };
  await DatabaseService.UpdateDataByQuery('DELETE FROM LogUserActivity');
});

test('a record made offline is kept, then sent once with its owner', async () => {
  const online = config.BaseLogUrl;
  Object.assign(config, { BaseLogUrl: 'http://localhost:1/' });
  keyValue.set('IdAccount', 'a1');
  await LogUserActivity.addLogActivity({ IdSeries: 31, IdSupplement: 0 }, 1);
  keyValue.remove('IdAccount');
  await expect.poll(() => LogUserActivity.sendLogActivity()).toBe(false);
  expect(await waiting()).toEqual([0]);

  Object.assign(config, { BaseLogUrl: online });
  await Promise.all([LogUserActivity.sendLogActivity(), LogUserActivity.sendLogActivity()]);
  expect(await LogUserActivity.sendLogActivity()).toBe(true);
  expect(received).toHaveLength(1);
  expect(received[0]).toMatchObject({
    path: '/api/LogUserActivity/create-many-async',
    authorization: 'Basic log',
    data: [{ IdAccount: 'a1', IdDevice: null, IdBook: 0, SeriesId: 31, SupplementId: 0, ScreenId: 1, IdPlatform: 3 }],
  });
  expect(JSON.parse(String(received[0]?.data[0]?.SystemInfor))).toMatchObject([
    { uniqueId: device.uniqueId, appName: 'Pelorin' },
  ]);
  expect(await waiting()).toEqual([]);
});

test('ten records go at a time; rows of the other kind or without text hold nothing up', async () => {
  await insert(12, 1);
  await insert(25, 0);
  await insert(1, 1, 'TypeError: x');
  await LogUserActivity.sendLogException();
  expect(received[0]?.data).toMatchObject([{ Exception: 'TypeError: x', Mesage: null, IdDevice: 'd' }]);
  await LogUserActivity.sendLogActivity();
  expect(received[1]?.data.map(({ ScreenId }) => ScreenId)).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
  expect((await waiting()).filter((type) => type === 0)).toHaveLength(15);
});

test.each([
  [200, { code: 1 }, 0],
  [200, { Succeeded: true }, 0],
  [200, { code: 0 }, 1],
  [500, { code: 1 }, 1],
])('the answer %i %o leaves %i records', async (status, body, left) => {
  answer = { status, body };
  await insert(1, 0);
  expect(await LogUserActivity.sendLogActivity()).toBe(true);
  expect(await waiting()).toHaveLength(left);
});
