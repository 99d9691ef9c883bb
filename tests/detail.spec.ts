import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { fingerOn, follow, linkTo } from './steps';

/** Opens the page of app 101 as a shared link does. */
async function openGames(page: Page) {
  await follow(page, linkTo(101));
  await expect(page.getByRole('heading', { name: 'Trò chơi Sunny Road' })).toBeVisible();
}

test('what others think of an app, and how it looks inside', async ({ page, host }) => {
  // The last review has reached the server twice.
  await page.route('**/grades/subjects/themes', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.data.Votes.push(json.data.Votes.at(-1));
    await route.fulfill({ response, json });
  });
  await openGames(page);
  await expect(page.getByText('4.3', { exact: true }).first()).toBeVisible();
  const bars = page.getByRole('img', { name: / %$/ });
  await expect(bars).toHaveCount(5);
  expect(await bars.evaluateAll((list) => list.map((bar) => bar.ariaLabel))).toEqual(['40 %', '30 %', '20 %', '0 %', '10 %']);

  await page.getByRole('button', { name: 'Tất cả nhận xét' }).tap();
  const reviews = page.getByRole('button', { name: /\d\d\/\d\d\/\d{4}/ });
  await expect(reviews).toHaveText([/Thu Hà/, /Ngọc Lan/, /Văn Dũng/, /Khánh Linh/, /Khánh Linh/]);
  await page.getByRole('button', { name: 'Ưa thích nhất' }).tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Phê bình nhất' }).tap();
  await expect(reviews).toHaveText([/Khánh Linh/, /Khánh Linh/, /Văn Dũng/, /Thu Hà/, /Ngọc Lan/]);
  await reviews.first().tap();
  await expect(page.getByRole('dialog', { name: 'Chưa có bài của sách cũ' })).toBeVisible();

  // Back closes one thing at a time: the review, the list, the preview, the page.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Xem trước 2' }).tap();
  const preview = page.getByRole('dialog', { name: 'Xem trước' });
  await expect(preview).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(preview).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Trò chơi Sunny Road' })).toBeVisible();
  await expect(page.getByRole('navigation'), 'nobody hears of what the page covers').toBeHidden();
  await host.tell('rules', [{ path: 'getseriesusagehistory', delay: 2000 }]);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Trò chơi Sunny Road' })).toBeHidden();
  await expect(page.getByRole('navigation')).toBeVisible();
  // No series was ever chosen here. A slow answer is waited for, and not taken for a missing network.
  await expect(page.getByText('Vui lòng chờ')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Thử lại' })).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Lớp 3' })).toBeVisible();
});

test('an app is in the library only when the server says so', async ({ page, host }) => {
  // The page can do without suggestions.
  await host.tell('rules', [{ path: '/suggestions', body: { code: 1, data: {} } }]);
  await openGames(page);
  const add = page.getByRole('button', { name: 'Thêm vào ứng dụng' });
  const notice = page.getByRole('alertdialog');
  const press = async (answer: string) => {
    await add.tap();
    await expect(notice).toContainText(answer);
    await notice.getByRole('button', { name: 'OK' }).tap();
    await expect(notice).toBeHidden();
    // A button takes no second press in haste.
    await page.waitForTimeout(700);
  };

  const refusals = [{ body: { code: 0, message: 'Không được' } }, { status: 503 }];
  for (const refusal of refusals) {
    await host.tell('rules', [{ path: '/modules', method: 'PUT', times: 1, ...refusal }]);
    await press('Thêm vào ứng dụng của bạn thất bại!');
    await expect(add).toBeVisible();
  }
  // Who gives up the page that loads again, or another one, goes on with the one that he has.
  const giveUp = async () => {
    await expect(page.getByRole('status')).toBeVisible();
    await page.waitForTimeout(2000);
    await page.keyboard.press('Escape');
    await expect(page.getByRole('status')).toBeHidden();
    await expect(page.getByRole('heading', { name: 'Trò chơi Sunny Road' })).toBeVisible();
  };
  await host.tell('rules', [{ path: '/grades/subjects/themes', delay: 20_000 }]);
  await press('Cám ơn bạn');
  await giveUp();
  await expect(page.getByRole('button', { name: 'Xem ngay' })).toBeVisible();
  await page
    .getByRole('button', { name: /Khu vườn từ vựng/ })
    .last()
    .tap();
  await giveUp();
  await page.getByRole('button', { name: 'Xem ngay' }).tap();
  await expect(page.getByRole('button', { name: /My animals/ })).toBeVisible();
});

