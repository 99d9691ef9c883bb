import { plainApostrophes } from '@/core';
import type { WordRecord } from '../records';

/** Where a word is shown: each place tells another part of its record. */
export type WordCardForm = 'flashcard' | 'detail' | 'film';

export interface Meaning {
  translate?: string;
  pronunciations: string[];
  typeLabel?: string;
  plural?: string;
  sentences: string[];
}

const list = (pronunciation: string | string[] = []): string[] => [pronunciation].flat().filter(Boolean);

/** On a flashcard every meaning stands by itself. Elsewhere the first one speaks for the word; its detail adds all examples. */
export function meaningsOf({ content }: WordRecord, form: WordCardForm): Meaning[] {
  const { vn = [], grammar } = content?.[0] ?? {};
  const pronunciations = list(grammar?.pronunciation);
  const [first] = vn;
  if (form === 'flashcard') {
    return vn.map(({ translate, typeLabel, sentences = [] }) => ({
      translate,
      pronunciations,
      typeLabel: typeLabel || first?.typeLabel,
      plural: !typeLabel || typeLabel === first?.typeLabel ? grammar?.plural : undefined,
      sentences,
    }));
  }
  if (!first && !pronunciations.length) return [];
  const isWhole = form === 'detail';
  return [
    {
      translate: first?.translate,
      pronunciations: pronunciations.length ? [pronunciations.join('     ')] : [],
      typeLabel: isWhole ? first?.typeLabel : undefined,
      plural: grammar?.plural,
      sentences: (isWhole ? vn : vn.slice(0, 1)).flatMap(({ sentences = [] }) => sentences),
    },
  ];
}

/** A sentence in pieces: every other one is the word, as it is written there, with a small or a large first letter. */
export function splitAtWord(sentence: string, word = ''): string[] {
  if (!word) return [sentence];
  const plain = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const [first = ''] = word;
  return sentence.split(new RegExp(`((?:${plain(first)}|${plain(first.toUpperCase())})${plain(word.slice(first.length))})`));
}

/** Blanks and letter case don't count; a search for nothing finds every word. */
export function findWords(words: readonly WordRecord[], search: string, strip: (text: string) => string): WordRecord[] {
  const plain = (text: string) => plainApostrophes(strip(text)).toLowerCase();
  const wanted = plain(search);
  return words.filter(({ word }) => word && plain(String(word)).includes(wanted));
}
