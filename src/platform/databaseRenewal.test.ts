/*
 * Damages database files in two ways, passes them to renewDatabase, and reads the results through
 * a folder that attaches each one. One run loses the file's header, the other two whole pages of
 * rows.
 */
import sqlite3InitModule from '@sqlite.org/sqlite-wasm';
import { expect, test, vi } from 'vitest';
import { openDatabaseFolder } from './databaseFolder';
import { openInMemory } from './databaseInMemory';
import { renewDatabase } from './databaseRenewal';

const tables = ['Word', 'Owner'].map((name) => `CREATE TABLE ${name} (Id INTEGER PRIMARY KEY AUTOINCREMENT, Name TEXT)`);
const rest = [{ sql: "INSERT INTO Owner (Name) SELECT 'known elsewhere' WHERE NOT EXISTS (SELECT 1 FROM Owner)" }];
const pageSize = 8192;

/** Fills the page in which the text stands. */
function damage(file: Uint8Array, text: string): void {
  // Pages lie end to end and count from 0 here: a text at byte 20000 is in page 2, bytes 16384 to
  // 24575.
  const page = Math.floor(Buffer.from(file).indexOf(text) / pageSize);
  file.fill(7, page * pageSize, (page + 1) * pageSize);
}

test('of a damaged database everything outside the damage is kept, and what else says is filled in', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { execute, toFile } = await openInMemory();
  // About 90 bytes each, so the rows spread over several pages and one damaged page costs only
  // some of them.
  const names = Array.from({ length: 900 }, (_, index) => `word ${index + 1} ${'-'.repeat(80)}`);
  execute([
    ...tables.map((sql) => ({ sql })),
    ...names.map((name) => ({ sql: 'INSERT INTO Word (Name) VALUES (?)', parameters: [name] })),
    { sql: 'DELETE FROM Word WHERE Id = 900' },
    { sql: "INSERT INTO Owner (Name) VALUES ('Minh Anh')" },
  ]);
  const sqlite = await sqlite3InitModule();
  const folder = await openDatabaseFolder('renewed');
  const renew = async (name: string, file: Uint8Array, named = tables) => {
    const renewed = renewDatabase(sqlite, file, null, { tables: named, known: [], rest });
    await folder.add(name, new Blob([renewed as Uint8Array<ArrayBuffer>]));
    await folder.run(`ATTACH '/${name}' AS ${name}`);
    await folder.run(`INSERT INTO ${name}.Word (Name) VALUES ('new')`);
    const { rows } = await folder.run<{ Id: number }>(`SELECT Id FROM ${name}.Word ORDER BY Id`);
    const { rows: owners } = await folder.run(`SELECT Name FROM ${name}.Owner`);
    return { ids: rows.map(({ Id }) => Id), owners };
  };

  const start = toFile();
  // The first 100 bytes are SQLite's file header; the table definitions after it stay intact, so
  // none are passed in.
  start.fill(7, 0, 100);
  const whole = await renew('start', start, []);
  // 899 rows were left and one is added; its id is 901 because AUTOINCREMENT doesn't reuse the
  // deleted 900.
  expect([whole.ids.length, whole.ids.at(-1), whole.owners]).toEqual([900, 901, [{ Name: 'Minh Anh' }]]);

  const pages = toFile();
  for (const text of ['word 450 ', 'Minh Anh']) damage(pages, text);
  const { ids, owners } = await renew('pages', pages);
  expect(ids).toEqual(expect.arrayContaining([1, 300, 600, 899, 901]));
  expect(ids).not.toContain(450);
  // The page with the only owner is gone, so the row from rest stands in.
  expect(owners).toEqual([{ Name: 'known elsewhere' }]);
});
