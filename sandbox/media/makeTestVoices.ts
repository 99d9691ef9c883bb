// Speaks the recordings of the practice tests into `files/tests/`: `node --import tsx sandbox/media/makeTestVoices.ts`.
// Needs ffmpeg and flite.
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { spoken } from '../data/practiceTests/spoken.ts';
import { encodeWord, run, speak } from './speech.ts';

const folder = new URL('./files/tests/', import.meta.url).pathname;
const temporary = mkdtempSync(join(tmpdir(), 'tests-'));
const dialogue = join(temporary, 'dialogue.wav');
mkdirSync(folder, { recursive: true });
for (const [name, lines] of Object.entries(spoken)) {
  const files = lines.map(([speaker, text], index) => {
    const file = join(temporary, `${index}.wav`);
    speak(text, file, speaker, 1.15);
    return file;
  });
  const breaths = files.map((_, index) => `[${index}]apad=pad_dur=0.5[v${index}];`).join('');
  const voices = files.map((_, index) => `[v${index}]`).join('');
  run('ffmpeg', [
    ...['-y', '-loglevel', 'error'],
    ...files.flatMap((file) => ['-i', file]),
    ...['-filter_complex', `${breaths}${voices}concat=n=${files.length}:v=0:a=1[a]`, '-map', '[a]', dialogue],
  ]);
  encodeWord(dialogue, join(folder, `${name}.mp3`), '-q:a', '7');
}
rmSync(temporary, { recursive: true });
