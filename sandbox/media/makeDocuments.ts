// Makes the documents of `files/`: `node --import tsx sandbox/media/makeDocuments.ts [name…]`. Needs chromium.
import { chromium } from '@playwright/test';
import { cast, type Scene } from './scenes.ts';
import { type Thing, things } from './things.ts';

/**
 * The inner drawing of a thing lies on a field of 100 by 100, which the viewBox scales to `size`
 * pixels.
 */
const picture = (thing: Thing, size: number) =>
  `<svg viewBox="0 0 100 100" width="${size}" height="${size}">${things[thing]}</svg>`;

type Word = [thing: Thing, english: string, vietnamese: string];

/**
 * Each row ends in an empty cell, where the pupil writes the word again. Titles and words go into
 * the HTML as they are, so a sign such as < would have to be written as an entity.
 */
const wordTable = (title: string, colour: string, list: Word[]) =>
  `<h1 style="color:${colour}">${title}</h1><table><tr><th></th><th>English</th><th>Tiếng Việt</th><th>Em viết lại</th></tr>${list
    .map(
      ([thing, english, vietnamese]) =>
        `<tr><td>${picture(thing, 58)}</td><td><b>${english}</b></td><td>${vietnamese}</td><td class="line"></td></tr>`,
    )
    .join('')}</table><p>Sunny Road · Lớp 3A</p>`;

const days = ['Thứ Hai', 'Thứ Ba', 'Thứ Tư', 'Thứ Năm', 'Thứ Sáu'];
/**
 * The first item of a row is its hour, and the other five stand in the order of `days`. A lesson
 * left out would shift the later ones to the wrong day, so an empty hour needs an empty text.
 */
const hours = [
  ['7:30', 'Chào cờ', 'Tiếng Việt', 'Toán', 'Tiếng Anh', 'Tiếng Việt'],
  ['8:20', 'Toán', 'Tiếng Anh', 'Tiếng Việt', 'Toán', 'Mĩ thuật'],
  ['9:20', 'Tiếng Anh', 'Toán', 'Âm nhạc', 'Tiếng Việt', 'Toán'],
  ['10:10', 'Đạo đức', 'Thể dục', 'Tiếng Anh', 'Tự nhiên và Xã hội', 'Sinh hoạt lớp'],
];

/**
 * A key is the name to ask for on the command line, the title of the document and the name of its
 * PDF.
 */
const pages: Record<string, string> = {
  'words-week-5': wordTable('Bảng từ tuần 5: Ở nhà', '#0b7285', [
    ['house', 'house', 'ngôi nhà'],
    ['chair', 'chair', 'cái ghế'],
    ['clock', 'clock', 'đồng hồ'],
    ['cat', 'cat', 'con mèo'],
    ['flower', 'flower', 'bông hoa'],
    ['rice', 'rice', 'cơm'],
  ]),
  'words-school': wordTable('Bảng từ: Ở trường', '#c2410c', [
    ['school', 'school', 'trường học'],
    ['book', 'book', 'quyển sách'],
    ['pencil', 'pencil', 'bút chì'],
    ['ruler', 'ruler', 'thước kẻ'],
    ['bag', 'school bag', 'cặp sách'],
    ['globe', 'globe', 'quả địa cầu'],
  ]),
  'words-animals': wordTable('Bảng từ: Con vật', '#2b8a3e', [
    ['buffalo', 'buffalo', 'con trâu'],
    ['elephant', 'elephant', 'con voi'],
    ['rabbit', 'rabbit', 'con thỏ'],
    ['turtle', 'turtle', 'con rùa'],
    ['frog', 'frog', 'con ếch'],
    ['duck', 'duck', 'con vịt'],
  ]),
  timetable: `<h1 style="color:#5f3dc4">Thời khoá biểu lớp 3A</h1><table class="hours"><tr><th></th>${days.map((day) => `<th>${day}</th>`).join('')}</tr>${hours
    .map(
      ([hour, ...lessons]) =>
        `<tr><th>${hour}</th>${lessons.map((lesson) => `<td${lesson === 'Tiếng Anh' ? ' class="ours"' : ''}>${lesson}</td>`).join('')}</tr>`,
    )
    .join('')}</table><p>${picture('clock', 90)}</p>`,
};

/**
 * The page size is set here and not in the call that prints. The class `ours` marks the English
 * lessons of the timetable.
 */
const style = `<style>@page{size:A5;margin:12mm}body{margin:0;font:15px 'Noto Sans','DejaVu Sans',sans-serif;color:#2b3a55}h1{font-size:24px;margin:0 0 14px}table{width:100%;border-collapse:collapse}th{font-size:12px;text-align:left;color:#5f6f86}td,th{border-bottom:1px solid #d5e0ea;padding:6px}svg{display:block}.line{width:26%}.hours{table-layout:fixed}.hours th:first-child{width:10%}.hours td,.hours th{border:1px solid #d5e0ea;text-align:center;padding:14px 3px;font-size:12px}.ours{background:#ffe8b3;font-weight:700}p{margin-top:16px;font-size:12px;color:#5f6f86}</style>`;

/** Only the lines of the drawings are left, for the pupils to fill. */
const outlines = `<style>body{margin:0}svg{display:block}svg *{fill:#fff!important;stroke:#2b3a55!important;stroke-width:1.1px!important}svg [fill=none]{fill:none!important}</style>`;
const toColour: Scene['cast'] = [
  { thing: 'house', x: 0.32, y: 0.3, size: 0.5, turn: 0 },
  { thing: 'tree', x: 0.8, y: 0.3, size: 0.46, turn: 0 },
  { thing: 'cat', x: 0.3, y: 0.74, size: 0.46, turn: 0 },
  { thing: 'flower', x: 0.66, y: 0.78, size: 0.34, turn: 0 },
  { thing: 'flower', x: 0.88, y: 0.8, size: 0.28, turn: 0 },
];

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const wanted = process.argv.slice(2);
/**
 * Without names everything is made. A name that fits no document makes nothing and gives no
 * message.
 */
const isWanted = (name: string) => wanted.length === 0 || wanted.includes(name);
const fileOf = (name: string) => new URL(`./files/${name}`, import.meta.url).pathname;
/**
 * Only the screenshot depends on this viewport; the PDFs take their size from the style. The one
 * page is used again for each document, as `setContent` replaces all that was there.
 */
const page = await browser.newPage({ viewport: { width: 1000, height: 1400 } });
for (const [name, content] of Object.entries(pages)) {
  if (!isWanted(name)) continue;
  await page.setContent(`<!doctype html><html lang="vi"><title>${name}</title>${style}${content}</html>`);
  // Without `preferCSSPageSize` the A5 of the style would give way to the default paper, and
  // without `printBackground` the colour behind the English lessons would be missing.
  await page.pdf({ path: fileOf(`${name}.pdf`), preferCSSPageSize: true, printBackground: true });
  console.log(name);
}
if (isWanted('to-colour')) {
  // The viewBox and the width of 1000 give a height of 1400, which just fills the viewport. In
  // `outlines` the rule for `[fill=none]` is the more specific one, so it wins over the white
  // fill: open lines stay open and don't cover what lies beneath them.
  await page.setContent(`${outlines}<svg viewBox="0 0 1000 1400" width="1000">${cast(1000, 1400, toColour)}</svg>`);
  await page.screenshot({ path: fileOf('to-colour.png') });
  console.log('to-colour');
}
await browser.close();
