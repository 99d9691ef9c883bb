import sqlite3InitModule from '@sqlite.org/sqlite-wasm';
import { executeAll, type Statement } from './databaseEngine';

/** The same engine without a browser: for tests, and for making a database file on the developer's machine. */
export async function openInMemory() {
  const sqlite = await sqlite3InitModule();
  const connection = new sqlite.oo1.DB(':memory:');
  return {
    // The engine's records have no prototype. A copy, as the worker's messages are, makes them ordinary ones.
    execute: (statements: readonly Statement[]) => structuredClone(executeAll(sqlite, connection, statements)),
    toFile: () => sqlite.capi.sqlite3_js_db_export(connection),
    /** The same file page by page, for one so large that the engine has no room for a copy. */
    *toPages(): Generator<Uint8Array<ArrayBuffer>> {
      const count = Number(connection.selectValue('PRAGMA page_count'));
      for (let page = 1; page <= count; page++) {
        yield connection.selectValue('SELECT data FROM sqlite_dbpage WHERE pgno = ?', page) as Uint8Array<ArrayBuffer>;
      }
    },
    close: () => connection.close(),
  };
}

/** Files outlive their connection, as on a device. */
const folders = new Map<string, Map<string, Uint8Array>>();

export async function openFolderInMemory(name: string) {
  const sqlite = await sqlite3InitModule();
  const files = folders.get(name) ?? new Map<string, Uint8Array>();
  folders.set(name, files);
  const create = (file: string, bytes: Uint8Array) => sqlite.capi.sqlite3_js_posix_create_file(`/${file}`, bytes);
  for (const [file, bytes] of files) create(file, bytes);
  const connection = new sqlite.oo1.DB(`/${name}`);
  return {
    transaction: async (statements: readonly Statement[]) => structuredClone(executeAll(sqlite, connection, statements)),
    list: async () => [...new Set([name, ...files.keys()])],
    async add(file: string, data: Blob) {
      const bytes = new Uint8Array(await data.arrayBuffer());
      if (new TextDecoder().decode(bytes.subarray(0, 15)) !== 'SQLite format 3') throw new Error('This is no database.');
      create(file, bytes);
      files.set(file, bytes);
    },
    async remove(file: string) {
      files.delete(file);
    },
    async close() {
      files.set(name, sqlite.capi.sqlite3_js_db_export(connection));
      connection.close();
    },
  };
}
