/*
 * Walks through the app with Tab, Enter and Escape, as someone without touch or mouse would. Two
 * helpers carry the tests: one tabs to a named stop and presses it, the other checks that what has
 * just appeared holds the focus. Since focus moves on from where it is, each step depends on where
 * the one before left it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { openApp, start } from './steps';

/** Goes from stop to stop until the one with this name has the focus, sees it whole, and presses it. */
async function reach(page: Page, name: string | RegExp): Promise<void> {
  // A string has to match a button's whole name, but may be a part of a tab's name.
  const stop = page.getByRole('button', { name, exact: typeof name === 'string' }).or(page.getByRole('tab', { name }));
  const focused = stop.and(page.locator(':focus'));
  await expect(stop.first()).toBeVisible();
  // Presses nothing if the stop has the focus already. After 60 presses without success it gives
  // up, and the next check fails.
  for (let stops = 0; stops < 60 && (await focused.count()) === 0; stops++) await page.keyboard.press('Tab');
  // Focus alone isn't enough: at least 99 percent of the stop has to be within the screen.
  await expect(focused).toBeInViewport({ ratio: 0.99 });
  await page.keyboard.press('Enter');
}

/** A new screen, popup or question has the focus, so that it is said. */
const said = (page: Page, name: string) =>
  expect(page.locator(':focus').and(page.getByLabel(name, { exact: true }))).toBeVisible();

test('by keyboard alone a pupil gets from the store to the stars of a game', async ({ page }) => {
  await page.goto('/');
  await said(page, 'Chọn bộ sách');
  await reach(page, 'Lớp 3');
  await reach(page, 'Sunny Road');
  // What is shown in place of a page is said too, and on the way back what had led there has the focus.
  await reach(page, 'Xem tất cả: Sách');
  await said(page, 'Sách');
  await page.keyboard.press('Escape');
  // Nothing is pressed between Escape and this check, so the app itself must have put the focus
  // back.
  await expect(page.getByRole('button', { name: 'Xem tất cả: Sách' })).toBeFocused();
  await reach(page, 'Tôi');
  await reach(page, 'Cài đặt');
  await expect(page.getByRole('heading', { name: 'Cài đặt' })).toBeFocused();
  await reach(page, 'Kho nội dung');
  await reach(page, /Trò chơi Sunny Road.*đã bán/);
  await said(page, 'Trò chơi Sunny Road');
  await reach(page, 'Thêm vào ứng dụng');
  await page.getByRole('alertdialog').getByRole('button').press('Enter');
  await expect(page.getByRole('button', { name: 'Xem ngay' })).toBeFocused();
  await page.keyboard.press('Enter');
  await reach(page, /My animals/);
  await reach(page, /Find the pet/);
  const game = page.frameLocator('iframe[title="Find the pet"]');
  for (const answer of ['cat', 'a dog']) {
    const button = game.getByRole('button', { name: answer, exact: true });
    await expect(button).toBeVisible();
    // A frame remembers its active element even while the focus is elsewhere, so its document has
    // to have the focus too. The page's own :focus doesn't see into the frame, which is why reach
    // can't be used here.
    const hasFocus = () => button.evaluate((element) => document.hasFocus() && element === document.activeElement);
    for (let stops = 0; stops < 20 && !(await hasFocus()); stops++) await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
  }
  await said(page, 'Kết quả của bạn');
});

test('by keyboard alone a pupil takes a practice test, and looks at its review', async ({ page }) => {
  await openApp(page, 622);
  await reach(page, /Our town/);
  await reach(page, 'Take the test');
  const statement = page.getByRole('switch', { name: 'The bridge is old.' });
  await expect(statement).toBeVisible();
  // The question as a whole has the focus first, and a single Tab from there leads to its first
  // statement.
  await expect(page.locator('section:focus').filter({ has: statement })).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(statement).toBeFocused();
  await reach(page, 'Next');
  await expect(page.locator('section:focus')).toBeVisible();
  await reach(page, 'Submit');
  await reach(page, 'Submit');
  await reach(page, 'View your answers');
  // The same statement comes back in the review, again in a section that has the focus without a
  // Tab.
  await expect(page.locator('section:focus').filter({ has: statement })).toBeVisible();
});

test('Escape leaves a text field first, also in a page from outside, and goes back only then', async ({ page }) => {
  await start(page);
  await page.getByRole('navigation').getByRole('button', { name: 'Hỗ trợ' }).tap();
  const field = page.frameLocator('iframe[src*="remote"]').getByRole('textbox');
  await field.fill('Xin chào');
  // The first Escape is pressed inside the frame and takes the focus off the field. The second
  // goes to the page and brings up the question about leaving.
  await field.press('Escape');
  await expect(field).not.toBeFocused();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alertdialog')).toContainText('Thoát ứng dụng?');
});
