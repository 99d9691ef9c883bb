import { spawnSync } from 'node:child_process';

export function run(program: string, args: string[]): void {
  const { status, stderr } = spawnSync(program, args, { encoding: 'utf8' });
  if (status !== 0) throw new Error(`${program}: ${stderr}`);
}

/** Pitch and pace of who speaks, on one of the voices that `flite` has. */
const speakers = {
  teacher: { voice: 'slt', pitch: 175, stretch: 1.15 },
  girl: { voice: 'slt', pitch: 225, stretch: 1.1 },
  boy: { voice: 'rms', pitch: 185, stretch: 1 },
} as const;

export type Speaker = keyof typeof speakers;

export function speak(text: string, file: string, speaker: Speaker = 'teacher'): void {
  const { voice, pitch, stretch } = speakers[speaker];
  const looks = ['--setf', `duration_stretch=${stretch}`, '--setf', `int_f0_target_mean=${pitch}`];
  run('flite', ['-voice', voice, ...looks, '-t', text, '-o', file]);
}
