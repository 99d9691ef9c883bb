import { listOf } from '@/services';
import { textsOf } from '../entries';
import type { CrossRef } from '../entryTypes';

/** Opens the entry of a head word, which may have further spellings; of several entries the one with this word class. */
export type Follow = (headWord: string, wordClass?: string, spellings?: readonly string[]) => void;

export interface ReferencesProps {
  list?: CrossRef[];
  onTappedWord: Follow;
}

/** The references that name a target, each with its type. One without a type has that of the one before, shown or not. */
export function withTypes(list: readonly CrossRef[] | undefined): { reference: CrossRef; type: string; targets: string[] }[] {
  let type = '';
  return listOf(list).flatMap((reference) => {
    const targets = [reference.Txt ?? ''].flat();
    if (textsOf(targets[0]).length === 0) return [];
    type = textsOf(reference.Type)[0]?.trim() ?? type;
    return [{ reference, type, targets }];
  });
}
