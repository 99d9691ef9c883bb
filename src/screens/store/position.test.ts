/*
 * Checks how the chosen place is read from the server and kept on the device, for the library (1)
 * and the store (0). Each test starts with series 31 kept in GeneralInfo. The first group looks at
 * both the result and the stored row, the second at what remains without network.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { device } from '@/platform';
import { ApiService, checkTable, DatabaseService, insertRows } from '@/services';
import { keepPosition, readPosition } from './position';

const kept = { IdGrade: 3, IdSubject: 1, IdSeries: 31, IdSupplement: 0 };
const other = { ...kept, IdSeries: 32 };
const zeros = { IdGrade: 0, IdSubject: 0, IdSeries: 0, IdSupplement: 0 };

const row = async () =>
  (await DatabaseService.GetDataByQuery('SELECT IdGrade, IdSubject, IdSeries, IdSupplement FROM GeneralInfo'))[0];

beforeAll(checkTable);
// keepPosition only updates, so it needs the row that GeneralInfo has after checkTable.
beforeEach(() => keepPosition(kept));

test.each([
  { what: 'another choice', answer: other, position: other, after: other },
  { what: 'nothing chosen', answer: null, position: null, after: zeros },
  { what: 'four zeros, which choose nothing', answer: zeros, position: null, after: zeros },
  { what: 'a failed request, which says nothing', answer: undefined, position: kept, after: kept },
])('the library’s place after $what', async ({ answer, position, after }) => {
  vi.spyOn(ApiService, 'GetSeriesUsageHistory').mockResolvedValue(answer);
  expect(await readPosition(1, true)).toEqual(position);
  expect(await row()).toEqual(after);
});

test('without network the library goes on from the device, and nobody knows the store’s place', async () => {
  expect(await readPosition(1, false)).toEqual(kept);
  expect(await readPosition(0, false)).toBeUndefined();

  // Who has never chosen a place can't do it now.
  await keepPosition(null);
  // The kept place is now four zeros and no app is owned yet, so nothing is left to fall back on.
  expect(await readPosition(1, false)).toBeNull();
  const own = { IdDevice: device.uniqueId };
  // Read from the last row back: the sister's row has another owner, the zeros choose nothing, so
  // series 32 is found before 31.
  const apps = [
    { ...kept, ...own },
    { ...other, ...own },
    { ...zeros, ...own },
    { ...kept, IdAccount: 'of a sister' },
  ];
  await DatabaseService.transaction(insertRows('Modules', apps));
  expect(await readPosition(1, false)).toEqual(other);
  vi.spyOn(ApiService, 'GetSeriesUsageHistory').mockResolvedValue(null);
  // An answer of null counts as an answer, so the owned apps aren't consulted.
  expect(await readPosition(1, true)).toBeNull();
});
