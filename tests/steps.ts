import { expect, type Locator, type Page } from '@playwright/test';
import type { Host } from './host';

/** Follows a link of the app's own scheme. */
export const follow = (page: Page, link: string) => page.goto(`/?link=${encodeURIComponent(`verizizaziriv://${link}`)}`);

/** Leads to the page of an app. */
export const linkTo = (app: number) => `AppDetail?IdGrade=3&IdSubject=1&IdSeries=31&IdTheme=${app}`;

/** A new device asks first what to show. */
export async function chooseSeries(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Lớp 3' }).tap();
  await page.getByRole('button', { name: 'Sunny Road' }).tap();
}

/** Starts the app on a new device, and waits for the store. */
export async function start(page: Page): Promise<void> {
  await page.goto('/');
  await chooseSeries(page);
  await expect(page.getByText('Vừa chơi vừa học')).toBeVisible();
}

/** The worker has kept all of the app's files, and of a hosted app that was opened. */
export const keptForOffline = (page: Page, hosted?: string) =>
  expect
    .poll(() =>
      page.evaluate(async (app) => {
        const isKept = !app || (await caches.match(`/hosted/${app}`));
        return Boolean(navigator.serviceWorker.controller && isKept);
      }, hosted),
    )
    .toBe(true);

/** Opens an app from its own page, which puts it into the library first. */
export async function openApp(page: Page, app: number): Promise<void> {
  await follow(page, linkTo(app));
  const open = page.getByRole('button', { name: 'Xem ngay' });
  const add = page.getByRole('button', { name: 'Thêm vào ứng dụng' });
  await expect(open.or(add)).toBeVisible();
  if (await add.isVisible()) {
    await add.tap();
    await page.getByRole('alertdialog').getByRole('button').tap();
  }
  await open.tap();
}

/**
 * Taps inside a page that the app shows, as soon as it lies still with nothing above it. It runs in a process of its own:
 * there Playwright's own tap knows nothing of the stage around it, which is drawn smaller or larger, or lies on its side.
 */
export async function tapInGame(target: Locator): Promise<void> {
  await expect(target).toBeVisible();
  await target.scrollIntoViewIfNeeded();
  const frame = await (await (await target.elementHandle())?.ownerFrame())?.frameElement();
  if (!frame) throw new Error('The target is in no frame.');
  let point = { x: 0, y: 0 };
  await expect(async () => {
    const before = point;
    const inside = await target.evaluate((element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      return { x: x + width / 2, y: y + height / 2 };
    });
    const around = await frame.evaluate((node, { x, y }) => {
      const element = node as HTMLElement;
      const box = element.getBoundingClientRect();
      const isTurned = box.width > box.height !== element.offsetWidth > element.offsetHeight;
      const scale = (isTurned ? box.height : box.width) / element.offsetWidth;
      const at = isTurned ? { x: box.right - y * scale, y: box.y + x * scale } : { x: box.x + x * scale, y: box.y + y * scale };
      return { ...at, isOnTop: document.elementFromPoint(at.x, at.y) === element };
    }, inside);
    point = { x: around.x, y: around.y };
    expect(around.isOnTop).toBe(true);
    expect(Math.hypot(point.x - before.x, point.y - before.y)).toBeLessThan(2);
  }).toPass({ timeout: 15_000, intervals: [50] });
  await target.page().touchscreen.tap(point.x, point.y);
}

/** From its second use on an app asks to be rated, if the server answers in time: the walk goes on as if it hadn't. */
export const declineRatings = (page: Page) =>
  page.addLocatorHandler(page.getByRole('button', { name: 'Hủy', exact: true }), (cancel) => cancel.tap());

/** Answers the two questions of a game. */
export async function play(page: Page, first: string, second: string): Promise<void> {
  const game = page.frameLocator('iframe[src*="remote"]');
  for (const answer of [first, second]) await tapInGame(game.getByRole('button', { name: answer, exact: true }));
}

export const codeField = (page: Page) => page.getByRole('textbox', { name: 'Mã xác minh' });

/** From the home screen to the step that waits for the code. */
export async function askForCode(page: Page, phone: string): Promise<void> {
  await page.getByRole('navigation').getByRole('button', { name: 'Tôi', exact: true }).tap();
  await page.getByRole('button', { name: 'Đăng nhập', exact: true }).tap();
  await page.getByRole('textbox', { name: 'Nhập số điện thoại tại đây!' }).fill(phone);
  await page.getByRole('button', { name: 'Tiếp tục', exact: true }).tap();
  await expect(codeField(page)).toBeFocused();
}

/** From the home screen. */
export async function signIn(page: Page, host: Host, phone: string, name: string): Promise<void> {
  await askForCode(page, phone);
  const { code } = await host.tell<{ code: string }>(`codes?phone=${phone}`);
  await codeField(page).fill(code);
  await expect(page.getByRole('heading', { name })).toBeVisible();
}

/** Starts the app on a new device and signs in. */
export async function startAs(page: Page, host: Host, phone: string, name: string): Promise<void> {
  await start(page);
  await signIn(page, host, phone, name);
}

/** Presses a button of the tool bar, which takes one press a second. */
export async function press(on: Page | Locator, name: string): Promise<void> {
  const page = 'page' in on ? on.page() : on;
  await page.waitForTimeout(1000);
  await on.getByRole('button', { name, exact: true }).tap();
  await page.waitForTimeout(150);
}

/** A message tapped among the system's notifications, as the service worker tells the open app of it. */
export const tapNotice = (page: Page, tapped: object) =>
  page.evaluate((message) => {
    navigator.serviceWorker.dispatchEvent(new MessageEvent('message', { data: { kind: 'opened', message } }));
  }, tapped);

/** Before the first page: keeps how fast each sound was that has been played to its end. */
export const listen = (page: Page) =>
  page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    const heard: number[] = [];
    HTMLMediaElement.prototype.play = function () {
      this.addEventListener('ended', () => heard.push(this.playbackRate), { once: true });
      return play.call(this);
    };
    Object.assign(window, { heard });
  });

