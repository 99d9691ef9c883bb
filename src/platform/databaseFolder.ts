import type { Database } from './database';
import { DatabaseError, lookForFiles, type Statement } from './databaseEngine';
import { startDatabaseWorker } from './databaseProcess';
import { keepTables, keptTables } from './keptTables';

/**
 * Databases of one part of the app, beside the app's own: a main one, which is made when it is missing, and files that were
 * added. Statements reach an added file once it is attached: `ATTACH '/name' AS words`. A main one that is damaged begins anew
 * with what can be read of it. What fails here is told to the caller alone.
 */
export interface DatabaseFolder extends Omit<Database, 'close'> {
  /** Names of the files, that of the main one too. */
  list(): Promise<string[]>;
  /** Copies a database file in, in pieces: whole, or not at all. Use a new name: what has this one is lost at once. */
  add(name: string, file: Blob): Promise<void>;
  /** Detach it first. */
  remove(name: string): Promise<void>;
  /** Ends when all that was asked for before is done. Then the folder can be opened again. */
  close(): Promise<void>;
}

type Folder = Pick<DatabaseFolder, 'transaction' | 'list' | 'add' | 'remove' | 'close'>;

const tablesKey = (name: string) => `${name} tables`;

/** `tables` makes those of the main one, where they are missing. */
export async function openDatabaseFolder(name: string, tables: readonly Statement[] = []): Promise<DatabaseFolder> {
  const files: Folder = import.meta.env.SSR ? await openForTests(name) : await openInWorker(name);
  const folder: DatabaseFolder = {
    ...files,
    async run<Row>(sql: string, parameters?: Statement['parameters']) {
      const [result] = await files.transaction([{ sql, parameters }]);
      return result as NonNullable<typeof result> & { rows: Row[] };
    },
  };
  try {
    await folder.transaction(tables);
    await keepTables(tablesKey(name), folder);
    return folder;
  } catch (error) {
    // There may be no room for them. Left open, it would keep its files from the next try.
    await folder.close().catch(() => {});
    throw error;
  }
}

async function openForTests(name: string): Promise<Folder> {
  const { openFolderInMemory } = await import('./databaseInMemory');
  return openFolderInMemory(name);
}

async function openInWorker(name: string): Promise<Folder> {
  await lookForFiles();
  const { ask, stop } = startDatabaseWorker();
  /** The main one is small. A damaged page in it would fail whoever needs it, at every start anew. */
  const check = async () => {
    const [result] = await ask('execute', [{ sql: 'PRAGMA quick_check(1)' }]);
    if (result?.rows[0]?.quick_check !== 'ok') throw new DatabaseError('broken');
  };
  try {
    await ask('open', name)
      .then(check)
      .catch((error: DatabaseError) => {
        if (error.trouble !== 'broken') throw error;
        return ask('renew', { tables: [], known: keptTables(tablesKey(name)), rest: [] });
      });
  } catch (error) {
    stop();
    throw error;
  }
  return {
    transaction: (statements) => ask('execute', statements),
    list: () => ask('list'),
    add: (file, data) => ask('add', file, data),
    remove: (file) => ask('remove', file),
    close: () => ask('close').finally(stop),
  };
}
