/**
 * What both dictionaries share. Where they differ, `editions.ts` says how. A component that both draw finds its own by
 * `useDictionary`, and its style sheet reads the look that `DictionaryProvider` hands down.
 *
 * What screens ask for is a row in `actions.ts`, served in `data/serve.ts`.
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
