import type { Database as Connection, Sqlite3Static } from '@sqlite.org/sqlite-wasm';

export type SqlValue = string | number | null | Uint8Array;
export type Parameter = SqlValue | boolean | undefined;

export interface Statement {
  sql: string;
  /** Bound in order to the placeholders; undefined counts as NULL. */
  parameters?: readonly Parameter[];
}

export interface Result<Row = Record<string, SqlValue>> {
  rows: Row[];
  /** Rows inserted, changed or deleted by this statement. */
  changes: number;
  lastId: number;
}

/**
 * Why the database can't be used: the browser gives it no files, the device has no room left, or the file is damaged.
 * A damaged one that was renewed can be used, but may have lost something.
 */
export type Trouble = 'unavailable' | 'full' | 'broken' | 'renewed';

/** The pool of files keeps the name of each in a block before its content. */
export const nameBlock = 4096;

const sentences: Record<Trouble, string> = {
  unavailable: 'This browser does not let Pelorin save anything on this device.',
  full: 'There is no room left on this device to save your work.',
  broken: 'The saved data on this device is damaged and can no longer be read.',
  renewed: 'The saved data on this device was damaged. What could be read is in a new file.',
};

export class DatabaseError extends Error {
  override name = 'DatabaseError';
  /** Null when only this one statement failed. */
  trouble: Trouble | null;

  constructor(trouble: Trouble | null, message: string = trouble ? sentences[trouble] : '', options?: ErrorOptions) {
    super(message, options);
    this.trouble = trouble;
  }
}

/**
 * Some browsers have no private files at all, as in a private window. Asked before the worker starts: its engine takes seconds
 * to come on a new device, and what the app shows first depends on the answer.
 */
export async function lookForFiles(): Promise<void> {
  try {
    await navigator.storage.getDirectory();
  } catch (error) {
    throw new DatabaseError('unavailable', undefined, { cause: error });
  }
}

/** Primary result codes of SQLite that no other statement would escape either. A full device shows as a failed write. */
const troubles: Record<number, Trouble> = { 10: 'full', 11: 'broken', 13: 'full', 26: 'broken' };

export function toDatabaseError(error: unknown): DatabaseError {
  if (error instanceof DatabaseError) return error;
  const code = (error as { resultCode?: number }).resultCode ?? 0;
  const trouble = (error as Error).name === 'QuotaExceededError' ? 'full' : troubles[code & 0xff];
  if (trouble) return new DatabaseError(trouble, undefined, { cause: error });
  return new DatabaseError(null, error instanceof Error ? error.message : String(error), { cause: error });
}

function execute(sqlite: Sqlite3Static, connection: Connection, { sql, parameters }: Statement): Result {
  const before = Number(connection.changes(true));
  const rows = connection.exec({
    sql,
    bind: parameters?.length ? [...parameters] : undefined,
    rowMode: 'object',
    returnValue: 'resultRows',
  }) as Record<string, SqlValue>[];
  return {
    rows,
    changes: Number(connection.changes(true)) - before,
    lastId: Number(sqlite.capi.sqlite3_last_insert_rowid(connection)),
  };
}

/** Runs the statements in order; several of them take effect all or not at all. */
export function executeAll(sqlite: Sqlite3Static, connection: Connection, statements: readonly Statement[]): Result[] {
  try {
    if (statements.length < 2) return statements.map((statement) => execute(sqlite, connection, statement));
    connection.exec('BEGIN IMMEDIATE');
    try {
      const results = statements.map((statement) => execute(sqlite, connection, statement));
      connection.exec('COMMIT');
      return results;
    } catch (error) {
      // A full disk can have ended the transaction already.
      if (!sqlite.capi.sqlite3_get_autocommit(connection)) connection.exec('ROLLBACK');
      throw error;
    }
  } catch (error) {
    throw toDatabaseError(error);
  }
}
