import sqlite3InitModule, { type Database as Connection, type SAHPoolUtil, type Sqlite3Static } from '@sqlite.org/sqlite-wasm';
import { DatabaseError, executeAll, type Result, type Statement, type Trouble, toDatabaseError } from './databaseEngine';

/** What the worker does. The last four are for folders of databases. */
export interface Operations {
  open(name: string, prefilled?: string): void;
  execute(statements: readonly Statement[]): Result[];
  list(): string[];
  add(name: string, file: Blob): void;
  remove(name: string): void;
  close(): void;
}
export type Request = { id: number; operation: keyof Operations; given: unknown[] };
export type Answer = { id: number; result: unknown } | { id: number; error: { message: string; trouble: Trouble | null } };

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

let database: Promise<{ sqlite: Sqlite3Static; pool: SAHPoolUtil; connection: Connection }> | undefined;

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
      return { sqlite, pool, connection };
    } catch (error) {
      // After a reload the browser may still hold the old page's files for a moment.
      if (toDatabaseError(error).trouble) throw error;
      if (attempt === 20) throw new DatabaseError('unavailable', undefined, { cause: error });
      await new Promise((resolve) => setTimeout(resolve, 50 * attempt));
    }
  }
}

/** A file can be larger than the memory. Its name stands for it only once it is whole. */
const pieceSize = 4 * 2 ** 20;

async function addFile(pool: SAHPoolUtil, name: string, file: Blob): Promise<void> {
  let next = 0;
  await pool.importDb(`/${name}`, async () => {
    if (next >= file.size) return undefined;
    const piece = file.slice(next, next + pieceSize);
    next += pieceSize;
    return new Uint8Array(await piece.arrayBuffer());
  });
}

const opened = () => {
  if (!database) throw new Error('The database is not open.');
  return database;
};

/** Files on their way in, which closing waits for. */
let adding: Promise<void> = Promise.resolve();

const operations: {
  [Name in keyof Operations]: (...given: Parameters<Operations[Name]>) => Promise<ReturnType<Operations[Name]>>;
} = {
  async open(name, prefilled) {
    database = open(name, prefilled);
    await database;
  },
  async execute(statements) {
    const { sqlite, connection } = await opened();
    return executeAll(sqlite, connection, statements);
  },
  list: async () => (await opened()).pool.getFileNames().map((name) => name.slice(1)),
  async add(name, file) {
    const { pool } = await opened();
    const added = adding.then(() => addFile(pool, name, file));
    adding = added.catch(() => {});
    await added;
  },
  async remove(name) {
    (await opened()).pool.unlink(`/${name}`);
  },
  async close() {
    const { pool, connection } = await opened();
    await adding;
    connection.close();
    // Else the browser would hold the files a little longer.
    pool.pauseVfs();
  },
};

self.onmessage = async ({ data: { id, operation, given } }: MessageEvent<Request>) => {
  const answer = (message: Answer) => self.postMessage(message);
  try {
    const run = operations[operation] as (...given: unknown[]) => Promise<unknown>;
    answer({ id, result: await run(...given) });
  } catch (error) {
    const { message, trouble } = toDatabaseError(error);
    answer({ id, error: { message, trouble } });
  }
};
