/*
 * Checks the app on phones held upright, where it may lie across the screen, and on the same
 * phones turned sideways. Fingers are sent as raw touch points in the coordinates of the page, so
 * their ways are written for what lies under them on the screen. What the app makes of a turn is
 * read from the box of its outermost element and, for drawings, from a few pixels of a screenshot.
 * The steps within a test build on each other, since book, zoom and drawing carry over from one to
 * the next.
 */
import { devices, type FrameLocator, type Locator, type Page } from '@playwright/test';
import { expect, test } from './host';
import { drag, fingerOn, follow, linkTo, openApp, press, showKeyboard, startAs, tapInGame, untilTouchable } from './steps';

/** Where a finger comes down, and where it leaves the page. */
type Way = [x: number, y: number, toX: number, toY: number];

/**
 * A string has to be the whole name, so "cat" finds no longer one; a pattern may match a part of
 * it.
 */
const button = (page: Page | Locator | FrameLocator, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

/** With one finger or two. Down an upright page is to the right on a screen that lies across it. */
async function move(page: Page, ...fingers: Way[]) {
  const touch = await fingerOn(page);
  // The points of all fingers at a part of their way: for [180, 500, 180, 380] half of it is x
  // 180, y 440. The id keeps two fingers apart from one event to the next.
  const at = (part: number) => fingers.map(([x, y, toX, toY], id) => ({ id, x: x + (toX - x) * part, y: y + (toY - y) * part }));
  await touch('touchStart', ...at(0));
  for (let step = 1; step <= 10; step++) await touch('touchMove', ...at(step / 10));
  await touch('touchEnd');
}

/** Of the whole app, as it is seen. */
const sizeOf = async (page: Page) => {
  // Without a box this gives [0, 0], which lets a poll go on instead of throwing. Scaling leaves
  // fractions, hence the rounding.
  const { width = 0, height = 0 } = (await page.locator('[data-screen]').first().boundingBox()) ?? {};
  return [Math.round(width), Math.round(height)];
};

// Neither does the browser fill its screen for a page, nor turn it.
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    // Set before the page's own scripts run, and again at each load. The property on the document
    // hides the one it inherits.
    Object.defineProperty(document, 'fullscreenEnabled', { value: false });
  }),
);

test.describe('held upright, an iPhone', () => {
  const upright = { width: 390, height: 664 };
  const wide = { width: 750, height: 340 };
  test.use({ userAgent: devices['iPhone 14'].userAgent, screen: { width: 390, height: 844 }, viewport: upright });

  test('shows a book over its whole page, to be turned, zoomed, drawn on and listened to', async ({ page }) => {
    const shown = (number: number) => page.locator('[data-shown]').getByAltText(`Trang ${number}`, { exact: true });
    await openApp(page, 106);
    await untilTouchable(shown(1));
    // Narrower than the 390 of the page, because the app keeps its shape: 664 / 307 is about 2.16,
    // as is 736 / 340 once the phone is turned.
    expect(await sizeOf(page)).toEqual([307, 664]);
    // Upwards here is to the left in the book, which turns it forward.
    await move(page, [180, 500, 180, 380]);
    await expect(shown(3)).toBeVisible();
    await page.setViewportSize(wide);
    await expect.poll(() => sizeOf(page)).toEqual([736, 340]);
    // A single page fills the width once the phone is upright.
    await press(page, 'Xem từng trang');
    await page.setViewportSize(upright);
    await expect.poll(async () => (await shown(2).boundingBox())?.width).toBeCloseTo(390, 0);
    await press(page, 'Xem hai trang');
    await expect(shown(3)).toBeVisible();

    // Four pixels as text, so that two looks at the same place can simply be compared.
    const lookAt = async (x: number, y: number) =>
      (await page.screenshot({ clip: { x, y, width: 2, height: 2 } })).toString('base64');
    // Taken before anything is zoomed or drawn, and compared once the page is back at its first
    // size.
    const paper = await lookAt(140, 330);
    const zoomed = page.locator('[data-zoomed]');
    // The fingers start 60 apart and end 180 apart.
    await move(page, [180, 300, 180, 240], [180, 360, 180, 420]);
    await expect(zoomed).toBeVisible();
    // What is drawn on a zoomed page stays where it is on the page.
    await press(page, 'Vẽ');
    await move(page, [120, 290, 120, 370]);
    await press(page, 'Đóng công cụ');
    // From 180 apart to 40, a stronger pinch than the one that zoomed in, so the page is sure to
    // be back at its full view.
    await move(page, [180, 240, 180, 310], [180, 420, 180, 350]);
    await expect(zoomed).toBeHidden();
    await expect.poll(() => lookAt(140, 330)).not.toBe(paper);

    // A line, and what an eraser leaves of it.
    const look = () => lookAt(179, 301);
    const blank = await look();
    await press(page, 'Vẽ');
    await move(page, [180, 250, 180, 350]);
    await expect.poll(look).not.toBe(blank);
    const drawn = await look();
    // Turning there and back lays the page out anew, and the line has to return to the very same
    // pixels.
    await page.setViewportSize(wide);
    await page.setViewportSize(upright);
    await expect.poll(look).toBe(drawn);
    await press(page, 'Tẩy');
    await move(page, [150, 302, 210, 302]);
    await expect.poll(look).toBe(blank);
    await press(page, 'Đóng công cụ');

    await press(page, 'Các trang');
    await page.getByText('6 trên 6').tap();
    await button(page, /Rain song/).tap();
    const position = page.getByRole('slider');
    await untilTouchable(position);
    const { x = 0, y = 0, width = 0, height = 0 } = (await position.boundingBox()) ?? {};
    // The slider lies on its side too, so its value grows down the screen.
    await move(page, [x + width / 2, y + height * 0.3, x + width / 2, y + height * 0.5]);
    // Accepts from 45 to just under 55, as the exact place depends on rounding.
    await expect.poll(async () => Math.round(Number(await position.inputValue()) / 10)).toBe(5);

    // An iPhone calls the page smaller while its user looks closer: everything stays where it is.
    const place = () => page.locator('[data-screen]').first().getAttribute('style');
    const before = await place();
    const browser = await page.context().newCDPSession(page);
    await browser.send('Emulation.setPageScaleFactor', { pageScaleFactor: 2 });
    await page.evaluate(() => {
      // Halved by hand, 390 to 195 for the width, so a layout that believed these numbers would
      // shrink.
      Object.assign(window, { innerWidth: innerWidth / 2, innerHeight: innerHeight / 2 });
      dispatchEvent(new Event('resize'));
    });
    expect(await place()).toBe(before);
  });
});

