/*
 * Checks `inked` against the real colour lists, so a new colour that can't be made readable fails
 * here.
 */
import { expect, test } from 'vitest';
import { contrast, inked } from './inked';
import { LINEAR_COLORS_LIST, UNIT_COLORS_LIST } from './unitColors';

test('white words can be read on every unit, and the name of every unit on its label', () => {
  // Both ends of each gradient are tested, against 3, the default of `inked`.
  const grounds = LINEAR_COLORS_LIST.flat().map((color) => contrast(inked(color), '#ffffff'));
  expect(Math.min(...grounds)).toBeGreaterThanOrEqual(3);
  const labels = UNIT_COLORS_LIST.map(({ color, background }) => contrast(inked(color, background, 4.5), background));
  expect(Math.min(...labels)).toBeGreaterThanOrEqual(4.5);
});

// Hex colours come back in lower case; a name such as `teal` isn't parsed and returns untouched.
test('a colour that stands out already stays', () => {
  expect([inked('#4E4CD4'), inked('#ffffff', '#000000'), inked('teal')]).toEqual(['#4e4cd4', '#ffffff', 'teal']);
});
