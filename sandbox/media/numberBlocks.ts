/*
 * Draws exercises with numbers as strings of vector markup: groups to count, sums, clocks and
 * trains. Each exported block hands `drawn` a height and a callback; the callback receives the
 * place on the page (`top`, `left`, `width`) and joins its shapes in painting order, so a later
 * string lies over an earlier one. Where a pupil has to fill in something, the same callback
 * serves both states: `isSolved` adds the value in the pen colour and moves nothing else. The
 * height given to `drawn` and the offsets inside the callback belong together and must be changed
 * together.
 */
import { box, type Colour, circle, dice, line, palette as p, place, words } from './kit.ts';
import { type Block, drawn } from './schoolPage.ts';
import { type Thing, things } from './things.ts';

/** Parts of printed pages about numbers. */

const pen = '#d2452f';

/** A box for a number, with the number once it is solved. */
const answer = (x: number, y: number, value: string | number, isSolved: boolean, size = 54): string =>
  box(x - size / 2, y - size / 2, size, size, 12, '#8fa3b5') +
  box(x - size / 2 + 3, y - size / 2 + 3, size - 6, size - 6, 9, p.white) +
  (isSolved ? words(String(value), x, y + size * 0.2, { size: size * 0.62, width: size, fill: pen }) : '');

/**
 * `x` is the left edge of the row and `y` its middle. Each thing is centred in a cell of `size`
 * and drawn at nine tenths of it, which leaves a gap: with x = 14 and size = 62 the centres are 45
 * and 107. A count of 0 gives an empty string.
 */
const row = (thing: Thing, count: number, x: number, y: number, size: number): string =>
  Array.from({ length: count }, (_, index) => place(things[thing], x + (index + 0.5) * size, y, size * 0.9)).join('');

/** What is taken away is crossed out. */
const cross = (x: number, y: number, half: number): string =>
  line(`M${x - half} ${y - half}l${2 * half} ${2 * half}M${x + half} ${y - half}l${-2 * half} ${2 * half}`, pen, 4);

/** Rows of things to count, each with a box for the number. */
export const countRows = (list: [thing: Thing, count: number][], size = 62): Block =>
  drawn(list.length * (size + 16), ({ top, left, width, isSolved }) =>
    list
      .map(([thing, count], index) => {
        // Rows repeat every `size + 16`, the same step that the block's height is made of. With
        // size 62 the first centre is top + 35, its box runs from top to top + 70, and the next
        // box starts at top + 78.
        const y = top + index * (size + 16) + size / 2 + 4;
        return (
          box(left, y - size / 2 - 4, width, size + 8, 18, index % 2 ? '#f1f8ef' : '#eaf4f9') +
          row(thing, count, left + 14, y, size) +
          answer(left + width - 42, y, count, isSolved)
        );
      })
      .join(''),
  );

/** Two groups with a sign between them: + and − lead to a result, "?" asks which group has more. */
export const sums = (list: [thing: Thing, one: number, sign: '+' | '−' | '?', other: number][], size = 46): Block =>
  drawn(list.length * (size + 26), ({ top, left, width, isSolved, colour }) =>
    list
      .map(([thing, one, sign, other], index) => {
        // The centre of a row whose box is `size + 16` high, with 10 left free before the next
        // one. With size 46 the box covers 62 of a step of 72.
        const y = top + index * (size + 26) + size / 2 + 8;
        // Both groups are set out from this point: the first ends 34 before it and the second
        // starts 34 after it, so the sign keeps its place whatever the counts are.
        const middle = left + width * 0.42;
        // For "−" the crosses start at the right end of the first group and go left, so `other`
        // must not exceed `one`. 5 − 2 crosses out the last two of five and gives 3.
        const result = sign === '+' ? one + other : one - other;
        // Used for "?" alone, where the box stands between the groups instead of at the end of the
        // row: 3 and 5 give "<".
        const relation = one > other ? '>' : one < other ? '<' : '=';
        return (
          box(left, y - size / 2 - 8, width, size + 16, 18, index % 2 ? '#fff3dc' : '#eaf4f9') +
          row(thing, one, middle - 34 - one * size, y, size) +
          (sign === '−'
            ? Array.from({ length: other }, (_, away) => cross(middle - 34 - (away + 0.5) * size, y, size * 0.36)).join('') +
              words(`${one} − ${other}`, middle + 96, y + 15, { size: 42, width: 150, fill: colour })
            : row(thing, other, middle + 34, y, size)) +
          (sign === '?'
            ? answer(middle, y, relation, isSolved, 48)
            : (sign === '+' ? words(sign, middle, y + 15, { size: 46, width: 50, fill: colour }) : '') +
              words('=', left + width - 104, y + 15, { size: 46, width: 50, fill: colour }) +
              answer(left + width - 44, y, result, isSolved, 50))
        );
      })
      .join(''),
  );

/** Clocks at full and half hours, with a box for the time. */
export const clocks = (list: [hour: number, minutes: 0 | 30][], size = 150): Block =>
  drawn(size + 70, ({ top, left, width, isSolved, colour }) => {
    // The clocks share the width evenly: three of them on a width of 600 get 200 each, with
    // centres at 100, 300 and 500.
    const wide = width / list.length;
    return list
      .map(([hour, minutes], index) => {
        const x = left + (index + 0.5) * wide;
        const y = top + size / 2;
        return (
          clockFace(x, y, size / 2, hour, minutes, colour) +
          box(x - 58, top + size + 10, 116, 46, 12, '#8fa3b5') +
          box(x - 55, top + size + 13, 110, 40, 9, p.white) +
          (isSolved ? words(`${hour}:${minutes || '00'}`, x, top + size + 44, { size: 30, width: 100, fill: pen }) : '')
        );
      })
      .join('');
  });

