import { shuffle } from '@/hosted/kit';

/** One of two cards that belong together. */
export interface Card {
  id: number;
  /** The answer that both come from. */
  pair: number;
  /** The word itself, or what goes with it. */
  isWord: boolean;
}

/** Two cards for each answer, mixed. */
export const dealCards = (pairs: number): Card[] =>
  shuffle(Array.from({ length: 2 * pairs }, (_, id) => ({ id, pair: id >> 1, isWord: id % 2 === 0 })));

export interface Pairs {
  /** The first card of the pair that is looked for. */
  first: Card | null;
  found: readonly number[];
}

export const noPairs: Pairs = { first: null, found: [] };

export type Pick = 'first' | 'right' | 'wrong';

/** Takes a card. The second one finds the pair or doesn't; either way the search begins anew. */
export function pickCard({ first, found }: Pairs, card: Card): [Pairs, Pick] {
  if (!first) return [{ first: card, found }, 'first'];
  const isRight = first.pair === card.pair && first.id !== card.id;
  return [{ first: null, found: isRight ? [...found, card.pair] : found }, isRight ? 'right' : 'wrong'];
}
