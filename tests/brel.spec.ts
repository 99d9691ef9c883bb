/*
 * Walks a dictionary app through its search in one long run, for the most part without a network.
 * beforeEach opens the app and waits for its list, and the steps of the walk then build on one
 * another: the text in the field is carried from one tab to the next, and the last check reads
 * what the earlier taps have opened.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { keptForOffline, openApp, start } from './steps';

const list = (page: Page) => page.getByRole('main').getByRole('listitem');
const article = (page: Page) => page.getByRole('main').getByRole('article');

/** The text of a row leads to its entry; beside it may be a speaker. */
const openRow = (page: Page, text: string | RegExp) => list(page).filter({ hasText: text }).getByRole('button').first().tap();

test.beforeEach(async ({ page }) => {
  await start(page);
  await openApp(page, 730);
  await expect(list(page).first()).toContainText('about');
});

test('a word is found as head word, idiom and phrasal verb, and in examples, also without a network', async ({
  page,
  context,
}) => {
  // The dictionary has to be kept before the network goes, because everything after the next line
  // runs offline.
  await keptForOffline(page, 'brel');
  await context.setOffline(true);
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).tap();
  const field = page.getByRole('searchbox');
  await field.fill('Tak');
  await openRow(page, /^take/);
  await expect(article(page).getByRole('heading', { name: 'take', exact: true })).toBeVisible();
  await expect(page.getByRole('navigation')).toBeHidden();

  await page.getByRole('button', { name: 'Search for' }).tap();
  await page.getByRole('tab', { name: 'Phrasal verbs' }).tap();
  await expect(list(page)).toHaveCount(0);
  await field.fill('take');
  await expect(list(page).filter({ hasText: 'take off' })).toBeVisible();
  await page.getByRole('tab', { name: 'Idioms' }).tap();
  await openRow(page, 'take it easy');
  await expect(article(page)).toContainText('to relax and not work too hard');
  await expect(article(page), 'nothing but the idiom').not.toContainText('take turns');
  await page.keyboard.press('Escape');
  await expect(list(page).filter({ hasText: 'take turns' }), 'the same list').toBeVisible();

  await page.getByRole('tab', { name: 'Words in context' }).tap();
  await field.fill('umbrella');
  await expect(list(page).locator('mark').first()).toHaveText('umbrella');
  const speaker = list(page).first().getByRole('button', { name: 'Listen' });
  await speaker.tap();
  // The disabled state proves that the tap started something. Enabled alone would also hold before
  // the tap.
  await expect(speaker).toBeDisabled();
  await expect(speaker, 'it goes out').toBeEnabled();
  await openRow(page, 'Take an umbrella');
  await page.getByRole('button', { name: 'Back to the list' }).tap();

  await page.getByRole('navigation').getByRole('button', { name: 'Recent' }).tap();
  // Given an array, toHaveText checks the whole list: exactly one row, and it begins with "take".
  // A second row for the idiom opened above would fail here.
  await expect(list(page), 'an idiom is no entry').toHaveText([/^take/]);
});
