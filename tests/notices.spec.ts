import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { follow, linkTo, start, tapNotice } from './steps';

const tab = (page: Page) => page.getByRole('navigation').getByRole('button', { name: /Thông báo/ });

test('a notice of every kind leads where it should, and Back leads to the notices again', async ({ page, host }) => {
  await start(page);
  const category = (name: string) => page.getByRole('button', { name });
  // Who doesn't wait for a silent server asks it again by what he presses.
  await host.tell('rules', [{ path: 'm/notifications', delay: 60_000 }]);
  await tab(page).tap();
  await page.getByRole('button', { name: 'Quay lại', disabled: false }).tap();
  await host.tell('rules', []);
  await category('Cập nhật ứng dụng').tap();
  await expect(page.getByText('Trò chơi Sunny Road có gì mới?')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(category('Bài tập')).toContainText('3');
  await expect(tab(page)).toContainText('6');

  // A new series leads nowhere. The list is there before a slow server has noted that it was seen.
  await host.tell('rules', [{ path: '/UpdateLoadedNotifications', delay: 8000, times: 1 }]);
  await category('Series mới').tap();
  const series = page.getByRole('button', { name: 'Bộ sách mới: Little Stars' });
  await expect(series).toBeVisible({ timeout: 6000 });
  await series.tap();
  await expect(page.getByRole('status')).toBeHidden();
  await expect(series).toBeVisible();
  await page.keyboard.press('Escape');

  // A request for a rating opens the book, with all that its viewer needs, also when the server is silent about earlier ones.
  await host.tell('rules', [{ path: '/theme-logs', delay: 30_000, times: 1 }]);
  await category('Yêu cầu đánh giá').tap();
  await page.getByText('Em thấy tập bản đồ thế nào?').tap();
  // The book turns the screen meanwhile, so that a tap can miss.
  const ok = page.getByRole('alertdialog').getByRole('button', { name: 'OK' });
  await ok.waitFor();
  await expect(async () => {
    if (await ok.isVisible()) await ok.tap();
    await expect(ok).toBeHidden({ timeout: 1000 });
  }).toPass();
  await expect(tab(page)).toBeHidden();
  const paths = (await host.tell<{ path: string }[]>('requests')).map(({ path }) => path);
  expect(paths).toContain('/api/allbytheme/108/m');
  await leave(page);

  // Homework and news lead to the class, which tells who isn't signed in with which number it expects him.
  await page.keyboard.press('Escape');
  await category('Bài tập').tap();
  for (const title of ['Bài tập mới của cô Lan', 'Cô Lan nhắc bài', 'Lớp 3A có bài đăng mới']) {
    await page.getByText(title).tap();
    await closeSignInNotice(page);
  }

  // What was seen stays seen, and what is known stays known while the server is in trouble.
  await page.keyboard.press('Escape');
  await expect(category('Bài tập')).not.toContainText(/\d/);
  const failed = page.waitForResponse(/m\/notifications/);
  await host.tell('rules', [{ path: 'm/notifications', status: 500 }]);
  await category('Series mới').tap();
  await failed;
  await page.keyboard.press('Escape');
  await category('Cập nhật ứng dụng').tap();
  const news = page.getByText('Trò chơi Sunny Road có gì mới?');
  // Who gives it up can open it again, though the server takes it for opened by then.
  await host.tell('rules', [{ path: 'notifications/watch', delay: 4000 }]);
  const opened = page.waitForResponse(/notifications\/watch/);
  await news.tap();
  await page.waitForTimeout(2500);
  await page.keyboard.press('Escape');
  await opened;
  await host.tell('rules', []);
  await news.tap();
  await expect(page.getByRole('heading', { name: 'Trò chơi Sunny Road' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(tab(page)).toContainText('1');
});

test('a tapped push message leads to its app when it starts Pelorin, and to the class at any time', async ({ page }) => {
  const message = (Id: number, TypeReference: number, IdReference: number) => ({
    title: 'Pelorin',
    body: '',
    data: { Id: `${Id}`, TypeReference: `${TypeReference}`, IdReference: `${IdReference}` },
  });
  await start(page);
  await tab(page).tap();
  // What the service worker does with a tap: it keeps the message for the window that it opens …
  await page.evaluate(
    async (newApp) => {
      const kept = await caches.open('opened-notifications');
      await kept.put('/tapped', Response.json(newApp));
    },
    message(9002, 3, 101),
  );
  await page.goto('/?notification=tapped');
  await expect(page.getByRole('heading', { name: 'Trò chơi Sunny Road' })).toBeVisible();

  // … or tells the open one.
  await tapNotice(page, message(9005, 12, 5001));
  await closeSignInNotice(page);
  await expect(page.getByRole('heading', { name: 'Trò chơi Sunny Road' })).toBeVisible();
  await leave(page);

  // It may still be starting.
  await page.reload();
  await tapNotice(page, message(9006, 13, 5001));
  await closeSignInNotice(page);
});

async function closeSignInNotice(page: Page) {
  const notice = page.getByRole('dialog', { name: 'Thông báo' });
  await expect(notice).toContainText('0912345678');
  await notice.getByRole('button', { name: 'Đóng' }).tap();
  await expect(notice).toBeHidden();
}

/** Goes back from what a notice has opened. */
async function leave(page: Page) {
  await expect(page.getByRole('status')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(tab(page)).toBeVisible();
}

test('a rating reaches the server once, also one given without network, and is not asked for again', async ({
  page,
  context,
  host,
}) => {
  const form = page.getByRole('heading', { name: 'Đánh giá nội dung' });
  const notice = page.getByRole('alertdialog');
  type Sent = { method: string; path: string; body: { Ratings: object[] } };
  const requests = (path: string, from = 0) =>
    host.tell<Sent[]>('requests').then((list) => list.slice(from).filter((request) => request.path.endsWith(path)));
  /** Waits until the use is counted: the counts are fetched, then sent with the new one. */
  const open = async () => {
    const before = (await requests('')).length;
    await page.getByRole('button', { name: 'Xem ngay' }).tap();
    await expect
      .poll(async () => (await requests('/theme-logs', before)).map(({ method }) => method).join(' '))
      .toMatch(/POST.* PUT/);
  };
  const close = async () => {
    await expect(page.getByRole('status')).toBeHidden();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('button', { name: 'Xem ngay' })).toBeVisible();
  };
  const sent = async () => (await requests('/ratings/theme')).flatMap(({ body }) => body.Ratings);

  for (const { app, isOffline } of [
    { app: 101, isOffline: false },
    { app: 102, isOffline: true },
  ]) {
    await follow(page, linkTo(app));
    await page.getByRole('button', { name: 'Thêm vào ứng dụng' }).tap();
    await notice.getByRole('button', { name: 'OK' }).tap();
    await open();
    await close();
    await open();
    await expect(form).toBeVisible();

    await context.setOffline(isOffline);
    // Nothing warns of the break when a question about the network meets it first.
    const warning = notice.getByRole('button', { name: 'OK' });
    if (isOffline) await warning.tap({ timeout: 3000 }).catch(() => {});
    await page.getByRole('button', { name: '4 / 5 sao' }).tap();
    await page.getByRole('button', { name: 'Thích', exact: true }).tap();
    await page.getByRole('button', { name: 'Nội dung thú vị' }).tap();
    const vote = page.getByRole('button', { name: 'Bình chọn' });
    await vote.tap();
    await expect(notice).toContainText('Vui lòng nhập tên của bạn!');
    await notice.getByRole('button', { name: 'OK' }).tap();
    await page.getByRole('textbox', { name: 'Họ và tên' }).fill('Bé Na');
    // A button takes no second press in haste.
    await page.waitForTimeout(700);
    await vote.tap();
    await page.getByRole('button', { name: 'Ok' }).tap();
    await context.setOffline(false);
    await close();

    await open();
    const rating = { FullName: 'Bé Na', ThemeId: String(app), Score: '4', Title: 'Nội dung thú vị', Description: '' };
    await expect.poll(async () => (await sent()).at(-1)).toEqual(rating);
    await expect(form).toBeHidden();
    await close();
  }
  expect(await sent()).toHaveLength(2);
});
