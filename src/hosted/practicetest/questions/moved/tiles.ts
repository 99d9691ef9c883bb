import { keyText } from '@/hosted/questions';
import type { TestQuestionItem } from '../../records';
import type { Slots } from '../contract';

/** Numbers of the tiles that stand in the answer, from its beginning. */
export type Order = readonly number[];

export const tilesOf = ({ question = '' }: TestQuestionItem): string[] => question.split('/');
const plain = (text: string) => text.replaceAll(' ', '').trim().toLowerCase();

/** Every tile has to stand there. Blanks and capitals don't count, marks do. */
export function judgeTiles(item: TestQuestionItem, [order]: Slots<Order>): number[] {
  const tiles = tilesOf(item);
  const isWhole = order?.length === tiles.length;
  return [Number(isWhole && plain(order.map((tile) => tiles[tile]).join('')) === plain(keyText(item.answer) ?? ''))];
}

/**
 * The order that the key asks for. Longer texts are looked for first, each as a whole word, and what was found is struck out:
 * of two equal tiles each finds a place of its own. What the key doesn't hold stays in the pool.
 */
export function correctOrder(item: TestQuestionItem): Order {
  let rest = (keyText(item.answer) ?? '').toLowerCase();
  const strike = (start: number, length: number) => {
    rest = rest.slice(0, start) + '#'.repeat(length) + rest.slice(start + length);
  };
  const find = (word: string): number => {
    const within = rest.indexOf(` ${word} `);
    if (within >= 0) {
      strike(within + 1, word.length);
      return within + 1;
    }
    if (rest.endsWith(` ${word}`) || rest === word) {
      strike(rest.length - word.length, word.length);
      return rest.length - word.length;
    }
    if (!rest.startsWith(`${word} `)) return -1;
    strike(0, word.length);
    return 0;
  };
  return tilesOf(item)
    .map((text, tile) => ({ tile, word: text.trim().toLowerCase() }))
    .sort((one, other) => other.word.length - one.word.length)
    .map(({ tile, word }) => ({ tile, place: find(word) }))
    .filter(({ place }) => place >= 0)
    .sort((one, other) => one.place - other.place)
    .map(({ tile }) => tile);
}

const without = (order: Order, tile: number): Order => order.filter((other) => other !== tile);

/** A tap takes a tile home, or puts it at the end. */
export const tapTile = (order: Order, tile: number): Order => (order.includes(tile) ? without(order, tile) : [...order, tile]);

/**
 * What a carried tile does to the order. A target is the answer as a whole, or one half of a tile in it: "before 3", "after 3".
 * Over a gap, or over its own place, it changes nothing; beside the answer it is out of the order.
 */
export function carryTile(order: Order, tile: number, target: string | undefined): Order {
  if (target === undefined) return without(order, tile);
  const [side, name] = target.split(' ');
  const others = without(order, tile);
  const beside = name === undefined ? -1 : others.indexOf(Number(name));
  if (beside < 0) return order.includes(tile) ? order : [...order, tile];
  return others.toSpliced(side === 'after' ? beside + 1 : beside, 0, tile);
}
