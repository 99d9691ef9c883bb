import sqlite3InitModule, { type Database as Connection, type Sqlite3Static } from '@sqlite.org/sqlite-wasm';
import { DatabaseError, executeAll, type Result, type Statement, type Trouble, toDatabaseError } from './databaseEngine';

export type Request =
  { id: number; open: { name: string; prefilled?: string } } | { id: number; statements: readonly Statement[] };
export type Answer = { id: number; results: Result[] } | { id: number; error: { message: string; trouble: Trouble | null } };

const poolOptions = {
  initialCapacity: 6,
  // Without this a failed start, as after a quick reload, would delete the user's data.
  preserveOnInitFailure: true,
  forceReinitIfPreviouslyFailed: true,
};

// Nobody else opens the file, so a write costs one short append. A power cut loses the last moment at most.
// The last line empties the appended part that the page before left behind, or reading it would delay every start more.
const settings = `
  PRAGMA locking_mode = EXCLUSIVE;
  PRAGMA journal_mode = WAL;
  PRAGMA synchronous = NORMAL;
  PRAGMA wal_autocheckpoint = 200;
  PRAGMA wal_checkpoint(TRUNCATE);`;

let database: Promise<{ sqlite: Sqlite3Static; connection: Connection }> | undefined;

/** The packaged copy, or nothing when there is none (a static host may answer with its start page instead). */
async function fetchPrefilled(address: string): Promise<Uint8Array | null> {
  try {
    const response = await fetch(address);
    const bytes = new Uint8Array(await response.arrayBuffer());
    return response.ok && new TextDecoder().decode(bytes.subarray(0, 15)) === 'SQLite format 3' ? bytes : null;
  } catch {
    return null;
  }
}

/** The copy is whole, so nothing but a lack of room can keep it out. */
async function keep(write: () => number | Promise<number>): Promise<void> {
  try {
    await write();
  } catch (error) {
    throw new DatabaseError('full', undefined, { cause: error });
  }
}

/** Some browsers have no private files at all, as in a private window: trying for long would only keep the user waiting. */
async function lookForFiles(): Promise<void> {
  try {
    await navigator.storage.getDirectory();
  } catch (error) {
    throw new DatabaseError('unavailable', undefined, { cause: error });
  }
}

async function open(name: string, prefilled?: string) {
  await lookForFiles();
  const sqlite = await sqlite3InitModule();
  const file = `/${name}`;
  for (let attempt = 1; ; attempt++) {
    try {
      const pool = await sqlite.installOpfsSAHPoolVfs({ ...poolOptions, name });
      if (prefilled && !pool.getFileNames().includes(file)) {
        const bytes = await fetchPrefilled(prefilled);
        if (bytes) await keep(() => pool.importDb(file, bytes));
      }
      const connection = new pool.OpfsSAHPoolDb(file);
      connection.exec(settings);
      return { sqlite, connection };
    } catch (error) {
      // After a reload the browser may still hold the old page's files for a moment.
      if (toDatabaseError(error).trouble) throw error;
      if (attempt === 20) throw new DatabaseError('unavailable', undefined, { cause: error });
      await new Promise((resolve) => setTimeout(resolve, 50 * attempt));
    }
  }
}

self.onmessage = async ({ data: request }: MessageEvent<Request>) => {
  const { id } = request;
  const answer = (message: Answer) => self.postMessage(message);
  try {
    if ('open' in request) database = open(request.open.name, request.open.prefilled);
    if (!database) throw new Error('The database is not open.');
    const { sqlite, connection } = await database;
    answer({ id, results: 'open' in request ? [] : executeAll(sqlite, connection, request.statements) });
  } catch (error) {
    const { message, trouble } = toDatabaseError(error);
    answer({ id, error: { message, trouble } });
  }
};
