/*
 * Checks the rules of the board's panels: which one a turn of the page leaves open, and when the
 * button of each is there.
 */
import { expect, test } from 'vitest';
import { hasButton, type Panel, panelAfterTurn } from './panels';

// Each row holds its name, the panel before the turn, the page's IdTheme, whether it is the cover,
// and the panel expected.
test.each<[string, Panel, IdTheme: number | null, isCover: boolean, Panel]>([
  ['a page of a chapter leaves the board as it is', 'activities', 1, false, 'activities'],
  ['the cover opens the chapters', null, null, true, 'contents'],
  ['a page between chapters closes the activities', 'activities', null, false, null],
  ['and keeps the chapters', 'contents', null, false, 'contents'],
])('%s', (_, panel, IdTheme, isCover, expected) => {
  expect(panelAfterTurn(panel, { IdTheme }, isCover)).toBe(expected);
});

test('the button of the activities stands wherever the page has some, unless the chapters cover it', () => {
  const shown = (panel: Panel, slides: number) => hasButton('activities', panel, slides);
  expect([shown(null, 0), shown(null, 4), shown('contents', 4), shown('activities', 0)]).toEqual([false, true, false, true]);
  expect(hasButton('contents', 'activities', 4)).toBe(false);
});
