/*
 * Opens one entry and follows two of its words to further entries, with Escape leading back each
 * time. The entries behave like a stack, and the heading of level 2 tells which one is on top:
 * bank, money, bank, Vietnam, bank, and none at the end.
 */
import { expect, test } from './host';
import { heard, listen, openApp, start } from './steps';

test('An entry of Brel is heard and saved, and the words of its definitions and notes lead on', async ({ page }) => {
  const heading = page.getByRole('heading', { level: 2 });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).first().tap();
  await listen(page);
  await start(page);
  await openApp(page, 730);
  await page.getByRole('searchbox').fill('bank');
  await page.getByRole('button', { name: /^bank noun/ }).tap();
  await expect(heading).toHaveText('bank');

  await page.getByRole('article').getByRole('button', { name: 'Listen' }).tap();
  await expect.poll(() => heard(page)).toEqual([1]);

  await press('money');
  await expect(heading).toHaveText('money');
  // A locator is looked up anew at each use, so this one finds the button of "money" now and that
  // of "bank" after Escape. That shows the bookmark belongs to a single entry.
  const bookmark = page.getByRole('button', { name: 'Save', exact: true });
  await bookmark.tap();
  await press('Done');
  await expect(bookmark).toHaveAttribute('aria-pressed', 'true');
  // A sheet that is still sliding away takes the key.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(heading).toHaveText('bank');
  await expect(bookmark).toHaveAttribute('aria-pressed', 'false');

  // Written with a capital, as the note has it.
  await press('Vietnam');
  await expect(heading).toHaveText('Vietnam');
  await page.keyboard.press('Escape');
  await expect(heading).toHaveText('bank');
  await page.keyboard.press('Escape');
  await expect(heading).toBeHidden();
});
