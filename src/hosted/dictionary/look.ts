import { colors as courseColors, facesOf } from '@/hosted/kit';

const colors = { ...courseColors, greyDark: '#9A9A9A', line: '#c6c6c8' } as const;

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
