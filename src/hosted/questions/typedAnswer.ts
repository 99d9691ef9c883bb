import { plainApostrophes } from '@/core';
import { removeWhiteSpace } from '@/hosted/kit';

/** For a field in which a pupil shows what he knows: the keyboard neither completes his words nor corrects them. */
export const unaided = { autoCapitalize: 'none', autoComplete: 'off', autoCorrect: 'off', spellCheck: false } as const;

/**
 * Whether a typed answer is one of the accepted texts. Letter case and the kind of an apostrophe never count; what happens to
 * blanks differs from question to question, so each says by `strip` which of them don't count either.
 */
export function isTyped(
  answer: string,
  accepted: readonly string[],
  strip: (text: string) => string = removeWhiteSpace,
): boolean {
  const plain = (text: string) => plainApostrophes(strip(text)).toLowerCase();
  return accepted.some((text) => plain(text) === plain(answer));
}

/** The usual rule: `key` holds the accepted texts with "/" between them, and blanks don't count. */
export const checkIsAnswerCorrect = (answer: string, key: string): boolean => isTyped(answer, key.split('/'));
