/*
 * Measures what a library sync costs. A local HTTP server hands a made-up library to
 * `GetDataMyApp`, which runs twice in each round: on emptied tables, then on the rows it has just
 * stored. Those rows are then read back and inserted into a separate database, which gives the
 * time to compare with. Each round depends on this order, since the plain insert takes its rows
 * from what the sync left behind.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { config } from '@/core';
import { openDatabase, type Statement } from '@/platform';
import { checkTable, DatabaseService } from '../DatabaseService';
import { insertRows, type NewRow } from '../rows';
import { createTable, type TableName } from '../schema';
import { GetDataMyApp, type LibraryData } from './library';

const apps = 2000;
/**
 * The tables that the lists of `library` end up in. The sync leaves a table alone when its list is
 * missing, so the others need no emptying.
 */
const tables: TableName[] = ['Material', 'MaterialCategory', 'MaterialCategoryDetail', 'Modules'];

/**
 * Ids run from 1 to 2000 without repeats; the sync merges apps with equal ids, which would make
 * the count below fall short.
 */
const ids = Array.from({ length: apps }, (_, index) => index + 1);
const library: LibraryData = {
  Materials: ids.map((Id) => ({
    Id,
    IdLevelRUX: Id,
    IdLevel: Id,
    IdLevelCategory: 3,
    IdGrade: 3,
    IdSubject: 1,
    IdSeries: 31,
    IdMaterial: Id,
    IdApplicationMg: Id,
    IdServer: 1,
    NameEn: `Sunny Road ${Id}`,
    NameVN: `Con đường nắng ${Id}`,
    Type: 3,
    ImageName: `${Id}.png`,
    Price: 60000,
    Author: 'Lê & Con',
    PublishingHouse: 'Pelorin',
    Description: 'Games and songs for the third grade. '.repeat(8),
    DescriptionVN: 'Trò chơi và bài hát cho học sinh lớp ba. '.repeat(8),
    Priority: Id,
    Version: 1,
    LinkAPI: 'http://localhost/',
    SoldQuantity: 12,
    Memory: '120MB',
    TemplateForKOB: null,
  })),
  Categories: [{ Id: 1, Name: 'Sách', NameEn: 'Books', Priority: 1 }],
  CategoryDetails: ids.map((IdTheme) => ({ IdCategory: 1, IdTheme })),
  Modules: ids.map((IdTheme) => ({ IdGrade: 3, IdSubject: 1, IdSeries: 31, IdTheme })),
};

async function timed(run: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await run();
  return performance.now() - start;
}

/**
 * Sorts the given array in place. Seven times give the fourth smallest, four give the third, none
 * gives 0.
 */
const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

/**
 * Synchronises a library of 2,000 apps over HTTP, as new and as known ones, and sets it against inserting the same rows
 * in a single transaction of the same engine. Times are milliseconds, medians of several rounds.
 */
export async function benchLibrary(rounds = 7): Promise<{ first: number; again: number; plainInsert: number; ratio: number }> {
  // Made once, so that no timed run pays for serialising. Code 1 is what makes the sync store the
  // data; another number would empty `Modules` instead.
  const answer = JSON.stringify({ code: 1, data: library });
  const server = createServer((_, response) => response.end(answer));
  // Port 0 lets the system pick a free one, so the address can be read only once the server
  // listens.
  await new Promise<void>((done) => server.listen(0, done));
  Object.assign(config, { BaseUrlVerizizAzirivApi: `http://localhost:${(server.address() as AddressInfo).port}/` });
  await checkTable();

  const first: number[] = [];
  const again: number[] = [];
  const plainInsert: number[] = [];
  for (let round = 0; round < rounds; round++) {
    // With no known rows left, the first sync adds every app and the second one updates every app.
    for (const table of tables) await DatabaseService.UpdateDataByQuery(`DELETE FROM ${table}`);
    first.push(await timed(GetDataMyApp));
    again.push(await timed(GetDataMyApp));

    const other = await openDatabase(`bench${round}`);
    const inserts: Statement[] = [];
    for (const table of tables) {
      await other.run(createTable(table));
      const rows = await DatabaseService.GetDataByQuery<NewRow>(`SELECT * FROM ${table}`);
      // A sync that stored too little would look fast, so the round stops here.
      if (table === 'Material' && rows.length !== apps) throw new Error(`Only ${rows.length} of ${apps} apps arrived.`);
      inserts.push(...insertRows(table, rows));
    }
    // Only the transaction is timed; reading the rows and building the statements happened before.
    plainInsert.push(await timed(() => other.transaction(inserts)));
    other.close();
  }
  server.close();

  const figures = { first: median(first), again: median(again), plainInsert: median(plainInsert) };
  // The slower sync counts: 300 and 450 against a plain insert of 150 give 3.
  return { ...figures, ratio: Math.max(figures.first, figures.again) / figures.plainInsert };
}
