/*
 * Tries points just inside and just outside the margins of a box.
 */
import { expect, test } from 'vitest';
import { isWithin, marginsOf } from './hitSlop';

const box = { left: 100, top: 100, right: 200, bottom: 140 };

// With 10 the right edge moves from 200 to 210, so 209 hits and 211 misses. With only top given,
// the other sides stay where they are.
test.each([
  [10, { clientX: 209, clientY: 120 }, true],
  [10, { clientX: 211, clientY: 120 }, false],
  [{ top: 5 }, { clientX: 150, clientY: 95 }, true],
  [{ top: 5 }, { clientX: 150, clientY: 141 }, false],
  [{ top: 5 }, { clientX: 99, clientY: 120 }, false],
])('with a margin of %o a finger at %o is on the button: %s', (hitSlop, finger, isOn) => {
  expect(isWithin(finger, box, marginsOf(hitSlop))).toBe(isOn);
});
