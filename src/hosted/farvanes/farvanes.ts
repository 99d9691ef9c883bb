import { defineSlice, unchanged } from '@/core';
import { dictionaryManners, type LanguageCode, makeHostedApp, settingsOf } from '@/hosted/kit';
import { keyValue } from '@/platform';
import { words } from './words';

declare module '@/hosted/kit/settings' {
  interface HostedSettings {
    /** Whoever opens the vocabulary course without an account or a device of their own. */
    USER_ID: string;
    /** Where its publisher can be met, and its films. */
    publisherPage: string;
    publisherFilms: string;
  }
}

const language = defineSlice({ language: 'en' as LanguageCode }, (on) => ({
  changeLanguage: on('INSTRUCTION.CHANGE_LANGUAGE_APP', (language: LanguageCode) => ({ language })),
  getLanguageApp: on('INSTRUCTION.GET_LANGUAGE_APP', () => ({}), unchanged),
}));

/** The vocabulary course. */
export const farvanes = makeHostedApp({
  name: 'farvanes',
  manners: dictionaryManners,
  slices: { language },
  texts: { words, fallback: 'en' },
});

export const { I18n, PopupCenterManager, PopupComponentManager } = farvanes;

/** A screen that calls `useTexts` is drawn anew with the language. */
export const { inLanguage } = I18n;

export const readSettings = () => settingsOf('farvanes');

const languageKey = '@Language';

export const storedLanguage = (): LanguageCode => (keyValue.get(languageKey) === 'vi' ? 'vi' : 'en');

/** The course speaks a language of its own, whatever the host's is. */
export function chooseLanguage(code: LanguageCode): void {
  I18n.changeLanguage(code);
  keyValue.set(languageKey, code);
}
