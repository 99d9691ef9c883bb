/*
 * Takes a word from a subject list into the collection while offline, then looks for it after a
 * reload and turns to a second dictionary. The bookmark set on "chord" is the state that the later
 * steps depend on: it must be the one row of the collection in app 730, while app 492 has to show
 * a status on its own page of favorites.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { keptForOffline, openApp, start } from './steps';

const list = (page: Page) => page.getByRole('main').getByRole('listitem');
const openCollection = (page: Page) => page.getByRole('navigation').getByRole('button', { name: 'Collection' }).tap();

test('a word of a subject is heard and saved without a network, and stays in this dictionary', async ({ page, context }) => {
  await start(page);
  await openApp(page, 730);
  await expect(list(page).first()).toContainText('about');
  await keptForOffline(page, 'brel');
  await context.setOffline(true);
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).tap();

  await openCollection(page);
  await expect(page.getByText('You have no saved word')).toBeVisible();
  // The tap that leaves the empty search also does what it is for.
  await page.locator('header').getByRole('button', { name: 'Search' }).tap();
  await expect(page.getByRole('searchbox')).toBeFocused();
  await page.getByRole('tab', { name: 'Specialized Words' }).tap();
  const music = list(page).filter({ hasText: 'Âm nhạc' });
  // The subject may lie below the screen, so the wheel is turned until it shows. The pointer is
  // placed over the list first, since the wheel acts on what is beneath it.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 600);
    await expect(music).toBeVisible({ timeout: 300 });
  }).toPass();
  await music.getByRole('button').tap();
  await expect(list(page)).toHaveCount(6);

  const chord = list(page).filter({ hasText: 'chord' });
  await chord.getByRole('button', { name: 'Listen' }).tap();
  await expect(chord.getByRole('button', { name: 'Listen' })).toBeDisabled();
  await expect(chord.getByRole('button', { name: 'Listen' }), 'it goes out').toBeEnabled();
  await chord.getByRole('button', { name: 'Saved' }).tap();
  await page.getByRole('button', { name: 'Done' }).tap();
  await expect(chord.getByRole('button', { name: 'Saved' })).toHaveAttribute('aria-pressed', 'true');
  await page.getByRole('button', { name: 'Back' }).tap();

  await page.getByRole('tab', { name: 'Visual Vocabulary' }).tap();
  await list(page).filter({ hasText: 'Động vật' }).getByRole('button').tap();
  const pictures = page.getByRole('button', { name: /^Enlarge picture/ }).locator('img');
  await expect(pictures).toHaveCount(2);
  // all() does not wait, so the count above must have settled. Otherwise the loop could run over
  // no pictures and pass.
  for (const picture of await pictures.all()) {
    // The natural width stays 0 until an image has loaded, and also when it is broken.
    await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
  }

  await context.setOffline(false);
  // The reload empties the page's memory, so the word found below must have been stored.
  await page.reload();
  await openApp(page, 730);
  await expect(list(page).first()).toContainText('about');
  await openCollection(page);
  await expect(list(page)).toHaveText([/chord/]);

  await openApp(page, 492);
  await page.getByRole('navigation').getByRole('button', { name: 'Favorite' }).tap();
  await expect(page.getByRole('heading', { name: 'Favorite', level: 1 })).toBeVisible();
  await expect(page.getByRole('main').getByRole('status')).toBeVisible();
});
