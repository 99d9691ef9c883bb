import { device, keyValue } from '@/platform';
import { AppGlobals } from './AppGlobals';
import { hostActions } from './store';
import type { LanguageCode } from './UIStrings';

/** The language is held by the context, by the store and by the page itself: this sets all three. */
export function setLanguage(code: LanguageCode): void {
  AppGlobals.Language = code;
  document.documentElement.lang = code === 1 ? 'vi' : 'en';
  hostActions.SetLanguageCode(code);
}

/** The user's own choice counts; until there is one, the device's language decides at every start. */
export function chooseLanguage(): void {
  const chosen = keyValue.get('LanguageCode');
  if (chosen) setLanguage(chosen === '0' ? 0 : 1);
  else setLanguage(device.locale === 'vi_VN' ? 1 : 0);
}
