import { renderToStaticMarkup } from 'react-dom/server';
import { AppGlobals, busy, hostActions, type LanguageCode } from '@/core';
import { App } from './App';

/** What the app draws first, for the page to bring along. Called when the app is built. */
export function drawFirstScreen(language: LanguageCode): string {
  AppGlobals.Language = language;
  hostActions.SetLanguageCode(language);
  const rest = busy();
  try {
    return renderToStaticMarkup(<App />);
  } finally {
    rest();
  }
}
