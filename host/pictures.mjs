// npm run pictures: takes the picture at the top of the README, and draws the icon in the form that iPhones want.
import { readFileSync } from 'node:fs';
import { tsImport } from 'tsx/esm/api';
import { startBench } from './bench/bench.mjs';
import { buildWhenNeeded } from './build.mjs';
import { installBrowser } from './install.mjs';

const executablePath = installBrowser();
await buildWhenNeeded();
const { app, browser, phone } = await startBench(executablePath);
const { openApp, start, declineRatings } = await tsImport('../tests/steps.ts', import.meta.url);

/**
 * Sides of the phone's screen in CSS pixels; at a scale of 2 an upright picture has 780 by 1688
 * real ones.
 */
const long = 844;
const short = 390;

/** The app on a new phone, once `lead` has found its place. */
async function take(isUpright, lead) {
  const viewport = isUpright ? { width: short, height: long } : { width: long, height: short };
  const context = await browser.newContext({ ...phone, viewport, baseURL: app, deviceScaleFactor: 2 });
  const page = await context.newPage();
  await declineRatings(page);
  await lead(page);
  await page.waitForTimeout(3000);
  const picture = await page.screenshot({ type: 'png' });
  await context.close();
  // A data address carries the picture inside the HTML, so draw can show it without a file or
  // server.
  return `data:image/png;base64,${picture.toString('base64')}`;
}

const store = await take(true, start);
const lesson = await take(false, async (page) => {
  await openApp(page, 101);
  await page.getByRole('button', { name: 'My animals' }).tap();
  await page.getByRole('button', { name: 'Find the pet' }).tap();
});
const book = await take(false, async (page) => {
  await openApp(page, 107);
  await page.getByAltText('Trang 1', { exact: true }).waitFor();
  // What has just come up takes no touch for a moment.
  await page.waitForTimeout(1000);
  // Drags leftwards from x = 675 to x = 253 at half the height, in five steps instead of one jump.
  // take waits three seconds after this before its screenshot.
  await page.mouse.move(long * 0.8, short / 2);
  await page.mouse.down();
  await page.mouse.move(long * 0.3, short / 2, { steps: 5 });
  await page.mouse.up();
});

async function draw(file, size, html, scale = 1) {
  const page = await browser.newPage({ viewport: size, deviceScaleFactor: scale });
  await page.setContent(`<style>body{margin:0}</style>${html}`);
  // Waits until the images can be painted; one that can't be decoded rejects here, before the file
  // is written.
  await page.evaluate(() => Promise.all([...document.images].map((image) => image.decode())));
  await page.screenshot({ path: file, omitBackground: true });
  await page.close();
}

const gap = 20;
/**
 * Two lying pictures and the gap fill the height of the upright one: (844 - 20) / 2 = 412. Their
 * width keeps the screen's shape, 412 * 844 / 390, rounded to 892.
 */
const low = (long - gap) / 2;
const wide = Math.round((low * long) / short);
const look = 'position:absolute;box-sizing:border-box;border:6px solid #1d3b4a;border-radius:24px;object-fit:cover';
await draw(
  'docs/pelorin.png',
  { width: short + gap + wide, height: long },
  `<img src="${store}" style="${look};left:0;top:0;width:${short}px;height:${long}px">
   <img src="${lesson}" style="${look};right:0;top:0;width:${wide}px;height:${low}px">
   <img src="${book}" style="${look};right:0;bottom:0;width:${wide}px;height:${low}px">`,
);
/**
 * HTML keeps the first of two equal attributes, so this size wins over one that the file may name
 * itself.
 */
const icon = readFileSync('public/icon.svg', 'utf8').replace('<svg', '<svg width="180" height="180" style="display:block"');
await draw('public/apple-touch-icon.png', { width: 180, height: 180 }, icon);
console.log('docs/pelorin.png and public/apple-touch-icon.png are new.');
// The browser and the bench are still open here, so the program is ended outright.
process.exit(0);
