/*
 * Checks the rules of the pair games on plain values, without drawing anything: picking cards for
 * the memory game, and joining words to pictures in rows.
 */
import { expect, test } from 'vitest';
import { type Card, dealCards, noPairs, pickCard } from './cards';
import { exchangeRows, judgeRows, toggleRow } from './rows';

test('two cards of a pair are found, two others or the same one twice are not', () => {
  // Sorting by id undoes the shuffle, so the first two cards are surely a pair and the third is
  // not of it.
  const cards = dealCards(3).sort((one, other) => one.id - other.id) as [Card, Card, Card, ...Card[]];
  expect(cards.map(({ pair, isWord }) => `${pair}${isWord}`)).toEqual(['0true', '0false', '1true', '1false', '2true', '2false']);
  const [word, meaning, other] = cards;
  const [begun, first] = pickCard(noPairs, word);
  expect(first).toBe('first');
  expect(pickCard(begun, meaning)).toEqual([{ first: null, found: [0] }, 'right']);
  expect(pickCard(begun, other)).toEqual([{ first: null, found: [] }, 'wrong']);
  expect(pickCard(begun, word)[1]).toBe('wrong');
});

test('a word counts beside its picture, and joined to it', () => {
  // Word 0 already stands in its own row but is not joined yet, so it doesn't count until row 0 is
  // toggled.
  const dealt = { words: [0, 2, 1], isConnected: [false, false, false] };
  expect(judgeRows(dealt)).toEqual([false, false, false]);
  expect(judgeRows(toggleRow(dealt, 0))).toEqual([true, false, false]);
  const exchanged = exchangeRows(dealt, 1, 2);
  expect(exchanged).toEqual({ words: [0, 1, 2], isConnected: [false, true, true] });
  expect(judgeRows(exchanged)).toEqual([false, true, true]);
  // Toggling a joined row parts it again, and its word no longer counts although it stands
  // rightly.
  expect(judgeRows(toggleRow(exchanged, 1))).toEqual([false, false, true]);
});
