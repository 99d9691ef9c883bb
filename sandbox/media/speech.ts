import { spawnSync } from 'node:child_process';

export function run(program: string, args: string[]): string {
  const { status, stdout, stderr } = spawnSync(program, args, { encoding: 'utf8' });
  if (status !== 0) throw new Error(`${program}: ${stderr}`);
  return stdout;
}

/** Pitch and pace of who speaks, on one of the voices that `flite` has. */
const speakers = {
  teacher: { voice: 'slt', pitch: 175, stretch: 1.15 },
  girl: { voice: 'slt', pitch: 225, stretch: 1.1 },
  /** Slowly, for a book that is read along. */
  reader: { voice: 'slt', pitch: 190, stretch: 1.3 },
  boy: { voice: 'rms', pitch: 185, stretch: 1 },
  man: { voice: 'rms', pitch: 105, stretch: 1.1 },
} as const;

export type Speaker = keyof typeof speakers;

/** Answers each speech sound with the second at which it ends. Texts to be understood at first hearing take a little longer. */
export function speak(text: string, file: string, speaker: Speaker = 'teacher', longer = 1): { name: string; end: number }[] {
  const { voice, pitch, stretch } = speakers[speaker];
  const looks = ['--setf', `duration_stretch=${stretch * longer}`, '--setf', `int_f0_target_mean=${pitch}`];
  const sounds = run('flite', ['-voice', voice, ...looks, '-psdur', '-t', text, '-o', file]);
  return sounds
    .trim()
    .split(' ')
    .map((each) => {
      const [name = '', end] = each.split(':');
      return { name, end: Number(end) };
    });
}

/** Without the silence before and behind, at an even loudness. */
const trim = 'silenceremove=1:0:-45dB,areverse,silenceremove=1:0:-45dB,areverse,loudnorm=I=-18:TP=-2,apad=pad_dur=0.05';

/** Makes a spoken word the sound of a dictionary. */
export const encodeWord = (spoken: string, file: string, ...coding: string[]): string =>
  run('ffmpeg', ['-y', '-loglevel', 'error', '-i', spoken, '-af', trim, '-ac', '1', '-ar', '16000', ...coding, file]);
