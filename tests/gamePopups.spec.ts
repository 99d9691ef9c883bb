/*
 * Goes through the popups of a game from one screen of the gallery, where each button opens one
 * and an output tells what it answered. The page is never reloaded, so a popup left open would be
 * in the way of the next step. The locators at the top look again at each use and so serve the
 * whole walk. The last step has to stay last, because it leads off this screen.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();
const pressBack = (page: Page) => page.keyboard.press('Escape');
const subject = (page: Page, name: string) => page.getByRole('heading', { name, level: 1 }).filter({ visible: true });

test('popups of a game: each opens by its name, answers whoever called it, and never keeps the player', async ({ page }) => {
  const popup = page.getByRole('dialog');
  const told = page.locator('output').filter({ visible: true });
  const player = page.getByRole('region', { name: 'Player' }).filter({ visible: true }).last();
  await page.goto('/gallery.html');
  await press(page, 'Game');
  await press(page, 'Popups of a game');
  await expect(subject(page, 'Popups of a game')).toBeVisible();

  await test.step('a result, with the answers below it', async () => {
    await press(page, 'Silver medal');
    await expect(popup).toContainText('Level Completed');
    // The answers are in the page from the start, but out of sight. toBeVisible would accept them
    // there, so the checks ask for the viewport.
    const answer = popup.getByText('She has gone home.');
    await expect(answer).not.toBeInViewport();
    await press(page, 'Answer List');
    await expect(answer).toBeInViewport();
    // Taps at a point counted from the button's upper left corner, instead of its middle.
    await page.getByRole('button', { name: 'Close the answers' }).tap({ position: { x: 200, y: 60 } });
    await expect(answer).not.toBeInViewport();
    await press(page, 'Continue');
    await expect(told).toHaveText('Silver medal: confirm');
    await expect(popup).toHaveCount(0);
  });

  await test.step('an upgrade, a reward and the menu', async () => {
    await press(page, 'Upgrade');
    await expect(popup).toContainText('building to level 4 with 1,500 20');
    await press(page, 'UPGRADE');
    await expect(told).toHaveText('Upgrade: castle agree');
    await press(page, 'Day 2');
    await press(page, 'Claim');
    await expect(player, 'the server gives the reward').toContainText('60 points');
    await press(page, 'Day 3');
    await press(page, 'Claim');
    // The reward of day 2 was taken a moment ago, so day 3 is refused. The refusal is an
    // alertdialog, which the popup locator doesn't find.
    await expect(page.getByRole('alertdialog'), 'once a day').toContainText('You have already collected today’s reward.');
    await press(page, 'Close');
    await expect(page.getByRole('alertdialog')).toHaveCount(0);

    await press(page, 'Menu');
    await press(page, 'Challenge');
    await press(page, 'Settings');
    await expect(told).toHaveText('Menu: logout');
  });

  await test.step('Back closes what has nothing on it, and what a route has opened', async () => {
    await press(page, 'Unknown name');
    await expect(popup).toHaveAccessibleName('Nothing to show');
    await pressBack(page);
    await expect(popup).toHaveCount(0);
    await press(page, 'Opened by a route');
    await expect(popup.getByRole('heading', { name: 'By its route' })).toBeVisible();
    await pressBack(page);
    await expect(popup).toHaveCount(0);
    // Back may close the popup and go no further: the screen below has to be there still.
    await expect(subject(page, 'Popups of a game')).toBeVisible();
  });

  await test.step('the end of a game waits for an answer, and leads on', async () => {
    await press(page, 'End of a game');
    await expect(popup).toContainText('Level failed');
    // This press must change nothing. If it closed the popup, there would be no Retry to tap.
    await pressBack(page);
    await press(page, 'Retry');
    await expect(subject(page, 'Topic maps')).toBeVisible();
    await expect(page.getByRole('region', { name: /^Map / })).toHaveCount(12);
  });
});
