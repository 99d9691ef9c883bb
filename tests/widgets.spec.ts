/*
 * Builds the page in tests/widgets with Vite, serves it from a local port and drives its popups,
 * list, picture and stacked screens with touches. The build and the server are shared by the
 * tests, while the page is loaded afresh before each one. Gestures go through the DevTools
 * protocol, so they need Chromium. The helper that puts fingers down leaves them there and hands
 * back the lift, so that a test can look at the page in the middle of a gesture.
 */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { expect, type Locator, type Page, test } from '@playwright/test';
import { build } from 'vite';
import { serveFolder } from '../host/static.mjs';
import { showKeyboard } from './steps';

/**
 * It exists in the browser, where app.tsx puts it on window. Here it may be called inside
 * page.evaluate only: in the test's own process the name is not defined.
 */
declare const pressBack: () => void;

const pathOf = (name: string) => fileURLToPath(new URL(name, import.meta.url));
const outDir = pathOf('../test-results/widgets');
let server: Server;

test.beforeAll(async () => {
  // The output lies outside the root, where Vite doesn't empty a folder unless it is told to.
  // Without emptyOutDir, files of an earlier build would stay and be served.
  await build({
    configFile: pathOf('../vite.config.ts'),
    root: pathOf('widgets'),
    logLevel: 'warn',
    build: { outDir, emptyOutDir: true, rolldownOptions: { input: pathOf('widgets/widgets.html') } },
  });
  server = serveFolder(outDir);
  // Port 0 lets the system choose a free one. It is known once the server listens, so this has to
  // be awaited before beforeEach asks for the address.
  await new Promise<void>((resolve) => server.listen(0, resolve));
});

test.afterAll(() => void server.close());

test.beforeEach(({ page }) => page.goto(`http://localhost:${(server.address() as AddressInfo).port}/widgets.html`));

type Finger = [x: number, y: number];

/** Puts fingers down, moves them in steps and answers what lifts them. */
async function touch(page: Page, from: Finger[], to: Finger[], rest = 0): Promise<() => Promise<unknown>> {
  const client = await page.context().newCDPSession(page);
  // A finger's place in the list is its id. Start and moves must therefore name the fingers in the
  // same order, or the browser would see them change places.
  const tell = (type: 'touchStart' | 'touchMove' | 'touchEnd', fingers: Finger[]) =>
    client.send('Input.dispatchTouchEvent', { type, touchPoints: fingers.map(([x, y], id) => ({ x, y, id })) });
  await tell('touchStart', from);
  // Time that the fingers lie still before they move: 300 is longer than the hold of 200 in
  // app.tsx, while 0 makes a plain pull.
  await page.waitForTimeout(rest);
  // One jump would hardly look like a pull. From 150 to 30, a finger passes 120, 90 and 60 on its
  // way.
  for (const part of [0.25, 0.5, 0.75, 1]) {
    const between = from.map(([x, y], finger): Finger => {
      // A finger without an end of its own stays where it was put down.
      const [endX, endY] = to[finger] ?? [x, y];
      return [x + (endX - x) * part, y + (endY - y) * part];
    });
    await tell('touchMove', between);
  }
  // The protocol wants an empty list of points at the end, so all fingers lift together.
  return () => tell('touchEnd', []);
}

/**
 * closest() begins with the element itself, so its own inert counts as well as that of whatever it
 * lies in.
 */
const isInert = (element: Locator) => element.evaluate((node) => node.closest('[inert]') !== null);

async function boxOf(element: Locator) {
  const box = await element.boundingBox();
  if (!box) throw new Error('Nothing is drawn');
  return { ...box, right: box.x + box.width, bottom: box.y + box.height };
}

test('a popup covers what lies below, keeps its field above the keyboard, and Back closes the highest', async ({ page }) => {
  const write = page.getByRole('button', { name: 'Write' });
  const sheet = page.getByRole('dialog', { name: 'Note' });
  const field = page.getByRole('textbox', { name: 'Text' });
  // Measured before the popup opens. Taps at bare coordinates hit whatever lies there by then,
  // whereas a locator's tap would wait for the button to be free again.
  const { x, y } = await boxOf(write);
  // A hasty finger taps twice: the field keeps the focus.
  for (const _ of [1, 2]) await page.touchscreen.tap(x + 10, y + 10);
  // toBeFocused passes at first sight. The pause gives a late loss of the focus time to show.
  await page.waitForTimeout(100);
  await expect(field).toBeFocused();
  expect(await isInert(write)).toBe(true);

  // The sheet's content is 300 high, so above a keyboard that begins at 200 it can't fit as a
  // whole. The field must still lie between the screen's top and the keyboard.
  for (const top of [500, 200]) {
    await showKeyboard(page, top);
    await expect.poll(async () => (await boxOf(field)).bottom).toBeLessThanOrEqual(top);
    expect((await boxOf(field)).y).toBeGreaterThan(0);
  }
  await showKeyboard(page, 892);

  await page.getByRole('button', { name: 'Save' }).tap();
  const alert = page.getByRole('alertdialog');
  await expect(alert.getByRole('button', { name: 'OK' })).toBeFocused();
  expect(await isInert(sheet)).toBe(true);
  const back = () => page.evaluate(() => pressBack());
  await back();
  await expect(alert).toBeHidden();
  expect(await isInert(sheet)).toBe(false);
  await back();
  await expect(sheet).toBeHidden();
  await expect(write).toBeFocused();
});

