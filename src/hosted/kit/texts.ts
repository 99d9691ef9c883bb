import { useSyncExternalStore } from 'react';

export type LanguageCode = 'en' | 'vi';

export interface TextTables<Key extends string> {
  /** English, Vietnamese. */
  words?: Record<Key, readonly [en?: string, vi?: string]>;
  /** Language of a text that the chosen one lacks. */
  fallback: LanguageCode;
}

export interface Texts<Key extends string = string> {
  readonly language: LanguageCode;
  /** The text in the chosen language, else in the other one; the key itself where there is none. */
  t(key: Key): string;
  /** Of two texts that stand in no table the one in the chosen language. */
  inLanguage(english?: string, vietnamese?: string): string;
  changeLanguage(code: LanguageCode): void;
  /** `t` for a component, which is drawn anew when the language changes. */
  useTexts(): Texts<Key>['t'];
}

/** Texts of one app, in its own language, whatever the host's is. */
export function makeTexts<Key extends string>({ words, fallback }: TextTables<Key>): Texts<Key> {
  // A key may be put together from parts, so that nobody can promise that it stands here.
  const table: Partial<Record<string, readonly [en?: string, vi?: string]>> = words ?? {};
  const find = (key: string, code: LanguageCode) => table[key]?.[code === 'en' ? 0 : 1];
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  let language: LanguageCode = 'en';

  const I18n: Texts<Key> = {
    get language() {
      return language;
    },

    t: (key) => find(key, language) ?? find(key, fallback) ?? key,

    inLanguage: (english = '', vietnamese = '') => (language === 'vi' ? vietnamese : english),

    changeLanguage(code) {
      language = code;
      for (const listener of [...listeners]) listener();
    },

    useTexts() {
      useSyncExternalStore(subscribe, () => language);
      return I18n.t;
    },
  };
  return I18n;
}
