/**
 * What both dictionaries share. Where they differ, `editions.ts` says how. A component that both draw finds its own by
 * `useDictionary`, and its style sheet reads the look that `DictionaryProvider` hands down.
 *
 * What screens ask for is a row in `actions.ts`, served in `data/serve.ts`.
 *
 * Another dictionary is an edition, a look (`look.ts`) and a folder beside `wordnook` and `brel`. With its name in `Edition` the
 * compiler leads to nearly all that it needs besides. It can't lead to the style sheets that have a class for each dictionary
 * (`entry/Section`, `entry/notes/notes`, `folders/AddToFolderSheet`, `settings/SettingScreen`, `symbols/rows`), to `language.ts`,
 * and to `package/packDictionary.ts` with `host/dictionary.mjs`, which make its package.
 */
export * from './actions';
export { brelFonts } from './brelFonts';
export * from './constants';
export { DictionaryProvider, useDictionary } from './DictionaryProvider';
export { DictionaryRoot } from './DictionaryRoot';
export * from './editions';
export * from './entries';
export * from './entry';
export type * from './entryTypes';
export * from './folders';
export * from './frame';
export * from './home';
export * from './language';
export * from './learning';
export { leaveDictionary } from './leaveDictionary';
export * from './lists';
export * from './look';
export { makeDictionary } from './makeDictionary';
export * from './pictures';
export type * from './records';
export type * from './screens';
export * from './settings';
export * from './symbols';
export * from './textSize';
export { useWordSound } from './useWordSound';
export { wordnookFonts } from './wordnookFonts';
export * from './words';
