import { device, keyValue } from '@/platform';
import type { LanguageCode } from './UIStrings';

/** The user's own choice counts; until there is one, the device's language decides at every start. */
export function wantedLanguage(): LanguageCode {
  const chosen = keyValue.get('LanguageCode');
  if (chosen) return chosen === '0' ? 0 : 1;
  return device.locale === 'vi_VN' ? 1 : 0;
}
