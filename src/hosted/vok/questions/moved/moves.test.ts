/*
 * Checks the pure functions behind the dragged questions, without drawing anything. Inputs are
 * reused from one expectation to the next, which works because each function returns a new list or
 * the old one untouched.
 */
import { expect, test } from 'vitest';
import type { Boxes } from '../judge';
import { inBox, rightBoxes } from './boxes';
import { moveTo } from './orders';
import { dropWord, exchangeWords, slotsOf, tapWord } from './slots';

// Downwards, upwards, and onto its own place.
test.each([
  [0, 3, [1, 2, 3, 0, 4]],
  [3, 0, [3, 0, 1, 2, 4]],
  [2, 2, [0, 1, 2, 3, 4]],
])('A line goes from place %i to place %i, and the others close up', (from, to, order) => {
  // The target counts in the list without the moved line: 0 is taken out, leaving [1, 2, 3, 4],
  // and put in at 3.
  expect(moveTo([0, 1, 2, 3, 4], from, to)).toEqual(order);
});

test('Cards lie in a box in the order in which they came, until they leave it', () => {
  const boxes: Boxes = [[2, 0], [1]];
  expect(inBox(boxes, 3, 0)).toEqual([[2, 0, 3], [1]]);
  expect(inBox(boxes, 2, 0)).toEqual(boxes);
  expect(inBox(boxes, 2, 1)).toEqual([[0], [1, 2]]);
  // -1 is neither box, so the card is only taken out.
  expect(inBox(boxes, 1, -1)).toEqual([[2, 0], []]);
  const cards = [1, 0, -1].map((position) => ({ text: '', position }));
  // Card 2 belongs to neither box and stays in box 0, where it was laid, behind card 1, which
  // belongs there.
  expect(rightBoxes(cards, boxes)).toEqual([[1, 2], [0]]);
});

test('Words go below pictures: tapped, dropped, and changed for others on the way', () => {
  const slots = [0, null, 2, null];
  expect(tapWord(slots, 1)).toEqual([0, 1, 2, null]);
  expect(tapWord(slots, 2)).toEqual([0, null, null, null]);
  // No slot is free, so the tap does nothing.
  expect(tapWord([0, 1, 2, 3], 4)).toEqual([0, 1, 2, 3]);

  expect(dropWord(slots, 0, 'picture 3')).toEqual([null, null, 2, 0]);
  expect(dropWord(slots, 0, 'slot 2')).toEqual(slots);
  expect(dropWord(slots, 1, 'picture 0')).toEqual(slots);
  expect(dropWord(slots, 0, undefined)).toEqual([null, null, 2, null]);

  expect(exchangeWords(slots, 0, 'slot 2')).toEqual([2, null, 0, null]);
  expect(exchangeWords(slots, 0, 'picture 2')).toEqual(slots);
  // Word 1 comes from home and has no slot to offer in exchange.
  expect(exchangeWords(slots, 1, 'slot 2')).toEqual(slots);

  const pairs = ['a', 'b', 'a'].map((text) => ({ image: '', text }));
  // The second "a" gets word 2, because word 0 is already used.
  expect(slotsOf(pairs, ['a', null, 'a'])).toEqual([0, null, 2]);
});
