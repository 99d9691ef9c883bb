// Makes pictures and music of Glimra's screens, and the words that its books say: `node --import tsx sandbox/media/makeGlimra.ts`.
// Needs ffmpeg and flite. Words that are there already stay.
import { existsSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { books } from '../data/glimra/books.ts';
import { games } from '../data/glimra/games.ts';
import { glimraPictures } from './glimraPictures.ts';
import { song } from './music.ts';
import { run, speak } from './speech.ts';

const app = new URL('../../src/hosted/glimra/', import.meta.url).pathname;
const files = new URL('./files/', import.meta.url).pathname;
const temporary = mkdtempSync(join(tmpdir(), 'glimra-'));
const sound = join(temporary, 'sound.wav');

/** The same letter stands in a picture once, however often it is read. */
function shareLetters(drawing: string): string {
  // From the outline of a letter to its id. The second "e" of the same shape finds the id of the
  // first and becomes a `use`. What stood in `translate` becomes `x`, so the pattern suits letters
  // that are moved sideways only.
  const paths = new Map<string, string>();
  const shared = drawing.replaceAll(/<path transform="translate\(([^)]+)\)" d="([^"]+)"/g, (_, x, path) => {
    if (!paths.has(path)) paths.set(path, `letter${paths.size}`);
    return `<use x="${x}" href="#${paths.get(path)}"`;
  });
  const letters = Array.from(paths, ([path, id]) => `<path id="${id}" d="${path}"/>`);
  // The first > closes the opening `svg` tag, so the definitions come right behind it.
  return letters.length ? shared.replace('>', `><defs>${letters.join('')}</defs>`) : shared;
}

for (const [name, draw] of Object.entries(glimraPictures)) {
  writeFileSync(join(app, 'images', `${name}.svg`), `${shareLetters(draw())}\n`);
}

/**
 * It reads whatever `sound` holds now: first the song, then one word after another. Each must be
 * encoded before the next is written.
 */
const encode = (file: string, ...how: string[]) => run('ffmpeg', ['-y', '-loglevel', 'error', '-i', sound, ...how, file]);

writeFileSync(sound, song());
encode(join(app, 'home_audio.mp3'), '-af', 'loudnorm=I=-22:TP=-3', '-ac', '1', '-ar', '16000', '-q:a', '7');

mkdirSync(join(files, 'words'), { recursive: true });
/**
 * A level item without a word counts as "star".
 */
const asked = Object.values(games).flatMap(({ levels }) => levels.flat().map(({ word }) => word ?? 'star'));
const shown = Object.values(books).flatMap(({ pages }) => pages.flatMap(({ things }) => things.map(({ thing }) => thing)));
/**
 * `silenceremove` cuts only the beginning here, so the sound is turned round to cut its end too,
 * and then turned back. A twentieth of a second of silence is added last.
 */
const trim = 'silenceremove=1:0:-45dB,areverse,silenceremove=1:0:-45dB,areverse,loudnorm=I=-18:TP=-2,apad=pad_dur=0.05';
// Small letters and the set make "Cat" and "cat" one file.
for (const word of new Set([...asked, ...shown].map((thing) => thing.toLowerCase()))) {
  // A word that the dictionary already has isn't spoken again.
  if (['words', 'dictionary'].some((folder) => existsSync(join(files, folder, `${word}.mp3`)))) continue;
  speak(word, sound);
  encode(join(files, 'words', `${word}.mp3`), '-af', trim, '-ac', '1', '-ar', '16000', '-q:a', '8');
}
rmSync(temporary, { recursive: true });
