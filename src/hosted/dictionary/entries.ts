import { plainApostrophes } from '@/core';
import { parseJson } from '@/hosted/kit';
import { logger } from '@/platform';

/** A part of an entry as packages hold it, which may write null for what is missing. Nothing if it can't be read. */
export const parseContent = <Content>(text: string | null | undefined): Content | undefined =>
  // In a list, what is taken out leaves its place, over which `filter` passes.
  parseJson<Content>(text, (_, value) => (Array.isArray(value) ? value.filter(() => true) : (value ?? undefined))) ?? undefined;

/** The texts of a list. One that stands by itself where a list is usual counts too, and what is no text doesn't. */
export const textsOf = (value: unknown): string[] =>
  [value].flat().filter((text): text is string => typeof text === 'string' && text.trim() !== '');

/** Whether a name holds what was typed, as lists of saved words are searched. */
export function isFoundBy(name: string, typed: string): boolean {
  const plain = (text: string) => plainApostrophes(text).toUpperCase();
  return plain(name).includes(plain(typed.trim()));
}

/** The first word of a subject's name, and the second. */
export const getSubject = (text: string): string => text.split(' ')[0] ?? '';
export const getSubjectV = (text: string): string | null => text.split(' ')[1] ?? null;

/** Name under which the sound of a phonetic symbol is kept. */
export const getFileNameExtraSound = (symbol: string): string => `${symbol.replace('ː', '..')}.wav`;

export const getStrBoxFromArray = (list: unknown): string =>
  Array.isArray(list) ? list.map(({ Str = '' }: { Str?: string }) => Str).join('') : '';

/** The recording that stands in the data in Base64, as `getPathSound` takes it; null without one that can be read. */
export function readSound(base64: string | null | undefined): string | null {
  try {
    return base64 ? atob(base64) : null;
  } catch {
    logger.warn('A recording of the dictionary can not be read.');
    return null;
  }
}

/**
 * An address at which a sound can be played that stands in the data as text, a character for each byte. Each call makes one
 * of its own: whoever asked for it gives it back by `URL.revokeObjectURL`.
 */
export function getPathSound(bytes: string): string {
  return URL.createObjectURL(new Blob([Uint8Array.from(bytes, (byte) => byte.charCodeAt(0))], { type: 'audio/mpeg' }));
}
