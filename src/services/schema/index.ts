import { tables } from './tables';

export type TableName = keyof typeof tables;

type Held = { INTEGER: number; REAL: number; TEXT: string };
/** Declared INTEGER, but they hold names. */
type Names = { GeneralInfo: 'RoleName'; Level: 'Name' };
type NamesOf<Table> = Table extends keyof Names ? Names[Table] : never;

/** A row of a table, as `SELECT *` gives it. */
export type Row<Table extends TableName> = { Id: number } & {
  -readonly [Column in keyof (typeof tables)[Table]]:
    | (Column extends NamesOf<Table> ? string : Held[(typeof tables)[Table][Column] & keyof Held])
    | null;
};

type Column = { [Table in TableName]: [Table, keyof (typeof tables)[Table] & string] }[TableName];

/** Columns that older files lack, in the order in which they are added. */
export const laterColumns: readonly Column[] = [
  ['Series', 'HasData'],
  ['PenToolHistory', 'IdTheme'],
  ['PenToolHistory', 'IdLesson'],
  ['PenToolHistory', 'IdActivity'],
  ['PenToolHistory', 'LinesActivity'],
  ['Supplement', 'HasData'],
  ['Banner', 'IdSupplement'],
  ['AccountUsageHistory', 'IdClassCD'],
  ['Subject', 'ColorBg'],
  ['Subject', 'ColorBgSelect'],
  ['Subject', 'ColorText'],
  ['Subject', 'ColorTextSelect'],
  ['Subject', 'ImageIconURL'],
  ['Subject', 'ImageIconSelectURL'],
  ['AppPageLink', 'IdSlide'],
  ['ReviewTitle', 'TitleEn'],
  ['UnsentWork', 'Part'],
  ['GeneralInfo', 'Authorization'],
  ['GeneralInfo', 'Type'],
  ['GeneralInfo', 'Expired'],
  ['GeneralInfo', 'IsJoining'],
  ['UnsentWork', 'Worth'],
];

/** Columns by which a few rows are looked for among thousands. */
export const indexes: readonly Column[] = [
  // Errors among all that waits for a silent log server.
  ['LogUserActivity', 'Type'],
];

export const tableNames = Object.keys(tables) as TableName[];

const typeOf = (table: TableName, column: string) => (tables[table] as Record<string, string>)[column];

export function createTable(table: TableName): string {
  const columns = Object.keys(tables[table]).map((column) => `"${column}" ${typeOf(table, column)}`);
  return `CREATE TABLE "${table}" (Id INTEGER PRIMARY KEY AUTOINCREMENT, ${columns.join(', ')})`;
}

export const addColumn = (table: TableName, column: string) =>
  `ALTER TABLE "${table}" ADD COLUMN "${column}" ${typeOf(table, column)}`;

/** Does nothing in a file that has it. */
export const createIndex = ([table, column]: Column) =>
  `CREATE INDEX IF NOT EXISTS "${table}By${column}" ON "${table}" ("${column}")`;
