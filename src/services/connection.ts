import { type Database, logger, openDatabase } from '@/platform';

let connection: Promise<Database> | undefined;

/** The one connection of the app, opened by the first call and never closed. */
export function connect(): Promise<Database> {
  connection ??= openDatabase('database.db', { prefilled: 'database.db' }).then(
    (database) => {
      logger.info('open database success');
      return database;
    },
    (error) => {
      logger.error('open database error', error);
      throw error;
    },
  );
  return connection;
}
