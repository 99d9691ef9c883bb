import { defineSlice } from '../defineSlice';

/** Copy of `AppGlobals.Language`: whoever changes the language sets both. */
export const language = defineSlice({ languageCode: 1 as 0 | 1 }, (on) => ({
  SetLanguageCode: on('SET_LANGUAGE_CODE', (languageCode: 0 | 1) => ({ languageCode })),
}));