export const heard = (page: Page) => page.evaluate<number[]>('heard');

/** What a finger does on the screen, step by step. */
export async function fingerOn(page: Page) {
  const screen = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints });
}

/** Pulls a list down from its top, as a finger does. */
export async function pullDown(page: Page): Promise<void> {
  const touch = await fingerOn(page);
  await touch('touchStart', { x: 200, y: 250 });
  for (let y = 270; y <= 610; y += 20) await touch('touchMove', { x: 200, y });
  await touch('touchEnd');
}

/** What comes up takes no touch for a moment; a finger that is moved by hand has to wait for that as a pupil does. */
export const untilTouchable = (element: Locator) =>
  expect
    .poll(() =>
      element.evaluate((node) => {
        const { x, y, width, height } = node.getBoundingClientRect();
        const touched = document.elementFromPoint(x + width / 2, y + height / 2);
        // What lets touches through leaves them to what it lies in.
        return node.contains(touched) || Boolean(touched?.contains(node));
      }),
    )
    .toBe(true);

/** As a hasty finger does. */
export async function tapTwice(target: Locator): Promise<void> {
  await (await target.elementHandle())?.waitForElementState('stable');
  await untilTouchable(target);
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  for (const _ of [1, 2]) await target.page().touchscreen.tap(x + width / 2, y + height / 2);
  await target.page().waitForTimeout(500);
}

/** With one finger. Where the list around could scroll it rests until the piece has come along. */
export async function drag(page: Page, piece: Locator, target: Locator, isHeld = false) {
  const touch = await fingerOn(page);
  const middle = async (element: Locator) => {
    const { x = 0, y = 0, width = 0, height = 0 } = (await element.boundingBox()) ?? {};
    return { x: x + width / 2, y: y + height / 2 };
  };
  const lifted = page.locator('[data-lifted]');
  // The last piece may still be gliding into its place, and this one out of its way.
  await expect(lifted).toHaveCount(0);
  await piece.evaluate((element) => Promise.allSettled(element.getAnimations({ subtree: true }).map(({ finished }) => finished)));
  await untilTouchable(piece);
  const [from, to] = [await middle(piece), await middle(target)];
  await touch('touchStart', from);
  if (isHeld) await expect(lifted).toHaveCount(1);
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', { x: from.x + ((to.x - from.x) * step) / 10, y: from.y + ((to.y - from.y) * step) / 10 });
  }
  await touch('touchEnd');
}

/** By keyboard: takes a piece up, and drops it on one of the targets, the first of which is 0. */
export async function carry(piece: Locator, target: number) {
  const { keyboard } = piece.page();
  await piece.press('Enter');
  for (let at = 0; at <= target; at++) await keyboard.press('Tab');
  await keyboard.press('Enter');
}

/** An on-screen keyboard that reaches up to this height; at the page's own height it is gone. */
export const showKeyboard = (page: Page, top: number) =>
  page.evaluate((height) => {
    Object.defineProperty(visualViewport, 'height', { value: height, configurable: true });
    visualViewport?.dispatchEvent(new Event('resize'));
  }, top);

/** Spoils the name and one page of a database, and the start of its log. The page must be one without the app. */
export const damageDatabase = (page: Page, database: string, number = 1) => {
  const spoiled = { database, start: 8192 * number - 4096 };
  return page.evaluate(async ({ database, start }) => {
    const folder = await (await navigator.storage.getDirectory()).getDirectoryHandle(`.${database}`);
    for await (const handle of (await folder.getDirectoryHandle('.opaque')).values() as AsyncIterable<FileSystemFileHandle>) {
      const [name] = (await (await handle.getFile()).slice(0, 512).text()).split('\0');
      if (!name?.startsWith(`/${database}`)) continue;
      const file = await handle.createWritable({ keepExistingData: true });
      // The log may hold a sound copy of the start.
      const isLog = name.endsWith('-wal');
      if (!isLog) await file.write({ type: 'write', position: 0, data: new Uint8Array(100) });
      await file.write({ type: 'write', position: isLog ? 4096 : start, data: new Uint8Array(isLog ? 100 : 8192) });
      await file.close();
    }
  }, spoiled);
};
