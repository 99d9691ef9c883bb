import { dictionaryManners, makeHostedApp } from '@/hosted/kit';
import { dictionarySlices, instruction } from './actions';
import { makeDatabase } from './data/database';
import { serve } from './data/serve';
import type { Edition } from './editions';
import { makeInstallation } from './installation';
import type { Look } from './look';

/**
 * A dictionary: a hosted app with its data. Screens ask for these by `actions` (see `actions.ts`); in shared components
 * `useDictionary` answers the one in which they are drawn.
 */
export function makeDictionary<Key extends string>(
  edition: Edition,
  words: Record<Key, readonly [en?: string, vi?: string]>,
  look: Look,
) {
  const app = makeHostedApp({
    name: edition.name,
    manners: { ...dictionaryManners, ...edition.manners },
    slices: dictionarySlices,
    texts: { words, fallback: 'vi' },
  });
  const database = makeDatabase(edition);
  serve(app, edition, database);
  app.listen(instruction.actions.changeLanguage, ({ languageApp }) => {
    if (languageApp) app.I18n.changeLanguage(languageApp);
  });
  return { ...app, edition, look, DictionaryDatabase: makeInstallation(edition, database) };
}

export type Dictionary = ReturnType<typeof makeDictionary<string>>;
