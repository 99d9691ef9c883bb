/*
 * Walks through signing in, signing out and opening an account in a browser page against the test
 * host. The host gives out the codes that a phone would get, and by `rules` it can be told to
 * answer a path wrongly, late or with an error. The steps of a test build on each other: they need
 * the page as the ones before left it, so dialogs are closed before going on. The two tests use
 * different numbers.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { askForCode, codeField, follow, linkTo, start } from './steps';

const phone = '0912345678';
const tab = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name, exact: true });
const badge = (page: Page) => page.getByRole('navigation').getByRole('button', { name: /Thông báo/ });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('Minh Anh signs in with all that this device has done, sees a code for her second device, and signs out', async ({
  page,
  browser,
  baseURL,
  host,
}) => {
  // This browser has no notifications of its own that could be allowed.
  await page.addInitScript(() => Object.defineProperty(Notification, 'permission', { value: 'granted' }));
  await start(page);
  await follow(page, linkTo(102));
  // Added while nobody is signed in: after the sign-in it has to be among the account's own.
  await button(page, 'Thêm vào ứng dụng').tap();
  await page.getByRole('alertdialog').getByRole('button').tap();
  await page.keyboard.press('Escape');

  await askForCode(page, phone);
  await expect(page.getByText('Vui lòng nhập mã xác minh đã được gửi đến số điện thoại của bạn.')).toBeVisible();
  await codeField(page).fill('12345x');
  await expect(codeField(page)).toHaveValue('12345');
  // What a server says may be no text at all.
  await host.tell('rules', [{ path: '/checkotpdevice', times: 1, body: { Code: 3, Message: { OTP: ['?'] } } }]);
  // Six digits are sent without a button. The rule holds for one answer, so the wrong code after
  // it gets the host's own.
  await codeField(page).fill('000000');
  await expect(page.getByRole('alertdialog')).toContainText('Đã có lỗi xảy ra!');
  await button(page, 'Đóng').tap();
  const { code } = await host.tell<{ code: string }>(`codes?phone=${phone}`);
  // A code that is surely wrong: 123450, unless that is the right one.
  await codeField(page).fill(code === '123450' ? '123451' : '123450');
  await expect(page.getByRole('alertdialog')).toContainText('Mã xác minh không đúng.');
  await button(page, 'Đóng').tap();
  await codeField(page).fill(code);
  await expect(page.getByRole('heading', { name: 'Nguyễn Minh Anh' })).toBeVisible();
  // After a crash the browser may have lost what it writes late.
  await page.evaluate(() => {
    // Without these entries the reload must find the sign-in elsewhere, or the name below would
    // not appear.
    for (const key of ['Authorization', 'Expired', 'IdAccount', 'Type']) localStorage.removeItem(key);
  });
  await page.reload();
  await expect(page.getByText('Vừa chơi vừa học')).toBeVisible();
  await tab(page, 'Tôi').tap();
  await expect(page.getByRole('heading', { name: 'Nguyễn Minh Anh' })).toBeVisible();
  await tab(page, 'Nội dung của tôi').tap();
  await button(page, 'Sunny Road').tap();
  await expect(page.getByRole('button', { name: '% Khu vườn từ vựng' })).toBeVisible();

  // The code for another device appears on this one, in two groups that can be pasted there.
  const other = await (await browser.newContext({ baseURL, hasTouch: true, isMobile: true, locale: 'vi-VN' })).newPage();
  // A context of its own shares no storage with the first page, so it counts as a second device.
  await start(other);
  await askForCode(other, phone);
  await expect(other.getByText('Vui lòng nhập mã OTP đã được gửi đến ứng dụng Pelorin')).toBeVisible();
  await expect(page.getByRole('dialog')).toContainText(phone);
  await button(page, 'Cho phép').tap();
  // Read with its space, as `123 456`, and filled in so: the field has to make six digits of it.
  const shown = (await page.getByText(/^\d{3} \d{3}$/).textContent()) ?? '';
  await page.keyboard.press('Escape');
  await codeField(other).fill(shown);
  await expect(other.getByRole('heading', { name: 'Nguyễn Minh Anh' })).toBeVisible();
  await other.context().close();

  // A profile that can't be read signs nobody out, and a server that is down keeps nobody signed in.
  await host.tell('rules', [
    { path: '/user/profile', body: { code: 1, data: { FullName: 'Nguyễn Minh Anh', Avatar: {} } } },
    { path: '/api/apiaccount/logout', status: 503, body: 'down' },
  ]);
  await tab(page, 'Tôi').tap();
  await button(page, 'Đăng xuất').tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).tap();
  await expect(button(page, 'Đăng nhập')).toBeVisible();
  await expect(badge(page)).toHaveText(/^0/);
  await tab(page, 'Nội dung của tôi').tap();
  // `toBeHidden` also passes for what isn't drawn yet, so whatever the status announces has to be
  // over before the next check means anything.
  await expect(page.getByRole('status')).toBeHidden();
  await expect(page.getByRole('button', { name: '% Khu vườn từ vựng' })).toBeHidden();
});

test('a new number gets an account, whose owner changes name and picture', async ({ page, host }) => {
  await start(page);
  await tab(page, 'Tôi').tap();
  await button(page, 'Đăng nhập').tap();
  const number = page.getByRole('textbox', { name: 'Nhập số điện thoại tại đây!' });
  await number.fill('0987654321');
  // Two presses with no wait for an answer in between.
  for (const _ of [1, 2]) await number.press('Enter');
  await expect(codeField(page)).toBeFocused();
  await expect(page.getByRole('alertdialog'), 'a hasty second press asks for no second code').toBeHidden();
  const { code } = await host.tell<{ code: string }>('codes?phone=0987654321');
  await codeField(page).fill(code);
  await button(page, 'Đăng ký tài khoản').tap();
  await page.getByRole('textbox', { name: 'Nhập email của bạn' }).fill('na@example.com');
  // Saving without a name is refused, and the form stays open to be completed.
  await button(page, 'Lưu').tap();
  await expect(page.getByRole('alertdialog')).toContainText('Vui lòng nhập tên của bạn!');
  await page.getByRole('alertdialog').getByRole('button').tap();
  await page.getByRole('textbox', { name: 'Nhập tên của bạn' }).fill('Bé Na');
  await button(page, 'Học sinh').tap();
  // A button takes no second press in haste.
  await page.waitForTimeout(700);
  await button(page, 'Lưu').tap();
  await page.getByRole('alertdialog').getByRole('button').tap();
  await expect(page.getByRole('heading', { name: 'Bé Na' })).toBeVisible();

  await button(page, 'Thiết lập tài khoản').tap();
  // The choice made at the registration has to come back from the account.
  await expect(button(page, 'Học sinh')).toHaveAttribute('aria-pressed', 'true');
  const pick = async () => {
    // Begun before the tap and awaited after it: a chooser that opens at once would otherwise be
    // missed.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Chọn ảnh mới').tap();
    // A screenshot serves as the picture, so no file is needed on disk.
    await (await chooser).setFiles({ name: 'na.png', mimeType: 'image/png', buffer: await page.screenshot() });
    await expect(button(page, 'Chọn ảnh mới').getByRole('presentation')).toHaveAttribute('src', /^blob:/);
  };
  // Expects the settings to be open, and ends where the new name stands as heading.
  const changeName = async (name: string) => {
    await page.getByRole('textbox', { name: 'Tên của bạn!' }).fill(name);
    await button(page, 'Hoàn thành').tap();
    await expect(page.getByRole('alertdialog')).toContainText('Cập nhật thành công!');
    await page.getByRole('alertdialog').getByRole('button').tap();
    await expect(page.getByRole('heading', { name })).toBeVisible();
  };
  await pick();
  // Gives the picked picture up; the later check for `Avatars` depends on this.
  await page.keyboard.press('Escape');
  await button(page, 'Thiết lập tài khoản').tap();
  // The delay of 1500 ms leaves time to press Escape while the answer is still due, and failing
  // only once lets the next attempt through.
  await host.tell('rules', [{ path: '/user/profile', method: 'PATCH', delay: 1500, status: 500, times: 1 }]);
  await page.getByRole('textbox', { name: 'Tên của bạn!' }).fill('Na Lê');
  await button(page, 'Hoàn thành').tap();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alertdialog')).toContainText('Cập nhật không thành công!');
  await page.getByRole('alertdialog').getByRole('button').tap();
  await expect(page.getByRole('textbox', { name: 'Tên của bạn!' }), 'what was typed is still there').toHaveValue('Na Lê');
  await changeName('Na Lê');
  // A locator searches anew at each use, so this one serves before and after the picture changes.
  const picture = page.getByRole('main').getByRole('presentation').first();
  await expect(picture, 'a picture that was given up is not sent').not.toHaveAttribute('src', /Avatars/);
  await button(page, 'Thiết lập tài khoản').tap();
  await pick();
  await changeName('Lê Na');
  // The picture that the server holds now, not the drawn one of those without.
  await expect(picture).toHaveAttribute('src', /Avatars/);
});
