import { helper } from '@/services/helper';

/** A colour at 80 percent; any other text than six hexadecimal digits stays. */
export function darker(color: string): string {
  const parts = helper.hexToRgb(color);
  return parts ? helper.rgbToHex(Math.round(parts.r * 0.8), Math.round(parts.g * 0.8), Math.round(parts.b * 0.8)) : color;
}

const isWhite = (color: string) => color.toLowerCase() === '#ffffff';

/** Colour of marks and words in a series' colour that stand on white. */
export const onWhite = (color: string) => (isWhite(color) ? '#046296' : color);
/** Colour of marks that stand on a series' colour. */
export const onColor = (color: string) => (isWhite(color) ? '#046296' : '#ffffff');
