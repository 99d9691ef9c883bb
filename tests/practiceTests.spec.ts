import type { Page } from '@playwright/test';
import { expect, type Host, test } from './host';
import { openApp } from './steps';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const message = (page: Page) => page.getByRole('alertdialog');
const dialog = (page: Page) => page.getByRole('dialog');
const results = async (host: Host) =>
  (await host.tell<{ path: string; body: unknown }[]>('requests'))
    .filter(({ path }) => path.endsWith('/academy/result'))
    .map(({ body }) => body);

/** The very same screen opens again only after a moment. */
const begin = (page: Page) =>
  expect(async () => {
    await button(page, 'Take the test').tap({ timeout: 1000 });
    await expect(button(page, 'Submit')).toBeVisible({ timeout: 1000 });
  }).toPass();

test('without its questions a test can be left; what finds no server is sent after the next sign-in', async ({ page, host }) => {
  await openApp(page, 622);
  await button(page, 'Unit 2: Quick check').tap();
  await host.tell('rules', [{ path: 'academy/questions', body: { status: 200 } }]);
  await begin(page);
  await expect(message(page)).toContainText('Unavailable data');
  await message(page).getByRole('button').tap();
  await button(page, 'Submit').tap();
  await button(page, 'Close').tap();

  await host.tell('rules', [{ path: 'academy/result', status: 500 }]);
  await begin(page);
  await expect(button(page, 'Next')).toBeVisible();
  // Back leads out of no test.
  await page.keyboard.press('Escape');
  await button(page, 'Submit').tap();
  await dialog(page).getByRole('button', { name: 'Submit' }).tap();
  await expect(message(page)).toContainText('Unavailable data');
  await message(page).getByRole('button').tap();
  await expect(dialog(page).getByText('Total: 0/10')).toBeVisible();
  expect(await results(host)).toHaveLength(1);

  await host.tell('rules', []);
  await openApp(page, 622);
  await expect.poll(() => results(host)).toEqual(Array(2).fill({ id: 6222, point: 0 }));
});

test('a test ends by itself when its time is up, also while the pupil is asked whether he is done', async ({ page, host }) => {
  const short = { id: 6222, name: 'A short one', time: 0.1 };
  await host.tell('rules', [{ path: 'academy/unittest', body: [short] }]);
  await openApp(page, 622);
  await button(page, short.name).tap();
  await button(page, 'Take the test').tap();
  await expect(page.getByRole('timer')).toHaveText(/^00:0/);
  await button(page, 'Submit').tap();
  await expect(page.getByRole('heading', { name: 'Test Complete' })).toBeVisible();
  await button(page, 'View your answers').tap();
  await expect(page.getByText('Incorrect')).toBeVisible();
  await expect(page.getByRole('timer')).toBeHidden();
  await button(page, 'Close').tap();
  await expect(page.getByRole('heading', { name: 'Practice Test' })).toBeVisible();
  expect(await results(host)).toHaveLength(1);
});
