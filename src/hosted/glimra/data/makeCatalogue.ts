import { openInMemory } from '@/platform/databaseInMemory';
import { books, games, imagePack, version } from './shipped';
import { tables } from './tables';

/** Makes the database file that ships with the app. For the build, in Node. */
export async function makeCatalogue(): Promise<Uint8Array> {
  const { execute, toFile, close } = await openInMemory();
  const insert = (table: keyof typeof tables, row: object) => ({
    sql: `INSERT INTO ${table} (${Object.keys(row).join(', ')}) VALUES (${Object.keys(row).map(() => '?')})`,
    parameters: Object.values(row),
  });
  // Rows of this kind let the first start count as done.
  const state = { StatusDown: 0, Status: 'INSERT', Deleted: 0 };
  execute([
    ...Object.entries(tables).map(([table, columns]) => ({ sql: `CREATE TABLE ${table} (${columns})` })),
    insert('VersionIndentities', { ...version, StatusDown: 0 }),
    insert('Images', { ...imagePack, ...state }),
    ...books.map((book) => insert('Dictionary', { ...book, ...state })),
    ...games.map(({ ImgName, ...game }) => insert('Game', { ...game, ImageName: ImgName, ...state })),
  ]);
  const file = toFile();
  close();
  return file;
}
