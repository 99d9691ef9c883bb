/*
 * Checks when chooseInsets stores new edges and when it answers null to keep the old ones.
 */
import { expect, it } from 'vitest';
import { chooseInsets } from './insets';

it('stores half of a phone’s upper edge, and keeps it while it suffices', () => {
  expect(chooseInsets(null, { top: 44, bottom: 34 }, false)).toEqual({ top: 22, bottom: 34 });
  // Half of 44 is 22, which is not above the stored 22.
  expect(chooseInsets({ top: 22 }, { top: 44 }, false)).toBeNull();
  expect(chooseInsets({ top: 0 }, { top: 44 }, false)).toEqual({ top: 22 });
  expect(chooseInsets(null, { top: 24 }, true)).toEqual({ top: 0 });
  expect(chooseInsets({ top: 0 }, { top: 24 }, true)).toBeNull();
});
