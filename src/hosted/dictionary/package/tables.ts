const key = 'INTEGER PRIMARY KEY';
const given = 'TEXT NOT NULL';
const text = 'TEXT';

/** What a package is made of. */
const records = {
  WordSchema: { id: key, head_word: given, word_class: text, audio: text, image: text, content: text, box: text },
  WordViSchema: { id: key, head_word_vi: given, head_word_en: given, word_class: text, head_word_vi_search: text },
  ExtraSchema: { id: key, content: text, audio1: text, audio2: text, category: text },
} as const;

/**
 * What searching needs besides. A row's place in the results is its `seq`, and it is found by the beginning of its `fold`;
 * a list of later words has a row for each blank, which holds what follows it.
 */
const search = {
  EnglishOrder: { seq: key, fold: given, id: 'INTEGER NOT NULL', head_word: given, word_class: text },
  EnglishLater: { tail: given, seq: 'INTEGER NOT NULL' },
  WrittenOrder: { seq: key, fold: given, id: 'INTEGER NOT NULL' },
  PlainOrder: { seq: key, fold: given, id: 'INTEGER NOT NULL', written: given },
  PlainLater: { tail: given, seq: 'INTEGER NOT NULL' },
} as const;

export const packageTables = { ...records, ...search };
export type PackageTable = keyof typeof packageTables;

export const createTables: string[] = Object.entries(packageTables).map(([table, columns]) => {
  const fields = Object.entries(columns).map(([name, type]) => `${name} ${type}`);
  return table.endsWith('Later')
    ? `CREATE TABLE ${table} (${fields.join(', ')}, PRIMARY KEY (tail, seq)) WITHOUT ROWID`
    : `CREATE TABLE ${table} (${fields.join(', ')})`;
});

/** Made last, which is quicker. */
export const createIndexes: string[] = [
  'CREATE INDEX EnglishFold ON EnglishOrder (fold)',
  'CREATE INDEX WrittenFold ON WrittenOrder (fold)',
  // Rows that were found as written are left out of the others.
  'CREATE INDEX PlainFold ON PlainOrder (fold, written)',
  'CREATE INDEX ExtraCategory ON ExtraSchema (category)',
];
