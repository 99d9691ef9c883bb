/*
 * Plays the film inside a lesson and checks how transcript, word lookup, full screen and questions
 * follow its playback. Both tests enter through `openFilm`, then compare what the page shows with
 * the time and pause state read from the video element itself. The first goes by the subtitles,
 * the second takes them away before the lesson opens.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { openApp } from './steps';

/** Opens the film of the shortest lesson. */
async function openFilm(page: Page): Promise<void> {
  await openApp(page, 518);
  await page.getByRole('button', { name: 'The Journey Home' }).tap();
  // Each button leads to the step that holds the next one, so the order is fixed. Exact names keep
  // 'Watch' from matching a longer label.
  for (const name of ['Start', 'Video', 'Next', 'Watch']) await page.getByRole('button', { name, exact: true }).tap();
}

const film = (page: Page) => page.locator('video[src*="/Vok/"]');
const secondOf = (page: Page) => film(page).evaluate((video: HTMLVideoElement) => video.currentTime);
const isPaused = (page: Page) => film(page).evaluate((video: HTMLVideoElement) => video.paused);
/**
 * The full stop belongs to the name: 'home.' is found, 'home' would not be.
 */
const word = (page: Page, text: string) => page.getByRole('button', { name: text, exact: true });

test("A lesson's film is followed line by line in two languages, and waits while a word is looked up", async ({ page }) => {
  await openFilm(page);
  const lit = page.locator('span[aria-current]');
  await expect(lit).toHaveText('The little boat turns round.');
  // Waiting for the second line gives the lookup something to go back from: 'boat' stands in the
  // first line, which must light up again.
  await expect(lit).toHaveText('The wind is its friend.');

  await word(page, 'boat').tap();
  await expect(lit).toHaveText('The little boat turns round.');
  // A single reading is enough because the film waits during the lookup.
  expect(await secondOf(page)).toBeLessThan(3);

  await page.getByRole('button', { name: 'Film', exact: true }).tap();
  await page.getByRole('button', { name: 'Vietnamese transcript' }).tap();
  await expect(lit).toHaveText('Chiếc thuyền nhỏ quay mũi.');
  await page.getByRole('button', { name: 'English transcript' }).tap();

  // Turned to fill the upright page, its bar runs down the screen.
  await page.getByRole('button', { name: 'Full screen' }).tap();
  const bar = page.getByRole('slider', { name: 'Position' });
  // The turn takes a moment, so the bar is measured again once it has grown tall.
  await expect.poll(async () => (await bar.boundingBox())?.height).toBeGreaterThan(600);
  const { x, y, width, height } = (await bar.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // Position runs from top to bottom here: for a bar from y = 100 with a height of 700, the tap
  // lands at 660.
  await page.touchscreen.tap(x + width / 2, y + height * 0.8);
  await expect.poll(() => secondOf(page)).toBeGreaterThan(15);
  await page.keyboard.press('Escape');
  await expect(lit).toHaveText('and there is home.');

  // This server knows no such word: the film goes on.
  await word(page, 'home.').tap();
  await expect.poll(() => isPaused(page)).toBe(false);
});

test('A film without its subtitles is watched all the same, and its questions come after it', async ({ page, host }) => {
  await host.tell('rules', [{ path: '/subtitles/', status: 404 }]);
  await openFilm(page);
  await expect(page.getByText('This film has no transcript at the moment.')).toBeVisible();
  // Time that moves on shows that the film really plays without its transcript.
  await expect.poll(() => secondOf(page)).toBeGreaterThan(0.5);
  await page.getByRole('button', { name: 'Next' }).tap();
  await expect(page.getByText('Who helps the boat?')).toBeVisible();

  await page.getByRole('button', { name: 'Watch the film again' }).tap();
  await expect.poll(() => isPaused(page)).toBe(false);
  await page.keyboard.press('Escape');
  // The video must still be in the page after Escape, as its pause state is read from the element.
  await expect.poll(() => isPaused(page)).toBe(true);
});
