import type { Parameter, Statement } from '@/platform';

/** A row to be stored; columns that it leaves out stay NULL. */
export type NewRow = Record<string, Parameter>;

/** A server may send anything. What no column can hold counts as missing, and the rest of its record is kept. */
const storable = (value: Parameter): Parameter => (typeof value === 'object' && !(value instanceof Uint8Array) ? null : value);

/** The engine binds at most 32,766 values in one statement; beyond this many a longer statement is no faster. */
const mostValues = 1000;

/**
 * Inserts the rows in their order, several with each statement. All rows have the columns of the first one.
 * `rest` follows the values: what to do about a row that exists.
 */
export function insertRows(table: string, rows: readonly NewRow[], rest = ''): Statement[] {
  const columns = Object.keys(rows[0] ?? {});
  const atOnce = Math.max(1, Math.floor(mostValues / columns.length));
  const group = `(${columns.map(() => '?').join(', ')})`;
  const names = columns.map((column) => `"${column}"`).join(', ');
  const statements: Statement[] = [];
  for (let start = 0; start < rows.length; start += atOnce) {
    const part = rows.slice(start, start + atOnce);
    statements.push({
      sql: `INSERT INTO ${table} (${names}) VALUES ${part.map(() => group).join(', ')} ${rest}`,
      parameters: part.flatMap((row) => columns.map((column) => storable(row[column]))),
    });
  }
  return statements;
}

/** The table then holds these rows and no others. */
export const replaceRows = (table: string, rows: readonly NewRow[]): Statement[] => [
  { sql: `DELETE FROM ${table}` },
  ...insertRows(table, rows),
];
