/*
 * Checks the sums of zooming around a point and of keeping the frame covered.
 */
import { expect, test } from 'vitest';
import { keepCovered, whole, zoomAround } from './zoom';

test('a zoomed picture keeps its place under the fingers, and leaves no gap at an edge', () => {
  const frame = { width: 200, height: 100 };
  const twice = zoomAround(whole, 2, { x: 50, y: -20 });
  expect(twice).toEqual({ scale: 2, x: -50, y: 20 });
  expect(zoomAround(twice, 1, { x: 50, y: -20 })).toEqual(whole);
  // At scale 2 the picture may move by half of what it gained: 200 / 2 = 100 sideways, 50 up or
  // down.
  expect(keepCovered({ scale: 2, x: 300, y: -300 }, frame)).toEqual({ scale: 2, x: 100, y: -50 });
  expect(keepCovered({ scale: 1, x: 30, y: 30 }, frame)).toEqual(whole);
});
