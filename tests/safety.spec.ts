import { expect, test } from './host';
import { openApp } from './steps';

// The recorder asks every frame for a picture before each step, and a page in an endless loop never answers it.
test.use({ trace: 'off' });

test('a lesson page that misbehaves neither holds the pupil nor steers the app', async ({ page, host }) => {
  const errors: string[] = [];
  page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
  await openApp(page, 101);
  await page.getByRole('button', { name: /My animals/ }).tap();
  await page.getByRole('button', { name: /Find the pet/ }).tap();
  const game = page.frameLocator('iframe[src*="remote"]').locator('body');

  await game.evaluate((body, address) => {
    parent.postMessage(null, '*');
    body.append(Object.assign(document.createElement('iframe'), { src: address }));
  }, `${host.app}/?link=verizizaziriv://AppStore?Grade=3&screen=300x999`);
  // The app inside the page waits two seconds before it takes another one for open.
  await expect(game.frameLocator('iframe').getByText('Pelorin đang mở')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(game).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('screen'))).toBeNull();
  expect(errors).toEqual([]);

  await game.evaluate(() => {
    setInterval(() => {
      for (let count = 0; count < 50; count++) window.sendScore?.('{ "total": -1, "right": 1e308, "score": {} }');
    }, 10);
  });
  // Back asks for patience while the first of these results are stored, then it leaves.
  const activity = page.getByRole('button', { name: /Find the pet/ });
  const patience = page.getByRole('alertdialog').getByRole('button');
  await expect(async () => {
    await page.keyboard.press('Escape');
    if (await patience.isVisible()) await patience.tap();
    await expect(activity).toBeVisible({ timeout: 1000 });
  }).toPass();

  await activity.tap();
  await game.evaluate((body) => {
    const field = document.createElement('input');
    field.onblur = () => field.focus();
    body.append(field);
    field.focus();
  });
  await page.keyboard.press('Escape');
  await expect(activity).toBeVisible({ timeout: 3000 });

  // A button takes no hasty second press.
  await page.waitForTimeout(700);
  await activity.tap();
  await expect(game.getByRole('heading').first()).toBeVisible();
  await game.evaluate(() => {
    setTimeout(() => {
      for (;;);
    });
  });
  // A held-up app would answer only when the browser ends the page, if ever.
  await page.waitForTimeout(500);
  await page.keyboard.press('Escape');
  await expect(activity).toBeVisible({ timeout: 3000 });
  // The next page begins once the browser has given up the process of that one.
  await activity.tap();
  await expect(game.getByRole('heading').first()).toBeVisible();
});
