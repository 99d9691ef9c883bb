/*
 * Makes the Brel font faces from two variable Open Sans stylesheets and lays them over the
 * Wordnook set, whose faces remain for names that are not replaced here.
 */
import upright from '@fontsource-variable/open-sans/wght.css?inline';
import italic from '@fontsource-variable/open-sans/wght-italic.css?inline';
import { makeFaces } from '@/hosted/kit';
import { wordnookFonts } from './wordnookFonts';

const styles = ['Light', 'Regular', 'SemiBold', 'Bold', 'LightItalic', 'Italic', 'SemiBoldItalic'] as const;
const openSans = makeFaces('OpenSans', { upright, italic }, styles);

/** Medium and half-bold look the same here. */
export const brelFonts = {
  ...wordnookFonts,
  ...openSans,
  Medium: openSans.SemiBold,
  BoldItalic: openSans.SemiBoldItalic,
} as const;
