/*
 * Builds a small Brel package from the lists below, installs it in one database and runs the
 * searches, lookups, appendices and favourites against it. The lists become table rows whose ids
 * are their places counted from 1, and many expectations name those ids. The database is shared,
 * and one test rewrites parts of its package, so the tests after it see the changed tables. They
 * run in the order in which they stand.
 */
import { beforeAll, expect, test } from 'vitest';
import { brelEdition } from '../editions';
import { type BrelPackageRecords, makeBrelPackage, type SearchDataRecord } from '../package/makeBrelPackage';
import { makeAppendices } from './appendices';
import { makeDatabase } from './database';
import { readExtra } from './extraData';
import { makeFavorites } from './favorites';
import { lookUp } from './lookUp';
import { searchEnglish, searchVietnamese } from './search';
import { searchByType } from './typedSearch';

/**
 * Places give the ids: `Music` is 3 and `melody` is 4. Put new words at the end, or the expected
 * ids shift.
 */
const words: [head: string, wordClass: string, vi: string, subject?: string][] = [
  ['take', 'verb', 'lấy'],
  ['taken', 'adjective', 'được lấy'],
  ['Music', 'noun', 'âm nhạc', 'music \x9fnhạc'],
  ['melody', 'noun', 'giai điệu', 'Music'],
  ['museum', 'noun', 'bảo tàng', 'art'],
  ['a la carte', 'adverb', 'gọi món'],
];

/**
 * The second item is the head word that a key is compared with, and the third is the text that is
 * found. `Take` with a capital must answer to `take`.
 */
const phrases: [category: SearchDataRecord['category'], head: string, text: string][] = [
  ['PHRASAL', 'take', 'take off'],
  ['IDIOM', 'Take', 'take it easy'],
  ['IDIOM', 'take', 'take/have a bath'],
  ['IDIOM', 'taken', 'be taken with somebody'],
  ['IDIOM', '[bracket]', 'in brackets'],
  ['IDIOM', 'o’clock', 'like one o’clock'],
];

/**
 * Near misses for the key `run` stand among the hits: longer words, a capital, slashes on either
 * side, and a text that is nothing but the key.
 */
const examples = [
  'I run every day',
  'run fast',
  'they run',
  'we run.',
  'running late',
  'Run fast',
  'run',
  'outrun them',
  'x/run/y',
  'run/walk',
  'to walk or run/jog',
  'I run and walk/running',
  'It costs £ 5 in the U.S. now.',
  'I said "no" to him',
  'and so on ... and on',
  'Tom & Ann',
  'It’s ten o’clock.',
];

/**
 * `take` alone has a sound. The `seq_no` of the discoveries falls from 4 to 1 while the ids rise,
 * so a list sorted by the wrong column would show.
 */
const records: BrelPackageRecords = {
  WordSchema: words.map(([head_word, word_class, head_word_vi, sub], index) => ({
    id: index + 1,
    head_word,
    word_class,
    head_word_vi,
    sub,
    audio: head_word === 'take' ? 'c291bmQ=' : null,
  })),
  SearchSchema: [...phrases, ...examples.map((text) => ['EXAMPLE', 'run', text] as const)].map(
    ([category, head_word, example_en], index) => ({
      id: index + 1,
      category,
      head_word,
      example_en,
      content: { Id: example_en },
    }),
  ),
  ExtraSchema: [
    ['V2', 'On the farm', 'Ở nông trại'],
    ['V3', 'In the wild', 'Trong tự nhiên'],
    ['V4', 'On the farm', 'Ở chuồng'],
    ['V5', 'At sea', 'Ở biển'],
  ]
    .map(([name, description_en, description_vi]) => ({
      category: 'category_vocab_builder',
      name,
      description_en,
      description_vi,
    }))
    .concat({ category: 'category_writing_tutor', name: '', description_en: 'A letter', description_vi: '' })
    .map((row, index) => ({ id: index + 1, ...row, content: row.name ? { url: row.name } : '<!DOCTYPE html><p>Dear Lan' })),
  DiscoverySchema: ['V3', 'V2', 'V2', 'female_name'].map((category, index) => ({ id: index + 1, category, seq_no: 4 - index })),
};

const database = makeDatabase(brelEdition);

beforeAll(async () => {
  // The version must be the one that the edition names. With another, `install` removes the
  // package and answers false, and the searches would find nothing.
  expect(await database.install(await new Response(await makeBrelPackage(28, records)).blob())).toBe(true);
});

test('head words are found by their beginning alone, and looked up with their capitals', async () => {
  // `MU` finds both cases, but `carte` doesn't find `a la carte`: later words of a head don't
  // count in this edition. The lookup drops outer spaces yet tells `Music` from `music`.
  const heads = async (key: string) => (await searchEnglish(database, brelEdition)(key, 0, 9)).map(({ head_word }) => head_word);
  expect(await heads('MU')).toEqual(['museum', 'Music']);
  expect(await heads('carte')).toEqual([]);
  const { entry } = lookUp(database, brelEdition);
  expect([await entry({ head_word: ' Music ' }), await entry({ head_word: 'music' })]).toMatchObject([{ id: 3 }, null]);
});

test('a Vietnamese text leads to its entry', async () => {
  // The row has the id and head word of the English entry, which is what opens it.
  expect(await searchVietnamese(database, brelEdition)('Gi', 0, 9)).toEqual([
    { id: 4, head_word: 'giai điệu', head_word_en: 'melody', word_class: 'noun' },
  ]);
});

