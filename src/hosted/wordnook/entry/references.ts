import { type CrossRef, withTypes } from '@/hosted/dictionary';

const marks: Record<string, string> = { o: '≠', s: '=', '=': '=' };

export interface Reference {
  mark: string;
  text: string;
  /** Head word that it leads to. */
  target: string;
  /** Short code of the target's class. */
  wordClass?: string;
}

const isHidden = (type: string, targets: readonly string[]): boolean =>
  type === 'avisual vocab' || (type.includes('language bank') && targets.some((target) => target.includes('illustrate')));

/** The references that are shown, each with the mark of its type. */
export const readReferences = (list?: readonly CrossRef[]): Reference[] =>
  withTypes(list)
    .filter(({ type, targets }) => !isHidden(type, targets))
    .map(({ reference: { Pos }, type, targets }) => ({
      mark: marks[type] ?? '➞',
      text: targets.join(','),
      target: targets[0] ?? '',
      wordClass: Pos,
    }));
