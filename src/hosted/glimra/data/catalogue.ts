import { type DatabaseError, type DatabaseFolder, logger, openDatabaseFolder, type SqlValue, type Statement } from '@/platform';

const file = 'data.db';
const shipped = `/www/${file}`;

/** Only a whole copy of the shipped catalogue becomes the device's own: an empty file would fail at every statement, for ever. */
async function addShipped(folder: DatabaseFolder): Promise<void> {
  // The browser may have stored a page that once came in its place.
  const answer = await fetch(shipped, { cache: 'no-cache' });
  if (!answer.ok) throw new Error(`The shipped catalogue can't be had: ${answer.status}`);
  await folder.add(file, await answer.blob());
}

async function open(): Promise<DatabaseFolder> {
  const folder = await openDatabaseFolder('glimra');
  const attach = () => folder.run('ATTACH ? AS catalogue', [`/${file}`]);
  try {
    if (!(await folder.list()).includes(file)) await addShipped(folder);
    await attach().catch(async (error: DatabaseError) => {
      if (error.trouble !== 'broken') throw error;
      logger.warn('The catalogue is damaged, and fetched again:', error);
      await addShipped(folder);
      await attach();
    });
    return folder;
  } catch (error) {
    await folder.close();
    throw error;
  }
}

let opened: Promise<DatabaseFolder> | undefined;

/** The one connection. It stays open when the app is left: a score may still be on its way. */
function connect(): Promise<DatabaseFolder> {
  opened ??= open().catch((error) => {
    opened = undefined;
    throw error;
  });
  return opened;
}

export async function run<Row = Record<string, SqlValue>>(sql: string, parameters?: Statement['parameters']): Promise<Row[]> {
  return (await (await connect()).run<Row>(sql, parameters)).rows;
}
