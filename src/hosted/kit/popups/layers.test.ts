/*
 * Checks the rules by which popups are filed, refused and picked, on plain objects with just the
 * fields that the rules read.
 */
import { expect, test } from 'vitest';
import { chooseShown, isRepeat, layerOf, REF_LOADINGPOPUP } from './layers';

// NaN fails both comparisons and so ends at null, like -1. The loading refId wins over priority 3.
test.each([
  [{}, 'popups'],
  [{ priority: 5 }, 'popups'],
  [{ priority: 0 }, 'sheets'],
  [{ priority: 2 }, 'sheets'],
  [{ priority: -1 }, null],
  [{ priority: Number.NaN }, null],
  [{ priority: 3, refId: REF_LOADINGPOPUP }, 'loading'],
])('%o lies in the layer %s', (popup, layer) => {
  expect(layerOf(popup)).toBe(layer);
});

test('only a unique popup with a name is refused, and only while that name is open', () => {
  const open = [{ refId: 'error' }, { refId: '' }];
  expect(isRepeat({ refId: 'error', isUnique: true }, open)).toBe(true);
  expect(isRepeat({ refId: 'error' }, open)).toBe(false);
  expect(isRepeat({ refId: '', isUnique: true }, open)).toBe(false);
  expect(isRepeat({ refId: 'other', isUnique: true }, open)).toBe(false);
});

// The last value is an index: in 3, 5, 5 the first 5 replaces the 3, and the second, being no
// higher, doesn't replace the first.
test.each([
  ['equal ones wait for each other', [3, 3, 3], 0],
  ['a higher one comes first', [3, 5, 3], 1],
  ['of two higher ones the older', [3, 5, 5], 1],
])('%s', (_, priorities, shown) => {
  const open = priorities.map((priority) => ({ priority }));
  expect(chooseShown(open)).toBe(open[shown]);
  expect(chooseShown([])).toBeUndefined();
});
