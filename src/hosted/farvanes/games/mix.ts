import { shuffle } from '@/hosted/kit';

/** In random order, though not in one that is the answer already. Some lists, such as two equal letters, have no other. */
export function mix<Item>(items: readonly Item[], isSolved: (mixed: readonly Item[]) => boolean): Item[] {
  let mixed = shuffle(items);
  for (let tries = 0; tries < 20 && isSolved(mixed); tries++) mixed = shuffle(items);
  return mixed;
}
