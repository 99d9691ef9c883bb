const key = 'INTEGER PRIMARY KEY';
const number = 'INTEGER NOT NULL';
const given = 'TEXT NOT NULL';
const text = 'TEXT';

/**
 * What searching needs besides the records. A row's place in the results is its `seq`, and it is found by the beginning of its
 * `fold`; a list of later words has a row for each blank, which holds what follows it.
 */
const EnglishOrder = { seq: key, fold: given, id: number, head_word: given, word_class: text };
const WrittenOrder = { seq: key, fold: given, id: number };
const later = { tail: given, seq: number };

/** What the package of each dictionary is made of. */
export const packageTables = {
  wordnook: {
    WordSchema: { id: key, head_word: given, word_class: text, audio: text, image: text, content: text, box: text },
    WordViSchema: { id: key, head_word_vi: given, head_word_en: given, word_class: text, head_word_vi_search: text },
    ExtraSchema: { id: key, content: text, audio1: text, audio2: text, category: text },
    EnglishOrder,
    EnglishLater: later,
    WrittenOrder,
    PlainOrder: { seq: key, fold: given, id: number, written: given },
    PlainLater: later,
  },
  // Long texts stand last, so that what stands before them is read quickly.
  brel: {
    WordSchema: {
      id: key,
      head_word: given,
      head_word_vi: given,
      word_class: text,
      sub: text,
      cross_refs_txt: text,
      sub_description: text,
      audio: text,
      image: text,
      content: text,
      box: text,
    },
    ExtraSchema: {
      id: key,
      category: text,
      name: text,
      description_en: text,
      description_vi: text,
      status: number,
      quantity_word: number,
      seq_no: number,
      content: text,
      image: text,
      audio1: text,
      audio2: text,
    },
    /** Idioms, phrasal verbs and examples, in the order of results. */
    SearchSchema: {
      seq: key,
      id: number,
      category: given,
      fold: given,
      head_word: text,
      word_class: text,
      example_en: text,
      content: text,
    },
    DiscoverySchema: {
      id: key,
      head_word: text,
      word_class: text,
      description_en: text,
      description_vi: text,
      category: text,
      seq_no: number,
      status: number,
      have_image: number,
      content: text,
    },
    EnglishOrder,
    WrittenOrder,
    /** Where a word stands in examples: its `rowid` is their `seq`. */
    ExampleWords: { rowid: key, words: text },
  },
} as const satisfies Record<string, Record<string, Record<string, string>>>;

export type PackageName = keyof typeof packageTables;

/** Whatever blanks, full stops and slashes keep apart is a word. The examples themselves aren't stored again. */
const wordIndex = `fts5(words, content='', columnsize=0,
  tokenize="unicode61 remove_diacritics 0 categories 'L* M* N* P* S* Co' separators './'")`;

export const createTables = (name: PackageName): string[] =>
  Object.entries(packageTables[name]).map(([table, columns]) => {
    if (table === 'ExampleWords') return `CREATE VIRTUAL TABLE ${table} USING ${wordIndex}`;
    const fields = Object.entries(columns).map(([column, type]) => `${column} ${type}`);
    return table.endsWith('Later')
      ? `CREATE TABLE ${table} (${fields.join(', ')}, PRIMARY KEY (tail, seq)) WITHOUT ROWID`
      : `CREATE TABLE ${table} (${fields.join(', ')})`;
  });

const shared = [
  'CREATE INDEX EnglishFold ON EnglishOrder (fold)',
  'CREATE INDEX WrittenFold ON WrittenOrder (fold)',
  'CREATE INDEX ExtraCategory ON ExtraSchema (category)',
];

/** Made last, which is quicker. */
export const createIndexes: Record<PackageName, string[]> = {
  wordnook: [
    ...shared,
    // Rows that were found as written are left out of the others.
    'CREATE INDEX PlainFold ON PlainOrder (fold, written)',
  ],
  brel: [
    ...shared,
    'CREATE INDEX ExtraName ON ExtraSchema (name)',
    'CREATE INDEX SubjectWords ON WordSchema (sub COLLATE NOCASE)',
    'CREATE INDEX SearchFold ON SearchSchema (category, fold)',
    'CREATE INDEX DiscoveryCategory ON DiscoverySchema (category)',
    "INSERT INTO ExampleWords (ExampleWords) VALUES ('optimize')",
  ],
};
