/*
 * Runs slideHeader through successive list offsets, for a header 76 high, and checks the shift it
 * ends with.
 */
import { expect, it } from 'vitest';
import { slideHeader } from './slideHeader';

// For offsets 500 and 490 the shift is first held at -76, then 10 come back: -66.
it.each([
  { what: 'leaves with the list, and comes back with it', offsets: [30, 20], shift: -20 },
  { what: 'leaves no further than its height', offsets: [500, 490], shift: -66 },
  { what: 'comes back whole before the list is at its top', offsets: [500, 400], shift: 0 },
  { what: 'is whole when the list is pulled beyond its top', offsets: [60, -12], shift: 0 },
])('the header $what', ({ offsets, shift }) => {
  const start = { shift: 0, offset: 0 };
  expect(offsets.reduce((slide, offset) => slideHeader(slide, offset, 76), start).shift).toBe(shift);
});
