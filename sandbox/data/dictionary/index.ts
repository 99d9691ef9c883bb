import { readFileSync } from 'node:fs';
import type {
  ExtraDataRecord,
  PackageRecords,
  WordRecord,
  WordViRecord,
} from '../../../src/hosted/dictionary/package/makePackage.ts';
import { entries, soundOf } from './entries.ts';
import { irregularVerbs } from './irregularVerbs.ts';
import { consonants, type Phonetic, vowels } from './phonetics.ts';

/** A recording or a drawing, as packages hold it. */
const kept = (name: string): string =>
  readFileSync(new URL(`../../media/files/dictionary/${name}`, import.meta.url)).toString('base64');

/** Texts whose entry is missing, as real dictionaries have some. */
const withoutEntry = [{ vi: 'xe ngựa', head: 'carriage', class: 'noun' }];

const sounds = (category: string, rows: Phonetic[]): Omit<ExtraDataRecord, 'id'>[] =>
  rows.map(([vowel, example, pronoun]) => ({
    category,
    content: { vowel, example, pronoun },
    audio1: kept(`${example}-sound.wav`),
    audio2: kept(`${example}.wav`),
  }));

/** What the sandbox's package of Wordnook is made of. */
export function wordnookRecords(): PackageRecords {
  const WordSchema: WordRecord[] = entries.map(({ head, class: wordClass, content, box, picture, isSilent }, index) => ({
    id: index + 1,
    head_word: head,
    word_class: wordClass || null,
    audio: isSilent ? null : kept(soundOf(head)),
    image: picture && kept(picture),
    content,
    box,
  }));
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
  const ExtraSchema = [
    ...sounds('vowel', vowels),
    ...sounds('consonant', consonants),
    ...irregularVerbs.map(([infinitive, past, participle]) => ({
      category: 'irregularVerbs',
      content: { infinitive, past, participle },
    })),
  ].map((row, index) => ({ id: index + 1, ...row }));
  return { WordSchema, WordViSchema, ExtraSchema };
}
