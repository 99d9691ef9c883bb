/** What both dictionaries share. */
export * from './actions';
export { brelFonts } from './brelFonts';
export * from './constants';
export { DictionaryRoot, leaveDictionary, useDictionary } from './DictionaryRoot';
export * from './editions';
export * from './entries';
export type * from './entryTypes';
export * from './language';
export * from './look';
export { type Dictionary, makeDictionary } from './makeDictionary';
export * from './pictures';
export type * from './records';
export type * from './screens';
export * from './textSize';
export { useWordSound } from './useWordSound';
export { wordnookFonts } from './wordnookFonts';
export * from './words';
