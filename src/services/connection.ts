import {
  type Database,
  keepTables,
  keptTables,
  logger,
  onDatabaseTrouble,
  openDatabase,
  type Renewal,
  type Statement,
} from '@/platform';
import { createIndex, createTable, indexes, tableNames } from './schema';
import { readKeys } from './sessionKeys';

let connection: Promise<Database> | undefined;

const tablesKey = 'DATABASE_TABLES';

export const keepList = (database: Database): Promise<void> => keepTables(tablesKey, database);

/**
 * Gives a database its row of the session. One without is new, or damaged: the browser may have deleted the old one to make
 * room, and the keys still say who uses the app. A sign-out empties the row, and leaves it there.
 */
export function addSession(): Statement {
  const session = readKeys();
  const columns = Object.keys(session);
  const insert = `INSERT INTO GeneralInfo (${columns}) SELECT ${columns.map(() => '?')}`;
  return { sql: `${insert} WHERE NOT EXISTS (SELECT 1 FROM GeneralInfo)`, parameters: Object.values(session) };
}

const makeRenewal = (): Renewal => ({
  tables: [...tableNames.map(createTable), ...indexes.map(createIndex)],
  known: keptTables(tablesKey),
  rest: [addSession()],
});

/** The one connection of the app, opened by the first call and never closed. */
export function connect(): Promise<Database> {
  connection ??= openDatabase('database.db', { prefilled: 'database.db', renewal: makeRenewal }).then(
    (database) => {
      logger.info('open database success');
      // A new file has a list of its own. Until it stands, the old one is needed: there may be no room, or the app is closed.
      onDatabaseTrouble(({ trouble }) => {
        if (trouble === 'renewed') keepList(database).catch((error) => logger.error('The list of tables is old:', error));
      });
      return database;
    },
    (error) => {
      logger.error('open database error', error);
      throw error;
    },
  );
  return connection;
}
