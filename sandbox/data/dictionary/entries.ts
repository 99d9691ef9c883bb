/*
 * Joins the short rows and the full entries into one list, whose order later gives the ids, and
 * names each head word's recording.
 */
import { fullEntries } from './fullEntries.ts';
import { words } from './words.ts';
import { type Entry, simple } from './write.ts';

/**
 * "school bag" would give "school-bag.mp3"; "OK" and "ok" share "ok.mp3".
 */
export const entries: Entry[] = [...words.map(simple), ...fullEntries].map((entry) => ({
  ...entry,
  isSilent: entry.head === '-ism',
}));

/** Words that are said alike have one recording. */
export const soundOf = (head: string): string =>
  `${head
    .toLowerCase()
    .replace(/[^a-z]+/g, ' ')
    .trim()
    .replaceAll(' ', '-')}.mp3`;
