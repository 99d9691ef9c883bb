import { type CrossRef, withTypes } from '@/hosted/dictionary';

/** What stands before the targets of a reference, by its type. */
const leads: Record<string, string> = {
  o: '≠ ',
  s: '= ',
  '=': '= ',
  acompare: '➞ Compare ',
  'anote at': '➞ Note at ',
  'asee also': '➞ See also ',
  'amore at': '➞ More at ',
  'asynonyms at': '➞ Synonyms at ',
  'acollocations at': '➞ Collocations at ',
  ssee: '➞ See ',
  isee: '➞ IDM see ',
  'arelated noun': '➞ Related noun ',
  'alanguage bank at': '➞ Language bank at ',
  'apicture at': '➞ Picture at ',
};

const isHidden = (type: string, targets: readonly string[]): boolean =>
  type === 'avisual vocab' || type === 'awriting tutor' || (type.includes('language bank') && targets.includes('illustrate'));

export interface Reference {
  lead: string;
  /** Each leads to an entry. */
  targets: string[];
  /** Full name of the targets' class. */
  wordClass?: string;
  comment?: string;
}

/** The references that are shown. */
export const readReferences = (list?: readonly CrossRef[]): Reference[] =>
  withTypes(list)
    .filter(({ type, targets }) => !isHidden(type, targets))
    .map(({ reference: { TxtPos, Comment }, type, targets }) => ({
      lead: leads[type] ?? '➞ ',
      targets: targets.join(',').split('/'),
      wordClass: TxtPos,
      comment: Comment,
    }));
