import type { DictionaryDatabase } from './database';

/** Part of a result. */
export interface Part {
  /** Chooses the places (`seq`) of its rows, in no order. */
  places: string;
  parameters: string[];
  /** Reads the rows at the places that a statement chooses, in their order. */
  rows(places: string): string;
}

/**
 * The rows from `start` on, out of parts that follow each other. Asking for the first ones alone is what makes a search quick.
 */
export async function readPage<Row extends object>(
  { read }: Pick<DictionaryDatabase, 'read'>,
  parts: Part[],
  start: number,
  limit: number,
): Promise<Row[]> {
  const found: Row[] = [];
  let skip = start;
  for (const { places, parameters, rows } of parts) {
    const wanted = [...parameters, limit - found.length, skip];
    const page = await read<Row>(rows(`${places} ORDER BY seq LIMIT ? OFFSET ?`), wanted);
    found.push(...page);
    if (found.length >= limit) break;
    if (page.length > 0 || skip === 0) skip = 0;
    else skip -= (await read<{ n: number }>(`SELECT count(*) AS n FROM (${places})`, parameters))[0]?.n ?? 0;
  }
  return found;
}
