import type { DictionaryDatabase } from './database';

type Value = string | number;

/** Part of a result: how its rows are chosen, ordered by `seq`. */
export interface Part {
  from: string;
  parameters: Value[];
}

/**
 * The places of the rows from `start` on, out of parts that follow each other. Asking for the first ones alone is what makes a
 * search quick.
 */
export async function readPage<Row extends object>(
  { read }: Pick<DictionaryDatabase, 'read'>,
  parts: (Part & { rows(places: string): string })[],
  start: number,
  limit: number,
): Promise<Row[]> {
  const found: Row[] = [];
  let skip = start;
  for (const { from, parameters, rows } of parts) {
    const places = `SELECT seq ${from} ORDER BY seq LIMIT ? OFFSET ?`;
    const page = await read<Row>(rows(places), [...parameters, limit - found.length, skip]);
    found.push(...page);
    if (found.length >= limit) break;
    if (page.length > 0 || skip === 0) skip = 0;
    else skip -= (await read<{ n: number }>(`SELECT count(*) AS n ${from}`, parameters))[0]?.n ?? 0;
  }
  return found;
}
