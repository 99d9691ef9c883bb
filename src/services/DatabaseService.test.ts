import { expect, test } from 'vitest';
import { checkTable, DatabaseService } from './DatabaseService';
import { createTable, laterColumns, tableNames } from './schema';

const columnsOf = async (table: string) =>
  (await DatabaseService.GetDataByQuery<{ name: string }>(`PRAGMA table_info("${table}")`)).map(({ name }) => name);

test('a file of an earlier version is completed, keeps what it holds and is then left alone', async () => {
  // An older file: some tables, without the columns that came later.
  await DatabaseService.UpdateDataByQuery(
    'CREATE TABLE Subject (Id INTEGER PRIMARY KEY AUTOINCREMENT, IdGrade INTEGER, Name TEXT)',
  );
  await DatabaseService.UpdateDataByQuery('CREATE TABLE Foreigner (Id INTEGER)');
  await DatabaseService.UpdateDataByQuery('INSERT INTO Subject (IdGrade, Name) VALUES (?, ?)', [3, 'Toán']);

  await checkTable();

  const made = await DatabaseService.GetDataByQuery<{ name: string }>('SELECT name FROM sqlite_master');
  const names = made.map(({ name }) => name);
  expect(names).toEqual(expect.arrayContaining([...tableNames, 'Foreigner', 'LogUserActivityByType']));
  for (const [table, column] of laterColumns) expect(await columnsOf(table), table).toContain(column);
  expect((await columnsOf('Subject')).slice(3, 5)).toEqual(['ColorBg', 'ColorBgSelect']);
  expect(await columnsOf('Subject')).not.toContain('Deleted');
  expect(await DatabaseService.GetDataByQuery('SELECT IdGrade, Name, ColorBg FROM Subject')).toEqual([
    { IdGrade: 3, Name: 'Toán', ColorBg: null },
  ]);

  const [general, ...more] = await DatabaseService.GetDataByQuery('SELECT * FROM GeneralInfo');
  expect(more).toEqual([]);
  expect(Object.entries(general ?? {}).filter(([, value]) => value !== null)).toEqual([['Id', 1]]);

  const [before] = await DatabaseService.GetDataByQuery(
    'SELECT total_changes() AS n, (SELECT count(*) FROM sqlite_master) AS tables',
  );
  await checkTable();
  expect(
    await DatabaseService.GetDataByQuery('SELECT total_changes() AS n, (SELECT count(*) FROM sqlite_master) AS tables'),
  ).toEqual([before]);
});

test('one failing step ends the check without an error, and the next start goes on', async () => {
  await DatabaseService.UpdateDataByQuery('DROP TABLE Grade');
  await DatabaseService.UpdateDataByQuery('DROP TABLE WordInPage');
  // A view of that name makes the creation fail.
  await DatabaseService.UpdateDataByQuery('CREATE VIEW Grade AS SELECT 1 AS Id');
  await checkTable();
  expect(await columnsOf('WordInPage')).toEqual([]);
  await DatabaseService.UpdateDataByQuery('DROP VIEW Grade');
  await checkTable();
  expect(await columnsOf('WordInPage')).toContain('Time');
  expect(createTable('Grade')).toContain('"IdGrade" INTEGER, "Name" TEXT');
});

test('a statement that comes while the tables are completed waits for them', async () => {
  await DatabaseService.UpdateDataByQuery('DROP TABLE WordInPage');
  void checkTable();
  expect(await DatabaseService.GetDataByQuery('SELECT * FROM WordInPage')).toEqual([]);
});
