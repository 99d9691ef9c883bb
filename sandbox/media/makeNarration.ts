// Speaks a sentence of a read-along book into `files/`, and prints its words with their times for `data/narration.ts`:
// `node --import tsx sandbox/media/makeNarration.ts kite-1 "Mai has a red kite."`. Needs ffmpeg and flite.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run, speak } from './speech.ts';

const [name = '', text = ''] = process.argv.slice(2);
const folder = mkdtempSync(join(tmpdir(), 'narration-'));
const file = join(folder, 'voice.wav');
/** Quotation marks aren't spoken, and hide a comma from the voice. */
const plain = text.replace(/[“”]/g, '');

const isSpoken = (sound: { name: string }) => sound.name !== 'pau';
const sounds = speak(plain, file, 'reader');
let place = 0;
const words = text.split(' ').map((word, index) => {
  // A word has as many sounds alone as in its sentence.
  const count = speak(plain.split(' ')[index] ?? '', join(folder, 'word.wav')).filter(isSpoken).length;
  while (sounds[place]?.name === 'pau') place++;
  const begin = sounds[place - 1]?.end ?? 0;
  for (let left = count; left > 0; place++) if (isSpoken(sounds[place] ?? { name: '' })) left--;
  return [word, Math.round(begin * 1000)];
});
if (sounds.slice(place).some(isSpoken)) throw new Error('The words have other sounds in the sentence than alone.');

const output = new URL(`./files/${name}.mp3`, import.meta.url).pathname;
run('ffmpeg', ['-y', '-loglevel', 'error', '-i', file, '-ac', '1', '-ar', '16000', '-b:a', '40k', output]);
rmSync(folder, { recursive: true });
console.log(`'${name}.mp3': ${JSON.stringify(words)},`);
