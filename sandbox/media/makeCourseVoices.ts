// Speaks the words of the course into `files/course/`: `node --import tsx sandbox/media/makeCourseVoices.ts`. Needs ffmpeg and flite.
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { spokenWords } from '../data/vok/spokenWords.ts';
import { encodeWord, speak } from './speech.ts';

const folder = new URL('./files/course/', import.meta.url).pathname;
const temporary = mkdtempSync(join(tmpdir(), 'course-'));
const spoken = join(temporary, 'spoken.wav');
mkdirSync(folder, { recursive: true });
for (const [name, word] of Object.entries(spokenWords)) {
  speak(word, spoken);
  encodeWord(spoken, join(folder, `${name}.mp3`), '-q:a', '8');
}
rmSync(temporary, { recursive: true });
