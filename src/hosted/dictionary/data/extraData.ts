import { parseJson } from '@/hosted/kit';
import type { ExtraRecord } from '../records';
import type { DictionaryDatabase } from './database';

/** Rows of one kind that stand beside the entries, in the package's order. */
export async function readExtra<Content>(
  { read }: Pick<DictionaryDatabase, 'read'>,
  category: string,
): Promise<ExtraRecord<Content>[]> {
  const rows = await read<Omit<ExtraRecord, 'content'> & { content: string | null }>(
    'SELECT * FROM ExtraSchema WHERE category = ? ORDER BY id',
    [category],
  );
  return rows.map(({ content, ...row }) => ({ ...row, content: parseJson<Content>(content) ?? undefined }));
}
