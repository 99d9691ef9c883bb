/*
 * Hands benchmarks to the page through `window`, where the rows call them by name; `isReady` is
 * set in the same step, so whoever waits for it finds them all. The database one sends the same
 * statements through the app's service and to an engine in memory, one after another, so the two
 * times can be set side by side.
 */
import { benchmarkBrelSearch, benchmarkSearch } from '@/hosted/dictionary/data/search.bench';
import { startDevice } from '@/platform';
import { openInMemory } from '@/platform/databaseInMemory';
import { DatabaseService } from '@/services/DatabaseService';
import { benchmarkPen } from '@/viewers/pentool/pen.bench';

const count = 1000;
const create = 'CREATE TABLE IF NOT EXISTS Bench (Id INTEGER PRIMARY KEY, Name TEXT)';
const insert = 'INSERT INTO Bench (Id, Name) VALUES (?, ?)';
const select = 'SELECT Name FROM Bench WHERE Id = ?';

/**
 * Each step is awaited before the next begins, so statements never overlap; the result is the
 * total for all 1000, not for one.
 */
async function timed(step: (index: number) => unknown): Promise<number> {
  const start = performance.now();
  for (let index = 0; index < count; index++) await step(index);
  return performance.now() - start;
}

/** Milliseconds for a thousand single statements, as the app issues them and in the bare engine. */
async function benchmarkDatabase() {
  await startDevice();
  const memory = await openInMemory();
  memory.execute([{ sql: create }]);
  await DatabaseService.UpdateDataByQuery(create);
  // A table that already existed keeps its rows, and their ids would clash with the inserts of 0
  // to 999.
  await DatabaseService.UpdateDataByQuery('DELETE FROM Bench');
  // The order matters: the reads look up the ids that the inserts above them have just written.
  return {
    inserts: await timed((id) => DatabaseService.UpdateDataByQuery(insert, [id, `Lớp ${id}`])),
    insertsInMemory: await timed((id) => memory.execute([{ sql: insert, parameters: [id, `Lớp ${id}`] }])),
    reads: await timed((id) => DatabaseService.GetDataByQuery(select, [id])),
    readsInMemory: await timed((id) => memory.execute([{ sql: select, parameters: [id] }])),
  };
}

/** What rows of the benchmark ask for here. */
Object.assign(window, { benchmarkBrelSearch, benchmarkDatabase, benchmarkPen, benchmarkSearch, isReady: true });
