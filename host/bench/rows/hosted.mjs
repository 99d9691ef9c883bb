/*
 * Times how a hosted app opens and how its screens change. The first row taps an app open in fresh
 * browser contexts and sets the median beside that of a lesson app. The second slows the processor
 * and collects frame times while screens move. In both, the watcher is placed in the page before
 * the tap, because it has to see the beginning.
 */
import { median } from '../bench.mjs';
import { openOnPhone, pageOf } from './apps.mjs';

/** Milliseconds from the tap that opens an app until its first picture is drawn. */
async function timeOf(page, app, { id, picture }) {
  await page.goto(pageOf(app, id));
  const press = (name) => page.getByRole('button', { name }).first().tap();
  for (const name of ['Thêm vào ứng dụng', 'OK']) await press(name);
  // Work left over from adding the app would otherwise count towards its opening.
  await page.getByRole('status').waitFor({ state: 'hidden' });
  // Returns as soon as the listener and the first frame request are set, so the tap can follow.
  await page.evaluate((wanted) => {
    let tapped = 0;
    const keep = ({ timeStamp }) => {
      tapped = timeStamp;
    };
    addEventListener('click', keep, true);
    const look = (now) => {
      // A frame's time and an event's `timeStamp` run on the same page clock, so their difference
      // is the wait in milliseconds. The picture counts only after a tap.
      if (tapped && document.querySelector(wanted)) window.openedAfter = now - tapped;
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  }, picture);
  await press('Xem ngay');
  return page.waitForFunction(() => window.openedAfter).then((handle) => handle.jsonValue());
}

/** Opens an app for the first time, on one new device after the other. */
async function openFirst({ browser, app, phone }, opened) {
  const times = [];
  for (let run = 0; run < 9; run++) {
    // A new context has no storage or cache from the run before, which keeps every opening a first
    // one.
    const context = await browser.newContext(phone);
    times.push(await timeOf(await context.newPage(), app, opened));
    await context.close();
  }
  return median(times);
}

export const hostedApp = {
  name: 'First opening of Vok: from the tap until its sky stands',
  unit: 'ms',
  limit: { times: 1.5 },
  measure: async (bench) => ({
    value: await openFirst(bench, { id: 518, picture: '[class*=_sky_]' }),
    beside: { name: 'intro of a lesson app', value: await openFirst(bench, { id: 101, picture: 'video' }) },
  }),
};

/** How long the frames take in which one screen is seen to take the place of another. */
const watchMovement = (page) =>
  page.evaluate(async () => {
    const frame = () => new Promise(requestAnimationFrame);
    // Counts only a running animation on the direct parent of a `data-screen` element; those of
    // buttons or pictures inside a screen don't prolong the measurement.
    const isMoving = () =>
      document
        .getAnimations()
        .some(({ effect, playState }) => playState === 'running' && effect.target.matches(':has(> [data-screen])'));
    while (!isMoving()) await frame();
    const times = [];
    // Ends with the first frame after which nothing moves, so the times cover the movement and not
    // the rest around it.
    for (let last = await frame(); isMoving(); ) {
      const now = await frame();
      times.push(now - last);
      last = now;
    }
    return times;
  });

export const movingScreens = {
  name: 'Screens of Vok come and go, 95 of 100 frames, 4 times slower',
  unit: 'ms',
  limit: { most: 17 },
  measure: async (bench) => {
    const { page } = await openOnPhone(bench, 518);
    const topic = page.getByRole('button', { name: 'At the market' }).first();
    await topic.waitFor();
    const phone = await page.context().newCDPSession(page);
    const times = [];
    for (let run = 0; run < 5; run++) {
      for (const move of [() => topic.tap(), () => page.keyboard.press('Escape')]) {
        // Lets the screen before come to rest, so that its movement isn't taken for the next one.
        await page.waitForTimeout(2000);
        await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
        // Not awaited yet: it waits for a movement that only `move` sets off, so awaiting it here
        // would never end.
        const watched = watchMovement(page);
        await move();
        times.push(...(await watched));
        await phone.send('Emulation.setCPUThrottlingRate', { rate: 1 });
      }
    }
    await page.context().close();
    // Frames of all ten movements, five in and five out, are ranked together; of 200 frames it
    // takes the 190th shortest.
    return { value: times.sort((a, b) => a - b)[Math.ceil(times.length * 0.95) - 1] };
  },
};
