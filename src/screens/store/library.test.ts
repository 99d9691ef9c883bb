/*
 * Checks how progress is computed and which apps the library shows for a position. The second test
 * writes rows through add and reads them back with loadLibrary as if offline, so that progress
 * comes from the tables alone. The listed tables are emptied before each test.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { device } from '@/platform';
import { checkTable, DatabaseService, insertRows, type TableName } from '@/services';
import { appPercent, loadLibrary } from './library';

// 10 of 20 pages make 50, which beats the known 40 but not the known 60. Without pages the known
// number stands.
test.each([
  { what: 'more was visited than the server knows', known: 40, visited: 10, pages: 20, percent: 50 },
  { what: 'the server knows more', known: 60, visited: 10, pages: 20, percent: 60 },
  { what: 'never above 100', known: 130, visited: 0, pages: 20, percent: 100 },
  { what: 'two decimals', known: 0, visited: 1, pages: 3, percent: 33.33 },
  { what: 'no pages on the device', known: 40, visited: 10, pages: null, percent: 40 },
])('progress: $what', ({ known, visited, pages, percent }) => {
  expect(appPercent(known, visited, pages)).toBe(percent);
});

type Values = Record<string, string | number | null>;
const add = (table: TableName, ...rows: Values[]) => DatabaseService.transaction(rows.flatMap((row) => insertRows(table, [row])));

const tables = [
  'Modules',
  'Material',
  'MaterialCategory',
  'MaterialCategoryDetail',
  'MaterialPage',
  'AccountUsageHistory',
] as const;
beforeAll(checkTable);
beforeEach(() => DatabaseService.transaction(tables.map((table) => ({ sql: `DELETE FROM ${table}` }))));

test('holds the owner’s apps of the position, by category, with their progress', async () => {
  const IdDevice = device.uniqueId;
  const series = { IdDevice, IdGrade: 3, IdSubject: 1, IdSeries: 31, IdSupplement: 0 };
  const supplement = { IdDevice, IdGrade: 3, IdSubject: 1, IdSeries: 0, IdSupplement: 7 };
  // Book 900 has no row in Material, so the join drops it. Book 102 belongs to another device and
  // must not show up, although it has an app and a category.
  await add(
    'Modules',
    { ...series, IdBook: 105 },
    { ...series, IdBook: 101 },
    { ...series, IdBook: 900 },
    { ...series, IdBook: 102, IdDevice: 'another' },
    { ...supplement, IdBook: 107 },
  );
  const app = { NameVn: 'Sách', ImageName: 'a.png', IdLevelMaterial: 1 };
  await add(
    'Material',
    { ...app, IdBook: 101, Name: 'Games', Type: 3 },
    { ...app, IdBook: 102, Name: 'Garden', Type: 4 },
    { ...app, IdBook: 105, Name: 'Workbook', Type: 6 },
    { ...app, IdBook: 107, Name: 'Boat', Type: 1 },
  );
  await add(
    'MaterialCategory',
    { IdMaterialCategory: 1, Name: 'Books', PriorityHome: 9, IsEreader: 0 },
    { IdMaterialCategory: 2, Name: 'Play', PriorityHome: 1, IsEreader: 0 },
    { IdMaterialCategory: 3, Name: 'Stories', PriorityHome: 1, IsEreader: 1 },
    { IdMaterialCategory: 4, Name: 'Songs', PriorityHome: 9, IsEreader: 0 },
  );
  // The order of these rows decides the order on the screen. Songs and Books share priority 9, and
  // Songs comes first because its first place, 4 with 101, was added before.
  await add(
    'MaterialCategoryDetail',
    ...[
      [4, 101],
      [1, 105],
      [2, 101],
      [2, 105],
      [2, 102],
      [3, 107],
    ].map(([IdMaterialCategory = 0, IdBook = 0]) => ({ IdMaterialCategory, IdBook })),
  );
  // One visited page of two makes 50%, more than the 40 stored here. Book 101 has no such row and
  // therefore stands at 0%.
  await add('MaterialStarProcess', { IdBook: 105, StarPoint: 2, Process: 40 });
  await add('MaterialPage', ...[1, 2].map((IdPage) => ({ IdBook: 105, IdPage })));
  await add('AccountUsageHistory', { IdBook: 105, IdPage: 1 });
  // IsEreader of the supplement picks the kind of category: with 1 only Stories remains, for a
  // series the other three.
  await add('Supplement', { IdSupplement: 7, Name: 'Story Corner', IsEreader: 1 });

  const read = async (position: Partial<typeof series>) =>
    (await loadLibrary({ ...series, ...position }, false)).map(({ Name, Apps }) => [
      Name,
      ...Apps.map(({ IdBook, Percent }) => `${IdBook}: ${Percent}%`),
    ]);
  expect(await read({})).toEqual([
    ['Play', '101: 0%', '105: 50%'],
    ['Songs', '101: 0%'],
    ['Books', '105: 50%'],
  ]);
  const story = [['Stories', '107: 0%']];
  expect(await read(supplement)).toEqual(story);
  // Chosen on the filter's own tab for supplements, which knows no grades.
  expect(await read({ ...supplement, IdGrade: 0 })).toEqual(story);
  // No book is owned in series 32, so the list ends empty before categories are read.
  expect(await read({ IdSeries: 32 })).toEqual([]);
});
