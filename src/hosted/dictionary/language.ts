import type { LanguageCode } from '@/hosted/kit';
import { keyValue } from '@/platform';
import { brelConstants, wordnookConstants } from './constants';

const keys = [wordnookConstants.Key_Language, brelConstants.Key_Language];

/** English until one was chosen. */
export const storedLanguage = (): LanguageCode => (keyValue.get(keys[0] as string) === 'vi' ? 'vi' : 'en');

/** A choice holds for both dictionaries, since only one of them has a place to choose. */
export function storeLanguage(code: LanguageCode): void {
  for (const key of keys) keyValue.set(key, code);
}
