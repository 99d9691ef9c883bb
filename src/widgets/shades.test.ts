/*
 * Checks the three colours derived from a series' colour, for strong, pale and named ones.
 */
import { expect, test } from 'vitest';
import { darker, onColor, onWhite } from './shades';

// #D5F2FA weighs 63.9 + 145.2 + 25 = 234.1, above 220, so it is pale; `teal` can't be read and
// counts as black.
test.each([
  { color: '#00aaec', base: '#0088bd', onItsGround: '#ffffff', inIt: '#00aaec' },
  { color: '#FFFFFF', base: '#cccccc', onItsGround: '#046296', inIt: '#046296' },
  { color: '#D5F2FA', base: '#aac2c8', onItsGround: '#046296', inIt: '#046296' },
  { color: 'teal', base: 'teal', onItsGround: '#ffffff', inIt: 'teal' },
])('marks stay readable: $color', ({ color, base, onItsGround, inIt }) => {
  expect([darker(color), onColor(color), onWhite(color)]).toEqual([base, onItsGround, inIt]);
});
