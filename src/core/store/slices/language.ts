import type { LanguageCode } from '../../UIStrings';
import { defineSlice } from '../defineSlice';

/** Copy of `AppGlobals.Language`: whoever changes the language sets both. */
export const language = defineSlice({ languageCode: 1 as LanguageCode }, (on) => ({
  SetLanguageCode: on('SET_LANGUAGE_CODE', (languageCode: LanguageCode) => ({ languageCode })),
}));
