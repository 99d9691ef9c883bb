/*
 * Measures how long searches take while somebody types, in generated packages of 200,000 entries.
 * Each benchmark makes words, builds a package from them, opens it twice through `openBoth` and
 * runs the same keys against both. All words come from one seeded generator, so the order of calls
 * decides what is generated: another call in between changes everything after it.
 */
import { openFolderInMemory } from '@/platform/databaseInMemory';
import { brelEdition, type Edition, wordnookEdition } from '../editions';
import { makeBrelPackage } from '../package/makeBrelPackage';
import { makePackage } from '../package/makePackage';
import { makeDatabase } from './database';
import { searchEnglish, searchVietnamese } from './search';
import { searchByType } from './typedSearch';

const count = 200_000;
const rowsAsked = 30;

/** The same numbers each time. */
let state = 7;
/**
 * Gives a whole number from 0 up to but not including `below`. `Math.imul` keeps the low 32 bits
 * of the product and `>>> 0` makes the sum unsigned. From 7 the first state is 3429651764, about
 * 0.80 of 2^32, so `random(10)` gives 7.
 */
const random = (below: number): number => {
  state = (Math.imul(state, 1103515245) + 12345) >>> 0;
  return Math.floor((state / 2 ** 32) * below);
};
const any = (list: readonly string[]): string => list[random(list.length)] ?? '';
/**
 * Joins at least one piece and at most `most`.
 */
const few = (most: number, make: () => string, between = ''): string =>
  Array.from({ length: 1 + random(most) }, make).join(between);

/**
 * The empty ones let some syllables begin with a vowel: 3 of 32 here, and below 2 of 14 end with
 * one.
 */
const starts = 'b c d f g h l m n p r s t w br ch cr dr fl gr pl pr sh sl sp st str th tr'.split(' ').concat('', '', '');
const middles = 'a e i o u ai ea ee oo ou'.split(' ');
const ends = 'd l m n r s t ck ng nt rd st'.split(' ').concat('', '');
const english = () => few(3, () => any(starts) + any(middles) + any(ends));
const tones = 'a à á ả ạ ă ắ ằ â ấ ầ e è é ê ế ề i ì í o ó ò ô ố ồ ơ ớ ờ u ù ú ư ứ ừ y ý'.split(' ');
const vietnamese = () =>
  any('b c d đ g h k l m n ng nh ph qu r s t th tr v x ch kh'.split(' ')) + any(tones) + any(['', 'n', 'ng', 't', 'c', 'i', 'm']);

/** Milliseconds for each key that is typed, of which 95 of 100 are shorter than the answer. */
async function typed(words: string[], search: (key: string, start: number, limit: number) => Promise<unknown[]>) {
  const times: number[] = [];
  for (const word of words) {
    // "bank" is searched as "b", "ba", "ban" and "bank"; beyond ten letters nothing more is typed.
    for (let length = 1; length <= Math.min(word.length, 10); length++) {
      const start = performance.now();
      // Awaited one by one, so that searches don't slow each other and spoil the times.
      await search(word.slice(0, length).trim(), 0, rowsAsked);
      times.push(performance.now() - start);
    }
  }
  // Of 1000 sorted times this is the one at index 950; without any words it is 0.
  return times.sort((one, other) => one - other)[Math.floor(times.length * 0.95)] ?? 0;
}

type Database = ReturnType<typeof makeDatabase>;

/** A dictionary with a package, as the app has it, and the engine alone with the same file in memory. */
async function openBoth(edition: Edition, file: Blob): Promise<{ database: Database; inMemory: Database }> {
  const database = makeDatabase(edition);
  await database.install(file);
  const memory = await openFolderInMemory(`bench ${edition.name}`);
  await memory.add('package', file);
  // The searches name their tables without a schema, and SQLite looks for such names in attached
  // databases too.
  await memory.transaction([{ sql: "ATTACH '/package' AS package" }]);
  // Runs each query as a transaction of a single statement and hands back the rows of that one.
  const read = async (sql: string, parameters?: readonly (string | number | null)[]) =>
    (await memory.transaction([{ sql, parameters }]))[0]?.rows;
  // `read` is all that the searches take from a database, so the rest can be missing.
  return { database, inMemory: { read } as never };
}

