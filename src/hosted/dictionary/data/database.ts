import { type DatabaseFolder, logger, openDatabaseFolder, type SqlValue, type Statement } from '@/platform';
import type { Edition } from '../editions';
import { packageTables } from '../package/tables';
import { createOwnTables, removeLostWords } from './ownWords';

type Row = Record<string, SqlValue>;

/**
 * What a dictionary keeps on the device: the words and folders that its user saved, in a file that no update touches, and
 * beside it the package, which is read only. Statements find both: no two tables have the same name.
 */
export function makeDatabase({ name, schemVersion }: Pick<Edition, 'name' | 'schemVersion'>) {
  /** Named by its version, so that a package of another one is left alone until its successor is open. */
  const file = `package-${schemVersion}`;
  let folder: DatabaseFolder | null = null;
  let isOpen = false;
  let closing: Promise<void> | undefined;

  const opened = async (): Promise<DatabaseFolder> => {
    await closing;
    if (folder) return folder;
    folder = await openDatabaseFolder(name, createOwnTables);
    return folder;
  };

  async function attach({ run }: DatabaseFolder): Promise<void> {
    await run('ATTACH ? AS package', [`/${file}`]);
    const version = await run<{ user_version: number }>('PRAGMA package.user_version');
    const tables = await run<{ name: string }>("SELECT name FROM package.sqlite_master WHERE type = 'table'");
    const names = tables.rows.map((table) => table.name);
    if (
      version.rows[0]?.user_version !== schemVersion ||
      Object.keys(packageTables[name]).some((table) => !names.includes(table))
    ) {
      throw new Error('This is no package of this dictionary, or one of another version.');
    }
  }

  /** Opens the package that is there. One that can't be used is removed. */
  async function open(): Promise<boolean> {
    const own = await opened();
    if (isOpen) return true;
    if (!(await own.list()).includes(file)) return false;
    try {
      await attach(own);
    } catch (error) {
      logger.error(`${name}: the package can't be opened:`, error);
      await own.run('DETACH package').catch(() => {});
      await own.remove(file);
      return false;
    }
    isOpen = true;
    return true;
  }

  return {
    open,

    /** Takes a new package. What was saved stays, but for words that it no longer has. */
    async install(data: Blob): Promise<boolean> {
      const own = await opened();
      await own.add(file, data);
      if (!(await open())) return false;
      await removeLostWords(own);
      for (const other of await own.list()) if (/^package-\d+$/.test(other) && other !== file) await own.remove(other);
      return true;
    },

    /** Nothing while the dictionary isn't open. */
    async read<Found extends object = Row>(sql: string, parameters?: Statement['parameters']): Promise<Found[]> {
      if (!isOpen || !folder) return [];
      return (await folder.run<Found>(sql, parameters)).rows;
    },

    /** All or nothing. Answers the id of the row that was added last. */
    async write(...statements: Statement[]): Promise<number> {
      if (!isOpen || !folder) throw new Error('The dictionary is not open.');
      return (await folder.transaction(statements)).at(-1)?.lastId ?? 0;
    },

    /** What was asked for before still ends. */
    close(): void {
      const own = folder;
      folder = null;
      isOpen = false;
      if (own) closing = own.close().catch((error) => logger.error(`${name}: closing:`, error));
    },
  };
}

export type DictionaryDatabase = ReturnType<typeof makeDatabase>;
