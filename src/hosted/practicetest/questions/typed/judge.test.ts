/*
 * Pins down what each typed question type accepts, and how a passage is cut into titles, texts and
 * gaps. One key is tried on five types side by side, since they differ in how they treat full
 * stops, line breaks and a copied key.
 */
import { expect, test } from 'vitest';
import type { TestQuestionItem } from '../../records';
import { scoresOf } from '../types';
import { readPassage } from './judge';

/**
 * Goes through `scoresOf`, so the row in `questionTypes` is tested along with the judge. A judge
 * that throws leaves no scores, which gives undefined here and not 0.
 */
const score = (activityType: number, typed: string | null, answer: object) => {
  const item = { activityType, totalQuestion: 1, leftIndex: 0, rightIndex: 0, groupIndex: 0, pointPerQuestion: 1 };
  return scoresOf({ ...item, answers: [answer] } as TestQuestionItem, [typed], true)[0];
};

/** The same key for every type: [word in a sentence, passage, sentence written anew, sentences, table]. */
test.each([
  ['Color', [1, 1, 1, 1, 1]],
  ['col our', [1, 1, 1, 1, 1]],
  ['colour / color', [0, 1, 0, 0, 0]],
  ['color.', [0, 0, 1, 0, 0]],
  ['color..', [0, 0, 0, 0, 0]],
  ['color\n', [0, 0, 1, 0, 0]],
  ['color\n\n', [0, 0, 0, 0, 0]],
  ['', [0, 0, 0, 0, 0]],
  [null, [0, 0, 0, 0, 0]],
])('%j for "colour/color"', (typed, scores) => {
  const key = 'colour/color';
  // Type 2 reads its key from `answerList`, type 14 from `answers`, and the others from `answer`.
  const answer = { answer: key, answerList: key, answers: [key] };
  expect([2, 3, 7, 10, 14].map((type) => score(type, typed, answer))).toEqual(scores);
});

test('Either apostrophe is right; options are taken by their letters, and blanks don’t count', () => {
  expect(score(10, 'Don’t', { answer: "don't" })).toBe(1);
  expect(['at ', 'At'].map((option) => score(5, option, { answer: 'at' }))).toEqual([1, 0]);
});

const read = (passage: string, gaps: number) =>
  readPassage(passage, gaps)
    .map((piece) => (piece.kind === 'gap' ? `[${piece.slot}]` : piece.kind === 'title' ? `<${piece.text}>` : piece.text))
    .join('');

// Slots follow the order of the marks, not their digits: %1% twice gives 0 and 1. Where marks run
// short one gap is added at the end, as in the third row; a mark too many vanishes, as in the
// last.
test.each([
  ['%cNews%cOne %1%, two %1%.', 2, '<News>One [0], two [1].'],
  ['A %1%.%cMore%cB %1%.', 2, 'A [0].<More>B [1].'],
  ['A %1% b', 2, 'A [0] b[1]'],
  ['A %1%cat, 5%1% of %2%.', 3, 'A [0]cat, 5[1] of [2].'],
  ['A %1% b %2%', 1, 'A [0] b '],
])('The gaps of %j are counted through', (passage, gaps, expected) => expect(read(passage, gaps)).toBe(expected));
