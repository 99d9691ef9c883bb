import type { CrossRef } from '../entryTypes';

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

/** The references that are shown, each with the mark of its type. One without a type has that of the one before, shown or not. */
export function readReferences(list: readonly CrossRef[] = []): Reference[] {
  let lastType = '';
  return list.flatMap(({ Type, Txt, Pos }) => {
    const targets = Array.isArray(Txt) ? Txt : [Txt ?? ''];
    const [target = ''] = targets;
    if (!target.trim()) return [];
    lastType = Type?.trim() || lastType;
    return isHidden(lastType, targets) ? [] : [{ mark: marks[lastType] ?? '➞', text: targets.join(','), target, wordClass: Pos }];
  });
}
