import { median } from '../bench.mjs';
import { pageOf } from './apps.mjs';

/** Milliseconds on the machine's clock at which the page began and at which it was first painted. */
const readPaint = (frame) =>
  frame.evaluate(async () => {
    const paint = () => performance.getEntriesByName('first-paint')[0];
    while (!paint()) await new Promise(requestAnimationFrame);
    return { begin: performance.timeOrigin, painted: performance.timeOrigin + paint().startTime };
  });

/**
 * Opens a game of an app again and again: by a tap in the app, and with its page opened alone in the same browser. `way` names
 * the button that leads to the game, `sign` is a text of its page.
 */
async function openGames({ browser, app, phone }, { id, way, game: name, sign }) {
  const context = await browser.newContext({ ...phone, viewport: { width: 892, height: 412 } });
  const page = await context.newPage();
  const press = (name) => page.getByRole('button', { name }).first().tap();
  await page.goto(pageOf(app, id));
  for (const name of ['Thêm vào ứng dụng', 'OK', 'Xem ngay', way]) await press(name);
  await page.evaluate(() => {
    const keep = ({ timeStamp }) => {
      window.tappedAt = performance.timeOrigin + timeStamp;
    };
    addEventListener('click', keep, true);
  });

  const runs = [];
  for (let run = 0; run < 9; run++) {
    await press(name);
    const game = await (await page.waitForSelector('iframe[src*="remote"]')).contentFrame();
    await game.waitForSelector(`text=${sign}`);
    const { painted } = await readPaint(game);
    const tapped = await page.evaluate(() => window.tappedAt);
    await page.keyboard.press('Escape');

    // The app serves the page under /remote/<scheme>/<host>/<path>.
    const [, , scheme, host, ...path] = new URL(game.url()).pathname.split('/');
    const other = await context.newPage();
    await other.goto(`${scheme}://${host}/${path.join('/')}`);
    const alone = await readPaint(other);
    await other.close();
    await page.bringToFront();
    // A tile takes no hasty second press.
    await page.waitForTimeout(1000);
    runs.push({ inApp: painted - tapped, alone: alone.painted - alone.begin });
  }
  await context.close();
  return runs;
}

const rowOf = (name, opened) => ({
  name,
  unit: 'ms',
  limit: { more: 200 },
  measure: async (bench) => {
    const runs = await openGames(bench, opened);
    return {
      value: median(runs.map(({ inApp }) => inApp)),
      beside: { name: 'opened alone', value: median(runs.map(({ alone }) => alone)) },
    };
  },
});

export const activity = rowOf('Activity: from the tap until its page is painted', {
  id: 101,
  way: /My animals/,
  game: /Find the pet/,
  sign: 'Where is the cat?',
});

export const pictureGame = rowOf('Game of Glimra: from the tap until its page is painted', {
  id: 791,
  way: 'Games',
  game: 'Find the animal',
  sign: 'Find the animal',
});
