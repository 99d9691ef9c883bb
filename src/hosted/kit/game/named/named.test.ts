/*
 * Checks the texts that answers and spins are turned into, including what comes out when data is
 * missing or unreadable.
 */
import { expect, test } from 'vitest';
import { writeAnswer } from './answers';
import { ordinal, spinTitle } from './spin';

/**
 * Two gaps split the sentence into three pieces, so of three words only those at positions 0 and 1
 * are used. The empty answerOfUser is enough, because only its being an array is asked.
 */
const gaps = { activityType: 4, instruction: 'It %s in the %s.', answerOfUser: [] };
test.each([
  [
    'words in their gaps, none after the last',
    { ...gaps, answers: [0, 1, 2].map((position) => ({ position, text: `<${position}>` })) },
    'It <0> in the <1>.',
  ],
  ['gaps without words', gaps, 'It  in the .'],
  ['a sentence nobody answered', { ...gaps, answerOfUser: undefined }, ''],
  ['captchas', { activityType: 5, data: [{ text: 'cat' }, { text: 'dog' }, { text: 'hen' }] }, 'cat, dog, hen'],
  ['captchas without data', { activityType: 2, answer: 'cat' }, ''],
  ['any other game', { activityType: 1, answer: 'cat' }, 'cat'],
])('Answer: %s', (_, item, text) => {
  expect(writeAnswer(item)).toBe(text);
});

// Text that can't be read counts as an amount of 0 and gets the losing title, while an empty text
// gets no title.
test.each([
  ['', undefined],
  ['no JSON', 'Better luck\nnext time!'],
  ['{"type":"spinning","amount":0,"coinWon":50}', 'Better luck\nnext time!'],
  ['{"type":"spinning","amount":2}', "Congratulations! \n You've won"],
  ['{"type":"auto","amount":0}', 'Congratulations!\n Auto-Spin Winnings'],
])('Title of the spin %j', (data, title) => {
  expect(spinTitle(data)).toBe(title);
});

test('Rewards are counted', () => {
  expect([1, 2, 3, 4, 11, 21, 22].map(ordinal)).toEqual(['1st', '2nd', '3rd', '4th', '11th', '21th', '22th']);
});
