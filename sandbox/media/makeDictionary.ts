// Makes what is heard and seen in the dictionaries, and the words of the vocabulary course, in `files/dictionary/`:
// `node --import tsx sandbox/media/makeDictionary.ts`.
// Needs chromium, espeak-ng, ffmpeg and flite. What is there already stays.
import { existsSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { allEntries } from '../data/dictionary/brel/entries.ts';
import { entries, soundOf } from '../data/dictionary/entries.ts';
import { consonants, vowels } from '../data/dictionary/phonetics.ts';
import { courseWords } from '../data/farvanes/words.ts';
import { bathroom } from './bathroom.ts';
import { foodThings } from './foodThings.ts';
import { box, picture, place } from './kit.ts';
import { encodeWord, run, speak } from './speech.ts';

const folder = new URL('./files/dictionary/', import.meta.url).pathname;
const temporary = mkdtempSync(join(tmpdir(), 'dictionary-'));
/**
 * One scratch file serves all sounds, so each must be encoded before the next is spoken.
 */
const spoken = join(temporary, 'spoken.wav');
mkdirSync(folder, { recursive: true });

const heads = [...entries, ...allEntries].filter(({ isSilent }) => !isSilent).map(({ head }) => head);
for (const head of [...heads, ...courseWords.map(({ word }) => word)]) {
  // The name comes from the head as written, not from what is spoken for it below. Heads with the
  // same name share a file, and the first one makes it.
  const file = join(folder, soundOf(head));
  if (existsSync(file)) continue;
  // The voice gets a spelling that it reads as the word sounds. The pattern matches only a head
  // that is exactly 'em.
  speak(head === 'OK' ? 'okay' : head.replace(/^'em$/, 'um'), spoken);
  encodeWord(spoken, file, '-q:a', '8');
}

// Each row gives two files: its example word, and its sound alone. Double square brackets tell
// espeak-ng to read phoneme codes instead of spelling.
for (const [, example, , said] of [...vowels, ...consonants]) {
  for (const [name, text] of [
    [`${example}.wav`, example],
    [`${example}-sound.wav`, `[[${said}]]`],
  ]) {
    const file = join(folder, name as string);
    if (existsSync(file)) continue;
    // 125 words a minute is slower than the usual 175 of espeak-ng.
    run('espeak-ng', ['-v', 'en-gb+f2', '-s', '125', '-w', spoken, text as string]);
    encodeWord(spoken, file, '-c:a', 'pcm_mulaw');
  }
}

const drawings = {
  bath: bathroom(),
  dragonFruit: picture(600, 380, box(0, 0, 600, 380, 0, '#ffe3ec') + place(foodThings.dragonFruit, 300, 190, 320)),
};
/**
 * The viewport has the size of the drawings, 600 by 380, so a screenshot holds the picture without
 * a border.
 */
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium-headless-shell' });
const page = await browser.newPage({ viewport: { width: 600, height: 380 } });
for (const [name, drawing] of Object.entries(drawings)) {
  const path = join(folder, `${name}.png`);
  // A changed drawing shows only after its old file is deleted.
  if (existsSync(path)) continue;
  await page.setContent(`<body style="margin:0">${drawing}`);
  await page.screenshot({ path });
}
await browser.close();
rmSync(temporary, { recursive: true });
