import { readFileSync } from 'node:fs';

/** The app's own letters for what content servers deliver, as `makeLetters.ts` has made them. */

const parts = {
  latin: 'U+0000-00FF,U+2000-2212',
  vietnamese: 'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+1EA0-1EF9',
};
type Part = keyof typeof parts;

const face = (part: Part, address: string) =>
  `@font-face{font-family:'Baloo 2';font-weight:400 800;font-display:swap;src:url(${address}) format('woff2');unicode-range:${parts[part]}}`;

/** For web pages: they load the letters from the server that they come from. */
export const pageLetters = (Object.keys(parts) as Part[]).map((part) => face(part, `/letters/${part}.woff2`)).join('');

const carried = (part: Part) =>
  face(part, `data:font/woff2;base64,${readFileSync(new URL(`./files/letters/${part}.woff2`, import.meta.url), 'base64')}`);

/** For pages that are shown, drawn or filmed where no server is. */
export const carriedLetters = (isVietnamese = true) => carried('latin') + (isVietnamese ? carried('vietnamese') : '');

/**
 * A drawing that is shown as a picture can load nothing: where it has texts, it brings their letters along. Safari's engine
 * would set small ones apart, each at a whole pixel.
 */
export function withLetters(drawing: string): string {
  const texts = drawing.match(/<text[^>]*>[^<]*/g)?.join('');
  if (!texts) return drawing;
  const isVietnamese = /[ăđĩũơưĂĐĨŨƠƯ\u1ea0-\u1ef9]/.test(texts);
  return drawing.replace('>', `><style>${carriedLetters(isVietnamese)}text{text-rendering:geometricPrecision}</style>`);
}
