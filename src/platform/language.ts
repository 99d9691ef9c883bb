import { device } from './device';

/** The layer's own few texts, in the language of the page. */
export function say(english: string, vietnamese: string): string {
  const language = typeof document === 'undefined' ? device.locale : document.documentElement.lang || device.locale;
  return language.startsWith('vi') ? vietnamese : english;
}
