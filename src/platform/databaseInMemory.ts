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
    close: () => connection.close(),
  };
}
