import type { Database as Connection, Sqlite3Static } from '@sqlite.org/sqlite-wasm';
import { nameBlock, type SqlValue, type Statement } from './databaseEngine';

/** A table as the database itself lists it. */
export interface ListedTable {
  name: string;
  /** The page on which it begins. */
  rootpage: number;
  sql: string;
}

/** What a new database gets besides the rows of a damaged one. */
export interface Renewal {
  /** Statements that make its tables. Others are made as the damaged one lists them. */
  tables: readonly string[];
  /** Those of the damaged one, as they were listed before: the list may be damaged too. */
  known: readonly ListedTable[];
  /** Run at the end. */
  rest: readonly Statement[];
}

/** Made by the engine beside the first table that needs it: the last numbers of the rows, which must not be given again. */
const numbers = 'sqlite_sequence';
const sample = 'CREATE TABLE Sample (Id INTEGER PRIMARY KEY AUTOINCREMENT)';

type Row = Record<string, SqlValue>;

/** Hands over the rows that can be read: a damaged page ends the reading, so it goes on from the other end. */
function readRows(connection: Connection, table: string, take: (row: Row) => void): void {
  for (const order of ['ASC', 'DESC']) {
    try {
      const sql = `SELECT * FROM "${table}" ORDER BY rowid ${order}`;
      connection.exec({ sql, rowMode: 'object', callback: (row) => take(row as never) });
      return;
    } catch {}
  }
}

/**
 * Makes a new database file with every row that can still be read of a damaged one. Its newest rows stand in the log, where
 * there is one.
 */
export function renewDatabase(
  { capi, oo1, wasm }: Sqlite3Static,
  damaged: Uint8Array,
  log: Uint8Array | null,
  { tables, known, rest }: Renewal,
): Uint8Array {
  /** The first page of a database that lists this table alone, and leaves its length to the file. */
  const firstPage = ({ name, sql, rootpage }: ListedTable) => {
    const model = new oo1.DB(':memory:');
    model.exec(name === numbers ? sample : sql);
    model.exec('PRAGMA writable_schema = ON');
    model.exec({ sql: 'UPDATE sqlite_schema SET rootpage = ? WHERE name = ?', bind: [rootpage, name] });
    const size = Number(model.selectValue('PRAGMA page_size'));
    const page = capi.sqlite3_js_db_export(model).slice(0, size).fill(0, 28, 32);
    model.close();
    return page;
  };

  // The first 100 bytes are the same in all databases of the app.
  damaged.set(firstPage({ name: '', sql: sample, rootpage: 0 }).subarray(0, 100));
  capi.sqlite3_js_posix_create_file('/damaged', damaged);
  if (log) capi.sqlite3_js_posix_create_file('/damaged-wal', log);
  const old = new oo1.DB('/damaged');
  old.exec('PRAGMA locking_mode = EXCLUSIVE; PRAGMA writable_schema = ON');
  const listed = new Map(known.map((table) => [table.name, table]));
  readRows(old, 'sqlite_schema', (row) => {
    if (row.type === 'table') listed.set(String(row.name), row as unknown as ListedTable);
  });
  const whole = capi.sqlite3_js_db_export(old);
  old.close();

  const next = new oo1.DB(':memory:');
  for (const sql of [...tables, ...[...listed.values()].map((table) => table.sql)]) {
    try {
      next.exec(sql);
    } catch {
      // It is there already.
    }
  }
  next.exec('BEGIN');
  const content = wasm.allocFromTypedArray(whole);
  /** Read through a first page of its own, a table doesn't need the others. */
  const takeOver = (table: ListedTable) => {
    wasm.heap8u().set(firstPage(table), Number(content));
    const view = new oo1.DB(':memory:');
    capi.sqlite3_deserialize(view, 'main', content, whole.length, whole.length, capi.SQLITE_DESERIALIZE_READONLY);
    readRows(view, table.name, (row) => {
      const columns = Object.keys(row).map((name) => `"${name}"`);
      const sql = `INSERT OR IGNORE INTO "${table.name}" (${columns}) VALUES (${columns.map(() => '?')})`;
      next.exec({ sql, bind: Object.values(row) });
    });
    view.close();
  };
  const isNumbers = ({ name }: ListedTable) => Number(name === numbers);
  for (const table of [...listed.values()].sort((one, other) => isNumbers(other) - isNumbers(one))) {
    try {
      takeOver(table);
    } catch {
      // The list itself can name what never was.
    }
  }
  wasm.dealloc(content);
  next.exec('COMMIT');
  for (const { sql, parameters = [] } of rest) next.exec({ sql, bind: [...parameters] });
  const file = capi.sqlite3_js_db_export(next);
  next.close();
  return file;
}

/** The files of the pool whose names are lost get them back: what they hold shows which is which. */
export async function nameFiles(name: string, known: string[], lost: readonly FileSystemFileHandle[]): Promise<void> {
  const main = (known[0] ?? `/${name}`).replace(/-wal$/, '');
  for (const handle of lost) {
    const access = await handle.createSyncAccessHandle();
    const start = new Uint8Array(2);
    access.read(start, { at: nameBlock });
    const own = start[0] === 0x37 && start[1] === 0x7f ? `${main}-wal` : main;
    // One that was being deleted has a successor.
    if (!known.includes(own)) access.write(new TextEncoder().encode(own.padEnd(520, '\0')), { at: 0 });
    known.push(own);
    access.close();
  }
}
