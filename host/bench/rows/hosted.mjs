import { median } from '../bench.mjs';
import { pageOf } from './apps.mjs';

/** Milliseconds from the tap that opens an app until its first picture is drawn. */
async function timeOf(page, app, { id, picture }) {
  await page.goto(pageOf(app, id));
  const press = (name) => page.getByRole('button', { name }).first().tap();
  for (const name of ['Thêm vào ứng dụng', 'OK']) await press(name);
  await page.getByRole('status').waitFor({ state: 'hidden' });
  await page.evaluate((wanted) => {
    let tapped = 0;
    const keep = ({ timeStamp }) => {
      tapped = timeStamp;
    };
    addEventListener('click', keep, true);
    const look = (now) => {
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
