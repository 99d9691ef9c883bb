import sqlite3InitModule, { type Database as Connection, type SAHPoolUtil, type Sqlite3Static } from '@sqlite.org/sqlite-wasm';
import {
  DatabaseError,
  executeAll,
  nameBlock,
  type Result,
  type Statement,
  type Trouble,
  toDatabaseError,
} from './databaseEngine';
import { newestFile, nextFile } from './databaseNames';
import type { Renewal } from './databaseRenewal';

/** What the worker does. The last four are for folders of databases. */
export interface Operations {
  open(name: string, prefilled?: string): void;
  /** Begins anew with what can be read of a damaged file, also of one that couldn't be opened. */
  renew(renewal: Renewal): void;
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

interface Files {
  name: string;
  sqlite: Sqlite3Static;
  pool: SAHPoolUtil;
}

let files: Files | undefined;
let database: Promise<Files & { connection: Connection }> | undefined;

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

/** The pool empties a file whose name it can't read, so a damaged name is mended first. */
async function checkNames(name: string): Promise<void> {
  const root = await navigator.storage.getDirectory();
  const folder = await (await root.getDirectoryHandle(`.${name}`)).getDirectoryHandle('.opaque');
  const known: string[] = [];
  const lost: FileSystemFileHandle[] = [];
  for await (const handle of folder.values() as AsyncIterable<FileSystemFileHandle>) {
    const file = await handle.getFile();
    const [own = ''] = (await file.slice(0, 512).text()).split('\0');
    if (own.startsWith(`/${name}`)) known.push(own);
    else if (!own.startsWith('/') && file.size > nameBlock) lost.push(handle);
  }
  if (lost.length > 0) await (await import('./databaseRenewal')).nameFiles(name, known, lost);
}

const fileOf = ({ name, pool }: Files): string => newestFile(name, pool.getFileNames());

/** Those that the newest one has replaced, or that never took its place: the pool holds few files. */
function removeOthers({ name, pool }: Files, file: string): void {
  for (const old of pool.getFileNames()) if (old.startsWith(`/${name}`) && !old.startsWith(file)) pool.unlink(old);
}

function openNewest(opened: Files) {
  const file = fileOf(opened);
  const connection = new opened.pool.OpfsSAHPoolDb(file);
  try {
    connection.exec(settings);
  } catch (error) {
    connection.close();
    throw error;
  }
  removeOthers(opened, file);
  return { ...opened, connection };
}

async function open(name: string, prefilled?: string) {
  // A first start has no folder to check.
  const [sqlite] = await Promise.all([sqlite3InitModule(), checkNames(name).catch(() => {})]);
  for (let attempt = 1; ; attempt++) {
    try {
      const pool = await sqlite.installOpfsSAHPoolVfs({ ...poolOptions, name });
      files = { name, sqlite, pool };
      const file = fileOf(files);
      if (prefilled && !pool.getFileNames().includes(file)) {
        const bytes = await fetchPrefilled(prefilled);
        if (bytes) await keep(() => pool.importDb(file, bytes));
      }
      return openNewest(files);
    } catch (error) {
      // After a reload the browser may still hold the old page's files for a moment.
      if (toDatabaseError(error).trouble) throw error;
      if (attempt === 20) throw new DatabaseError('unavailable', undefined, { cause: error });
      await new Promise((resolve) => setTimeout(resolve, 50 * attempt));
    }
  }
}

async function renew(renewal: Renewal): Promise<void> {
  const { renewDatabase } = await import('./databaseRenewal');
  const old = await database?.catch(() => null);
  if (!files) throw new Error('There are no files.');
  // From here on no other statement runs until the new file has taken the place of the old one.
  const { name, sqlite, pool } = files;
  const file = fileOf(files);
  const log = pool.getFileNames().includes(`${file}-wal`) ? pool.exportFile(`${file}-wal`) : null;
  const bytes = renewDatabase(sqlite, pool.exportFile(file), log, renewal);
  removeOthers(files, file);
  await keep(() => pool.importDb(nextFile(name, file), bytes));
  old?.connection.close();
  database = Promise.resolve(openNewest(files));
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
  renew,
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