const search = searchByType(database);

test.each<[key: string, category: SearchDataRecord['category'], found: string[]]>([
  ['take', 'PHRASAL', ['take off']],
  ['take', 'IDIOM', ['take it easy']],
  ['tak*', 'IDIOM', ['take it easy', 'take/have a bath', 'be taken with somebody']],
  ['t?ken', 'IDIOM', ['be taken with somebody']],
  ['[bracket]', 'IDIOM', ['in brackets']],
  ["o'c*", 'IDIOM', ['like one o’clock']],
  ['t%', 'IDIOM', []],
  ['', 'IDIOM', []],
  ['run', 'EXAMPLE', ['I run every day', 'run fast', 'they run', 'we run.', 'x/run/y', 'to walk or run/jog']],
  ['run/', 'EXAMPLE', ['I run every day', 'run fast', 'they run', 'we run.', 'x/run/y', 'to walk or run/jog']],
  ['Run', 'EXAMPLE', ['Run fast']],
  ['run fast', 'EXAMPLE', []],
  ['run e', 'EXAMPLE', []],
  ['r*u?n every', 'EXAMPLE', ['I run every day']],
  ['£', 'EXAMPLE', ['It costs £ 5 in the U.S. now.']],
  ['U.S.', 'EXAMPLE', ['It costs £ 5 in the U.S. now.']],
  ['"no"', 'EXAMPLE', ['I said "no" to him']],
  ['...', 'EXAMPLE', ['and so on ... and on']],
  ['&', 'EXAMPLE', ['Tom & Ann']],
  ["o'clock", 'EXAMPLE', ['It’s ten o’clock.']],
  ['It‘s', 'EXAMPLE', ['It’s ten o’clock.']],
  ['*', 'EXAMPLE', []],
  ["' OR 1", 'EXAMPLE', []],
])('search for %s: %s', async (key, category, found) => {
  const texts = async (start: number, limit: number) =>
    (await search(key, category, start, limit)).map(({ example_en }) => example_en);
  expect(await texts(0, 50)).toEqual(found);
  // Two pages must join into the same list, with no row lost or repeated where they meet. For
  // `run` that is rows 1 and 2, then 3 to 6.
  expect([...(await texts(0, 2)), ...(await texts(2, 50))]).toEqual(found);
});

test('packages of the first ones have apostrophes as they were written', async () => {
  // Puts curly apostrophes back into the folded heads and the example index. The index is emptied
  // first with the `delete-all` command of FTS5, then filled from the texts, with `seq` as the row
  // id that leads back to them.
  await database.write(
    { sql: 'UPDATE SearchSchema SET fold = lower(head_word)' },
    { sql: "INSERT INTO ExampleWords (ExampleWords) VALUES ('delete-all')" },
    { sql: "INSERT INTO ExampleWords (rowid, words) SELECT seq, example_en FROM SearchSchema WHERE category = 'EXAMPLE'" },
  );
  // Both spellings of the key must find the row, whichever one the package has.
  for (const key of ["o'clock", 'o’clock']) {
    expect((await search(key, 'IDIOM', 0, 9)).map(({ example_en }) => example_en)).toEqual(['like one o’clock']);
    expect((await search(key, 'EXAMPLE', 0, 9)).map(({ example_en }) => example_en)).toEqual(['It’s ten o’clock.']);
  }
});

test('an idiom comes with its block', async () => {
  const [row] = await search('taken', 'IDIOM', 0, 1);
  // The block went into the package as an object and comes back as JSON text, so the reader has to
  // parse it.
  expect(JSON.parse(row?.content ?? '')).toEqual({ Id: 'be taken with somebody' });
});

test('appendices', async () => {
  const { discoveries, mergedGroups, picturedWords, wordsOfSubject } = makeAppendices(database);
  // The subject is matched by its beginning and without case: `Music` counts, and so does `music`
  // with more text after it.
  expect((await wordsOfSubject('music')).map(({ id }) => id)).toEqual([3, 4]);
  // Both rows of `V2` come before the one of `V3`, as asked, though `V3` has the lowest id.
  expect((await picturedWords('V2_V3')).map(({ id }) => id)).toEqual([2, 3, 1]);
  expect(await picturedWords('')).toEqual([]);
  expect((await discoveries('female_name')).map(({ id }) => id)).toEqual([4]);
  // `V4` and `V2` share the title `On the farm`. It takes second place from `V4`, and its
  // Vietnamese part from `V2`, which is read later.
  expect(await mergedGroups('V5_V4_V3_V2')).toEqual({
    final: [['V5'], ['V4', 'V2'], ['V3']],
    title: ['At sea: Ở biển', 'On the farm: Ở nông trại', 'In the wild: Trong tự nhiên'],
  });
  // The content of a writing guide is a page and not JSON, and must arrive as it was stored.
  expect(await readExtra(database, 'category_writing_tutor')).toMatchObject([
    { content: '<!DOCTYPE html><p>Dear Lan', status: 1 },
  ]);
});

test('a saved word has the sound of its entry, or an empty one', async () => {
  const { addWord, wordsIn } = makeFavorites(database);
  // No sound is handed in here, so it has to come from the entry. `melody` has null there, which
  // turns into an empty text.
  await addWord({ head_word: 'take', word_class: 'verb' }, 0, true);
  await addWord({ head_word: 'melody', word_class: 'noun' }, 0, true);
  expect((await wordsIn(0)).map(({ audio }) => audio)).toEqual(['c291bmQ=', '']);
});
