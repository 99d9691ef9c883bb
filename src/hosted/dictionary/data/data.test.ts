/*
 * Runs the Wordnook data layer against real packages made from one word list: search in both
 * languages, lookup, saved words and folders, a change of package, and recent words. The first
 * tests share a database that is installed once. The test of a new package closes it and goes on
 * with a second one of the same name, so tests that need the shared one must stand before it. The
 * test of older packages works in a folder of its own.
 */
import { beforeAll, expect, test } from 'vitest';
import { openDatabaseFolder } from '@/platform';
import { wordnookEdition } from '../editions';
import { makePackage } from '../package/makePackage';
import { makeDatabase } from './database';
import { makeFavorites } from './favorites';
import { lookUp } from './lookUp';
import { createOwnTables, removeLostWords } from './ownWords';
import { makeRecentWords } from './recentWords';
import { searchEnglish, searchVietnamese } from './search';

/**
 * Ids are the places in this list counted from 1, and the lookups below expect them: `hand` is 9,
 * `OK` is 13, `march` is 15. Add words at the end. Pairs such as `ok` and `OK` differ in case, and
 * the two `ice` rows in word class alone.
 */
const words: [head: string, wordClass: string | null, vi?: string][] = [
  ['ice cream', 'noun', 'kem'],
  ['ice', 'verb'],
  ['ice', 'noun', 'đá'],
  ['iceberg', 'noun', 'tảng băng'],
  ['ice-cream', 'adjective'],
  ['black ice', 'noun'],
  ['ice age', 'noun'],
  ['hand in hand', 'adverb'],
  ['hand', 'noun', 'bàn tay'],
  ["'em", 'pronoun'],
  ['-ism', 'suffix'],
  ['ok', 'adjective', 'ổn'],
  ['OK', null],
  ['March', 'noun', 'tháng Ba'],
  ['march', 'noun', 'cuộc hành quân'],
  ['safe', 'adjective', 'an toàn'],
  ['eat', 'verb', 'ăn'],
  ['fix', 'verb', 'ấn định'],
  ['peace', 'noun', 'bình an'],
  ['Vietnam', 'noun', 'Việt Nam'],
  ['100%', 'noun', "'a_b"],
  ['o’clock', 'adverb'],
  ['All Saints’ Day', 'noun'],
];

/**
 * Contents that a reader must survive: one is no JSON at all, the other has nulls where values are
 * expected.
 */
const unusual: Record<string, string> = { fix: '{not JSON', eat: '{"Geo":null,"Meanings":[{"StrV":null}]}' };

/**
 * A shorter list gives later words other ids, as a new package may. Words without a Vietnamese
 * text get no row in `WordViSchema`; the others have the id of their English entry there.
 */
const packageOf = async (list: typeof words, version = 5) => {
  const entries = list.map(([head_word, word_class], index) => ({ id: index + 1, head_word, word_class }));
  const file = await makePackage(version, {
    WordSchema: entries.map((entry) => ({
      ...entry,
      content: unusual[entry.head_word] ?? { UsageE: entry.head_word },
    })),
    WordViSchema: list.flatMap(([head_word_en, word_class, vi], id) =>
      vi ? [{ id: id + 1, head_word_vi: vi, head_word_en, word_class }] : [],
    ),
    ExtraSchema: [],
  });
  return new Response(file).blob();
};

/**
 * The readers below can be made before a package is there, because `read` and `write` check
 * whether the database is open at the time of the call.
 */
const database = makeDatabase(wordnookEdition);
const { entry, homographs } = lookUp(database, wordnookEdition);
const favorites = makeFavorites(database);
const english = searchEnglish(database, wordnookEdition);
const vietnamese = searchVietnamese(database, wordnookEdition);
const heads = (rows: { head_word: string }[]) => rows.map(({ head_word }) => head_word);

beforeAll(async () => {
  // Nothing is installed yet, so `open` finds no package file and answers false without an error.
  expect(await database.open()).toBe(false);
  expect(await database.install(await packageOf(words))).toBe(true);
});

// The lists fix the order too. For `ICE` the equal heads come first, then longer single words,
// then heads with a space, and last `black ice`, where the key is a later word. A key may also run
// on from a later word, as `in hand` does. `%` is an ordinary character, so it finds `100%` only
// as part of the whole key.
test.each([
  ['ICE', ['ice', 'ice', 'ice-cream', 'iceberg', 'ice age', 'ice cream', 'black ice']],
  // It begins with the key, and has it as a later word as well.
  ['hand', ['hand', 'hand in hand', 'hand in hand']],
  ['in hand', ['hand in hand']],
  ['em', ["'em"]],
  // As phones type it.
  ['‘em', ["'em"]],
  ['’EM', ["'em"]],
  ["o'c", ['o’clock']],
  ['ism', ['-ism']],
  // The mark is the key: nothing comes twice.
  ['-', ['-ism']],
  ['%', []],
  ['100%', ['100%']],
  ["'; DROP TABLE WordSchema", []],
])('English search: %s', async (key, found) => {
  expect(heads(await english(key, 0, 150))).toEqual(found);
  // Asked for in pieces it is the same.
  const pieces = [];
  // The bound is `<=`, so an empty or even-sized list gets one more read at its end, which must
  // add nothing. For `ICE` the reads start at 0, 2, 4 and 6, and the last one gets `black ice`
  // alone.
  for (let start = 0; start <= found.length; start += 2) pieces.push(...(await english(key, start, 2)));
  expect(heads(pieces)).toEqual(found);
});

