/*
 * Checks a connection from openDatabase against a real SQL engine: bound values, counts and
 * transactions. Both tests share one table, so the second starts with the two rows that the first
 * added.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Database, openDatabase } from './database';

let database: Database;
beforeAll(async () => {
  database = await openDatabase('test.db');
  await database.run('CREATE TABLE Word (Id INTEGER PRIMARY KEY AUTOINCREMENT, Name TEXT, Seen INTEGER)');
});
afterAll(() => database.close());

test('values are bound, and the outcome tells rows and ids', async () => {
  const name = "it's; DROP TABLE Word";
  // Once bound, true becomes 1 and undefined becomes NULL.
  const added = await database.run('INSERT INTO Word (Name, Seen) VALUES (?, ?), (?, ?)', [name, true, undefined, 0]);
  expect(added).toEqual({ rows: [], changes: 2, lastId: 2 });
  const { rows, changes } = await database.run('SELECT Name, Seen FROM Word ORDER BY Id');
  expect(rows).toEqual([
    { Name: name, Seen: 1 },
    { Name: null, Seen: 0 },
  ]);
  // The count is a difference in the connection's running total, so the two earlier inserts don't
  // show here.
  expect(changes).toBe(0);
});

test('a transaction takes effect whole or not at all, and the connection stays usable', async () => {
  const count = async () => (await database.run<{ n: number }>('SELECT count(*) AS n FROM Word')).rows[0]?.n;
  const before = await count();
  await expect(
    database.transaction([{ sql: 'DELETE FROM Word' }, { sql: 'INSERT INTO Missing (Name) VALUES (?)', parameters: ['x'] }]),
  ).rejects.toMatchObject({ name: 'DatabaseError', trouble: null, message: expect.stringContaining('Missing') });
  // The DELETE had already run when the second statement failed; the rollback brings both rows
  // back.
  expect(await count()).toBe(before);
  const [, added] = await database.transaction([{ sql: 'DELETE FROM Word' }, { sql: "INSERT INTO Word (Name) VALUES ('a')" }]);
  expect(added?.changes).toBe(1);
  expect(await count()).toBe(1);
});
