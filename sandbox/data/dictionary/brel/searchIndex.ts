/*
 * Turns one dictionary entry into the rows by which its idioms, phrasal verbs and example
 * sentences can be found. The entry's content is walked once for phrases and once for examples,
 * and each row repeats the head word and word class, so that a hit leads back to its entry. Rows
 * leave here without an id; the caller numbers them after joining those of all entries.
 */
import type { EntryExample, PhraseItem, Sense } from '../../../../src/hosted/dictionary/entryTypes.ts';
import type { SearchDataRecord } from '../../../../src/hosted/dictionary/package/makeBrelPackage.ts';
import type { Entry } from '../write.ts';

/**
 * An example is stored in pieces. They are joined without a separator, so spaces must already be
 * in the pieces; one without text adds nothing.
 */
const textOf = ({ Txt = [] }: EntryExample): string => Txt.map(({ Str = '' }) => Str).join('');
/**
 * The defaults let callers pass a missing list, and let a sense or phrase have no examples: both
 * give an empty array.
 */
const examplesOf = (parts: (Sense | PhraseItem)[] = []): string[] => parts.flatMap(({ Examples = [] }) => Examples.map(textOf));

/** What can be found in an entry besides its head word. */
export function searchRecordsOf({ head, class: wordClass, content }: Entry): Omit<SearchDataRecord, 'id'>[] {
  // Meanings needs no default, because examplesOf has one. The other three are mapped or spread
  // directly and would throw if they were undefined.
  const { Meanings, Shortcuts = [], Idioms = [], PhrasalVerb = [] } = content;
  // Spread into every row below, so phrases and examples of an entry carry the same two fields.
  const word = { head_word: head, word_class: wordClass };
  // The whole item goes along as content, which example rows don't have. Id is the text where Pv
  // is missing or empty.
  const phrases = (category: SearchDataRecord['category'], items: PhraseItem[]) =>
    items.map((item) => ({ ...word, category, example_en: item.Pv || item.Id, content: item }));
  // Examples sit at different depths: in the meanings, in the definitions of shortcuts, and in
  // phrases both directly and within their own meanings. Equal sentences are not merged.
  const examples = [
    ...examplesOf(Meanings),
    ...Shortcuts.flatMap(({ Definitions }) => examplesOf(Definitions)),
    ...[...Idioms, ...PhrasalVerb].flatMap((item) => [...examplesOf([item]), ...examplesOf(item.Meanings)]),
  ];
  // An entry with two examples in its meanings and one idiom that has a single example gives four
  // rows: one IDIOM, then three EXAMPLE.
  return [
    ...phrases('IDIOM', Idioms),
    ...phrases('PHRASAL', PhrasalVerb),
    ...examples.map((example_en) => ({ ...word, category: 'EXAMPLE' as const, example_en })),
  ];
}