const someOf = (list: string[]) => Array.from({ length: 150 }, () => any(list));

/** Searching while typing in a made-up dictionary of the size of a real one; beside it the engine alone, in memory. */
export async function benchmarkSearch() {
  // One or two words; the separator is a hyphen for one head in nine.
  const heads = Array.from({ length: count }, () => few(2, english, random(9) ? ' ' : '-'));
  const texts = heads.map(() => few(4, vietnamese, ' '));
  // Gives every entry some 400 characters of text, so that the table of entries has bulk beside
  // the lists that are searched.
  const content = { Meanings: [{ StrE: 'a meaning '.repeat(20), StrV: 'một nghĩa '.repeat(20) }] };
  const file = await makePackage(wordnookEdition.schemVersion, {
    WordSchema: heads.map((head_word, id) => ({ id, head_word, word_class: 'noun', content })),
    WordViSchema: texts.map((head_word_vi, id) => ({ id, head_word_vi, head_word_en: heads[id] ?? '', word_class: 'noun' })),
    ExtraSchema: [],
  });
  // A blob can be read more than once, and both databases take in the same one.
  const { database, inMemory } = await openBoth(wordnookEdition, await new Response(file).blob());
  const [englishWords, vietnameseWords] = [someOf(heads), someOf(texts)];
  return {
    english: await typed(englishWords, searchEnglish(database, wordnookEdition)),
    englishInMemory: await typed(englishWords, searchEnglish(inMemory, wordnookEdition)),
    vietnamese: await typed(vietnameseWords, searchVietnamese(database, wordnookEdition)),
    vietnameseInMemory: await typed(vietnameseWords, searchVietnamese(inMemory, wordnookEdition)),
  };
}

/** The same in Brel, whose examples are searched too. As in real sentences every other word is one of a few. */
export async function benchmarkBrelSearch() {
  const heads = Array.from({ length: count }, () => few(2, english, random(9) ? ' ' : '-'));
  const common = 'the a to of and in it is I you we he she they for on with at was not'.split(' ');
  // Half of the words come from the common ones, with the first of them favored by squaring: of
  // the 20 numbers, 0 to 4 all lead to "the", while 10 leads to index 5, "in".
  const wordOf = () => (random(2) ? (common[Math.floor(random(common.length) ** 2 / common.length)] ?? '') : any(heads));
  const sentences = Array.from({ length: 2 * count }, () => `${any(common)} ${few(9, wordOf, ' ')} ${english()}.`);
  // Each head gets two sentences: `id >> 1` gives 0 for 0 and 1, then 1 for 2 and 3.
  const file = await makeBrelPackage(brelEdition.schemVersion, {
    WordSchema: heads.map((head_word, id) => ({ id, head_word, head_word_vi: 'một nghĩa', word_class: 'noun' })),
    SearchSchema: sentences.map((example_en, id) => ({ id, head_word: heads[id >> 1], example_en, category: 'EXAMPLE' })),
    ExtraSchema: [],
    DiscoverySchema: [],
  });
  const { database, inMemory } = await openBoth(brelEdition, await new Response(file).blob());
  // Phrases start at the first or the second word of a sentence and end with the fourth at the
  // latest, so both beginnings and later words are looked for.
  const [headWords, phrases] = [
    someOf(heads),
    someOf(sentences).map((sentence) => sentence.split(' ').slice(random(2), 4).join(' ')),
  ];
  // Brings the search by type into the shape that `typed` calls, with the type fixed. The search
  // is made once for each database, outside the measured time.
  const examples = (from: Database) => {
    const search = searchByType(from);
    return (key: string, start: number, limit: number) => search(key, 'EXAMPLE', start, limit);
  };
  return {
    headWords: await typed(headWords, searchEnglish(database, brelEdition)),
    headWordsInMemory: await typed(headWords, searchEnglish(inMemory, brelEdition)),
    examples: await typed(phrases, examples(database)),
    examplesInMemory: await typed(phrases, examples(inMemory)),
  };
}
