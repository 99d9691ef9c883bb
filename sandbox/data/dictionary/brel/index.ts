/*
 * Builds the records of a small Brel package from the hand-written tables of its neighbours. The
 * rows for subjects, visual categories and pictured words are computed once, when the module is
 * loaded, while the writing guides, names, words and search rows are put together on each call of
 * brelRecords. That function joins the parts into four lists. The order of the source arrays
 * matters throughout, because ids and most sequence numbers are taken from positions in them.
 */
import type {
  BrelExtraRecord,
  BrelPackageRecords,
  DiscoveryDataRecord,
} from '../../../../src/hosted/dictionary/package/makeBrelPackage.ts';
import { extraRecords, kept, wordRecord } from '../index.ts';
import { allEntries } from './entries.ts';
import { femaleNames, maleNames } from './firstNames.ts';
import { searchRecordsOf } from './searchIndex.ts';
import { subjects } from './subjects.ts';
import { visualCategories, visualGroups } from './visualVocabulary.ts';
import { pageOf, writingGuides } from './writingGuides.ts';

/**
 * Ids count from 1 within one call, so the lists numbered here each begin again at 1. The row is
 * spread after the id, so a row that brought its own id would keep it.
 */
const numbered = <Row extends object>(rows: Row[]): (Row & { id: number })[] =>
  rows.map((row, index) => ({ id: index + 1, ...row }));

/**
 * The count is taken from all entries and not from the subject's own word rows, by an exact match
 * of the code: a code that differs in one character gives 0. The picture falls back to the name
 * with its capital, so Anatomy has the name "anatomy" and the picture Anatomy.png, while
 * Mathematics names its picture itself and gets Math.png.
 */
const subjectRecords = subjects.map(({ name, vi, code, picture = name }, index) => ({
  category: 'category_important_word',
  name: name.toLowerCase(),
  description_en: name,
  description_vi: vi,
  content: [{ url: `discovery/important_word/thumbnail/small/${picture}.png` }],
  quantity_word: allEntries.filter(({ content }) => content.Subject === code).length,
  seq_no: index + 1,
}));

/**
 * Joins the words of all pictures of a group into one run, so numbering goes on from one picture
 * to the next. In V68 the sofa is 1 and the television 2, and the fridge in the second picture is
 * 3.
 */
const wordsOf = ({ pictures }: (typeof visualGroups)[number]) => pictures.flatMap(({ words }) => words);

/** A category of several groups is listed as one, and its groups aren't. */
const visualRecords = visualCategories.flatMap(({ en, vi, groups }, index) => {
  // Every row of a category shares its place, index + 1, so the groups of a category carry the
  // same seq_no as their joint row.
  const row = (name: string, status: number, described: { en: string; vi: string }, count: number) => ({
    category: 'category_vocab_builder',
    name,
    description_en: described.en,
    description_vi: described.vi,
    quantity_word: count,
    status,
    seq_no: index + 1,
  });
  // The sum over all groups. For Animals it is 4 + 4 = 8, and for a category of one group just the
  // number of its words.
  const count = groups.reduce((sum, group) => sum + wordsOf(group).length, 0);
  // Taking the first group off the rest tells one group from several. A category without groups
  // would pass the check below and end as a single row with an empty name and a count of 0.
  const [only, ...others] = groups;
  // A lone group is listed under its own key but with the category's titles: Fruit gives one row,
  // V2, with status 1 and a count of 6.
  if (only && others.length === 0) return [row(only.key, 1, { en, vi }, count)];
  // The joint row comes first and its name is made of the keys in their order. Animals gives V3_V4
  // with status 1 and 8 words, then V3 and V4 with status 0 and 4 words each.
  return [
    row(groups.map(({ key }) => key).join('_'), 1, { en, vi }, count),
    ...groups.map((group) => row(group.key, 0, group, wordsOf(group).length)),
  ];
});

/** The order of the words is that of their numbers, whatever the order in which they are stored. */
const pictured = visualGroups.flatMap((group) =>
  wordsOf(group)
    .map(([description_en, description_vi, thing], index) => ({
      category: group.key,
      head_word: description_en.split(';')[0],
      description_en,
      description_vi,
      content: thing === 'dragonFruit' ? kept('dragonFruit.png') : null,
      seq_no: index + 1,
    }))
    .reverse(),
);

/**
 * Variants come as pairs of spelling and pronunciation and are split into two arrays. Both are
 * mapped from the same list, so position n in one belongs to position n in the other; a name
 * without variants gets two empty arrays. Unlike the pictured words, these rows have no seq_no.
 */
const names = (category: string, list: typeof femaleNames): Omit<DiscoveryDataRecord, 'id'>[] =>
  list.map(({ name, phonetic, variants = [], note }) => ({
    category,
    head_word: name,
    description_en: name,
    content: {
      phonetic,
      word_extends: variants.map(([variant]) => variant),
      word_extends_phonetic: variants.map(([, said]) => said),
      description: note,
    },
  }));

/** What the sandbox's package of Brel is made of. */
export function brelRecords(): BrelPackageRecords {
  // The page is built here as a complete HTML document, so a change to a guide or to the shared
  // style shows up in the content of these rows.
  const guides: Omit<BrelExtraRecord, 'id'>[] = writingGuides.map((guide, index) => ({
    category: 'category_writing_tutor',
    description_en: guide.en,
    description_vi: guide.vi,
    content: pageOf(guide),
    seq_no: index + 1,
  }));
  // Ids run on across the joined parts, so a row added to an early part shifts the ids of those
  // behind it. As pictured words are stored backwards within their group, the first discovery
  // record is the watermelon, with id 1 and seq_no 6, and the mango has id 6 and seq_no 1. The
  // field sub holds the same code by which subjectRecords counts its words.
  return {
    WordSchema: allEntries.map((entry, index) => ({
      ...wordRecord(entry, index),
      head_word_vi: entry.vi.join(', '),
      sub: entry.content.Subject,
    })),
    ExtraSchema: numbered([...extraRecords(), ...subjectRecords, ...visualRecords, ...guides]),
    SearchSchema: numbered(allEntries.flatMap(searchRecordsOf)),
    DiscoverySchema: numbered([...pictured, ...names('female_name', femaleNames), ...names('male_name', maleNames)]),
  };
}
