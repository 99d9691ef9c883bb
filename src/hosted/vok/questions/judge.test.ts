/*
 * Checks the judges with tables of cases. Each row of the first table names a judge, a record and
 * an answer, and the whole verdict is compared, so correctness and points are tested apart from
 * each other. The second table checks which whole texts a label with gaps accepts. The records are
 * built by small helpers, and some of their contents serve several rows.
 */
import { expect, test } from 'vitest';
import type { ActivityRecord } from '@/hosted/questions';
import {
  isLabelRight,
  judgeBlank,
  judgeBoxes,
  judgeClipGaps,
  judgeClipTicks,
  judgeColumns,
  judgeGaps,
  judgeLabels,
  judgeLabelTexts,
  judgeMatched,
  judgeOrder,
  judgePick,
  judgeStatements,
  judgeTicks,
  variantsOf,
} from './judge';

/**
 * The answers are wrapped as the only entry of listContent. A right answer earns these 10 points
 * from judges that use byPoints, but 1 from those that use byCount.
 */
const graded = (answers: unknown): ActivityRecord => ({ activityType: 0, totalPoint: 10, listContent: [{ answers }] });
/**
 * -1 is the value that marks a question as ungraded. Several judges then call a wrong answer
 * correct but give no points for it.
 */
const ungraded = (answers: unknown): ActivityRecord => ({ ...graded(answers), totalPoint: -1 });

const right = { text: 'yes', isCorrect: true };
const wrong = { text: 'no', isCorrect: false };
/**
 * placed(0, 1) makes two cards, the first for box or column 0 and the second for 1. Their equal
 * texts do no harm, as the judges compare positions alone.
 */
const placed = (...positions: number[]) => [{ content: positions.map((position) => ({ text: 'a card', position })) }];
/**
 * The partners of the three rows are 'eins', 'zwei' and 'eins'. Pieces 1 and 2 both read 'eins',
 * so the orders [1, 0, 2] and [2, 0, 1] are both right, while [0, 1, 2] puts 'zwei' in the first
 * row.
 */
const pairs = [
  { left: 'one', right: 'zwei', rightAnswerPosition: 1 },
  { left: 'two', right: 'eins', rightAnswerPosition: 0 },
  { left: 'uno', right: 'eins', rightAnswerPosition: 1 },
];
const joined = [true, true, true];
/**
 * The first pair has no left text and makes no row, so the only row belongs to the second pair.
 * Its partner is piece 0, 'drei', and one entry in connectedList is enough.
 */
const withoutLeft = [
  { right: 'drei', rightAnswerPosition: -1 },
  { left: 'three', right: 'zwei', rightAnswerPosition: 0 },
];
const words = [
  { image: 'a.svg', text: 'apple' },
  { image: 'b.svg', text: 'bread' },
];
/**
 * The first label accepts 'pen' and 'pig'. Typing 'en' alone fails because whole texts are
 * compared, and an emptied second text fails because only undefined is skipped.
 */
const labels = [
  [
    { label: 'p%1%', answer: ['en/ig'] },
    { label: 'a %1%', answer: ['cat'] },
  ],
];
/**
 * Used for clips and for texts, which treat blanks differently: 'l arge' passes in a clip, but 'b
 * ig' fails in a text, where only the outer blanks are trimmed.
 */
const gaps = [{ answer: 'big/large' }, { answer: "don't" }];

/**
 * The answer is typed never so that judges with different answer types fit into one table. For the
 * same reason the call below casts its answer.
 */
type Judge = (record: ActivityRecord, answer: never) => { isCorrect: boolean; points: number };

/**
 * judgePick takes its options as an argument of their own, so the records in these rows can have
 * empty answers.
 */
const pick: Judge = (record, answer) => judgePick(record, [right, wrong], answer);

