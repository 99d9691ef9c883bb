import { createSound, playOnce } from '@/platform';
import correct from './correct.mp3';
import click from './game_skill_click_sound.mp3';
import hint from './game_skill_hint_sound.mp3';
import skip from './game_skill_skip_sound.mp3';
import inCorrect from './incorrect.mp3';

type Sound = ReturnType<typeof createSound>;

/** Told whether there is a sound, and which. */
type Loaded = (isLoaded: boolean, sound?: Sound) => void;

const stack = new Map<string, Sound>();

/** Once loaded a sound stays: the next time it starts without delay. One that can't be loaded is tried again. */
function load(address: string): Sound {
  const sound = stack.get(address) ?? createSound(address, { onError: () => stack.delete(address) });
  stack.set(address, sound);
  return sound;
}

/** Short sounds of the lessons and tests. */
export const SoundManager = {
  SoundTypes: {
    GameSkills: { Hint: hint, Skip: skip, Correct: correct, Wrong: inCorrect, Click: click },
    eLearning: { correct, inCorrect },
  },

  /** Loads a sound before it is needed. */
  initalSound(name: string | null, alternative?: string): void {
    const address = name ?? alternative;
    if (address) load(address);
  },

  /** The first time, whoever asks to be told is handed the sound, and starts it when it is wanted. */
  play(name: string | null, alternative?: string, onLoaded?: Loaded): void {
    const address = alternative ?? name;
    if (!address) {
      onLoaded?.(false);
      return;
    }
    const isFirst = !stack.has(address);
    const sound = load(address);
    if (!isFirst || !onLoaded) sound.play(0);
    onLoaded?.(true, sound);
  },

  stop(...names: (string | null | undefined)[]): void {
    for (const name of names) stack.get(name ?? '')?.stop();
  },
};

/** Plays a sound once; `onDone` is called after it. */
export const playSound = (address: string, onDone?: () => void): void => void playOnce(address).then(onDone);
