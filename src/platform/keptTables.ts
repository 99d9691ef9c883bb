import type { Database } from './database';
import type { ListedTable } from './databaseRenewal';
import { keyValue } from './keyValue';

/** Keeps a database's own list of its tables: should the file be damaged one day, the list may be gone, and all with it. */
export async function keepTables(key: string, { run }: Pick<Database, 'run'>): Promise<void> {
  const { rows } = await run("SELECT name, rootpage, sql FROM sqlite_schema WHERE type = 'table'");
  keyValue.set(key, JSON.stringify(rows));
}

export const keptTables = (key: string): ListedTable[] => JSON.parse(keyValue.get(key) ?? '[]');
