/*
 * Turns the entries, sound tables and irregular verbs into the three record lists of a package,
 * with media held as base64 text. wordnookRecords brings them together and numbers each list from
 * 1 by position, so the order of the source lists decides the ids. Files are read synchronously,
 * and a missing one throws before any records are returned.
 */
import { readFileSync } from 'node:fs';
import type { PackageRecords, WordViRecord } from '../../../src/hosted/dictionary/package/makePackage.ts';
import type { ExtraDataRecord, WordRecord } from '../../../src/hosted/dictionary/package/writePackage.ts';
import { entries, soundOf } from './entries.ts';
import { irregularVerbs } from './irregularVerbs.ts';
import { consonants, type Phonetic, vowels } from './phonetics.ts';
import type { Entry } from './write.ts';

/**
 * Resolved from this module's own URL, so the working directory doesn't matter.
 */
const fileOf = (name: string): URL => new URL(`../../media/files/dictionary/${name}`, import.meta.url);

/** A recording or a drawing, as packages hold it. */
export const kept = (name: string): string => readFileSync(fileOf(name)).toString('base64');

/** Texts whose entry is missing, as real dictionaries have some. */
const withoutEntry = [{ vi: 'xe ngựa', head: 'carriage', class: 'noun' }];

/**
 * A row's fourth item stays out of the record. "see" needs both "see-sound.wav" and "see.wav".
 */
const sounds = (category: string, rows: Phonetic[]): Omit<ExtraDataRecord, 'id'>[] =>
  rows.map(([vowel, example, pronoun]) => ({
    category,
    content: { vowel, example, pronoun },
    audio1: kept(`${example}-sound.wav`),
    audio2: kept(`${example}.wav`),
  }));

/** What both dictionaries have besides their entries. */
export const extraRecords = (): Omit<ExtraDataRecord, 'id'>[] => [
  ...sounds('vowel', vowels),
  ...sounds('consonant', consonants),
  ...irregularVerbs.map(([infinitive, past, participle]) => ({
    category: 'irregularVerbs',
    content: { infinitive, past, participle },
  })),
];

/**
 * The empty class of "OK" becomes null through ||.
 */
export const wordRecord = ({ head, class: wordClass, content, box, picture, isSilent }: Entry, index: number): WordRecord => ({
  id: index + 1,
  head_word: head,
  word_class: wordClass || null,
  audio: isSilent ? null : kept(soundOf(head)),
  image: picture && kept(picture),
  content,
  box,
});

/** What the sandbox's package of Wordnook is made of. */
export function wordnookRecords(): PackageRecords {
  // One row for each Vietnamese text, so "bath" gives two.
  const vietnamese = [
    ...entries.flatMap((entry) => entry.vi.map((vi) => ({ vi, head: entry.head, class: entry.class }))),
    ...withoutEntry,
  ];
  const WordViSchema: WordViRecord[] = vietnamese.map(({ vi, head, class: wordClass }, index) => ({
    id: index + 1,
    head_word_vi: vi,
    head_word_en: head,
    word_class: wordClass || null,
  }));
  // Ids run on across categories: 20 vowels take 1 to 20, so the first consonant is 21.
  const ExtraSchema = extraRecords().map((row, index) => ({ id: index + 1, ...row }));
  return { WordSchema: entries.map(wordRecord), WordViSchema, ExtraSchema };
}