test.describe('held upright, an Android phone', () => {
  test.use({ userAgent: devices['Galaxy S9+'].userAgent });

  test('swipes previews, plays a game to its stars, and stands straight above the keyboard', async ({ page }) => {
    await follow(page, linkTo(101));
    await button(page, 'Xem trước 1').tap();
    const preview = page.getByRole('dialog', { name: 'Xem trước' });
    const film = preview.getByRole('button', { name: 'Phát' });
    await untilTouchable(preview);
    // Two swipes lead from the first preview to the film.
    for (const _ of [1, 2]) await move(page, [200, 600, 200, 450]);
    await film.tap();
    await move(page, [200, 450, 200, 600]);
    await expect(film).toBeVisible();
    await page.keyboard.press('Escape');

    await openApp(page, 101);
    await button(page, /My animals/).tap();
    await button(page, /Find the pet/).tap();
    const game = page.frameLocator('iframe[src*="remote"]');
    await tapInGame(button(game, 'cat'));
    // Turned there and back between the two answers: the game has to go on with its second
    // question and not begin again.
    await page.setViewportSize({ width: 892, height: 412 });
    await expect.poll(() => sizeOf(page)).toEqual([892, 412]);
    await page.setViewportSize({ width: 412, height: 892 });
    await tapInGame(button(game, 'a dog'));
    await expect(page.getByRole('img', { name: '3 sao' })).toBeVisible();

    await openApp(page, 110);
    await press(page, 'Liên kết');
    const name = page.getByLabel('Tên');
    await name.tap();
    await showKeyboard(page, 500);
    // Straight above the keyboard the app takes the whole width and keeps its shape: 412 / 190 is
    // about 2.17, much like 892 / 412.
    await expect.poll(() => sizeOf(page)).toEqual([412, 190]);
    // Typed to whatever has the focus, so the field must not have lost it when the app was turned.
    await page.keyboard.type('Chợ nổi');
    await showKeyboard(page, 892);
    await expect.poll(() => sizeOf(page)).toEqual([412, 892]);
    await expect(name).toHaveValue('Chợ nổi');
  });

  test('finds a place in a film of the class', async ({ page, host }) => {
    await startAs(page, host, '0912345678', 'Nguyễn Minh Anh');
    await follow(page, linkTo(116));
    const films = page.getByRole('article').filter({ hasText: 'Năm đoạn phim' });
    await button(films, 'Toàn màn hình').tap();
    const viewer = page.getByRole('dialog');
    await button(viewer, 'Video').tap();
    // A film that runs on would reach the position by itself; paused, it gets there by the drag.
    await button(viewer, 'Tạm dừng').tap();
    await drag(page, viewer.getByRole('slider'), viewer);
    // A missing attribute becomes 0 and fails the comparison.
    const position = () => viewer.getByRole('slider').getAttribute('aria-valuenow').then(Number);
    await expect.poll(position).toBeGreaterThan(40);
    // On a phone that lies sideways the browser has controls of its own, and the film stays where it is.
    await page.setViewportSize({ width: 892, height: 412 });
    await expect(viewer.getByRole('slider')).toBeHidden();
    await page.setViewportSize({ width: 412, height: 892 });
    // Reading the attribute waits for the slider to be back.
    expect(await position()).toBeGreaterThan(40);
  });
});
