/*
 * Fills Wordnook's tables from streamed records and works out its search tables from light copies
 * that `noting` keeps. Those copies are complete only once an insert has read its stream to the
 * end, so each sorting follows the insert that it depends on. The two exported order helpers also
 * serve Brel's package.
 */
import { foldPlain, foldWord, type Indexed, inOrder, laterWords } from './order';
import { type ExtraDataRecord, noting, type Rows, type WordRecord, writePackage } from './writePackage';

/** A Vietnamese text that leads to an entry. */
export interface WordViRecord {
  id: number;
  head_word_vi: string;
  head_word_en: string;
  word_class?: string | null;
}

export interface PackageRecords {
  WordSchema: Rows<WordRecord>;
  WordViSchema: Rows<WordViRecord>;
  ExtraSchema: Rows<ExtraDataRecord>;
}

/** Wordnook's package: the records themselves, and what searching needs. */
export const makePackage = (version: number, records: PackageRecords) =>
  writePackage('wordnook', version, async (insert) => {
    const entries: (Indexed & WordRecord)[] = [];
    const vietnamese: (Indexed & WordViRecord)[] = [];
    await insert(
      'WordSchema',
      noting(records.WordSchema, ({ head_word }) => head_word, entries),
    );
    const folded = noting(records.WordViSchema, ({ head_word_vi }) => head_word_vi, vietnamese);
    // `vietnamese` fills while this insert pulls rows through both generators; before it, the list
    // is empty.
    await insert('WordViSchema', withFold(folded));
    await insert('ExtraSchema', records.ExtraSchema);

    const english = inEnglishOrder(entries);
    await insert('EnglishOrder', english);
    await insert('EnglishLater', english.flatMap(tails));

    // These ids are of rows in `WordViSchema`, not of entries.
    await insert('WrittenOrder', inWrittenOrder(vietnamese));
    // "Tiếng Việt" gets the fold "tieng viet" and the written form "tiếng việt". Its `seq` counts
    // in this order, apart from that of `WrittenOrder`.
    const plain = inOrder(vietnamese, 'Plain').map(({ id, text }, index) => ({
      id,
      seq: index + 1,
      fold: foldPlain(text),
      written: foldWord(text),
    }));
    await insert('PlainOrder', plain);
    await insert('PlainLater', plain.flatMap(tails));
  });

/**
 * Places count from 1 after sorting. The whole row is kept, since the tables filled from it take
 * further columns, such as `head_word`.
 */
export const inEnglishOrder = <Row extends Indexed>(rows: Row[]) =>
  inOrder(rows, 'English').map((row, index) => ({ ...row, seq: index + 1, fold: foldWord(row.text) }));

export const inWrittenOrder = (rows: Indexed[]) =>
  inOrder(rows, 'Written').map(({ id, text }, index) => ({ id, seq: index + 1, fold: foldWord(text) }));

/**
 * "hand in hand" at place 7 gives ("in hand", 7) and ("hand", 7). `laterWords` drops repeats,
 * which the key of (tail, seq) would refuse.
 */
const tails = ({ seq, fold }: { seq: number; fold: string }) => laterWords(fold).map((tail) => ({ tail, seq }));

async function* withFold(rows: AsyncIterable<WordViRecord>) {
  for await (const row of rows) yield { ...row, head_word_vi_search: foldPlain(row.head_word_vi) };
}
