/*
 * Checks what a pupil can do on a book page: pin and move a link, and play its sounds and films.
 * The link test carries one link through saving, dragging, a reload and opening, comparing places
 * measured before and after. The media test first meets files that fail to load, then winds,
 * pauses and stops a sound that works.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './host';
import { openApp } from './steps';

test.use({ viewport: { width: 892, height: 412 } });

/**
 * Strings have to match the whole label, while patterns may match a part of it, as with /Rain
 * song/.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: typeof name === 'string' });

/**
 * Pulls the target by its centre, x to the right and y downwards, so -40 moves it up. The eight
 * steps give the page moves in between instead of a single jump.
 */
async function drag(page: Page, target: Locator, x: number, y: number) {
  const box = await target.boundingBox();
  if (!box) throw new Error('Nothing to drag');
  const from = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x + x, from.y + y, { steps: 8 });
  await page.mouse.up();
}

/**
 * Gives whole pixels, or null while the target isn't visible.
 */
const placeOf = async (target: Locator) => {
  const box = await target.boundingBox();
  return box && [Math.round(box.x), Math.round(box.y)];
};

test('a pupil pins a link to a page, moves it, finds it there the next day and opens it as it was typed', async ({
  page,
  host,
}) => {
  const servers = await host.tell<{ name: string; address: string }[]>('servers');
  const address = `${servers.find(({ name }) => name === 'main')?.address}links/Cho Noi.html`;
  await openApp(page, 110);
  await button(page, 'Liên kết').tap();
  await page.getByLabel('Tên').fill('Chợ nổi');
  // Scheme and host are typed in mixed case. The field later shows them in lower case, with the
  // space and capitals of the path kept.
  await page.getByLabel('URL').fill(address.replace('http://localhost', 'HTTP://LocalHost'));
  await button(page, 'Lưu').tap();
  await page.getByRole('alertdialog').getByRole('button').tap();

  const link = button(page, 'Liên kết: Chợ nổi');
  await expect(link).toBeVisible();
  const before = await placeOf(link);
  await drag(page, link, 60, -40);
  // Polled because the link may settle after the mouse is released; its place is recorded once it
  // has changed.
  await expect.poll(() => placeOf(link)).not.toEqual(before);
  const dropped = await placeOf(link);

  await page.reload();
  await openApp(page, 110);
  // From the second start on, the app asks to be rated.
  await button(page, 'Hủy').tap();
  await expect(link).toBeVisible();
  const [x = 0, y = 0] = (await placeOf(link)) ?? [];
  // One pixel of difference per axis is allowed: dropped at 300, found at 301 passes, 302 fails.
  expect([Math.abs(x - (dropped?.[0] ?? 0)), Math.abs(y - (dropped?.[1] ?? 0))].every((way) => way <= 1)).toBe(true);

  await link.tap();
  await expect(page.getByLabel('URL')).toHaveValue(address);
  await button(page, 'Mở liên kết').tap();
  await expect(page.frameLocator('iframe[title="page"]').getByRole('heading', { name: 'Chợ Nổi' })).toBeVisible();
  await expect(button(page, 'Mở bằng trình duyệt')).toBeVisible();
});

test('a sound of a page is wound, paused and stopped; sounds and films say so when they can’t be loaded', async ({
  page,
  host,
}) => {
  await host.tell('rules', [
    { path: 'market.mp3', status: 404 },
    { path: 'market.mp4', status: 404 },
  ]);
  await openApp(page, 106);
  // Goes through the overview of pages, where page 5 is labelled '5 trên 6'.
  const goTo = async (number: number) => {
    await button(page, 'Các trang').tap();
    await page.getByText(`${number} trên 6`).tap();
  };
  await goTo(5);
  await button(page, /At the market/).tap();
  await page.getByRole('alertdialog', { name: /./ }).getByRole('button').tap();
  const card = page.getByRole('dialog', { name: 'AUDIO' });
  // The sound's card outlasts the notice and has to be closed by itself before the film is opened.
  await card.getByRole('button', { name: 'Đóng' }).tap();
  await expect(card).toBeHidden();
  await button(page, 'Market morning').tap();
  await expect(page.frameLocator('iframe[title="page"]').getByText('Không tải được video. Vui lòng thử lại!')).toBeVisible();
  await page.keyboard.press('Escape');

  // The tool bar takes one press a second.
  await page.waitForTimeout(1000);
  await goTo(6);
  await button(page, /Rain song/).tap();
  // Once the full length shows, the sound is loaded and can be wound.
  await expect(card.getByText('01:35')).toBeVisible();
  for (let press = 0; press < 3; press++) await button(page, 'Tiến 10 giây').tap();
  await button(page, 'Tạm dừng').tap();
  const played = card.locator('time').first();
  // Three presses of 10 seconds give 30, and the pattern leaves up to 9 more for what plays
  // meanwhile. Pausing first keeps the reading still.
  await expect(played).toHaveText(/^00:3\d$/);
  await button(page, 'Dừng').tap();
  await expect(played).toHaveText('00:00');
});
