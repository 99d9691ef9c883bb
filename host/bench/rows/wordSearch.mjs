/*
 * Opens a word search on a phone and takes the longest frame while a finger moves from one of its
 * letters.
 */
import { openOnPhone } from './apps.mjs';
import { longestFrame } from './finger.mjs';

export const wordSearch = {
  name: 'Farvanes: a finger draws over the letters, 4 times slower, longest frame',
  unit: 'ms',
  limit: { most: 50 },
  measure: async (bench) => {
    const { page } = await openOnPhone(bench, 918);
    for (const name of [/On the Farm/, /Review 1/]) await page.getByRole('button', { name }).tap();
    // In the middle of the grid.
    const letter = page.locator('span', { hasText: /^[a-z]$/ }).nth(44);
    // Waits until the letter keeps its place from one frame to the next; a grid still moving would
    // disturb the measurement.
    await (await letter.elementHandle()).waitForElementState('stable');
    const value = await longestFrame(page, letter);
    await page.context().close();
    return { value };
  },
};