// A key without marks finds words with them: `an` leads to `ăn` and `ấn định`. Words that begin
// with the key come before `bình an`, which has it later, and `_` and `%` stand for themselves.
test.each([
  ['an', ['an toàn', 'ăn', 'ấn định', 'bình an']],
  ['viet', ['Việt Nam']],
  ['việt', ['Việt Nam']],
  ['Nam', ['Việt Nam']],
  ['ban', ['bàn tay']],
  ["'a_", ["'a_b"]],
  ['’a_', ["'a_b"]],
  ['a%', []],
])('Vietnamese search: %s', async (key, found) => {
  expect(heads(await vietnamese(key, 0, 150))).toEqual(found);
  const pieces = [];
  // One row at a time puts a page border between all neighbours, so a row that is skipped or
  // repeated at a border shows.
  for (let start = 0; start <= found.length; start++) pieces.push(...(await vietnamese(key, start, 1)));
  expect(heads(pieces)).toEqual(found);
});

test('a row opens its own entry', async () => {
  // Reduces an entry to what identifies it. A missing entry gives three undefined values and so
  // fails the comparison.
  const open = async (row: Parameters<typeof entry>[0]) => {
    const { id, head_word, word_class } = (await entry(row)) ?? {};
    return [id, head_word, word_class];
  };
  // Both rows have the head `ice`, so the word class has to decide which entry opens.
  for (const row of await english('ice', 0, 2)) expect(await open(row)).toEqual([row.id, 'ice', row.word_class]);
  expect(await open({ head_word: 'OK', word_class: null, id: 13 })).toEqual([13, 'OK', null]);
  expect(await open({ head_word: 'ok', word_class: 'adjective' })).toEqual([12, 'ok', 'adjective']);
  expect(await open({ head_word: 'march', word_class: 'noun' })).toEqual([15, 'march', 'noun']);
  // The id is that of an older package.
  expect(await open({ head_word: 'hand', word_class: 'noun', id: 1 })).toEqual([9, 'hand', 'noun']);
  // The row is headed `an toàn`, and must open the English entry `safe`.
  expect(await open((await vietnamese('an toàn', 0, 1))[0] as never)).toEqual([16, 'safe', 'adjective']);
  expect(await entry({ head_word: 'carriage', word_class: 'noun' })).toBeNull();
  // What can't be read is missing, and the rest still shows.
  expect(await entry({ head_word: 'fix' })).toMatchObject({ head_word: 'fix', content: undefined });
  // `toStrictEqual` also sees keys that hold undefined, so the nulls must be gone together with
  // their keys.
  expect((await entry({ head_word: 'eat' }))?.content).toStrictEqual({ Meanings: [{}] });
  // Homographs are gathered without regard to case, unlike the lookup of a single entry above.
  expect((await homographs('march')).map(({ head_word }) => head_word)).toEqual(['March', 'march']);
  expect(await homographs('carriage')).toEqual([]);
});

