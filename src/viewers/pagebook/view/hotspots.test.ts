/*
 * Pins down where icons land on a page of 400 by 600.
 */
import { expect, test } from 'vitest';
import type { BookPage } from '@/core';
import { placeHotspots } from './hotspots';

const plain = { IdPage: 1, ImgUrl: '1.png', VideoUrl: null };
const at = (X: number, Y: number) => [{ Name: 'spot', X, Y }];

// An icon is 0.04 of the page height wide, here 24. The slide's top is 0.5 * (600 + 37 * 24 / 78)
// = 305.69.
test.each<[keyof BookPage, X: number, Y: number, expected: object]>([
  ['ListAnwserKey', 0, 0, { left: 0, top: 0, width: 24, height: 24 }],
  ['ListScorm', 10, 10, { left: 40, top: 60 }],
  ['ListSlide', 0.5, 0.5, { left: 200, top: 305.69, width: 24, height: 35.38 }],
  ['ListSlideVideo', 50, 50, { left: 200, top: 294 }],
])('%s at %f, %f of a page of 400 by 600', (list, X, Y, expected) => {
  const [spot] = placeHotspots({ ...plain, [list]: at(X, Y) } as BookPage, { width: 400, height: 600 });
  // Matching compares numbers exactly, so they are cut to two decimals first. A missing spot
  // becomes an empty object and fails.
  const rounded = Object.fromEntries(
    Object.entries(spot ?? {}).map(([key, value]) => [key, typeof value === 'number' ? Math.round(value * 100) / 100 : value]),
  );
  expect(rounded).toMatchObject(expected);
});

test('a page without any lists is a page without hotspots', () => {
  expect(placeHotspots(plain, { width: 400, height: 600 })).toEqual([]);
});
