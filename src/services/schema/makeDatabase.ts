import type { Statement } from '@/platform';
import { openInMemory } from '@/platform/databaseInMemory';
import { createIndex, createTable, indexes, tableNames } from '.';

/** Makes the database file with which a first start of the app begins, and puts `content` into it. For the build, in Node. */
export async function makeDatabase(content: readonly Statement[] = []): Promise<Uint8Array> {
  const { execute, toFile, close } = await openInMemory();
  execute([
    ...tableNames.map((table) => ({ sql: createTable(table) })),
    ...indexes.map((column) => ({ sql: createIndex(column) })),
    ...content,
  ]);
  const file = toFile();
  close();
  return file;
}