/**
 * Shapes are joined from back to front: the coloured disc, a white one that leaves a rim of 12% of
 * the radius, the figures, the hands and a cap over the point where the hands meet. All lengths
 * are shares of `radius`, so the face scales as a whole.
 */
export function clockFace(x: number, y: number, radius: number, hour: number, minutes: number, colour: Colour): string {
  // `turn` is the part of a full circle, clockwise from the top.
  const hand = (turn: number, length: number, width: number, fill: Colour) => {
    // Angle 0 points right and y grows downwards, so a quarter turn is taken off to start at the
    // top. At half past three the minute hand has turn 0.5 and points straight down; the hour hand
    // has 3.5 / 12 and stands 15 degrees below the 3.
    const angle = (turn * 2 - 0.5) * Math.PI;
    return line(
      `M${x} ${y}L${(x + Math.cos(angle) * length).toFixed(1)} ${(y + Math.sin(angle) * length).toFixed(1)}`,
      fill,
      width,
    );
  };
  const figures = Array.from({ length: 12 }, (_, index) => {
    // A sixth of π for each hour, from the same start as the hands: 3 gives angle 0, on the right,
    // and 12 gives 1.5π, at the top.
    const angle = ((index + 1) / 6 - 0.5) * Math.PI;
    return words(String(index + 1), x + Math.cos(angle) * radius * 0.7, y + Math.sin(angle) * radius * 0.7 + radius * 0.09, {
      size: radius * 0.26,
      width: radius,
    });
  });
  return (
    circle(x, y, radius, colour) +
    circle(x, y, radius * 0.88, p.white) +
    figures.join('') +
    hand((hour + minutes / 60) / 12, radius * 0.4, radius * 0.1, p.ink) +
    hand(minutes / 60, radius * 0.62, radius * 0.06, p.coral) +
    circle(x, y, radius * 0.08, p.ink)
  );
}

/** Things laid out so that they can be counted: fives up to ten, tens above. */
export const field = (thing: Thing, count: number, fill: Colour): Block => {
  // `count` must be at least 1, because `columns` is a divisor below. 3 things make one row of 3,
  // 7 make rows of 5 and 2, and 23 make rows of 10, 10 and 3.
  const columns = count > 10 ? 10 : Math.min(count, 5);
  const rows = Math.ceil(count / columns);
  return drawn(
    200,
    ({ top, high, left, width }) => {
      // Created inside the callback, so each drawing starts the sequence afresh from `count`
      // instead of going on where the last one stopped.
      const next = dice(count);
      // The tighter direction decides, so that the cells stay square and inside the box. 7 things
      // on 600 by 200 allow 114 across and 88 down, so 88 is taken; 230 keeps a few things from
      // growing too large.
      const size = Math.min((width - 30) / columns, (high - 24) / rows, 230);
      // The grid is centred as a whole, while a shorter last row starts at its left edge and keeps
      // the columns aligned.
      const start = left + (width - columns * size) / 2;
      const first = top + (high - rows * size) / 2;
      return (
        box(left, top, width, high, 28, fill) +
        Array.from({ length: count }, (_, index) =>
          place(
            things[thing],
            start + ((index % columns) + 0.5) * size,
            first + (Math.floor(index / columns) + 0.5) * size,
            size * 0.84,
            Math.round(next() * 12 - 6),
          ),
        ).join('')
      );
    },
    true,
  );
};

/** The number itself, as large as it deserves, with its name beside it. */
export const numeral = (value: number, name: string): Block =>
  drawn(
    190,
    ({ top, left, width, colour }) =>
      words(String(value), left + 130, top + 160, { size: 210, width: 270, fill: colour }) +
      box(left + 280, top + 40, width - 280, 100, 50, '#fff0cf') +
      words(name, left + 280 + (width - 280) / 2, top + 105, { size: 46, width: width - 330 }),
  );

/** A train of numbers with some waggons still empty. */
export const train = (from: number, hidden: number[]): Block =>
  drawn(86, ({ top, left, width, isSolved, colour }) => {
    const wide = width / 6;
    return Array.from({ length: 6 }, (_, index) => {
      const value = from + index;
      // The centre of the waggon. Its box stops 8 short of either side of its share, and the
      // coupling of 16 fills the gap to the waggon before, which is why the first one has none.
      const x = left + (index + 0.5) * wide;
      // `hidden` holds positions from 0 to 5, not the numbers themselves: with `from` 4, position
      // 2 empties the waggon of 6.
      const isHidden = hidden.includes(index);
      return (
        (index > 0 ? line(`M${x - wide / 2 - 8} ${top + 44}h16`, p.stone, 5) : '') +
        circle(x - 22, top + 72, 10, p.stone) +
        circle(x + 22, top + 72, 10, p.stone) +
        box(x - wide / 2 + 8, top + 6, wide - 16, 62, 14, isHidden ? '#c9d5df' : colour) +
        (isHidden ? box(x - wide / 2 + 12, top + 10, wide - 24, 54, 11, p.white) : '') +
        (!isHidden || isSolved
          ? words(String(value), x, top + 50, { size: 38, width: wide, fill: isHidden ? pen : p.white })
          : '')
      );
    }).join('');
  });
