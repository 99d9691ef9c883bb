/*
 * Checks `readMarkup` and `checkIsAnswerCorrect` by tables of cases. Pieces are first flattened by
 * `write` into short strings, so that a nested result can be compared as one flat list.
 */
import { expect, test } from 'vitest';
import { type Piece, readMarkup } from './markup';
import { checkIsAnswerCorrect } from './typedAnswer';

/** Bold words in stars, underlined ones in lines, a break as a bar. */
const write = (pieces: Piece[]): string[] =>
  pieces.map((piece) => {
    if (piece.kind === 'break') return '|';
    if (piece.kind === 'centred') return `<${write(piece.pieces).join('')}>`;
    if (piece.kind === 'table') {
      // Cells are parted by a colon and rows by a semicolon, after the letter count:
      // `2[A:1;BB:2]`.
      const rows = piece.rows.map(({ first, second }) => `${write(first).join('')}:${write(second).join('')}`);
      return `${piece.letters}[${rows.join(';')}]`;
    }
    const text = piece.isBold ? `*${piece.text}*` : piece.text;
    return piece.isUnderlined ? `_${text}_` : text;
  });

// An unclosed mark stays as text: "a %bb" gives "%b" and "b" apart. A closing "#$" in a table
// leaves one more, empty row, hence the ";:" in the last case.
test.each([
  ['Hello world', ['Hello ', 'world']],
  ['50% off', ['50%', ' ', 'off']],
  ['all of 100%', ['all ', 'of ', '100%']],
  ['a %bb', ['a ', '%b', 'b']],
  ['%b x %b y %b z %b', ['* *', '*x *', ' ', 'y ', '* *', '*z *']],
  ['%ua %bb%b%u', ['_a _', '_*b*_']],
  ['%BOLD%B', ['%', 'BOLD%', 'B']],
  ['%cTo the market%c', ['<*To **the **market*>']],
  ['a\n\nb\\nc\rd', ['a', '|', 'b', '|', 'c\rd']],
  [' a', ['a']],
  ['  a', [' ', 'a']],
  [7 as never, ['7']],
  ['x%tA%#1#$BB%#2%#3%ty', ['x', '|', '2[A:1;BB:2]', '|', 'y']],
  ['%tA%#1#$', ['1[A:1;:]']],
])('The marks in %j are carried out', (text, pieces) => {
  expect(write(readMarkup(text))).toEqual(pieces);
});

// A key is split at "/" and each part compared as a whole: "Ice Cream" becomes "icecream" and
// matches the first part, while "grey" equals neither "green" nor "gray".
test.each([
  ['Ice Cream', 'icecream/ice-cream', true],
  ['a', 'A', true],
  ['  ', '', true],
  [' ', '', false],
  ['ice\tcream', 'icecream', false],
  ["I'm sure it’s", "I’m sure it's", true],
  ['Ask ‘em', "Ask 'em", true],
  ['She said, "I am tired."', 'She said, “I am tired.”', true],
  ['She said, “I am tired.”', 'She said, "I am tired."', true],
  ['Monday - Friday', 'Monday – Friday', true],
  ['an ice-cream', 'an ice\u2011cream', true],
  ['grey', 'green/gray', false],
])('%j typed for %j', (answer, key, isRight) => {
  expect(checkIsAnswerCorrect(answer, key)).toBe(isRight);
});
