/*
 * Checks what surrounds the lessons: the message about the network, the log, the intro, notices
 * and links. Trouble is staged from outside: `setOffline` cuts the network, the host's rules slow
 * down or refuse an answer, and `page.route` holds back a single file. What the app has sent is
 * read from the recorded requests or awaited as it leaves the page.
 */
import { expect, test } from './host';
import { chooseSeries, follow, start, tapNotice } from './steps';

test('a break of the network is told while it lasts; what happened in it reaches the log server, once', async ({
  page,
  context,
  host,
}) => {
  type Sent = { path: string; body: { data: { Mesage: string; IdDevice: string }[] } };
  // One request can carry several messages. They are flattened into one list, so a message sent
  // twice shows up as a second entry.
  const logged = async () =>
    (await host.tell<Sent[]>('requests'))
      .filter(({ path }) => path.endsWith('api/logexception/create-many-async'))
      .flatMap(({ body }) => body.data.map(({ Mesage }) => Mesage));

  await start(page);
  const warning = page.getByRole('alertdialog').getByText('Bạn đang ngoại tuyến');
  // Three breaks of 300 ms each, too short to be worth a message of their own.
  for (let bridge = 0; bridge < 3; bridge++) {
    await context.setOffline(true);
    await page.waitForTimeout(300);
    await context.setOffline(false);
    await page.waitForTimeout(300);
  }
  await context.setOffline(true);
  // Waits for the app's own try to send the log, which has to fail; from then on the entry can
  // only arrive if the app keeps it.
  const refused = page.waitForEvent('requestfailed', (request) => request.url().includes('logexception'));
  // The timer takes the rejection out of `evaluate`: it becomes an unhandled error of the page,
  // where it would otherwise fail the test itself.
  await page.evaluate(() => void setTimeout(() => Promise.reject(new Error('A wheel came off'))));
  await refused;

  await expect(warning).toBeVisible();
  await context.setOffline(false);
  await expect(warning, 'nor does another one come for each short break').toBeHidden();

  // What is pressed in a break says the same: that isn't repeated, and goes with the break, too.
  await page.getByRole('button', { name: 'Tìm kiếm' }).tap();
  const field = page.getByRole('searchbox', { name: 'Tìm kiếm' });
  await field.fill('boat');
  await context.setOffline(true);
  await field.press('Enter');
  await expect(warning).toBeVisible();
  // Leaves time for a repeated message; if a second dialog came, the tap below would find two
  // buttons and fail.
  await page.waitForTimeout(2500);
  // Closed by hand it can come again, and that one goes as well.
  await page.getByRole('alertdialog').getByRole('button').tap();
  await field.press('Enter');
  await expect(warning).toBeVisible();
  await context.setOffline(false);
  await expect(warning).toBeHidden();

  // The first start delivers the waiting entry, and the second shows that it isn't delivered
  // again.
  for (let start = 0; start < 2; start++) {
    // The store sends what waits, of both kinds, once it is loaded.
    await Promise.all([page.waitForRequest(/LogUserActivity/), page.reload()]);
    await expect.poll(logged).toEqual(['A wheel came off']);
  }
});

const videoLessons = 'VIDEOLESSON?IdGrade=3&IdSubject=1&IdSeries=31&IdThemeApp=103&idThemeServer=0&IdVideoLesson=0';

test('the intro keeps nobody waiting, and Back leaves it', async ({ page, host }) => {
  const open = () => follow(page, videoLessons);
  const intro = page.locator('video[src*="videoIntro"]');
  const app = page.getByRole('button', { name: 'The sky' });

  // The video is held for a minute, so Back has to work before it has even begun to play.
  await host.tell('rules', [{ path: 'videoIntro', delay: 60_000 }]);
  await open();
  await expect(intro).toBeAttached();
  await page.keyboard.press('Escape');
  // The home screen asks a new device first what to show.
  await chooseSeries(page);

  // Now the video is missing altogether, and the app has to open without it.
  await host.tell('rules', [{ path: 'videoIntro', status: 404 }]);
  await open();
  await expect(page.getByRole('img', { name: 'Pelorin' })).toBeVisible();
  await expect(app).toBeVisible();
});

test('a notice of a class during the intro leaves the app open, and is answered at home', async ({ page }) => {
  await follow(page, videoLessons);
  const intro = page.locator('video[src*="videoIntro"]');
  await expect(intro).toBeAttached();
  await tapNotice(page, { title: 'Pelorin', body: '', data: { Id: '9005', TypeReference: '12', IdReference: '5001' } });
  await expect(intro).not.toBeAttached();
  await expect(page.getByRole('button', { name: 'The sky' })).toBeVisible();
  // Nobody is signed in: at home the class names the number that it expects.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog', { name: 'Thông báo' })).toBeVisible();
});

test('a lesson that a link has opened is not turned by a home screen that starts late', async ({ page }) => {
  // A gate: the executor runs at once and puts `resolve` into `letStart`, so the empty function is
  // replaced before anybody calls it.
  let letStart = () => {};
  const isHeld = new Promise<void>((resolve) => {
    letStart = resolve;
  });
  // Set up before the link is followed, so that the request for the database can't slip through.
  // The home screen can't start until the gate opens.
  await page.route('**/database.db', async (route) => {
    await isHeld;
    await route.continue();
  });
  await follow(page, videoLessons);
  const intro = page.locator('video[src*="videoIntro"]');
  await expect(intro).toBeAttached();
  await expect(intro).not.toBeAttached();
  // The store logs its first visit once the home screen has started.
  const isStarted = page.waitForRequest(/LogUserActivity/);
  letStart();
  await isStarted;
  await expect(page.getByRole('button', { name: 'The sky' })).toBeVisible();
  const lesson = await page.getByRole('main').boundingBox();
  // Wider than high means that the lesson still lies in landscape. Without a box the width is
  // undefined, and the check fails.
  expect(lesson?.width).toBeGreaterThan(lesson?.height ?? 0);
});