test('words and folders are kept, and outlive a new package but for words that it lacks', async () => {
  const outer = await favorites.addTopic('"Mùa hè" của em', 0);
  const inner = await favorites.addTopic("It's", outer.id);
  expect(await favorites.isNameFree("It's", outer.id)).toBe(false);
  expect(await favorites.isNameFree("It's", 0)).toBe(true);
  await favorites.addWord({ head_word: 'OK' }, 0);
  await favorites.addWord({ head_word: 'ice', word_class: 'noun' }, inner.id);
  // `ice` is already in the inner folder, so this second save must not move it to the top. That is
  // why the top holds just `OK`.
  await favorites.addWord({ head_word: 'ice', word_class: 'noun' }, 0);
  await favorites.addWord({ head_word: 'eat', word_class: 'verb' }, inner.id);
  expect(heads(await favorites.wordsIn(0))).toEqual(['OK']);
  expect((await entry({ head_word: 'OK' }))?.isFavorite).toBe(true);
  // `OK` was saved without a word class; the mark must not spread to `ok`, which is another entry.
  expect((await entry({ head_word: 'ok', word_class: 'adjective' }))?.isFavorite).toBeUndefined();
  const [ok] = await favorites.wordsIn(0);
  await favorites.moveWord(ok?.id ?? 0, inner.id);
  await favorites.rename(inner.id, 'Lạnh');

  // Another start, with a version of the app that wants another package.
  database.close();
  // The name is the same, so the saved words are found again. The package file is named by
  // version, so the one of version 5 doesn't count and `open` answers false.
  const later = makeDatabase({ ...wordnookEdition, schemVersion: 6 });
  expect(await later.open()).toBe(false);
  // A sound package of the wrong version is turned down with false, whereas data that is no
  // database makes the promise reject. Neither may harm what was saved, as the next install shows.
  expect(await later.install(await packageOf(words, 5))).toBe(false);
  expect(await later.install(new Blob(['<html>'])).catch(() => 'refused')).toBe('refused');
  expect(
    await later.install(
      await packageOf(
        words.filter(([head]) => head !== 'eat'),
        6,
      ),
    ),
  ).toBe(true);
  const kept = makeFavorites(later);
  expect((await kept.topics()).map(({ name, parent_id }) => [name, parent_id])).toEqual([
    ['"Mùa hè" của em', 0],
    ['Lạnh', outer.id],
  ]);
  // `eat` went with the package that lacks it. `OK` was moved here before the change, and `ice`
  // stayed.
  expect(heads(await kept.wordsIn(inner.id))).toEqual(['OK', 'ice']);

  // Removing the outer folder takes the inner one and the words in it along.
  await kept.removeTopic(outer.id);
  expect([await kept.topics(), await kept.wordsIn(inner.id)]).toEqual([[], []]);
  // `ice` is no longer saved, yet `marked` still gives back the row that it was handed.
  expect(heads(await kept.marked([{ head_word: 'ice', word_class: 'noun' }]))).toEqual(['ice']);
});

test('a package of the first ones, which have apostrophes as they were written, loses no word', async () => {
  const folder = await openDatabaseFolder('older');
  await folder.add('package', await packageOf(words));
  await folder.run("ATTACH '/package' AS package");
  // The own tables are made here because the folder was opened without them. The updates then turn
  // the search columns of the package to curly apostrophes.
  await folder.transaction([
    ...createOwnTables,
    { sql: 'UPDATE EnglishOrder SET fold = lower(head_word)' },
    { sql: "UPDATE EnglishLater SET tail = replace(tail, '''', '’')" },
  ]);
  // Just the two methods that the readers use. `write` answers the number of results here and not
  // the id of the last row, so nothing that needs that id can be tried with it.
  const older: Pick<typeof database, 'read' | 'write'> = {
    read: async (sql, parameters) => (await folder.run(sql, parameters)).rows as never,
    write: async (...statements) => (await folder.transaction(statements)).length,
  };
  const find = async (key: string) => heads(await searchEnglish(older, wordnookEdition)(key, 0, 9));
  for (const key of ["O'C", 'o’c']) expect(await find(key)).toEqual(['o’clock']);
  for (const key of ["saints' day", 'Saints’ Day']) expect(await find(key)).toEqual(['All Saints’ Day']);
  expect(await lookUp(older, wordnookEdition).entry({ head_word: 'o’clock', word_class: 'adverb' })).toMatchObject({ id: 22 });

  const saved = makeFavorites(older);
  // The package has `o’clock` but not `it’s`, so the clean-up must drop the second and keep the
  // first despite its curly apostrophe.
  for (const head_word of ['o’clock', 'it’s']) await saved.addWord({ head_word, word_class: 'adverb' }, 0);
  await removeLostWords(folder);
  expect(heads(await saved.wordsIn(0))).toEqual(['o’clock']);
});

test('recent words: twenty, the newest first, each once', () => {
  const recent = makeRecentWords(wordnookEdition);
  // Twenty-one saves push out `word 1`.
  for (let id = 1; id <= 21; id++) recent.save({ id, head_word: `word ${id}`, word_class: 'noun' });
  // Same head and class as an earlier word, so it replaces that one under the new id. The next
  // save has no class and counts as another word, which pushes out `word 2`.
  recent.save({ id: 90, head_word: 'word 5', word_class: 'noun' });
  recent.save({ id: 91, head_word: 'word 5', word_class: null });
  expect(recent.read()).toHaveLength(20);
  expect(recent.read().slice(0, 3)).toEqual([
    { id: 91, head_word: 'word 5' },
    { id: 90, head_word: 'word 5', word_class: 'noun' },
    { id: 21, head_word: 'word 21', word_class: 'noun' },
  ]);
  // An empty class and a null one name the same word: 91 goes, and 90 moves to the front.
  expect(recent.remove({ head_word: 'word 5', word_class: '' })[0]).toMatchObject({ id: 90 });
});
