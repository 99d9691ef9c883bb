/*
 * Checks the sign of version comparisons, including 2.9 before 2.72, which a comparison as decimal
 * numbers would reverse.
 */
import { expect, it } from 'vitest';
import { compareVersions } from './storeVersion';

it('compares versions part by part', () => {
  const cases: [string, string, number][] = [
    ['2.72', '2.72', 0],
    ['2.72', '2.72.0', 0],
    ['2.9', '2.72', -1],
    ['2.72.1', '2.72', 1],
    ['3', '2.99', 1],
  ];
  for (const [a, b, sign] of cases) expect([a, b, Math.sign(compareVersions(a, b))]).toEqual([a, b, sign]);
});
