/*
 * Measures how long the app takes to show a text, in new browser contexts and in one that has been
 * used before. New ones go through `openNew`, which runs for the app and for a page of React
 * alone, so that `besideReact` can set them side by side. `openAgain` prepares a profile first and
 * then times further pages in it, if wanted with a slower phone and network.
 */
import { median, once } from '../bench.mjs';

/** Milliseconds from the start of the navigation until the text is drawn, by the page's own clock. */
async function timeOf(page, address, text) {
  // Has to be added before `goto`, as it runs ahead of the page's own scripts. It looks once in
  // every frame, so the time is right to about one frame.
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.body?.textContent.includes(wanted)) window.drawnAt = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, text);
  await page.goto(address);
  // `performance.now()` counts from the page's own navigation, so the time needed to ask for the
  // value from outside isn't in it.
  return page.waitForFunction(() => window.drawnAt).then((handle) => handle.jsonValue());
}

/** Kilobytes of script loaded until nothing is busy; the worker of the database counts as well. */
async function scriptOf(page) {
  await page.getByRole('status').waitFor({ state: 'hidden' });
  return page.evaluate(() => {
    // A script whose address goes on after `.js`, as with a query, isn't counted.
    const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
    // The size as sent, before decompression and without headers: 291,840 bytes make 285 KB.
    return scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1024;
  });
}

/** Opens an address in one new browser after the other. */
async function openNew({ browser, phone }, address, text) {
  const runs = [];
  for (let run = 0; run < 9; run++) {
    const context = await browser.newContext(phone);
    const page = await context.newPage();
    runs.push({ time: await timeOf(page, address, text), script: await scriptOf(page) });
    await context.close();
  }
  // The two medians are taken apart and may come from different runs.
  return { time: median(runs.map(({ time }) => time)), script: median(runs.map(({ script }) => script)) };
}

const react = once(async (bench) => openNew(bench, await bench.page('react.html'), 'React'));
const app = once((bench) => openNew(bench, bench.app, 'Kho nội dung'));

const besideReact = async (bench, key) => ({
  value: (await app(bench))[key],
  beside: { name: 'React alone', value: (await react(bench))[key] },
});

export const firstScript = {
  name: 'First opening: script, compressed',
  unit: 'KB',
  limit: { most: 285 },
  measure: (bench) => besideReact(bench, 'script'),
};

export const firstOpening = {
  name: 'First opening: until the first tab label',
  unit: 'ms',
  limit: { times: 1.5 },
  measure: (bench) => besideReact(bench, 'time'),
};

/** Opens the app again where a series was chosen before. */
async function openAgain(bench, prepare = async () => {}) {
  // This context stays open for the preparation and all nine timed pages, so that these find what
  // the first one stored.
  const context = await bench.openProfile();
  const first = await context.newPage();
  await first.goto(bench.app);
  await first.getByRole('tab', { name: 'Lớp 3' }).tap();
  await first.getByRole('button', { name: 'Sunny Road' }).tap();
  await first.getByText('Trò chơi Sunny Road').first().waitFor();
  // Waits for an active service worker, without which the timed openings could still depend on the
  // network. `void` keeps the registration from being sent back as the result.
  await first.evaluate(async () => void (await navigator.serviceWorker.ready));
  await first.close();
  const times = [];
  for (let run = 0; run < 9; run++) {
    const page = await context.newPage();
    // Comes before the navigation in `timeOf`, or the start of the page would run unslowed.
    await prepare(await context.newCDPSession(page));
    times.push(await timeOf(page, bench.app, 'Trò chơi Sunny Road'));
    await page.close();
  }
  await context.close();
  return { value: median(times) };
}

export const nextOpening = {
  name: 'Next opening: until the apps of the store are drawn',
  unit: 'ms',
  limit: { most: 700 },
  measure: (bench) => openAgain(bench),
};

export const slowOpening = {
  name: 'The same on a phone 4 times slower, with a slow 4G network',
  unit: 'ms',
  limit: { most: 2000 },
  measure: (bench) =>
    openAgain(bench, async (session) => {
      // The protocol wants bytes per second: 1440 kilobits make 180,000, and 675 make 84,375.
      const bytes = (kilobits) => (kilobits * 1000) / 8;
      const network = { offline: false, latency: 562.5, downloadThroughput: bytes(1440), uploadThroughput: bytes(675) };
      await session.send('Network.enable');
      await session.send('Network.emulateNetworkConditions', network);
      await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    }),
};
