import { helper } from '@/services';

/** A colour at 80 percent; any other text than six hexadecimal digits stays. */
export function darker(color: string): string {
  const parts = helper.hexToRgb(color);
  return parts ? helper.rgbToHex(Math.round(parts.r * 0.8), Math.round(parts.g * 0.8), Math.round(parts.b * 0.8)) : color;
}

/** White, or so light that white marks drown in it, as in the library's own ground. */
function isPale(color: string): boolean {
  const { r, g, b } = helper.hexToRgb(color) ?? { r: 0, g: 0, b: 0 };
  return 0.3 * r + 0.6 * g + 0.1 * b > 220;
}

/** Colour of marks and words in a series' colour that stand on white. */
export const onWhite = (color: string) => (isPale(color) ? '#046296' : color);
/** Colour of marks that stand on a series' colour. */
export const onColor = (color: string) => (isPale(color) ? '#046296' : '#ffffff');
