/*
 * Checks the geometry of the letter grid by itself: how lines are stretched, measured and read,
 * and how fingers and arrow keys are brought to a cell.
 */
import { expect, test } from 'vitest';
import { barOf, type Cell, cellAt, cellsOf, stepCell, stretchLine, wordsOn } from './grid';

const cell = (column: number, row: number): Cell => ({ column, row });
const start = { from: cell(4, 4), to: cell(4, 4) };

// Rows count downwards, so 90 degrees points down. Length includes both end cells: from column 4
// to 7 makes 4. Two steps on a diagonal are 3 cells, each √2 long, less 0.5.
test.each([
  [cell(7, 4), 0, 4],
  [cell(1, 4), 180, 4],
  [cell(4, 6), 90, 3],
  [cell(4, 2), 270, 3],
  [cell(6, 6), 45, 3 * Math.SQRT2 - 0.5],
  [cell(2, 6), 135, 3 * Math.SQRT2 - 0.5],
  [cell(2, 2), 225, 3 * Math.SQRT2 - 0.5],
  [cell(6, 2), 315, 3 * Math.SQRT2 - 0.5],
  [cell(4, 4), 0, 1],
])('a line from the middle to %j', (to, angle, length) => {
  const bar = barOf(stretchLine(start, to));
  expect(bar.angle).toBeCloseTo(angle);
  expect(bar.length).toBeCloseTo(length);
});

test('a finger that strays keeps the last straight line, one beside the grid means its edge', () => {
  const line = stretchLine(start, cell(7, 4));
  // `toBe` asks for the same object, not an equal one: the game relies on this to skip redraws.
  expect(stretchLine(line, cell(8, 5))).toBe(line);
  expect(cellAt(-3.2, 12)).toEqual(cell(0, 9));
  expect(cellAt(3.99, 0.5)).toEqual(cell(3, 0));
});

test('arrow keys lead over the letters, and not beyond them', () => {
  const keys = ['ArrowRight', 'ArrowUp', 'ArrowLeft', 'ArrowDown', 'a'];
  expect(keys.map((key) => stepCell(cell(9, 0), key))).toEqual([cell(9, 0), cell(9, 0), cell(8, 0), cell(9, 1), undefined]);
});

test('words are found in each direction, also with capitals', () => {
  const rows = ['CATXXXXXXX', 'XOXXXXXXXX', 'XXWXXXXXXX', 'XXXXXXXXXX'];
  const grid = rows.join('').padEnd(100, 'x');
  const words = ['cat', 'Cow', 'dog'];
  expect(wordsOn({ from: cell(2, 0), to: cell(0, 0) }, grid, words)).toEqual(['cat']);
  expect(wordsOn({ from: cell(0, 0), to: cell(2, 2) }, grid, words)).toEqual(['Cow']);
  expect(wordsOn({ from: cell(2, 2), to: cell(0, 0) }, grid, words)).toEqual(['Cow']);
  expect(wordsOn({ from: cell(0, 0), to: cell(1, 0) }, grid, words)).toEqual([]);
  // Blanks in a word are ignored, but the line must read the whole word: "ice" is not found within
  // "ICECREAM".
  expect(wordsOn({ from: cell(0, 0), to: cell(7, 0) }, 'ICECREAM', ['ice cream', 'ice'])).toEqual(['ice cream']);
  expect(cellsOf({ from: cell(2, 2), to: cell(0, 0) })).toEqual([cell(2, 2), cell(1, 1), cell(0, 0)]);
});
