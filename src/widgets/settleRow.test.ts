/*
 * Lets rows of 200 wide tiles go at different offsets and checks where they settle and what is
 * remembered.
 */
import { expect, test } from 'vitest';
import { settleRow } from './settleRow';

// 250 lies 50 past the edge at 200 and not before `last`, so it goes on to 400. The last two
// belong together: with 800 remembered instead of 650, 700 would count as backward and settle at
// 600.
test.each([
  { what: 'forward past an edge: the next tile', offset: 250, last: 200, settled: { target: 400, last: 400 } },
  { what: 'back: the tile under the start of the view', offset: 350, last: 400, settled: { target: 200, last: 200 } },
  { what: 'on an edge: stays', offset: 600, last: 0, settled: { target: 600, last: 600 } },
  { what: 'a breath beside an edge: stays', offset: 599.6, last: 600, settled: { target: 600, last: 600 } },
  { what: 'back into the first tile: the start', offset: 150, last: 200, settled: { target: 0, last: 0 } },
  { what: 'the fifth tile remembers where the row was let go', offset: 650, last: 600, settled: { target: 800, last: 650 } },
  { what: 'so that going on counts as forward', offset: 700, last: 650, settled: { target: 800, last: 700 } },
])('$what', ({ offset, last, settled }) => {
  expect(settleRow({ offset, slot: 200, last })).toEqual(settled);
});
