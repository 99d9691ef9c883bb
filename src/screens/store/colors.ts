import { helper } from '@/services/helper';

/** What a position of the catalogue without colours of its own takes. */
export const plainColors = { ColorBg: '#00aaec', ColorText: '#1F899C' };
export const libraryGround = '#D5F2FA';

/** A colour at 80 percent; any other text than six hexadecimal digits stays. */
export function darker(color: string): string {
  const parts = helper.hexToRgb(color);
  return parts ? helper.rgbToHex(Math.round(parts.r * 0.8), Math.round(parts.g * 0.8), Math.round(parts.b * 0.8)) : color;
}

/** Colour of marks and words that stand on white, or on the series colour itself, whichever way round. */
export const onWhite = (color: string) => (color.toLowerCase() === '#ffffff' ? '#046296' : color);
export const onColor = (color: string) => (color.toLowerCase() === '#ffffff' ? '#046296' : '#ffffff');
