import { plainApostrophes } from '@/core';
import { removeWhiteSpace } from '@/hosted/kit';

/** For a field in which a pupil shows what he knows: the keyboard neither completes his words nor corrects them. */
export const unaided = { autoCapitalize: 'none', autoComplete: 'off', autoCorrect: 'off', spellCheck: false } as const;

/** A key as a text: where it is a number, some servers write one. */
export const keyText = (key: unknown): string | undefined => (key === null || key === undefined ? undefined : String(key));

/** Phones type curved quotation marks and long dashes by themselves, and programs in which keys are written all kinds of hyphens. */
const plainMarks = (text: string): string =>
  plainApostrophes(text)
    .replace(/[“”„]/g, '"')
    .replace(/[\u2010-\u2015\u2212]/g, '-');

/**
 * Whether a typed answer is one of the accepted texts. Letter case and the kind of an apostrophe, quotation mark or dash never
 * count; what happens to blanks differs from question to question, so each says by `strip` which of them don't count either.
 */
export function isTyped(
  answer: string,
  accepted: readonly string[],
  strip: (text: string) => string = removeWhiteSpace,
): boolean {
  const plain = (text: string) => plainMarks(strip(text)).toLowerCase();
  return accepted.some((text) => plain(text) === plain(answer));
}

/** The usual rule: `key` holds the accepted texts with "/" between them, and blanks don't count. */
export const checkIsAnswerCorrect = (answer: string, key: string): boolean => isTyped(answer, key.split('/'));
