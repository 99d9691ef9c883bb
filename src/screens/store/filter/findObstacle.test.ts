/*
 * Checks the answer of findObstacle for both kinds of screen, first with network and then without.
 * The tables are filled once with one series whose content is on the device, one whose content
 * isn't, and one supplement; the cases only read them.
 */
import { beforeAll, expect, test } from 'vitest';
import { checkTable, DatabaseService, insertRows } from '@/services';
import { findObstacle } from './findObstacle';

const position = { IdGrade: 3, IdSubject: 1, IdSeries: 0, IdSupplement: 0 };
const onDevice = { ...position, IdSeries: 31 };
const onServer = { ...position, IdSeries: 32 };

beforeAll(async () => {
  await checkTable();
  // The supplement has HasData 0 and is still allowed offline, because findObstacle weighs HasData
  // for series only. Series 99 gets no row, which is what makes it 'unknown'.
  await DatabaseService.transaction([
    ...insertRows('Series', [
      { IdSeries: 31, HasData: 1 },
      { IdSeries: 32, HasData: 0 },
    ]),
    ...insertRows('Supplement', [{ IdSupplement: 7, HasData: 0 }]),
  ]);
});

test.each([
  { what: 'any series of the store', kind: 0, choice: onDevice, online: null, offline: 'offline' },
  { what: 'a series on the device', kind: 1, choice: onDevice, online: null, offline: null },
  { what: 'a series that lies on the server', kind: 1, choice: onServer, online: null, offline: 'offline' },
  { what: 'a supplement', kind: 1, choice: { ...position, IdSupplement: 7 }, online: null, offline: null },
  {
    what: 'a series that the device does not know',
    kind: 1,
    choice: { ...position, IdSeries: 99 },
    online: 'unknown',
    offline: 'unknown',
  },
] as const)('$what', async ({ kind, choice, online, offline }) => {
  expect(await findObstacle(kind, choice, true)).toBe(online);
  expect(await findObstacle(kind, choice, false)).toBe(offline);
});
