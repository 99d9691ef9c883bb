// Makes the dialogues of `files/`: `node --import tsx sandbox/media/makeRecordings.ts [name…]`. Needs ffmpeg and flite.
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { tune } from './music.ts';
import { run, type Speaker, speak } from './speech.ts';

interface Recording {
  /**
   * Length of the finished file: a voice that goes on longer is cut off, and a shorter dialogue is
   * filled with silence.
   */
  seconds: number;
  /**
   * `second` is when the line starts. Nothing waits for the line before it, so starts that are too
   * close make two voices speak at once.
   */
  lines: [second: number, speaker: Speaker, text: string][];
}

/**
 * The first line of each dialogue starts at second 3, when the jingle is over. Long gaps, such as
 * the one from 13.5 to 20 in `hello`, leave the listener time to answer.
 */
const recordings: Record<string, Recording> = {
  hello: {
    seconds: 25,
    lines: [
      [3, 'girl', "Hello! I'm My. What's your name?"],
      [7, 'boy', "Hi, My. I'm Nam."],
      [10, 'girl', 'Nice to meet you, Nam!'],
      [13.5, 'teacher', 'Now you. Hello! What is your name?'],
      [20, 'teacher', 'Nice to meet you!'],
    ],
  },
  'at-the-market': {
    seconds: 45,
    lines: [
      [3, 'girl', 'Good morning! Can I have a mango, please?'],
      [7.5, 'teacher', 'Here you are.'],
      [9.5, 'girl', 'How much is it?'],
      [11.5, 'teacher', "It's eight thousand dong."],
      [15, 'girl', 'And how much is a banana?'],
      [18, 'teacher', 'A banana is three thousand dong.'],
      [22, 'girl', 'What about the apples?'],
      [24.5, 'teacher', 'An apple is six thousand dong.'],
      [28.5, 'girl', 'And the fish?'],
      [30.5, 'teacher', 'A fish is thirty thousand dong.'],
      [34.5, 'girl', 'Oh! Just the mango, then. Thank you!'],
      [38.5, 'teacher', "You're welcome. Goodbye!"],
    ],
  },
  'listen-and-number': {
    seconds: 35,
    lines: [
      [3, 'teacher', 'Listen, and write the number.'],
      [6.5, 'girl', 'One. I like apples.'],
      [10.5, 'boy', 'Two. I like bananas.'],
      [14.5, 'girl', 'Three. I like mangoes.'],
      [18.5, 'boy', 'Four. I like chicken.'],
      [22.5, 'girl', 'Five. I like rice.'],
      [26.5, 'boy', 'Six. I like fish.'],
      [30.5, 'teacher', 'And you? What do you like?'],
    ],
  },
};

const wanted = process.argv.slice(2);
for (const [name, { seconds, lines }] of Object.entries(recordings)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  // Voices are named by their place alone, so each recording gets a folder of its own.
  const folder = mkdtempSync(join(tmpdir(), 'recording-'));
  const jingle = join(folder, 'jingle.wav');
  // The length of the name is the seed, so a recording keeps its jingle each time it is made.
  // `hello` gives 5, thus steps of 0.29 seconds and a key two semitones down.
  writeFileSync(jingle, tune(3, name.length));
  const files = lines.map(([, speaker, text], index) => {
    const file = join(folder, `${index}.wav`);
    speak(text, file, speaker);
    return file;
  });
  // Input 0 is the jingle, so the voices start at input 1. A line at 13.5 is delayed by 13500
  // milliseconds.
  const delayed = lines.map(([second], index) => `[${index + 1}]adelay=${second * 1000}:all=1,volume=1.6[v${index}];`).join('');
  const voices = lines.map((_, index) => `[v${index}]`).join('');
  // `apad` adds silence without end and `-t` cuts it at `seconds`; without the pair the file would
  // stop with its last sound. `normalize=0` keeps the volumes as set, however many lines there
  // are.
  run('ffmpeg', [
    ...['-y', '-loglevel', 'error'],
    ...[jingle, ...files].flatMap((file) => ['-i', file]),
    ...['-filter_complex', `${delayed}[0]volume=0.6[m];[m]${voices}amix=inputs=${lines.length + 1}:normalize=0,apad[a]`],
    ...['-map', '[a]', '-t', String(seconds), '-ac', '1', '-ar', '16000', '-q:a', '7'],
    new URL(`./files/${name}.mp3`, import.meta.url).pathname,
  ]);
  rmSync(folder, { recursive: true });
  console.log(name);
}
