import { entries } from '../entries.ts';
import { type Entry, simple } from '../write.ts';
import { brelEntries } from './fullEntries.ts';
import { subjects } from './subjects.ts';

const ofSubjects = subjects.flatMap(({ code, words }) =>
  words.map(simple).map((entry): Entry => ({ ...entry, content: { ...entry.content, Subject: code } })),
);

const nameOf = ({ head, class: wordClass }: Entry): string => `${head} ${wordClass}`;

const own: Entry[] = [...brelEntries, ...ofSubjects];
const taken = new Set(own.map(nameOf));

/** Brel's own, and those of Wordnook whose word and class it doesn't have. */
export const allEntries: Entry[] = [...own, ...entries.filter((entry) => !taken.has(nameOf(entry)))];
