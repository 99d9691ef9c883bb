import { logger, type Parameter, type Result, type SqlValue, type Statement } from '@/platform';
import { connect } from './connection';
import { addColumn, createTable, laterColumns, type TableName, tableNames } from './schema';

/** The app's local database. Values always travel as parameters, never inside the text of a statement. */
export const DatabaseService = {
  /** The rows that a statement yields. */
  async GetDataByQuery<Row = Record<string, SqlValue>>(sql: string, parameters?: readonly Parameter[]): Promise<Row[]> {
    return (await (await connect()).run<Row>(sql, parameters)).rows;
  },

  /** Runs a statement that changes something. */
  async UpdateDataByQuery(sql: string, parameters?: readonly Parameter[]): Promise<Omit<Result, 'rows'>> {
    const { changes, lastId } = await (await connect()).run(sql, parameters);
    return { changes, lastId };
  },

  /** Runs statements in their order; all of them take effect, or none. */
  async transaction(statements: readonly Statement[]): Promise<Result[]> {
    return (await connect()).transaction(statements);
  },
};

const columnsOf = async (table: TableName) =>
  (await DatabaseService.GetDataByQuery<{ name: string }>(`PRAGMA table_info("${table}")`)).map(({ name }) => name);

/** Completes the database of an earlier version or a first start; what it holds stays. Run at every start. */
export async function checkTable(): Promise<void> {
  try {
    const found = await DatabaseService.GetDataByQuery<{ name: string }>("SELECT name FROM sqlite_master WHERE type = 'table'");
    const names = new Set(found.map(({ name }) => name));
    for (const table of tableNames) {
      if (!names.has(table)) await DatabaseService.UpdateDataByQuery(createTable(table));
    }

    const columns = new Map<TableName, string[]>();
    for (const [table, column] of laterColumns) {
      const present = columns.get(table) ?? (await columnsOf(table));
      columns.set(table, present);
      if (!present.includes(column)) await DatabaseService.UpdateDataByQuery(addColumn(table, column));
    }

    const [general] = await DatabaseService.GetDataByQuery('SELECT Id FROM GeneralInfo LIMIT 1');
    if (!general) await DatabaseService.UpdateDataByQuery('INSERT INTO GeneralInfo (IdGrade) VALUES (?)', [null]);
  } catch (error) {
    logger.error('Error in function checkTable', error);
  }
}