// In the rows about boxes, [[2, 0], [1]] is right for the positions 0, 1, 0: the order within a
// box does not count. A card that lies in no box is found at -1, which equals the position of a
// card that belongs to none.
test.each<[what: string, judge: Judge, record: ActivityRecord, answer: unknown, isCorrect: boolean, points: number]>([
  ['the first option, which is right', pick, graded([]), 0, true, 10],
  ['a wrong option', pick, graded([]), 1, false, 0],
  ['no option', pick, graded([]), -1, false, 0],
  ['a right one that is not graded', pick, ungraded([]), 0, true, 0],

  ['all that is right ticked', judgeTicks, graded([{ content: [right, wrong, right] }]), [true, false, true], true, 10],
  ['one tick too many', judgeTicks, graded([{ content: [right, wrong] }]), [true, true], false, 0],
  ['nothing to tick, untouched', judgeTicks, graded([{ content: [wrong, wrong] }]), [false, false], true, 10],
  ['wrong ticks that are not graded', judgeTicks, ungraded([{ content: [right] }]), [false], true, 0],
  ['the same about a clip, judged all the same', judgeClipTicks, ungraded([[{ content: [right] }]]), [false], false, 0],

  ['false statements, shown and left alone', judgeStatements, graded([wrong, wrong]), [false, false], true, 10],
  ['statements that were never shown', judgeStatements, graded([wrong]), undefined, false, 0],
  ['a table with its stars in place', judgeColumns, graded(placed(0, 1)), [0, 1], true, 10],
  ['a table with a row without star', judgeColumns, graded(placed(0, 1)), [0, -1], false, 0],

  ['cards in their boxes', judgeBoxes, graded(placed(0, 1, 0)), [[2, 0], [1]], true, 1],
  ['a card left in the pool', judgeBoxes, graded(placed(0, 1)), [[0], []], false, 0],
  ['a card for no box that lies in none', judgeBoxes, graded(placed(0, -1)), [[0], []], true, 1],
  ['a card for no box that lies in one', judgeBoxes, graded(placed(0, -1)), [[0], [1]], false, 0],
  ['any arrangement where the first card has no box', judgeBoxes, graded(placed(-1, 0)), [[], []], true, 1],
  ['the same, untouched', judgeBoxes, graded(placed(-1, 0)), undefined, true, 0],
  ['boxes that are not graded', judgeBoxes, ungraded(placed(0, 1)), undefined, true, 0],

  ['the right order', judgeOrder, graded([]), [0, 1, 2], true, 1],
  ['two lines exchanged', judgeOrder, graded([]), [1, 0, 2], false, 0],
  ['no order', judgeOrder, graded([]), undefined, false, 0],
  ['the right order, not graded', judgeOrder, ungraded([]), [0, 1], true, 1],
  ['a wrong order, not graded', judgeOrder, ungraded([]), [1, 0], true, 0],

  ['partners that are joined', judgeMatched, graded(pairs), { connectedList: joined, order: [1, 0, 2] }, true, 10],
  ['equal texts in each other’s place', judgeMatched, graded(pairs), { connectedList: joined, order: [2, 0, 1] }, true, 10],
  ['a row apart', judgeMatched, graded(pairs), { connectedList: [true, false, true], order: [1, 0, 2] }, false, 0],
  ['a partner that has no row of its own', judgeMatched, graded(withoutLeft), { connectedList: [true], order: [0, 1] }, true, 10],
  ['wrong partners', judgeMatched, graded(pairs), { connectedList: joined, order: [0, 1, 2] }, false, 0],

  ['words below their pictures', judgeLabels, graded(words), ['apple', 'bread'], true, 10],
  ['a picture without word', judgeLabels, graded(words), ['apple', null], false, 0],

  ['a blank typed by a phone', judgeBlank, graded([{ answer: "I'm sure it's" }]), 'i’m  sure it’s', true, 10],
  ['an alternative of a blank, which is none', judgeBlank, graded([{ answer: 'a/b' }]), 'a', false, 0],
  ['a blank whose key is a number', judgeBlank, graded([{ answer: 5 }]), '5', true, 10],
  ['a gap whose key is a number', judgeGaps, graded([{ answer: 5 }]), ['5'], true, 1],
  ['an empty blank', judgeBlank, graded([{ answer: 'a' }]), undefined, false, 0],

  ['gaps of a clip', judgeClipGaps, graded([[{ content: gaps }]]), ['l arge', 'Don’t'], true, 10],
  ['a gap of a clip left empty', judgeClipGaps, graded([[{ content: gaps }]]), ['big'], false, 0],
  ['gaps of a text', judgeGaps, graded(gaps), ['  Large ', 'don’t'], true, 1],
  ['a blank within a word', judgeGaps, graded(gaps), ['b ig', "don't"], false, 0],
  ['a gap without key', judgeGaps, graded([{ answer: '' }]), [''], false, 0],

  ['one text of several, which is right', judgeLabelTexts, graded(labels), ['P ig'], true, 1],
  ['a second one emptied again', judgeLabelTexts, graded(labels), ['pen', ''], false, 0],
  ['only the missing letters', judgeLabelTexts, graded(labels), ['en'], false, 0],
  ['no text', judgeLabelTexts, graded(labels), undefined, false, 0],
])('%s', (_, judge, record, answer, isCorrect, points) => {
  expect(judge(record, answer as never)).toEqual({ isCorrect, points });
});

// In the first row the keys are 'a' or 'b' for one gap and 'c' for the other. The second variant
// takes 'b' and, as the other gap has no second alternative, its last one, giving 'b c'. The
// number inside a marker is not used, so %12% takes the first key, and a gap without a key stays
// empty.
test.each([
  ['%1% %2%', ['a/b', 'c'], ['a c', 'b c']],
  ['a %12% cat', ['big'], ['a  cat']],
  ['%1%', ['mango'], ['mango']],
  ['my %1%', [], ['my ']],
])('The gaps of %j take their keys by their order', (label, answer, variants) => {
  expect(variantsOf({ label, answer })).toEqual(variants);
  // variantsOf returns at least one text, even without keys, so there is a first variant to test
  // in each row.
  expect(isLabelRight({ label, answer }, variants[0] ?? '')).toBe(true);
});