test('a film is watched with a finger on its seek bar', async ({ page }) => {
  await openGames(page);
  await page.getByRole('button', { name: 'Xem trước 3' }).tap();
  const preview = page.getByRole('dialog', { name: 'Xem trước' });
  const knob = preview.getByRole('slider');
  const position = async () => Number(await knob.getAttribute('aria-valuenow'));
  await expect(preview.getByText('00:06')).toBeVisible();
  const film = preview.locator('video');
  // Six seconds are soon over on a busy machine.
  await film.evaluate((video: HTMLVideoElement) => {
    video.playbackRate = 0.1;
  });
  await preview.getByRole('button', { name: 'Phát' }).tap();
  await expect.poll(position).toBeGreaterThan(0);

  const touch = await fingerOn(page);
  const pull = (from: { x: number; y: number }, way: number) =>
    Promise.all([
      touch('touchStart', from),
      ...[0.3, 0.6, 1].map((part) => touch('touchMove', { x: from.x + way * part, y: from.y })),
    ]);
  // Nothing waits for an answer meanwhile: a finger that rests before it lets go doesn't swipe.
  const swipe = (from: { x: number; y: number }, way: number) => Promise.all([pull(from, way), touch('touchEnd')]);

  const box = await knob.boundingBox();
  if (!box) throw new Error('The seek bar has no knob.');
  const before = await position();
  await pull({ x: box.x + box.width / 2, y: box.y + box.height / 2 }, 60);
  await expect.poll(position).toBeGreaterThan(before + 20);
  // The film waits while the finger rests.
  await expect(preview.getByRole('button', { name: 'Phát' })).toBeVisible();
  const held = await position();
  await page.waitForTimeout(500);
  expect(await position()).toBe(held);
  await touch('touchEnd');
  await expect(preview.getByRole('button', { name: 'Tạm dừng' })).toBeVisible();

  // Another preview stops the film, which later goes on from where it was.
  await swipe({ x: 120, y: 420 }, 220);
  await expect(preview.getByRole('button', { name: 'Phát' })).toBeVisible();
  expect(await position()).toBeLessThan(100);
  const second = () => film.evaluate(({ currentTime }: HTMLVideoElement) => currentTime);
  const left = await second();
  await swipe({ x: 330, y: 420 }, -220);
  await preview.getByRole('button', { name: 'Phát' }).tap();
  // The seek bar may be gone again before it has moved on.
  await expect.poll(second, { timeout: 5000 }).toBeGreaterThan(left);

  await swipe({ x: 120, y: 420 }, 220);
  await expect(knob).not.toBeInViewport();
  // Who comes to it by keyboard sees it.
  await expect(async () => {
    await page.keyboard.press('Tab');
    await expect(knob).toBeInViewport({ timeout: 500 });
  }).toPass({ timeout: 5000 });
});

test('the newest link wins, whatever is open and whatever still loads', async ({ page, context }) => {
  await openGames(page);
  await page.getByRole('button', { name: 'Tất cả nhận xét' }).tap();
  // A tab beside the app hands its link over.
  const tab = await context.newPage();
  await follow(tab, 'AppStore?Grade=3&Subject=1&Series=32');
  await expect(page.getByRole('heading', { name: 'Bright Steps' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Xếp hạng & nhận xét' })).toHaveCount(0);

  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  const slow = (request: { postData(): string | null }) => /ThemeId\D+102\b/.test(request.postData() ?? '');
  await page.route('**/grades/subjects/themes', async (route) => {
    if (slow(route.request())) await isReleased;
    await route.continue();
  });
  const asked = page.waitForRequest(slow);
  await follow(tab, linkTo(102));
  await asked;
  await follow(tab, linkTo(104));
  await expect(page.getByRole('heading', { name: 'Bài giảng Sunny Road' })).toBeVisible();
  const answered = page.waitForResponse((answer) => slow(answer.request()));
  release();
  await answered;
  await page.waitForTimeout(500);
  await expect(page.getByRole('heading', { name: 'Bài giảng Sunny Road' })).toBeVisible();
});