test('the second half of a double tap neither closes the alert that the first one opened, nor presses what lay below one', async ({
  page,
}) => {
  const tell = await boxOf(page.getByRole('button', { name: 'Tell' }));
  for (const way of [0, 30]) await page.touchscreen.tap(tell.x + 10 + way, tell.y + 10);
  // By now a closing caused by the second tap would have happened; without the pause the alert
  // could be seen just before it goes.
  await page.waitForTimeout(500);
  await expect(page.getByRole('alertdialog')).toBeVisible();

  const { x, y } = await boxOf(page.getByRole('button', { name: 'OK' }));
  const below = page.getByRole('button', { name: 'Pressed' });
  for (const way of [0, 5]) await page.touchscreen.tap(x + 20 + way, y + 20);
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // "Pressed 0" is true from the start, so a late click needs time to arrive before it is checked.
  await page.waitForTimeout(400);
  await expect(below).toHaveText('Pressed 0');
  // The same spot now reaches the button below. This proves that OK lay over it, and that the 0
  // meant something.
  await page.touchscreen.tap(x + 20, y + 20);
  await expect(below).toHaveText('Pressed 1');
});

test('a finger that rests lifts a piece out of a list, and scrolls the list otherwise', async ({ page }) => {
  const list = page.locator('#list');
  const piece = page.getByText('two');
  const before = await boxOf(piece);
  // Rows are 100 high, so 150 is the middle of "two", which begins at 100. Moved up by 120 it
  // would stand at -20, but the bounds of the list stop it at 0.
  const drop = await touch(page, [[50, 150]], [[50, 30]], 300);
  await expect.poll(async () => (await boxOf(piece)).y).toBe(0);
  expect(await list.evaluate((element) => element.scrollTop)).toBe(0);
  await drop();

  // Without a rest the same kind of pull scrolls. It is 100 long, and 50 is asked for, since a
  // part may be lost before scrolling begins.
  const letGo = await touch(page, [[50, 220]], [[50, 120]]);
  await letGo();
  await expect.poll(() => list.evaluate((element) => element.scrollTop)).toBeGreaterThan(50);
  expect(before.height).toBe(100);
});

test('two fingers zoom a picture, and one moves it as far as its edge', async ({ page }) => {
  const picture = page.getByRole('img', { name: 'Picture' });
  const whole = await boxOf(picture);
  const y = whole.y + 100;
  // The fingers go from 50 apart to 100 apart around the same middle, 205. That doubles the
  // picture, and 1.7 leaves room for what is lost at the start.
  const letGo = await touch(
    page,
    [
      [180, y],
      [230, y],
    ],
    [
      [155, y],
      [255, y],
    ],
  );
  await letGo();
  await expect.poll(async () => (await boxOf(picture)).width).toBeGreaterThan(whole.width * 1.7);
  // Doubled around 205, the left edge would lie near -205. A pull of 300 would bring it to about
  // 95, but it has to come to rest at 0.
  const release = await touch(page, [[100, y]], [[400, y]]);
  await release();
  // What is tapped right after a quick pull is pressed.
  await page.touchscreen.tap(200, 600);
  await expect(page.getByRole('button', { name: 'Pressed 1' })).toBeVisible();
  await expect.poll(async () => Math.round((await boxOf(picture)).x)).toBe(0);
});

test('a screen that is closed takes its last steps at once, and is seen but not touched until it has left', async ({ page }) => {
  // A new hash alone loads nothing, and the app reads it while it renders, so a reload is needed.
  await page.evaluate(() => {
    location.hash = 'pages';
    location.reload();
  });
  await page.getByRole('button', { name: 'First' }).tap();
  const second = page.getByRole('button', { name: 'Second' });
  await expect.poll(async () => (await boxOf(second)).x).toBe(0);
  // Click and watching run in one call inside the page. With a call for each, the first frames
  // would have passed before the test could look.
  const seen = await second.evaluate(async (button: HTMLElement) => {
    button.click();
    const frames: { x: number; title: string; isTouched: boolean }[] = [];
    while (button.isConnected) {
      await new Promise(requestAnimationFrame);
      const { x, width } = button.getBoundingClientRect();
      if (width) frames.push({ x, title: document.title, isTouched: button.contains(document.elementFromPoint(x + 5, 50)) });
    }
    return frames;
  });
  expect(seen.length).toBeGreaterThan(3);
  expect(seen.at(-1)?.x).toBeGreaterThan(200);
  // The title has changed in the very first frame already, though the button is still drawn: the
  // screen's cleanup doesn't wait for the slide.
  for (const { title, isTouched } of seen) expect([title, isTouched]).toEqual(['Second left', false]);
  // A second cleanup would have added its words once more, so this also shows that the screen was
  // left just once.
  await expect(page).toHaveTitle('Second left');
});
