/*
 * Measures how smoothly a book page turns with many sounds on it and with none. `turnPages`
 * changes the book's data on its way to the page, opens the book, and then drags a leaf forward
 * and back ten times. During each drag a recorder in the page notes the longest gap between two
 * frames; the median of these ten gaps is the result.
 */
import { median } from '../bench.mjs';
import { pageOf } from './apps.mjs';

/** As many sounds on one page as no real book has. */
function fillPage(content, count) {
  // The second page of the list gets the sounds, in place of whatever the book had in
  // `AudioBooks`.
  const IdPage = content.Pages[1].Id;
  // Six sounds make a row. Index 29 is the last of 30: 29 % 6 = 5 gives a left of 83, and row 4
  // gives a top of 76.
  const sound = (_, index) => ({
    Id: 900000 + index,
    IdPage,
    Name: `Sound ${index}`,
    FolderName: 'none.mp3',
    Priority: index,
    LeftPos: 8 + (index % 6) * 15,
    TopPos: 8 + Math.floor(index / 6) * 17,
  });
  content.AudioBooks = Array.from({ length: count }, sound);
}

/** Turns a leaf to and fro on a slow phone, and answers the longest time between two drawings of each turn. */
async function turnPages({ browser, app, phone }, hotspots) {
  const context = await browser.newContext({ ...phone, viewport: { width: 892, height: 412 } });
  const page = await context.newPage();
  // Has to stand before `goto`, or the book could arrive unchanged.
  await context.route('**/api/getdata/*', async (route) => {
    const answer = await route.fetch();
    const body = await answer.json();
    fillPage(body, hotspots);
    await route.fulfill({ response: answer, json: body });
  });
  await page.goto(pageOf(app, 106));
  for (const name of ['Thêm vào ứng dụng', 'OK', 'Xem ngay']) await page.getByRole('button', { name }).first().tap();
  await page.getByAltText('Trang 1', { exact: true }).waitFor();
  // Slowed from here on, so that opening the book doesn't take four times as long too.
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  const longest = [];
  for (let run = 0; run < 10; run++) {
    // What is drawn ahead after a turn is done by then.
    await page.waitForTimeout(1500);
    const isForward = run % 2 === 0;
    // Even runs drag 140 pixels to the left, odd runs as far to the right, so each run starts
    // where the last one ended.
    const [from, to] = isForward ? [700, 560] : [200, 340];
    // Not awaited yet: the recorder has to run while the mouse moves. Its result is fetched after
    // the button is released.
    const frames = page.evaluate(
      () =>
        new Promise((resolve) => {
          const begin = performance.now();
          let last = begin;
          let most = 0;
          const look = (now) => {
            most = Math.max(most, now - last);
            last = now;
            if (now - begin < 1500) requestAnimationFrame(look);
            else resolve(most);
          };
          // The first frame just sets `last`, so the wait for it doesn't count as a gap.
          requestAnimationFrame((now) => {
            last = now;
            requestAnimationFrame(look);
          });
        }),
    );
    await page.mouse.move(from, 300);
    await page.mouse.down();
    await page.mouse.move(to, 300, { steps: 5 });
    await page.mouse.up();
    longest.push(await frames);
    await page.getByAltText(isForward ? 'Trang 3' : 'Trang 1', { exact: true }).waitFor();
  }
  await context.close();
  return median(longest);
}

export const pageTurn = {
  name: 'Page turn with 30 hotspots, 4 times slower: longest frame',
  unit: 'ms',
  limit: { most: 50 },
  measure: async (bench) => ({
    value: await turnPages(bench, 30),
    beside: { name: 'without hotspots', value: await turnPages(bench, 0) },
  }),
};
