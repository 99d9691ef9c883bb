/*
 * Drives lesson apps in a browser and checks what a pupil gets to see of his progress, and what
 * the content and history servers are asked and told. Pages are found by their visible Vietnamese
 * labels, while `host` stands for the servers: its rules make a path fail or answer late, and its
 * list of requests shows what arrived. State builds up within a test, since later steps look for
 * stars, openings or stored content that earlier ones left behind. The order of steps therefore
 * matters, above all where a failure is set up before the app is opened.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { chooseSeries, damageDatabase, declineRatings, follow, openApp, play } from './steps';

/**
 * A name given as a string matches any part of the label, so 'My animals' still finds the button
 * once it reads 'My animals 33.3%', and adding the percentage to the name checks the progress too.
 */
const theme = (page: Page, name: string) => page.getByRole('button', { name });
const back = (page: Page) => page.keyboard.press('Escape');

test('the stars of a game show everywhere, and are still there after a restart', async ({ page }) => {
  await openApp(page, 101);
  await theme(page, 'My animals').tap();
  await page.getByRole('button', { name: 'Find the pet' }).tap();
  await play(page, 'cat', 'a dog');
  const result = page.getByRole('dialog', { name: 'Kết quả của bạn' });
  await expect(result).toBeVisible();
  await result.getByRole('button', { name: 'Đóng' }).tap();
  await expect(page.getByRole('status')).toBeHidden();
  await back(page);

  // Has to start among the games of lesson 1A, and ends in the table of stars. The same 3 stars
  // weigh less the wider the view: 3 of 6 make 50% of the lesson, then 33.3% of the theme and
  // 14.3% in the statistics.
  const seen = async () => {
    await expect(page.getByRole('button', { name: 'Find the pet 3 / 3 sao' })).toBeVisible();
    await expect(page.getByRole('button', { name: '1A 50%' })).toBeVisible();
    await back(page);
    await expect(theme(page, 'My animals 33.3%')).toBeVisible();
    await page.getByRole('button', { name: 'Thống kê' }).tap();
    await expect(page.getByText('14.3%')).toBeVisible();
    // Several buttons can bear this name by now, and a tap on more than one match would throw, so
    // the last in document order is taken.
    await theme(page, 'My animals').last().tap();
    await page.getByRole('button', { name: '3/6 sao' }).tap();
    await expect(page.getByRole('row', { name: 'Find the pet 3 / 3' })).toBeVisible();
  };
  await seen();
  // Back closes the stars, then the lessons, then the app.
  await back(page);
  await expect(page.getByRole('table')).toBeHidden();
  await back(page);
  await expect(theme(page, 'My school day')).toBeVisible();

  // The lessons come anew from a slow server while the pupil is among them: the one that was chosen stays.
  await declineRatings(page);
  await page.route('**/api/getdata/*', async (route) => {
    const answer = await route.fetch();
    const content = await answer.json();
    // The new names tell the fresh list from the stored one: '1B' becomes 'Bài 1B'.
    for (const lesson of content.Lessons) lesson.Name = `Bài ${lesson.Name}`;
    await page.waitForTimeout(4000);
    await route.fulfill({ response: answer, json: content });
  });
  await openApp(page, 101);
  await theme(page, 'My animals').tap();
  // The anchored pattern fits the stored name alone, so this tap has to come before the delayed
  // answer replaces the list.
  await page.getByRole('button', { name: /^1B/ }).tap();
  await expect(page.getByRole('button', { name: 'Bài 1B' })).toHaveAttribute('aria-pressed', 'true');
  // `seen` expects lesson 1A. Its '1A 50%' also matches 'Bài 1A 50%', as names match in part.
  await page.getByRole('button', { name: 'Bài 1A' }).tap();
  await seen();

  await page.goto('/');
  await chooseSeries(page);
  await page.getByRole('navigation').getByRole('button', { name: 'Nội dung của tôi' }).tap();
  await page.getByRole('button', { name: 'Sunny Road' }).tap();
  await expect(page.getByRole('button', { name: /14\.3%/ })).toBeVisible();
});

