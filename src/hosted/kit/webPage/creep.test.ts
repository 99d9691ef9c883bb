/*
 * Twelve calls of `creep` from 0: the eighth gives 0.8, the later ones 0.9.
 */
import { expect, test } from 'vitest';
import { creep } from './creep';

test('the bar of a slow page stops at 0.9', () => {
  const steps = Array.from({ length: 12 }).reduce<number[]>((way) => [...way, creep(way.at(-1) ?? 0)], []);
  expect(steps.slice(7)).toEqual([0.8, 0.9, 0.9, 0.9, 0.9]);
});
