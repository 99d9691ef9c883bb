import emojiPattern from 'emoji-regex';
import { randomIntFromInterval, shuffle } from './lists';

const emojis = emojiPattern();

/** Without blanks; other white space stays, and so does a text that is one blank. */
export const removeWhiteSpace = (text: string): string => (text.length === 1 ? text : text.replaceAll(' ', ''));

/**
 * As Unicode 11 knew them: digits and newer pictures stay, which the pattern classes of browsers count among them. That is why
 * `emoji-regex` stays at version 7, which knows no others.
 */
export const removeEmojis = (text: string): string => text.replace(emojis, '');

// So far nobody calls what follows: it is there for apps to come.

export { plainLetters as removeVietnamese } from '@/core';

/** One character stays as it is. */
export const splitSpaceAndUpperCase = (text: string): string => (text.length === 1 ? text : removeWhiteSpace(text).toUpperCase());

/** One character stays as it is. */
export const toLowerCaseFirst = (text: string): string =>
  text.length > 1 ? text.slice(0, 1).toLowerCase() + text.slice(1) : text;

export const toFirstCharUpperCase = (text = ''): string => text.slice(0, 1).toUpperCase() + text.slice(1);

/** Overwrites as many characters as the replacement has, past the end too. */
export const replaceTextAt = (text: string, index: number, replacement: string): string =>
  text.slice(0, index) + replacement + text.slice(index + replacement.length);

/** Overwrites from the first place of `search` on, as many characters as the replacement has. */
export function findAndReplace(text: string, search: string, replacement: string): string {
  const index = text.indexOf(search);
  return index < 0 ? text : replaceTextAt(text, index, replacement);
}

/** Every place of `search`; an empty one stands between every two characters. */
export const replaceAll = (text: string, search: string, replacement: string): string => text.split(search).join(replacement);

export const removeTextAt = (text: string, index: number, count: number): string =>
  text.slice(0, index) + text.slice(index + count);

export const isSameAllChar = (text: string): boolean => text.split('').every((character) => character === text[0]);

/** Something in it is no plain Latin character. */
export const hasUnicode = (text: string): boolean => text.split('').some((character) => character.charCodeAt(0) > 127);

export const isEmpty = (text: string): boolean => text.trim() === '';

export const shuffleText = (text: string): string => shuffle(text.split('')).join('');

export const generateRandomCharacter = (): string => String.fromCharCode(randomIntFromInterval(65, 90));

export const addRandomWordAndShuffle = (text: string, count: number): string =>
  shuffleText(text + Array.from({ length: count }, generateRandomCharacter).join(''));

const marker = /%_([^%]+)_%/g;

/** Words that stand as answers in a question's text: "I %_am_% a %_boy_%". */
export const getAnswerWords = (text: string): string[] => Array.from(text.matchAll(marker), ([, word = '']) => word);
