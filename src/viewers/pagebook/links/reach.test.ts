import { expect, test } from 'vitest';
import { reachOf } from './reach';

test('icons are hit by a finger, and never in place of their neighbours', () => {
  const icons = [
    { x: 0, y: 0 },
    { x: 10, y: 30 },
    { x: 15, y: 30 },
    { x: 200, y: 0 },
  ];
  expect(reachOf(icons, 16)).toEqual([30, 16, 16, 44]);
  expect(reachOf([{ x: 200, y: 0 }], 16, [{ x: 220, y: 5 }])).toEqual([20]);
});
