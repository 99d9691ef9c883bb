// Makes the photos of `files/class/`: `node --import tsx sandbox/media/makeClassPhotos.ts`. Needs chromium.
import { mkdirSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { classPhotos } from './classPhotos.ts';
import { withLetters } from './letters.ts';

/** As many pixels as a tablet shows. */
const width = 1000;

const folder = new URL('./files/class/', import.meta.url);
mkdirSync(folder, { recursive: true });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage();
const session = await page.context().newCDPSession(page);
for (const [name, draw] of Object.entries(classPhotos)) {
  const drawing = draw();
  // The height follows from the drawing's own shape: a viewBox of "0 0 400 300" gives 1000 * 300 /
  // 400 = 750 pixels. The pattern needs a box that starts at 0 0 and has whole numbers.
  const [, long, high] = /viewBox="0 0 (\d+) (\d+)"/.exec(drawing) ?? [];
  const height = Math.round((width * Number(high)) / Number(long));
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>body{margin:0}svg{display:block;width:100vw;height:100vh}</style>${withLetters(drawing)}`);
  // Without this wait the picture could be taken before the carried letters are ready, with the
  // text in a fallback font.
  await page.evaluate(() => document.fonts.ready);
  // WebP is asked of Chromium's own protocol, which is what the session is for.
  const { data } = await session.send('Page.captureScreenshot', { format: 'webp', quality: 82 });
  writeFileSync(new URL(`${name.replace('/', '-')}.webp`, folder), Buffer.from(data, 'base64'));
  console.log(name, width, height);
}
await browser.close();
