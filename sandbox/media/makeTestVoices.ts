// Speaks the recordings of the practice tests into `files/tests/` and `files/ket/`: `node --import tsx sandbox/media/makeTestVoices.ts`.
// With a word behind it, only those that have it in their names. Needs ffmpeg and flite.
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { type Spoken, withoutMarks } from '../data/ket/kit.ts';
import { dialogues } from '../data/ket/listening.ts';
import { topics } from '../data/ket/speaking.ts';
import { spoken } from '../data/practiceTests/spoken.ts';
import type { Person } from './people.ts';
import { encodeWord, run, type Speaker, speak } from './speech.ts';

/**
 * Whoever isn't listed here speaks with the voice of the teacher.
 */
const voices: Partial<Record<Person, Speaker>> = { mai: 'girl', lan: 'girl', nam: 'boy', father: 'man', cook: 'man' };
const voiced = (lines: Spoken[]) =>
  lines.map(([person, text]): [Speaker, string] => [voices[person] ?? 'teacher', withoutMarks(text)]);

/**
 * Three sources are brought into one form. The lines of `spoken` name their speakers already,
 * while the others name persons, whom `voiced` turns into speakers. Each model answer becomes a
 * recording of its own, numbered from 1.
 */
const recordings: [name: string, lines: [Speaker, string][]][] = [
  ...Object.entries(spoken).map(([name, lines]): [string, [Speaker, string][]] => [`tests/${name}`, lines]),
  ...dialogues.map(({ name, lines }): [string, [Speaker, string][]] => [`ket/${name}`, voiced(lines)]),
  ...topics.flatMap(({ name, questions }) =>
    questions.map(({ model }, index): [string, [Speaker, string][]] => [`ket/${name}-${index + 1}`, voiced([model])]),
  ),
];

const folder = new URL('./files/', import.meta.url).pathname;
const temporary = mkdtempSync(join(tmpdir(), 'tests-'));
const dialogue = join(temporary, 'dialogue.wav');
// Without a word the search is for an empty text, which every name contains, so all are made. The
// folder is part of the name: `ket/` picks that whole group.
for (const [name, lines] of recordings.filter(([each]) => each.includes(process.argv[2] ?? ''))) {
  const files = lines.map(([speaker, text], index) => {
    // The next recording writes over these files. Leftovers of a longer one do no harm, as only
    // the paths in `files` go to ffmpeg.
    const file = join(temporary, `${index}.wav`);
    speak(text, file, speaker, 1.15);
    return file;
  });
  // Half a second of silence follows each line, the last one too; `concat` then joins them in
  // order, so no start times are needed.
  const breaths = files.map((_, index) => `[${index}]apad=pad_dur=0.5[v${index}];`).join('');
  const voices = files.map((_, index) => `[v${index}]`).join('');
  run('ffmpeg', [
    ...['-y', '-loglevel', 'error'],
    ...files.flatMap((file) => ['-i', file]),
    ...['-filter_complex', `${breaths}${voices}concat=n=${files.length}:v=0:a=1[a]`, '-map', '[a]', dialogue],
  ]);
  const file = join(folder, `${name}.mp3`);
  // The name brings its own folder, which may not exist yet.
  mkdirSync(dirname(file), { recursive: true });
  encodeWord(dialogue, file, '-q:a', '7');
}
rmSync(temporary, { recursive: true });
