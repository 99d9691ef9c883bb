import { openInMemory } from '@/platform/databaseInMemory';
import type { EntryContent, NoteBox } from '../entryTypes';
import { foldPlain, type Indexed, inOrder, laterWords } from './order';
import { createIndexes, createTables, type PackageTable, packageTables } from './tables';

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

/** A Vietnamese text that leads to an entry. */
export interface WordViRecord {
  id: number;
  head_word_vi: string;
  head_word_en: string;
  word_class?: string | null;
}

/** "consonant", "vowel" or "irregularVerbs", with sounds as WAV in Base64. */
export interface ExtraDataRecord {
  id: number;
  category: string;
  content?: object | string | null;
  audio1?: string | null;
  audio2?: string | null;
}

type Rows<Row> = Iterable<Row> | AsyncIterable<Row>;

export interface PackageRecords {
  WordSchema: Rows<WordRecord>;
  WordViSchema: Rows<WordViRecord>;
  ExtraSchema: Rows<ExtraDataRecord>;
}

/** Rows that go in at once. Those of entries hold sounds and pictures. */
const batch = 500;

/**
 * The database file of a dictionary, made from plain records: the records themselves, and what searching needs. For Node.
 */
export async function makePackage(version: number, records: PackageRecords): Promise<Uint8Array<ArrayBuffer>> {
  const { execute, toFile, close } = await openInMemory();
  execute([...createTables, `PRAGMA user_version = ${Math.trunc(version)}`].map((sql) => ({ sql })));

  async function insert<Row extends object>(table: PackageTable, rows: Rows<Row>): Promise<void> {
    const names = Object.keys(packageTables[table]);
    const sql = `INSERT INTO ${table} (${names.join(', ')})
      SELECT ${names.map((name) => `value ->> '${name}'`).join(', ')} FROM json_each(?)`;
    let waiting: Row[] = [];
    const flush = () => {
      execute([{ sql, parameters: [JSON.stringify(waiting)] }]);
      waiting = [];
    };
    for await (const row of rows) if (waiting.push(row) === batch) flush();
    flush();
  }

  /** Lets the rows through, and keeps what their order depends on. */
  async function* noting<Row extends { id: number }>(rows: Rows<Row>, text: (row: Row) => string, noted: (Indexed & Row)[]) {
    for await (const row of rows) {
      noted.push({ ...light(row), text: text(row) });
      yield row;
    }
  }

  const entries: (Indexed & WordRecord)[] = [];
  const vietnamese: (Indexed & WordViRecord)[] = [];
  await insert(
    'WordSchema',
    noting(records.WordSchema, ({ head_word }) => head_word, entries),
  );
  const folded = noting(records.WordViSchema, ({ head_word_vi }) => head_word_vi, vietnamese);
  await insert('WordViSchema', withFold(folded));
  await insert('ExtraSchema', records.ExtraSchema);

  const english = inOrder(entries, 'English').map((row, index) => ({ ...row, seq: index + 1, fold: row.text.toLowerCase() }));
  await insert('EnglishOrder', english);
  await insert('EnglishLater', english.flatMap(tails));

  const written = inOrder(vietnamese, 'Written').map(({ id, text }, index) => ({ id, seq: index + 1, fold: text.toLowerCase() }));
  await insert('WrittenOrder', written);
  const plain = inOrder(vietnamese, 'Plain').map(({ id, text }, index) => ({
    id,
    seq: index + 1,
    fold: foldPlain(text),
    written: text.toLowerCase(),
  }));
  await insert('PlainOrder', plain);
  await insert('PlainLater', plain.flatMap(tails));

  execute(createIndexes.map((sql) => ({ sql })));
  const file = toFile();
  close();
  return file as Uint8Array<ArrayBuffer>;
}

const tails = ({ seq, fold }: { seq: number; fold: string }) => laterWords(fold).map((tail) => ({ tail, seq }));

/** Without what is large: there can be 200,000 of them. */
const light = <Row extends object>(row: Row): Row => ({
  ...row,
  audio: undefined,
  image: undefined,
  content: undefined,
  box: undefined,
});

async function* withFold(rows: AsyncIterable<WordViRecord>) {
  for await (const row of rows) yield { ...row, head_word_vi_search: foldPlain(row.head_word_vi) };
}
