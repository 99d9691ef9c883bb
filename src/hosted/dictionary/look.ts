import { facesOf } from '@/hosted/kit';

const colors = {
  whiteBackground: '#F4FBFF',
  greenLight: '#6BE520',
  greenDark: '#23B129',
  blueLight: '#2692FF',
  grey: '#BDBDBC',
  greyDark: '#9A9A9A',
  redDark: '#F82A19',
  darkGrey: '#7A7A7A',
  headerDarkBlue: '#0A51B2',
  backgroundPlaceholderImage: '#CCCCCC',
  tabViewBackground: '#F2FAFF',
  redLight: '#E93E33',
  line: '#c6c6c8',
} as const;

export const wordnookColors = { ...colors, primary_color: 'rgb(10,109,246)' } as const;
export const brelColors = { ...colors, primary_color: '#2A73E0' } as const;

const roboto = facesOf('Roboto');
const openSans = facesOf('OpenSans');

export const wordnookFonts = roboto;

/** Medium and half-bold look the same here. */
export const brelFonts = {
  ...roboto,
  ...openSans,
  Medium: openSans.SemiBold,
  BoldItalic: openSans.SemiBoldItalic,
} as const;
