import { inEnglishOrder, inWrittenOrder } from './makePackage';
import { foldApostrophes, type Indexed, markCapitals } from './order';
import { type ExtraDataRecord, noting, type Rows, type WordRecord, writePackage } from './writePackage';

export interface BrelWordRecord extends WordRecord {
  /** By which a Vietnamese search finds the entry. */
  head_word_vi: string;
  /** The subject that it belongs to, such as "music". */
  sub?: string | null;
  /** Its group of pictured words. */
  cross_refs_txt?: string | null;
  sub_description?: string | null;
}

/**
 * Besides what Wordnook has: subjects ("category_important_word"), groups of pictured words ("category_vocab_builder") and
 * writing guides ("category_writing_tutor").
 */
export interface BrelExtraRecord extends ExtraDataRecord {
  name?: string | null;
  description_en?: string | null;
  description_vi?: string | null;
  image?: string | null;
  /** 0 keeps a group of pictured words out of their list. */
  status?: number;
  quantity_word?: number;
  seq_no?: number;
}

/** An idiom or a phrasal verb with its block, as its entry has it, or an example. */
export interface SearchDataRecord {
  id: number;
  head_word?: string | null;
  word_class?: string | null;
  example_en?: string | null;
  content?: object | string | null;
  category: 'IDIOM' | 'PHRASAL' | 'EXAMPLE';
}

/** A pictured word, of a category such as "V2", or a first name: "female_name", "male_name". */
export interface DiscoveryDataRecord {
  id: number;
  head_word?: string | null;
  word_class?: string | null;
  description_en?: string | null;
  description_vi?: string | null;
  content?: object | string | null;
  category: string;
  seq_no?: number;
  status?: number;
  have_image?: number;
}

export interface BrelPackageRecords {
  WordSchema: Rows<BrelWordRecord>;
  ExtraSchema: Rows<BrelExtraRecord>;
  SearchSchema: Rows<SearchDataRecord>;
  DiscoverySchema: Rows<DiscoveryDataRecord>;
}

/** Brel's package: the records themselves, and what searching needs. */
export const makeBrelPackage = (version: number, records: BrelPackageRecords) =>
  writePackage('brel', version, async (insert) => {
    const entries: (Indexed & BrelWordRecord)[] = [];
    await insert(
      'WordSchema',
      noting(records.WordSchema, ({ head_word }) => head_word, entries),
    );
    await insert('EnglishOrder', inEnglishOrder(entries));
    await insert('WrittenOrder', inWrittenOrder(entries.map(({ id, head_word_vi }) => ({ id, text: head_word_vi }))));

    const searched: (Indexed & SearchDataRecord)[] = [];
    for await (const row of records.SearchSchema) searched.push({ ...row, text: row.head_word ?? '' });
    const found = inEnglishOrder(searched);
    await insert('SearchSchema', found);
    const examples = found.filter(({ category }) => category === 'EXAMPLE');
    await insert(
      'ExampleWords',
      examples.map(({ seq, example_en }) => ({ rowid: seq, words: markCapitals(foldApostrophes(example_en ?? '')) })),
    );

    await insert('ExtraSchema', withNumbers(records.ExtraSchema, { status: 1, quantity_word: 0, seq_no: 0 }));
    await insert('DiscoverySchema', withNumbers(records.DiscoverySchema, { seq_no: 0, status: 1, have_image: 0 }));
  });

/** What a row doesn't say is as these are. */
async function* withNumbers<Row extends object>(rows: Rows<Row>, numbers: Record<string, number>) {
  for await (const row of rows) yield { ...numbers, ...row };
}
