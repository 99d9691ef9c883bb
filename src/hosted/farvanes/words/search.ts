import { plainApostrophes } from '@/core';
import type { UnitVocab } from '../server/records';

const plain = (text: string): string => plainApostrophes(text).toLocaleLowerCase();

/** The words that begin with the text, whatever the size of its letters. */
export function findWords(words: UnitVocab[], text: string): UnitVocab[] {
  const wanted = plain(text.trim());
  return wanted ? words.filter(({ word = '' }) => plain(word).startsWith(wanted)) : words;
}

/** A word in three pieces, the middle one being what was searched for. */
export function splitAt(word: string, text: string): [before: string, found: string, after: string] {
  const start = plain(word).indexOf(plain(text));
  if (!text || start < 0) return [word, '', ''];
  const end = start + text.length;
  return [word.slice(0, start), word.slice(start, end), word.slice(end)];
}
