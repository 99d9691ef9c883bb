/*
 * Times five first visits, each in a fresh browser context behind one shared slow proxy, and makes
 * two rows of them. `measure` keeps both times of a run; `row` picks one by its key and takes the
 * median.
 */
import { median, once } from '../bench.mjs';
import { startSlowLine } from '../slowLine.mjs';

/** What a new pupil does first, on one new device after the other: milliseconds that he waits. */
const measure = once(async ({ browser, app, phone }) => {
  // Chromium goes round a proxy for loopback addresses unless `<-loopback>` is given, so an app on
  // localhost would skip the slow line.
  const proxy = { server: await startSlowLine(), bypass: '<-loopback>' };
  const runs = [];
  for (let run = 0; run < 5; run++) {
    const context = await browser.newContext({ ...phone, proxy });
    const page = await context.newPage();
    await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const button = (name) => page.getByRole('button', { name }).first();
    const timeOf = async (act) => {
      const start = performance.now();
      await act();
      return performance.now() - start;
    };
    // `goto` returns at the commit already: the time ends when the button shows, whatever still
    // loads.
    const choice = await timeOf(async () => {
      await page.goto(app, { waitUntil: 'commit' });
      await button('First Steps').waitFor();
    });
    // Stands between the two times and counts in neither.
    await page.getByRole('tab', { name: 'Lớp 3' }).tap();
    await button('Sunny Road').waitFor();
    const themes = await timeOf(async () => {
      // The banner has the app's name alone.
      const presses = ['Sunny Road', /Trò chơi Sunny Road ./, 'Thêm vào ứng dụng', 'OK', 'Xem ngay'];
      for (const name of presses) await button(name).tap();
      await button('My animals').waitFor();
    });
    runs.push({ choice, themes });
    await context.close();
  }
  return runs;
});

const row = (name, key, most) => ({
  name,
  unit: 'ms',
  limit: { most },
  measure: async (bench) => ({ value: median((await measure(bench)).map((run) => run[key])) }),
});

export const firstChoice = row('New device, 4 times slower, slow 4G: until a series is chosen', 'choice', 6500);
export const firstThemes = row('New device: from there to the themes of a lesson app', 'themes', 11_000);
