/*
 * Checks how getValue finds and parses a number among the split parts of a link's query.
 */
import { expect, it } from 'vitest';
import { getValue } from './DeepLinkHandler';

it('reads the numbers of a link by its loosely named keys', () => {
  const cases: [string, string, number | null][] = [
    ['IdGrade=3&IdSubject=1', 'IdSubject', 1],
    ['idgrade=3', 'IdGrade', 3],
    ['IdGrade=5&Grade=1', 'Grade', 5],
    ['IdThemeApp=7&IdTheme=9', 'IdTheme', 7],
    ['IdTheme=101abc', 'IdTheme', 101],
    ['IdTheme=abc', 'IdTheme', null],
    ['IdTheme', 'IdTheme', null],
    ['', 'IdTheme', null],
  ];
  // The query stands on both sides, so a failure names its case.
  for (const [query, key, value] of cases) expect([query, getValue(query.split('&'), key, '=')]).toEqual([query, value]);
});
