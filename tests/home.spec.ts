/*
 * Checks what the store's home does around its content: the language, the offer of a newer
 * version, notices and links, and the question about a sign-in elsewhere. What the server says is
 * arranged through the host, as a rule for a path or as a push message. Reloading the page stands
 * for a restart of the app.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { follow, start, startAs } from './steps';

/**
 * A string matches any part of the name here, whatever its capitals. Where the name has to be
 * exact, the tests pass a pattern with ^ and $.
 */
const tab = (page: Page, name: string | RegExp) => page.getByRole('navigation').getByRole('button', { name });

test('the chosen language holds for every text, and outlives a restart', async ({ page }) => {
  await start(page);
  await tab(page, /^Tôi$/).tap();
  await page.getByRole('button', { name: 'Cài đặt' }).tap();
  await page.getByRole('button', { name: 'Chuyển đổi ngôn ngữ' }).tap();
  await page.getByRole('dialog').getByText('Tiếng Anh').tap();
  // The open dialog has to change its language too. Waiting for that also puts the reload after
  // the change.
  await expect(page.getByRole('dialog').getByText('Vietnamese')).toBeVisible();
  await page.reload();
  await expect(tab(page, 'Content Store')).toBeVisible();
});

test('a newer version is offered, and may be put off five times', async ({ page, host }) => {
  await host.tell('rules', [{ path: 'store-version', body: { version: '99.0' } }]);
  await page.goto('/');
  const offer = page.getByRole('alertdialog', { name: 'Ứng dụng mới đã sẵn sàng!' });
  // The button counts down from "Để sau(5)" to "Để sau(1)", with a reload after each tap. At the
  // sixth start the update is the one button left.
  for (let left = 5; left > 0; left--) {
    await offer.getByRole('button', { name: `Để sau(${left})` }).tap();
    await page.reload();
  }
  await expect(offer.getByRole('button')).toHaveText(['Cập nhật']);
});

test('notices lead to their app, and links too', async ({ page, host }) => {
  await start(page);
  await tab(page, /Thông báo/).tap();
  await page.getByText('Ứng dụng mới').tap();
  await page.getByText('Ứng dụng mới: ').tap();
  await expect(page.getByText('Thêm vào ứng dụng')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(tab(page, /Thông báo/)).toContainText('6');

  // A store that is broken, here by its browser, can be drawn anew, and then the link is followed.
  await page.addInitScript(() => {
    // The real scrollTo is kept aside, so that mend() can put it back. The script takes effect in
    // documents loaded from now on, not in the one that is open.
    const { scrollTo } = Element.prototype;
    Object.assign(window, { mend: () => Object.assign(Element.prototype, { scrollTo }) });
    Element.prototype.scrollTo = () => {
      throw new Error('This browser can’t scroll.');
    };
  });
  await follow(page, 'appdetail?IdGrade=3&IdSubject=1&IdSeries=31&IdSupplement=0&IdTheme=102');
  await expect(page.getByText('Có lỗi xảy ra')).toBeVisible();
  const asked = async () => (await host.tell<{ path: string }[]>('requests')).some(({ path }) => path.endsWith('/shortcut'));
  // The link has to be taken up while the store is still broken, so mending waits for its request.
  await expect.poll(asked).toBe(true);
  await page.evaluate('mend()');
  await page.getByRole('button', { name: 'Thử lại' }).tap();
  await expect(page.getByRole('heading', { name: 'Khu vườn từ vựng' })).toBeVisible();
});

test('only the owner of an account is asked about a sign-in elsewhere', async ({ page, host }) => {
  await startAs(page, host, '0912345678', 'Nguyễn Minh Anh');
  // The unknown parts are the word "null", not a null. The country is still shown, but there are
  // no coordinates to draw a map from.
  const place = { region: 'null', country: 'Việt Nam', latitude: 'null', longitude: 'null' };
  const data = { otp: '654321', phone: '0987654321', ResponseIpGeolocation: JSON.stringify(place) };
  // The first message is for another account, with another number. Were it shown, the dialog
  // wouldn't contain 0912345678.
  await host.tell('push', { title: 'Đăng nhập', body: '', data: { ...data, idacc: '1004' } });
  await host.tell('push', { title: 'Đăng nhập', body: '', data: { ...data, phone: '0912345678', idacc: '1001' } });
  const request = page.getByRole('dialog');
  await expect(request).toContainText('0912345678');
  await expect(request).toContainText('gần Việt Nam');
  await expect(request.locator('iframe'), 'a map of nowhere').toHaveCount(0);
  await request.getByRole('button', { name: 'Cho phép', exact: true }).tap();
  await expect(request).toContainText('654 321');
  await page.keyboard.press('Escape');
  await expect(request).toBeHidden();
});
