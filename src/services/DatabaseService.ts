import { logger, type Parameter, type Result, type SqlValue, type Statement } from '@/platform';
import { addSession, connect, keepList } from './connection';
import { addColumn, createIndex, createTable, indexes, laterColumns, type TableName, tableNames } from './schema';

/** The check that a start begins with. Statements wait for it: a first start has yet to make its tables. */
let check: Promise<void> = Promise.resolve();

const whenChecked = () => check.then(connect);

/** The app's local database. Values always travel as parameters, never inside the text of a statement. */
export const DatabaseService = {
  /** The rows that a statement yields. */
  async GetDataByQuery<Row = Record<string, SqlValue>>(sql: string, parameters?: readonly Parameter[]): Promise<Row[]> {
    return (await (await whenChecked()).run<Row>(sql, parameters)).rows;
  },

  /** Runs a statement that changes something. */
  async UpdateDataByQuery(sql: string, parameters?: readonly Parameter[]): Promise<Omit<Result, 'rows'>> {
    const { changes, lastId } = await (await whenChecked()).run(sql, parameters);
    return { changes, lastId };
  },

  /** Runs statements in their order; all of them take effect, or none. */
  async transaction(statements: readonly Statement[]): Promise<Result[]> {
    return (await whenChecked()).transaction(statements);
  },
};

async function completeTables(): Promise<void> {
  const database = await connect();
  const found = await database.run<{ name: string }>("SELECT name FROM sqlite_master WHERE type = 'table'");
  const names = new Set(found.rows.map(({ name }) => name));
  for (const table of tableNames) if (!names.has(table)) await database.run(createTable(table));

  const columns = new Map<TableName, string[]>();
  for (const [table, column] of laterColumns) {
    const present =
      columns.get(table) ?? (await database.run<{ name: string }>(`PRAGMA table_info("${table}")`)).rows.map(({ name }) => name);
    columns.set(table, present);
    if (!present.includes(column)) await database.run(addColumn(table, column));
  }

  await database.transaction([addSession()]);

  for (const column of indexes) await database.run(createIndex(column));
  await keepList(database);
}

/** Completes the database of an earlier version or a first start; what it holds stays. Run at every start. */
export function checkTable(): Promise<void> {
  check = completeTables().catch((error) => logger.error('Error in function checkTable', error));
  return check;
}
