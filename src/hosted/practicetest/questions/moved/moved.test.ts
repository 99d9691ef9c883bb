/*
 * Holds the rules of the tile and pair questions to worked examples, without drawing anything.
 * Tiles and right-hand pieces go by their number in the item, so equal texts stay distinct while
 * they are moved, but judging compares the texts themselves. Items are built from a few fields,
 * and orders or rows are passed in as the widgets would store them.
 */
import { expect, test } from 'vitest';
import type { TestQuestionItem } from '../../records';
import { columnOf, judgePairs } from './pairs';
import { carryTile, correctOrder, judgeTiles, tapTile, tilesOf } from './tiles';

const item = (content: Partial<TestQuestionItem>): TestQuestionItem => ({
  activityType: 0,
  totalQuestion: 1,
  pointPerQuestion: 1,
  leftIndex: 0,
  rightIndex: 0,
  groupIndex: 0,
  ...content,
});

/**
 * Tiles 0 and 4 are both "the", so either may come first. The doubled blank in the key must not
 * matter, since judging strips blanks on both sides.
 */
const cat = item({ question: 'the/cat/sat/on/the/mat.', answer: 'The cat sat on  the mat.' });

test.each([
  [undefined, 0],
  [[0, 1, 2, 3, 4], 0],
  [[4, 1, 2, 3, 0, 5], 1],
  [[5, 1, 2, 3, 0, 4], 0],
])('The order %j scores %i', (order, score) => {
  expect(judgeTiles(cat, [order ?? null])).toEqual([score]);
});

test.each([
  ['the/cat/sat/on/the/mat.', 'The cat sat on the mat.', 'the cat sat on the mat.'],
  ['lake./fly/on Sunday/children/the/kites/the/by', 'On Sunday the children fly kites by the lake.', null],
  ['a/cat/dog/an/ant', 'An ant saw a cat', 'an ant a cat'],
])('%s is put in order', (question, answer, expected) => {
  const data = item({ question, answer });
  // In the third row "ant" is struck out before "an" and "a" are looked for, which then land at
  // places 0 and 11; "dog" is found nowhere and drops out.
  const sentence = correctOrder(data)
    .map((tile) => tilesOf(data)[tile])
    .join(' ');
  expect(sentence).toBe(expected ?? sentence);
  if (!expected) expect(sentence.toLowerCase()).toBe(answer.toLowerCase());
});

test('Tiles are put in by tapping, and between others by dragging', () => {
  expect(tapTile([1, 2], 3)).toEqual([1, 2, 3]);
  expect(tapTile([1, 2, 3], 2)).toEqual([1, 3]);
  expect(carryTile([1, 2], 3, 'answer')).toEqual([1, 2, 3]);
  expect(carryTile([1, 2, 3], 3, 'before 1')).toEqual([3, 1, 2]);
  expect(carryTile([1, 2, 3], 1, 'after 2')).toEqual([2, 1, 3]);
  expect(carryTile([1, 2, 3], 1, 'after 1')).toEqual([1, 2, 3]);
  expect(carryTile([1, 2, 3], 2, undefined)).toEqual([1, 3]);
});

const pairs = item({
  totalQuestion: 2,
  answers: [
    { left: 'one', right: 'eins', rightAnswerPosition: 0 },
    { left: 'uno', right: 'zwei', rightAnswerPosition: 2 },
    { right: 'eins', rightAnswerPosition: -1 },
  ],
});

test('Pieces with one text stand for each other, and none is lost', () => {
  expect(columnOf(pairs, [null, null])).toEqual([0, 1, 2]);
  const answer = [
    { choice: 2, isConnected: true },
    { choice: 0, isConnected: false },
  ];
  expect(columnOf(pairs, answer)).toEqual([2, 0, 1]);
  // Row 0 holds piece 2 where piece 0 was its partner, but both read "eins", so it scores. Row 1
  // has a right text too, yet it isn't joined.
  expect(judgePairs(pairs, answer)).toEqual([1, 0]);
  expect(judgePairs(pairs, [null, null])).toEqual([0, 0]);
});
