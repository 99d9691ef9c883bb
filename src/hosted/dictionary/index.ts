/** What both dictionaries share. */
export { brelFonts } from './brelFonts';
export * from './constants';
export * from './entries';
export * from './language';
export * from './look';
export * from './textSize';
export { wordnookFonts } from './wordnookFonts';
export * from './words';
