/*
 * Drives the app in a browser through the moments when starting or leaving is hard: no network, a
 * script or an answer that is late, a second tab, the browser's Back. The last test needs no page
 * and runs the start command itself as a child process, to read what it says when it fails. Delays
 * come from a held route or from a rule given to the host, and both have to be in place before the
 * load they are meant to slow.
 */
import { spawn } from 'node:child_process';
import { mkdtempSync, readdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { Page } from '@playwright/test';
import { test as testWithBack } from './backButton';
import { expect, test } from './host';
import { fingerOn, follow, keptForOffline, linkTo, start, untilTouchable } from './steps';

const library = (page: Page) => page.getByText('Nội dung của tôi').first();

test('an app opened once starts again without network', async ({ page, context }) => {
  await page.goto('/');
  await expect(library(page)).toBeVisible();
  // Without a second argument this waits until a worker controls the page. Going offline earlier
  // could leave the reload with nobody to answer it.
  await keptForOffline(page);
  // Past its worker, as a page comes that was on its way while the worker began.
  await (await context.newCDPSession(page)).send('Page.reload', { ignoreCache: true });
  await expect(library(page)).toBeVisible();
  // A reload that ignores the cache goes round the service worker, so the page has to be taken
  // over by it again.
  await keptForOffline(page);
  await context.setOffline(true);
  await page.reload();
  await expect(library(page)).toBeVisible();
});

for (const [locale, chat] of [
  ['vi-VN', 'Hỗ trợ'],
  ['en-US', 'Chat'],
] as const) {
  test.describe(() => {
    test.use({ locale });
    test(`the tab bar stands in its place while the app is still on its way (${locale})`, async ({ page }) => {
      // The empty function is replaced at once, because a promise runs its executor before the
      // constructor returns.
      let letCome = () => {};
      const wait = new Promise<void>((resolve) => {
        letCome = resolve;
      });
      await page.route(/\/assets\/start-.*\.js/, async (route) => {
        await wait;
        await route.continue();
      });
      // The default waits for the load event, which the held script can keep from coming, and
      // letCome is called further down.
      await page.goto('/', { waitUntil: 'commit' });
      const label = page.getByRole('navigation').getByText(chat);
      await expect(label).toBeVisible();
      const place = await label.boundingBox();
      letCome();
      // Found by its digit, since the word beside it changes with the locale.
      await page.getByRole('tab', { name: /3/ }).tap();
      await page.getByRole('button', { name: 'Sunny Road' }).tap();
      await expect(label).toBeVisible();
      expect(await label.boundingBox()).toEqual(place);
    });
  });
}

test('a firewall that swallows the first question leaves the library, and the store follows the answer', async ({
  page,
  host,
}) => {
  await start(page);
  const store = page.getByText('Vừa chơi vừa học');
  const library = page.getByText('Vui lòng kiểm tra kết nối mạng');
  await host.tell('rules', [{ path: '/probe', delay: 6000 }]);
  // The first round leaves the library alone, so the store replaces it once the probe is answered.
  // The second touches it, and from then on it has to stay.
  for (const isTouched of [false, true]) {
    await page.reload();
    await expect(library).toBeVisible({ timeout: 5000 });
    await expect(page.getByRole('status')).toBeHidden();
    if (isTouched) await library.tap();
    else await expect(store).toBeVisible();
  }
  // Right after the tap the check would prove nothing, because the delayed answer could still be
  // on its way.
  await page.waitForTimeout(5000);
  await expect(library).toBeVisible();
});

test('a second tab hands on the link it was opened with, and waits its turn', async ({ page, context }) => {
  await page.goto('/');
  await expect(library(page)).toBeVisible();
  const second = await context.newPage();
  await follow(second, linkTo(101));
  await expect(second.getByText('Pelorin đang mở')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Thêm vào ứng dụng' })).toBeVisible();
  // The second tab gets its turn when the first is gone.
  await page.close();
  await expect(library(second)).toBeVisible();
});

testWithBack(
  'the browser’s Back closes one thing at a time, then asks, and leaves only after that',
  async ({ page, pressBack }) => {
    // Puts a known page below the app in the history, for the last Back to arrive at.
    await page.goto('/?before');
    await start(page);
    const app = page.getByRole('heading', { name: 'Trò chơi Sunny Road' });
    await page
      .getByRole('button', { name: /Trò chơi Sunny Road ./ })
      .first()
      .tap();
    await expect(app).toBeVisible();
    // Nor does a finger go back that wipes sideways, where the browser would take it for that.
    const isRefused = page.evaluate(
      () => new Promise((answer) => addEventListener('touchmove', (move) => setTimeout(() => answer(move.defaultPrevented)))),
    );
    const touch = await fingerOn(page);
    await untilTouchable(app);
    await touch('touchStart', { x: 40, y: 750 });
    for (const x of [80, 120]) await touch('touchMove', { x, y: 750 });
    await touch('touchEnd');
    expect(await isRefused).toBe(true);
    await page.getByRole('button', { name: 'Tất cả nhận xét' }).tap();
    await page
      .getByRole('button', { name: /Khánh Linh/ })
      .first()
      .tap();
    const review = page.getByRole('dialog', { name: 'Chưa có bài của sách cũ' });
    await expect(review).toBeVisible();
    // In the reverse of the order in which they were opened, the innermost first.
    for (const closed of [review, page.getByRole('button', { name: /Khánh Linh/ }).nth(1), app]) {
      await pressBack();
      await expect(closed).toBeHidden();
    }

    const question = page.getByRole('alertdialog', { name: 'Cảnh báo' });
    // Cancelling must leave the app ready to catch the next Back as well, however often that
    // happens.
    for (let press = 0; press < 20; press++) {
      await pressBack();
      await question.getByRole('button', { name: 'Hủy' }).tap();
      await expect(question).toBeHidden();
    }
    await pressBack();
    await question.getByRole('button', { name: 'OK' }).tap();
    await expect(page.getByText('Pelorin đã đóng.')).toBeVisible();
    await pressBack();
    await expect(page).toHaveURL('/?before');
  },
);

/** What the command says when it can't start. */
function startCommand(folder: string, port: string): Promise<{ code: number | null; said: string }> {
  // The folder decides which host/start.mjs is run. PORT stands after the spread, so it wins over
  // one from the environment.
  const run = spawn(process.execPath, ['host/start.mjs'], { cwd: folder, env: { ...process.env, PORT: port } });
  let said = '';
  run.stderr.on('data', (text) => {
    said += text;
  });
  // Settles when the process ends, so a command that does start would run the test into its
  // timeout. The code is null if a signal ended it.
  return new Promise((done) => run.on('exit', (code) => done({ code, said: said.trim() })));
}

test('what keeps the command from starting is told in one sentence', async ({ host }) => {
  // The host of this test already listens on that port.
  const busy = await startCommand('.', new URL(host.app).port);
  expect(busy).toEqual({ code: 1, said: expect.stringMatching(/^Port \d+ is busy: [^\n]+$/) });

  const folder = mkdtempSync(join(tmpdir(), 'pelorin-'));
  // Links to everything but the settings, which get a file of their own: writing through a link
  // would spoil the real one.
  for (const name of readdirSync('.')) if (name !== 'settings.json') symlinkSync(resolve(name), join(folder, name));
  writeFileSync(join(folder, 'settings.json'), '{ "contentOrigin": ');
  const broken = await startCommand(folder, '4990');
  // Removes the links and not what they point to, and does so before the check, so that a failing
  // one leaves no folder behind.
  rmSync(folder, { recursive: true });
  expect(broken).toEqual({ code: 1, said: expect.stringMatching(/^settings\.json can’t be used [^\n]+$/) });
});
