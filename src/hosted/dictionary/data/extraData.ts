import { parseContent } from '../entries';
import type { ExtraRecord } from '../records';
import type { DictionaryDatabase } from './database';

/** Writing guides are pages, everything else is JSON. */
const readContent = (text: string | null): unknown => (text?.includes('<!DOCTYPE html>') ? text : parseContent(text));

/** Rows of one kind that stand beside the entries, in the package's order. */
export async function readExtra<Row extends ExtraRecord>(
  { read }: Pick<DictionaryDatabase, 'read'>,
  category: string,
): Promise<Row[]> {
  const rows = await read<Row & { content: string | null }>('SELECT * FROM ExtraSchema WHERE category = ? ORDER BY id', [
    category,
  ]);
  return rows.map((row) => ({ ...row, content: readContent(row.content) }));
}