test('a content app counts the lessons that were opened, and the server hears of them even if the database breaks', async ({
  page,
  host,
}) => {
  // Reports of opened lessons fail from here until the reset, so the openings have to be kept on
  // the device to be sent later.
  await host.tell('rules', [{ path: '/history', status: 500 }]);
  await openApp(page, 102);
  await theme(page, 'In the garden 0%').tap();
  // 'Seeds' is opened twice but counts once: two different lessons give 66.7%.
  for (const lesson of ['Seeds', 'Harvest day', 'Seeds']) {
    await page.getByRole('button', { name: lesson }).tap();
    await expect(page.frameLocator('iframe[src*="remote"]').getByText(lesson).first()).toBeVisible();
    await back(page);
    // The old frame must be gone before the next lesson opens, because a frame locator that
    // matches two frames throws.
    await expect(page.locator('iframe[src*="remote"]')).toHaveCount(0);
  }
  await back(page);
  await expect(theme(page, 'In the garden 66.7%')).toBeVisible();

  // A start takes the log into the database.
  await page.goto('/');
  await chooseSeries(page);
  // Leaves the app but stays on its origin, where the page can still reach the stored database.
  await page.goto('/settings.json');
  await damageDatabase(page, 'database.db');
  await host.tell('reset');

  // The first start finds no room for a new one.
  const origin = host.app;
  const browser = await page.context().newCDPSession(page);
  const { usage } = await browser.send('Storage.getUsageAndQuota', { origin });
  // Leaves 50,000 bytes beyond what is in use: with 2,000,000 taken, the quota becomes 2,050,000.
  await browser.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: usage + 50_000 });
  await page.goto('/');
  const notice = page.getByRole('alertdialog');
  await expect(notice).toContainText('Thiết bị đã hết dung lượng');
  // Without a size, the call lifts the override and gives the origin its normal quota back.
  await browser.send('Storage.overrideQuotaForOrigin', { origin });
  await page.goto('/');
  await expect(notice).toContainText('Một phần dữ liệu trên thiết bị đã bị hỏng');
  await notice.getByRole('button').tap();
  await chooseSeries(page);
  await page.getByRole('navigation').getByRole('button', { name: 'Nội dung của tôi' }).tap();
  const sent = async () =>
    (await host.tell<{ path: string; body: object }[]>('requests')).filter(({ path }) => path.endsWith('/history'));
  // The array has to match in length as well, so one request with two entries is expected,
  // although three openings took place. Other fields in the body are ignored.
  await expect.poll(sent).toMatchObject([{ body: { Data: [{ LessonServerId: '10211' }, { LessonServerId: '10213' }] } }]);
});

test('a link opens a video lesson, and what was watched of it counts', async ({ page }) => {
  const place = 'IdGrade=3&IdSubject=1&IdSeries=31&IdThemeApp=103&idThemeServer=1031&IdVideoLesson=103120';
  await follow(page, `VIDEOLESSON?${place}`);
  const film = page.locator('main iframe').contentFrame().locator('video');
  await expect(film).toBeVisible();
  // `ended` turns true when playback reaches the end, so the 100% below is looked for after the
  // whole film has run.
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.ended)).toBe(true);
  await back(page);
  await expect(film).toBeHidden();
  await expect(page.getByRole('button', { name: /Ice, water, steam .* 100%/ })).toBeVisible();
  await expect(page.getByText('73.3%')).toBeVisible();
});

test('a broken answer of the content server leaves what is stored, and is told when nothing is', async ({ page, host }) => {
  const breakServer = () => host.tell('rules', [{ path: 'api/getdata', status: 500, body: 'broken' }]);
  await breakServer();
  await openApp(page, 101);
  await expect(page.getByText('Không lấy được dữ liệu.')).toBeVisible();
  await host.tell('rules', []);
  await page.getByRole('button', { name: 'Thử lại' }).tap();
  await expect(theme(page, 'My animals')).toBeVisible();
  // Nobody is asked to rate what he sees for the first time.
  await page.getByRole('button', { name: 'Thống kê' }).tap();
  await expect(page.getByText('Tiến độ học tập')).toBeVisible();

  await declineRatings(page);
  await breakServer();
  await openApp(page, 101);
  // The theme comes from what the first half stored, as the server is failing again. The failure
  // itself shows as a notice about the connection.
  await theme(page, 'My animals').tap();
  await expect(page.getByRole('alertdialog')).toContainText('Vui lòng kiểm tra kết nối mạng');
});

test('what a lesson app begins with is asked for while its intro plays, and only once', async ({ page, host }) => {
  // Preflight requests are dropped, and theme logs count when posted. Paths shrink to their last
  // two parts, so one that ends in /getdata/101 becomes 'getdata/101', and sorting makes the order
  // of arrival irrelevant.
  const asked = async () =>
    (await host.tell<{ method: string; path: string }[]>('requests'))
      .filter(({ method, path }) => method !== 'OPTIONS' && /getdata|books.history|POST.*theme-logs/.test(`${method} ${path}`))
      .map(({ path }) => path.split('/').slice(-2).join('/'))
      .sort();
  const all = ['books/history', 'devices/theme-logs', 'getdata/101'];
  const intro = page.locator('video[src*="videoIntro"]');
  await host.tell('rules', [{ path: 'videoIntro', delay: 60_000 }]);
  await openApp(page, 101);
  // Seeing the intro both before and after the requests have arrived proves that they didn't wait
  // for its end.
  await expect(intro).toBeAttached();
  await expect.poll(asked).toEqual(all);
  await expect(intro).toBeAttached();
  await expect(theme(page, 'My animals')).toBeVisible();
  // Read once, without polling: a request repeated by the time the themes show would make the list
  // longer than three.
  expect(await asked()).toEqual(all);
});
