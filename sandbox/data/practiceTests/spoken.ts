/*
 * Keeps the words of the listening recordings and turns each into a script that names its
 * speakers.
 */
import type { Speaker } from '../../media/speech.ts';

type Line = [speaker: Speaker, text: string];

/** What the recordings of the tests say, by their names. */
export const spoken = {
  bridge: [['girl', "There is a new bridge in our town. It's red. You can walk on it, but cars can't."]],
  saturday: [['boy', 'On Saturday I go to the bakery, then to the library, and last of all to the pool.']],
  'lost-bag': [
    ['girl', 'Excuse me! I lost my bag on the bus.'],
    ['teacher', "What's in it?"],
    ['girl', 'My umbrella, and two library books.'],
  ],
  'the-way': [['teacher', 'Go past the school and turn left at the lake. The museum is next to the park.']],
  'night-market': [['girl', "Welcome to the night market! It opens at six o'clock, every Friday. Try the sweet soup!"]],
  'bus-driver': [['boy', 'My uncle drives bus number four. He starts at five in the morning, and he always sings.']],
  waiting: [
    ['boy', "Hi Mai! I'm at the lake, by the boats."],
    ['girl', "Oh! I'm at the park. Wait for me, Nam!"],
  ],
} satisfies Record<string, Line[]>;

/**
 * Taken from the keys, which `satisfies` preserves, so an unknown recording name doesn't compile.
 */
export type Recording = keyof typeof spoken;

/**
 * A speaker without a name here would appear as `undefined` in a script, so add one before giving
 * that speaker a line.
 */
const names: Partial<Record<Speaker, string>> = { girl: 'Mai', boy: 'Nam', teacher: 'Ms Hoa' };

/**
 * One row per line spoken: `waiting` gives two, the first beginning `%bNam:%b Hi Mai!`.
 */
export const transcript = (name: Recording): string =>
  spoken[name].map(([speaker, text]) => `%b${names[speaker]}:%b ${text}`).join('\n');
