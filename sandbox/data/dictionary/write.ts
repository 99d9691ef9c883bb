import type { CrossRef, EntryContent, EntryExample, Sense, StyledRun } from '../../../src/hosted/dictionary/entryTypes.ts';

/** How entries are written down here: short, and with everything that a package wants to hold. */

export interface Entry {
  head: string;
  class?: string;
  /** Vietnamese texts that lead to it; the first one is that of its first sense. */
  vi: string[];
  content: EntryContent;
  box?: import('../../../src/hosted/dictionary/entryTypes.ts').NoteBox[];
  /** A drawing among the kept files. */
  picture?: string;
  /** Not spoken. */
  isSilent?: boolean;
}

export const example = (text: string): EntryExample => ({ Txt: [{ Str: text }] });

/** An English meaning, a Vietnamese one, and an example. */
export const sense = (StrE: string, StrV: string, text: string, more: Partial<Sense> = {}): Sense => ({
  DefNumber: '',
  Subject: '',
  StrE,
  StrV,
  Examples: [example(text)],
  CrossRefs: [],
  ...more,
});

/** Senses with their numbers, from 1 or a later one. */
export const numbered = (senses: Sense[], first = 1): Sense[] =>
  senses.map((each, index) => ({ ...each, DefNumber: String(first + index) }));

export const reference = (target: string, Type?: string, Pos?: string): CrossRef => ({ Type, Txt: [target], Pos });

/** Of a note: coloured texts are shown as they are, "■" begins a definition. */
export const inColor = (Str: string, more: Partial<StyledRun> = {}): StyledRun => ({ Str, Color: '#FF000000', ...more });

/** One row an entry: head word, class, pronunciation (American behind "|"), Vietnamese, meaning, example. */
export type WordRow = [head: string, wordClass: string, phonetic: string, vi: string, meaning: string, sentence: string];

export const simple = ([head, wordClass, phonetic, vi, meaning, sentence]: WordRow): Entry => {
  const texts = vi.split('; ');
  return {
    head,
    class: wordClass,
    vi: texts,
    content: { Phonetic: phonetic.split('|'), Meanings: [sense(meaning, texts.join(', '), sentence)] },
  };
};
