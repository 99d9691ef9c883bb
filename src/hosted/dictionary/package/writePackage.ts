import { openInMemory } from '@/platform/databaseInMemory';
import type { EntryContent, NoteBox } from '../entryTypes';
import type { Indexed } from './order';
import { createIndexes, createTables, type PackageName, packageTables } from './tables';

/** An entry. Its sound is an MP3, its picture a PNG, both in Base64. */
export interface WordRecord {
  id: number;
  head_word: string;
  word_class?: string | null;
  audio?: string | null;
  image?: string | null;
  content?: EntryContent | string | null;
  box?: NoteBox[] | string | null;
}

/** "consonant", "vowel" or "irregularVerbs", with sounds as WAV in Base64. */
export interface ExtraDataRecord {
  id: number;
  category: string;
  content?: object | string | null;
  audio1?: string | null;
  audio2?: string | null;
}

export type Rows<Row> = Iterable<Row> | AsyncIterable<Row>;

/** Fields that a table doesn't have are left out. */
type Insert<Name extends PackageName> = <Row extends object>(
  table: keyof (typeof packageTables)[Name] & string,
  rows: Rows<Row>,
) => Promise<void>;

/** Letters of the rows that go in at once. Those of entries hold sounds and pictures, which may be large. */
const batch = 4_000_000;

/** The database file of a dictionary, which `fill` fills table by table. It can be larger than half of the memory. For Node. */
export async function writePackage<Name extends PackageName>(
  name: Name,
  version: number,
  fill: (insert: Insert<Name>) => Promise<void>,
): Promise<ReadableStream<Uint8Array<ArrayBuffer>>> {
  const { execute, toPages, close } = await openInMemory();
  execute([...createTables(name), `PRAGMA user_version = ${Math.trunc(version)}`].map((sql) => ({ sql })));
  const tables: Record<string, object> = packageTables[name];

  await fill(async (table, rows) => {
    const names = Object.keys(tables[table] ?? {});
    const sql = `INSERT INTO ${table} (${names.join(', ')})
      SELECT ${names.map((name) => `value ->> '${name}'`).join(', ')} FROM json_each(?)`;
    let waiting: string[] = [];
    let length = 0;
    const flush = () => {
      execute([{ sql, parameters: [`[${waiting.join()}]`] }]);
      waiting = [];
      length = 0;
    };
    for await (const row of rows) {
      const text = JSON.stringify(row);
      waiting.push(text);
      length += text.length;
      if (length >= batch) flush();
    }
    flush();
  });

  execute(createIndexes[name].map((sql) => ({ sql })));
  const pages = toPages();
  return new ReadableStream({
    pull(file) {
      const { done, value } = pages.next();
      if (!done) return file.enqueue(value);
      file.close();
      close();
    },
  });
}

/** Lets the rows through, and keeps what their order depends on. */
export async function* noting<Row extends { id: number }>(rows: Rows<Row>, text: (row: Row) => string, noted: (Indexed & Row)[]) {
  for await (const row of rows) {
    noted.push({ ...light(row), text: text(row) });
    yield row;
  }
}

/** Without what is large: there can be 200,000 of them. */
const light = <Row extends object>(row: Row): Row => ({
  ...row,
  audio: undefined,
  image: undefined,
  content: undefined,
  box: undefined,
});
