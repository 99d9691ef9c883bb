import { AppGlobals } from './AppGlobals';
import { hostActions } from './store';
import type { LanguageCode } from './UIStrings';
import { wantedLanguage } from './wantedLanguage';

/** The language is held by the context, by the store and by the page itself: this sets all three. */
export function setLanguage(code: LanguageCode): void {
  AppGlobals.Language = code;
  document.documentElement.lang = code === 1 ? 'vi' : 'en';
  hostActions.SetLanguageCode(code);
}

export const chooseLanguage = (): void => setLanguage(wantedLanguage());
