/** A grid has ten rows of ten letters. */
export const side = 10;

export interface Cell {
  column: number;
  row: number;
}

/** A straight way over the grid, as long as one of its ends is from the other. */
export interface Line {
  from: Cell;
  to: Cell;
}

/** The cell below a finger, whose place is given in cells. One beside the grid means the nearest. */
export function cellAt(x: number, y: number): Cell {
  const inside = (place: number) => Math.max(0, Math.min(Math.floor(place), side - 1));
  return { column: inside(x), row: inside(y) };
}

const arrows: Record<string, [x: number, y: number]> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

/** The cell to which an arrow key leads; none for another key. */
export function stepCell({ column, row }: Cell, key: string): Cell | undefined {
  const [x, y] = arrows[key] ?? [];
  return x === undefined || y === undefined ? undefined : cellAt(column + x, row + y);
}

const wayOf = ({ from, to }: Line): [number, number] => [to.column - from.column, to.row - from.row];

/** Along a row, a column or a diagonal. A finger that strays from these keeps the last straight line. */
export function stretchLine(line: Line, to: Cell): Line {
  const [x, y] = wayOf({ from: line.from, to });
  return x === 0 || y === 0 || Math.abs(x) === Math.abs(y) ? { from: line.from, to } : line;
}

export function cellsOf(line: Line): Cell[] {
  const [x, y] = wayOf(line);
  const steps = Math.max(Math.abs(x), Math.abs(y));
  return Array.from({ length: steps + 1 }, (_, step) => ({
    column: line.from.column + Math.sign(x) * step,
    row: line.from.row + Math.sign(y) * step,
  }));
}

/** How a line is drawn, from the middle of its first cell: its length in cells, and its turn in degrees. */
export function barOf(line: Line): { length: number; angle: number } {
  const [x, y] = wayOf(line);
  const cells = Math.max(Math.abs(x), Math.abs(y)) + 1;
  const isDiagonal = x !== 0 && y !== 0;
  return {
    length: isDiagonal ? Math.SQRT2 * cells - 0.5 : cells,
    angle: ((Math.atan2(y, x) * 180) / Math.PI + 360) % 360,
  };
}

const lettersOf = (text: string): string => text.toLocaleLowerCase().replaceAll(/[^\p{L}\p{N}]/gu, '');

/** The words that a line reads, forwards or backwards, whatever their case; a grid has no blanks. */
export function wordsOn(line: Line, grid: string, words: readonly string[]): string[] {
  const letters = cellsOf(line).map(({ column, row }) => grid[row * side + column] ?? '');
  const readings = [lettersOf(letters.join('')), lettersOf(letters.reverse().join(''))];
  return words.filter((word) => readings.includes(lettersOf(word)));
}
