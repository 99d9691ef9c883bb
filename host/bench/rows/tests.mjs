/*
 * Opens the writing part of a test, taps its word tiles one after the other, and hands tile 2 to
 * `fingerRow` as the element to measure with.
 */
import { openOnPhone } from './apps.mjs';
import { fingerRow } from './finger.mjs';

export const wordTile = fingerRow('Practice tests: frames while a word', async (bench) => {
  const { page, press } = await openOnPhone(bench, 622);
  for (const name of ['Unit 1: Our town', 'Take the test', 'Parts', 'Part 4: Writing', '04']) await press(name);
  const tiles = page.locator('[data-piece]');
  await tiles.first().waitFor();
  for (let tile = 0; tile < (await tiles.count()); tile++) await page.locator(`[data-piece="${tile}"]`).tap();
  return { page, element: page.locator('[data-piece="2"]') };
});
