// Makes the pictures of `files/banners/`: `node --import tsx sandbox/media/makeBanners.ts`. Needs chromium and ffmpeg.
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { banners } from '../data/banners.ts';
import { series, supplements } from '../data/catalogue.ts';
import { bannerPicture } from './banner.ts';
import { withLetters } from './letters.ts';
import { run } from './speech.ts';

const groups = [...series.map(({ id }) => banners('series', id)), ...supplements.map(({ id }) => banners('supplements', id))];
/**
 * Details without an image add nothing to the list.
 */
const names = groups.flat().flatMap(({ BannerDetails }) => BannerDetails.flatMap(({ ImageURL }) => ImageURL ?? []));

/**
 * A fresh folder for each run; `shot` in it is overwritten for every banner.
 */
const temporary = mkdtempSync(join(tmpdir(), 'banner-'));
const shot = join(temporary, 'shot.png');
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage();
for (const language of ['vi', 'en'] as const) {
  const folder = new URL(`./files/banners/${language}/`, import.meta.url);
  mkdirSync(folder, { recursive: true });
  for (const name of names) {
    const drawing = bannerPicture(name, language);
    if (!drawing) throw new Error(`There is no drawing for ${name}.`);
    // Expects whole numbers, with height right after width. The window takes this size, so the
    // screenshot holds the drawing and nothing around it.
    const [, width, height] = /width="(\d+)" height="(\d+)"/.exec(drawing) ?? [];
    await page.setViewportSize({ width: Number(width), height: Number(height) });
    // Without these rules the browser's default margin would push the drawing out of the window's
    // corner.
    await page.setContent(`<style>body{margin:0}svg{display:block}</style>${withLetters(drawing)}`);
    // Even letters carried inside the page load asynchronously; a picture taken too early could
    // show fallback letters.
    await page.evaluate(() => document.fonts.ready);
    writeFileSync(shot, await page.screenshot());
    // The store shows them first: a fifth smaller without the browser's way of packing.
    const packing = ['-pix_fmt', 'rgb24', '-compression_level', '9', '-pred', 'none'];
    // `-y` lets a new run replace the banners of the last one.
    run('ffmpeg', ['-y', '-loglevel', 'error', '-i', shot, ...packing, new URL(name, folder).pathname]);
  }
}
await browser.close();
// `recursive` is needed because the folder still holds the last screenshot.
rmSync(temporary, { recursive: true });
