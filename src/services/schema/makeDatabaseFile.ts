import { writeFile } from 'node:fs/promises';
import { openInMemory } from '@/platform/databaseInMemory';
import { createTable, tableNames } from '.';

/** Writes the database file with which a first start of the app begins. For the build, in Node. */
export async function makeDatabaseFile(path: string): Promise<void> {
  const { execute, toFile, close } = await openInMemory();
  execute([
    ...tableNames.map((table) => ({ sql: createTable(table) })),
    { sql: 'INSERT INTO GeneralInfo (IdGrade) VALUES (NULL)' },
  ]);
  await writeFile(path, toFile());
  close();
}
