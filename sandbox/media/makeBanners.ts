// Makes the pictures of `files/banners/`: `node --import tsx sandbox/media/makeBanners.ts`. Needs chromium.
import { mkdirSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { banners } from '../data/banners.ts';
import { series, supplements } from '../data/catalogue.ts';
import { bannerPicture } from './banner.ts';
import { withLetters } from './letters.ts';

const groups = [...series.map(({ id }) => banners('series', id)), ...supplements.map(({ id }) => banners('supplements', id))];
const names = groups.flat().flatMap(({ BannerDetails }) => BannerDetails.flatMap(({ ImageURL }) => ImageURL ?? []));

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage();
for (const language of ['vi', 'en'] as const) {
  const folder = new URL(`./files/banners/${language}/`, import.meta.url);
  mkdirSync(folder, { recursive: true });
  for (const name of names) {
    const drawing = bannerPicture(name, language);
    if (!drawing) throw new Error(`There is no drawing for ${name}.`);
    const [, width, height] = /width="(\d+)" height="(\d+)"/.exec(drawing) ?? [];
    await page.setViewportSize({ width: Number(width), height: Number(height) });
    await page.setContent(`<style>body{margin:0}svg{display:block}</style>${withLetters(drawing)}`);
    await page.evaluate(() => document.fonts.ready);
    writeFileSync(new URL(name, folder), await page.screenshot());
  }
}
await browser.close();
