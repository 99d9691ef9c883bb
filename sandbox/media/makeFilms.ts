// Makes the films of `files/`: `node --import tsx sandbox/media/makeFilms.ts [name…]`. Needs chromium, ffmpeg and flite.
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { films } from './films.ts';
import { carriedLetters } from './letters.ts';
import type { Film } from './movement.ts';
import { tune } from './music.ts';
import { speak } from './speech.ts';

/**
 * Pictures per second, for the encoder as well as for the moments that are drawn. If the two
 * differed, picture and voice would drift apart.
 */
const frames = 12;

/** Lays the voice over the tune; answers the inputs and the filter for ffmpeg. */
function sound(film: Film, folder: string): string[] {
  // A film without a tune is silent altogether: its voice lines aren't spoken either.
  if (film.tune === undefined) return ['-an'];
  const music = join(folder, 'tune.wav');
  writeFileSync(music, tune(film.seconds, film.tune));
  const lines = film.voice.map(([second, text], index) => {
    const file = join(folder, `${index}.wav`);
    speak(text, file);
    return { file, second };
  });
  // Input 0 of ffmpeg is the pictures and input 1 the tune, so the first voice is input 2. The
  // delay is in milliseconds: a line at second 2.5 gets 2500.
  const delayed = lines
    .map(({ second }, index) => `[${index + 2}]adelay=${Math.round(second * 1000)}:all=1,volume=1.8[v${index}];`)
    .join('');
  // The tune is turned down to 0.22 beneath a voice and plays at 0.8 alone. With `normalize=0`
  // amix keeps these volumes instead of lowering each input by their number.
  const mix = `${delayed}[1]volume=${lines.length > 0 ? 0.22 : 0.8}[m];[m]${lines.map((_, index) => `[v${index}]`).join('')}amix=inputs=${lines.length + 1}:normalize=0[a]`;
  return [
    '-i',
    music,
    ...lines.flatMap(({ file }) => ['-i', file]),
    '-filter_complex',
    mix,
    '-map',
    '0:v',
    '-map',
    '[a]',
    '-c:a',
    'aac',
    '-b:a',
    '40k',
    '-ac',
    '1',
    '-ar',
    '32000',
  ];
}

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const wanted = process.argv.slice(2);
for (const [name, film] of Object.entries(films)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  const folder = mkdtempSync(join(tmpdir(), 'film-'));
  const page = await browser.newPage({ viewport: { width: film.width, height: film.height } });
  const output = new URL(`./files/${name}.mp4`, import.meta.url).pathname;
  // The pictures must stay the first input, as the filter of `sound` counts on it. Its sound files
  // are written while this list is built, before ffmpeg starts.
  const encoder = spawn(
    'ffmpeg',
    [
      '-y',
      '-loglevel',
      'error',
      '-f',
      'image2pipe',
      '-framerate',
      String(frames),
      '-i',
      '-',
      ...sound(film, folder),
      '-t',
      String(film.seconds),
      '-c:v',
      'libx264',
      '-preset',
      'veryslow',
      '-tune',
      'animation',
      '-crf',
      '30',
      '-pix_fmt',
      'yuv420p',
      '-movflags',
      '+faststart',
      output,
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  // A browser loads a font only once a text needs it. These letters call for both the Latin and
  // the Vietnamese part before the first frame. The style lands in the head, so it outlives the
  // changes of the body below.
  await page.setContent(
    `<style>${carriedLetters()}body{margin:0}svg{display:block}body>svg{width:100vw;height:100vh}</style><b style="font-family:'Baloo 2'">Aạ</b>`,
  );
  await page.evaluate(() => document.fonts.ready);
  // Moments run from 0 to one frame before the end: a film of 10 seconds has 120 frames, the last
  // at 119 / 12.
  for (let frame = 0; frame < film.seconds * frames; frame++) {
    await page.evaluate(
      (drawing) => {
        document.body.innerHTML = drawing;
      },
      film.draw(frame / frames),
    );
    encoder.stdin.write(await page.screenshot({ type: 'jpeg', quality: 95 }));
  }
  // The end of the input tells ffmpeg that no more pictures come; it then finishes the film. The
  // folder may go only after that, since ffmpeg reads the sounds from it.
  encoder.stdin.end();
  await new Promise((done) => encoder.on('close', done));
  await page.close();
  rmSync(folder, { recursive: true });
  console.log(name);
}
await browser.close();
