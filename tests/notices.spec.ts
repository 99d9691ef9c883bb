import type { Page } from '@playwright/test';
import { expect, test } from './host';

const tab = (page: Page) => page.getByRole('navigation').getByRole('button', { name: /Thông báo/ });

/** Opens a category of notices; a new device asks first what to show. */
async function start(page: Page) {
  await page.goto('/');
  await page.getByText('Lớp 3').first().tap();
  await page.getByText('Sunny Road').first().tap();
  await expect(page.getByText('Vừa chơi vừa học')).toBeVisible();
  await tab(page).tap();
}

test('a notice of every kind leads where it should, and Back leads to the notices again', async ({ page, host }) => {
  await start(page);
  const category = (name: string) => page.getByRole('button', { name });
  await expect(category('Bài tập')).toContainText('3');
  await expect(tab(page)).toContainText('7');

  // A new series leads nowhere.
  await category('Series mới').tap();
  const series = page.getByRole('button', { name: 'Bộ sách mới: Little Stars' });
  await series.tap();
  await expect(page.getByRole('status')).toBeHidden();
  await expect(series).toBeVisible();
  await page.keyboard.press('Escape');

  // A request for a rating opens the book, with all that its viewer needs.
  await category('Yêu cầu đánh giá').tap();
  await page.getByText('Em thấy tập bản đồ thế nào?').tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).tap();
  await expect(tab(page)).toBeHidden();
  const paths = (await host.tell<{ path: string }[]>('requests')).map(({ path }) => path);
  expect(paths).toContain('/api/allbytheme/108/m');
  await leave(page);

  // Homework and news of the class open the online course.
  await page.keyboard.press('Escape');
  await category('Bài tập').tap();
  for (const title of ['Bài tập mới của cô Lan', 'Cô Lan nhắc bài', 'Lớp 3A có bài đăng mới']) {
    await page.getByText(title).tap();
    await expect(tab(page)).toBeHidden();
    await leave(page);
  }

  await page.keyboard.press('Escape');
  await category('Cập nhật ứng dụng').tap();
  await page.getByText('Trò chơi Sunny Road có gì mới?').tap();
  await expect(page.getByRole('heading', { name: 'Sunny Road Games' })).toBeVisible();
  await expect(tab(page)).toContainText('1');
});

/** Goes back from whatever was opened until the tabs show again. */
async function leave(page: Page) {
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(tab(page)).toBeVisible({ timeout: 1000 });
  }).toPass();
}
