import { AppGlobals } from './AppGlobals';
import { hostActions } from './store';

/** The language is held by the context, by the store and by the page itself: this sets all three. */
export function setLanguage(code: 0 | 1): void {
  AppGlobals.Language = code;
  document.documentElement.lang = code === 1 ? 'vi' : 'en';
  hostActions.SetLanguageCode(code);
}
