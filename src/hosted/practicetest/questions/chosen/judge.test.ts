/*
 * Checks what answers are worth for several activity types, going through scoresOf, and how
 * togglePick changes a list of picks. Small items are built by helpers, so each case shows only
 * its content, its answer and the expected score of each slot.
 */
import { expect, test } from 'vitest';
import type { TestQuestionItem } from '../../records';
import type { Slots } from '../contract';
import { scoresOf } from '../types';
import { togglePick } from './judge';

const options = (...right: boolean[]) => right.map((isCorrect) => ({ text: '', isCorrect }));

/**
 * The indexes follow from the number of questions: three give leftIndex 4, rightIndex 6 and
 * groupIndex 5, so the middle is slot 1. With two, groupIndex is 4 and the middle is slot 0.
 */
const item = (activityType: number, totalQuestion: number, content: object): TestQuestionItem => ({
  activityType,
  totalQuestion,
  pointPerQuestion: 1,
  leftIndex: 4,
  rightIndex: 3 + totalQuestion,
  groupIndex: 4 + Math.floor((totalQuestion - 1) / 2),
  ...content,
});

const choice = item(1, 1, { answers: options(false, true, true) });
const statements = item(8, 3, { answers: options(true, false, false) });
const group = item(11, 2, { questionsGroup: [{ answers: options(true, false) }, { answers: options(false, true) }] });
/**
 * Options 0, 1 and 3 are right. Picks 0, 1 and 2 therefore bring 2 points, all in slot 1.
 */
const nodes = item(12, 3, { answers: options(true, true, false, true) });
const list = item(13, 2, { answers: options(true, false, true) });

test.each<[string, TestQuestionItem, Slots, number[]]>([
  ['nothing chosen', choice, [null], [0]],
  ['the first option, which is wrong', choice, [0], [0]],
  ['one of two right options', choice, [2], [1]],
  ['untouched statements', statements, [null, null, null], [0, 1, 1]],
  ['a statement switched there and back', statements, [false, true, false], [0, 0, 1]],
  ['one of two questions', group, [null, 1], [0, 1]],
  ['two right nodes and a wrong one', nodes, [null, [0, 1, 2], null], [0, 2, 0]],
  ['all that is right in a list', list, [0, 2], [2, 0]],
  [
    'gaps whose keys are numbers',
    item(5, 2, {
      answers: [
        { answerList: '3/4/5', answer: 5 },
        { answerList: '0/1', answer: 0 },
      ],
    }),
    ['5', '1'],
    [1, 0],
  ],
  ['an order whose key is a number', item(6, 1, { question: '4/2', answer: 24 }), [[1, 0]], [1]],
  ['broken content', item(11, 2, { questionsGroup: [null, { answers: 7 }] }), [0, 0], [0, 0]],
])('What is worth %s', (_, data, answer, scores) => {
  // The last argument says that the item was shown. Without it the untouched statements could not
  // bring [0, 1, 1].
  expect(scoresOf(data, answer, true)).toEqual(scores);
});

test('Statements that were never seen bring nothing', () => {
  expect(scoresOf(statements, [null, null, null], false)).toEqual([0, 0, 0]);
});

test('There are as many picks as questions; one can be taken back', () => {
  expect(togglePick([3], 1, 2)).toEqual([1, 3]);
  // A third pick changes nothing when two are allowed; no older pick is pushed out.
  expect(togglePick([1, 3], 2, 2)).toEqual([1, 3]);
  // Taking back works with a full list too, because togglePick looks for the option before it
  // looks at the limit.
  expect(togglePick([1, 3], 1, 2)).toEqual([3]);
});
