/*
 * Checks the rules behind the letter games without drawing them: how a board is dealt, filled and
 * judged, and what a hidden word shows after some keys. The tray comes shuffled, so the tests pick
 * pieces by id, which follows the order of the original text and not that of the tray.
 */
import { expect, test } from 'vitest';
import {
  type Board,
  deal,
  isFull,
  isSpelled,
  isUnscrambled,
  joinedText,
  lettersOf,
  mixTray,
  placePiece,
  takeBack,
} from './board';
import { lookAtWord } from './secretWord';

const isCat = (word: string) => word === 'CAT';
/**
 * The position in the list is the slot: [1, 3, 2] puts piece 1 in slot 0, 3 in slot 1 and 2 in
 * slot 2.
 */
const fill = (board: Board, ids: number[]) => ids.reduce((filled, id, slot) => placePiece(filled, id, slot), board);

test('a phrase is put together letter by letter, without its blanks', () => {
  const board = deal(lettersOf('ice cream'), (word) => isUnscrambled(word, 'ice cream'));
  expect(board.slots).toHaveLength(8);
  // Id 4 is left out because it belonged to the blank: letters are numbered before blanks are
  // dropped.
  const filled = fill(board, [1, 2, 3, 5, 6, 7, 8, 9]);
  expect(joinedText(filled)).toBe('ICECREAM');
  expect(isUnscrambled('ICECREAM', 'ice cream')).toBe(true);
  expect(isUnscrambled('ICECREAM', 'ice\tcream ')).toBe(true);
  expect(isUnscrambled('ICECREA', 'ice cream')).toBe(false);
});

test.each([
  ['go', 'OG'],
  ['oo', 'OO'],
])('%s never comes already solved, if its letters have another order', (word, dealt) => {
  // Two different letters have one other order, so 'go' must come as OG. For 'oo' each order is
  // the answer, and mix gives up after 20 more tries.
  const tray = mixTray(lettersOf(word), (answer) => isUnscrambled(answer, word));
  expect(tray.map(({ text }) => text).join('')).toBe(dealt);
});

test('a taken slot keeps its piece, a placed piece lies nowhere else, and one that comes back frees its slot', () => {
  const board = placePiece(deal(lettersOf('cat'), isCat), 1, 0);
  // The very same board comes back from a refused move, not an equal copy.
  expect(placePiece(board, 2, 0)).toBe(board);
  expect(placePiece(board, 1, 1)).toBe(board);
  // Slot 3 lies past the three slots of 'cat'; it is undefined there, not null, and so not free.
  expect(placePiece(board, 2, 3)).toBe(board);
  expect(joinedText(placePiece(takeBack(board, 0), 2, 0))).toBe('A');
});

test('a word is spelled from its parts, whatever their case', () => {
  const parts = ['ba', 'na', 'na'].map((text, place) => ({ id: place + 1, text }));
  const filled = fill(
    deal(parts, (word) => isSpelled(word, 'Banana'), 3),
    [1, 3, 2],
  );
  expect(isFull(filled)).toBe(true);
  expect(isSpelled(joinedText(filled), 'Banana')).toBe(true);
  expect(isSpelled('nabana', 'Banana')).toBe(false);
  // Unlike isUnscrambled, isSpelled keeps blanks.
  expect(isSpelled('icecream', 'ice cream')).toBe(false);
});

test.each([
  ['ice-cream', '', '________', 10, false],
  ['ice-cream', 'e', '__E__E__', 10, false],
  ['Ice Cream', 'icream', 'ICECREAM', 10, true],
  ['o’clock', 'z', '_’_____', 9, false],
  ['o’clock', 'clok', 'O’CLOCK', 10, true],
  ['café 24', 'caf', 'CAFÉ24', 10, true],
  ['cat', 'qwertyuiop', '__T', 1, false],
  ['', 'a', '', 9, false],
])('a hidden %s after the keys %s', (text, keys, shown, lives, isSolved) => {
  // Of the ten keys tried on 'cat' just T is right, so nine mistakes leave 1 life. A word without
  // letters is not solved.
  const word = lookAtWord(text, { keys: [...keys], hasHint: false });
  expect(word.slots.map((letter) => letter ?? '_').join('')).toBe(shown);
  expect(word).toMatchObject({ lives, isSolved });
});

test('a hint costs a life', () => {
  // Ten wrong keys and the hint make eleven: 10 - 10 - 1 = -1, which is lost.
  expect(lookAtWord('cat', { keys: [...'qweryuiops'], hasHint: true }).lives).toBe(-1);
});
