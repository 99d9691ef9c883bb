/*
 * Walks through dictionary entries in app 492 as a reader does: looks a word up, listens to it,
 * saves it and follows links to others. Each entry opened from another lies on top of it, and
 * Escape takes them off one by one. The steps share one session, so a word saved early on is still
 * saved when it is reached again by another way.
 */
import { expect, test } from './host';
import { heard, listen, openApp, start } from './steps';

test('An entry is read, heard and saved, and leads to others and back', async ({ page }) => {
  const heading = page.getByRole('heading', { level: 2 });
  // The heading is checked last, so the steps after it can't act on the entry shown before.
  const look = async (word: string, wordClass: string) => {
    await page.getByRole('searchbox').fill(word);
    await page.getByRole('button', { name: `${word} ${wordClass}` }).tap();
    await expect(heading).toHaveText(word);
  };
  await listen(page);
  await start(page);
  await openApp(page, 492);

  await look('bath', 'noun');
  await page.getByRole('button', { name: 'Listen' }).tap();
  await expect.poll(() => heard(page)).toEqual([0.75]);

  // To the opposite, which is saved there, and back. A word that the dictionary lacks leads nowhere.
  await look('safe', 'adjective');
  const opposite = page.getByRole('button', { name: '≠ dangerous' });
  const heart = page.getByRole('button', { name: 'Save' });
  await page.getByRole('button', { name: '≠ risky' }).tap();
  // Still there to be tapped, which shows that '≠ risky' has not opened another entry.
  await opposite.tap();
  await expect(heading).toHaveText('dangerous');
  await heart.tap();
  const done = page.getByRole('button', { name: 'Done' });
  await done.tap();
  await expect(done).toBeHidden();
  await expect(heart).toHaveAttribute('aria-pressed', 'true');
  await page.keyboard.press('Escape');
  await expect(heading).toHaveText('safe');
  // Saving belongs to the word: 'dangerous' is saved, while 'safe' below it is not.
  await expect(heart).toHaveAttribute('aria-pressed', 'false');

  // From a note, too.
  await page.getByRole('button', { name: 'dangerous', exact: true }).tap();
  await expect(heart).toHaveAttribute('aria-pressed', 'true');
  await heart.tap();
  await expect(heart).toHaveAttribute('aria-pressed', 'false');
  await page.keyboard.press('Escape');
  // Two entries are open, so it takes two presses: from 'dangerous' to 'safe', then out of 'safe'.
  await page.keyboard.press('Escape');
  await expect(heading).toBeHidden();

  await look('take', 'verb');
  for (const [title, text] of [
    ['Phrasal verbs', 'cất cánh'],
    ['Idioms', 'thay phiên nhau'],
  ] as const) {
    const bar = page.getByRole('button', { name: title });
    // Both sections start open, so the first tap closes and the second opens again.
    await expect(page.getByText(text)).toBeVisible();
    await bar.tap();
    await expect(page.getByText(text)).toBeHidden();
    await bar.tap();
    await expect(page.getByText(text)).toBeVisible();
  }
});
