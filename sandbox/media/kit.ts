/*
 * Writes pieces of SVG as plain strings, which callers join with `+`; what comes later in a string
 * lies on top. The basic shapes feed the small composed ones, and most drawings assume a field of
 * 100 × 100 that `place` moves and scales. Text is measured with a table of letter widths instead
 * of a browser, so that it can be fitted or broken into rows beforehand. `dice` gives repeatable
 * chance for scattered details.
 */
import widths from './files/letters/widths.json' with { type: 'json' };

/** Small tools for drawing SVG in one hand: one palette, round shapes, no outlines. */

export const palette = {
  ink: '#2b3a55',
  white: '#ffffff',
  cream: '#fff4dc',
  sand: '#f6d9a8',
  sky: '#c5ebfb',
  blue: '#4fb6e8',
  sea: '#1f8fcc',
  night: '#27406f',
  sun: '#ffc83d',
  orange: '#ff9a45',
  coral: '#f8685d',
  pink: '#ffa9ba',
  plum: '#7a5cc8',
  lilac: '#b9a3ec',
  mint: '#a8e0c0',
  leaf: '#6cc26a',
  forest: '#2f9d66',
  brown: '#a8683b',
  bark: '#7c4a2a',
  cloud: '#dfe8f0',
  stone: '#8796a8',
} as const;

export type Colour = string;

export const circle = (x: number, y: number, r: number, fill: Colour): string =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

/**
 * Turns about its own centre, in degrees, so the turn does not move the oval.
 */
export const oval = (x: number, y: number, rx: number, ry: number, fill: Colour, turn = 0): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${turn ? ` transform="rotate(${turn} ${x} ${y})"` : ''}/>`;

export const box = (x: number, y: number, width: number, height: number, radius: number, fill: Colour): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const shape = (path: string, fill: Colour): string => `<path d="${path}" fill="${fill}"/>`;

export const line = (path: string, colour: Colour, width: number): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Places a drawing made on a 100 × 100 field with its centre at a point. */
export const place = (drawing: string, x: number, y: number, size: number, turn = 0): string =>
  `<g transform="translate(${round(x - size / 2)} ${round(y - size / 2)}) scale(${round(size / 100)})${turn ? ` rotate(${turn} 50 50)` : ''}">${drawing}</g>`;

/**
 * Maps x to 100 - x, so an eye at 38 lands at 62. It fits only drawings made on the 100-wide
 * field.
 */
export const mirrored = (drawing: string): string => `<g transform="translate(100 0) scale(-1 1)">${drawing}</g>`;

/** A half and its mirror image. */
export const both = (half: string): string => half + mirrored(half);

export const eye = (x: number, y: number, r = 3.4): string =>
  circle(x, y, r, palette.ink) + circle(x + r * 0.3, y - r * 0.35, r * 0.32, palette.white);

/**
 * `width` is half the span. With x 50 and width 8 the curve runs from 42 to 58 and dips 4, half as
 * deep as its control point.
 */
export const smile = (x: number, y: number, width: number): string =>
  line(`M${x - width} ${y}q${width} ${width} ${width * 2} 0`, palette.ink, 2);

/**
 * Three decimals keep the markup short: 33.33333 becomes 33.333.
 */
export const round = (value: number): number => Math.round(value * 1000) / 1000;

/**
 * Turns signs that would be read as markup into numeric references, `<` into `&#60;`. Apostrophes
 * stay, so the result belongs between tags, not in a single-quoted attribute.
 */
const safe = (value: string): string => value.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export const fonts = `'Baloo 2','Nunito','Segoe UI',Roboto,'Noto Sans',sans-serif`;

/**
 * Widths are shares of the letter size. A sign that is not listed counts as 0.7. `widthOf`
 * composes accents first, since a letter and a loose accent would be counted as two signs.
 */
const widthOfSign: Record<string, number> = widths;
/** How wide a text gets in the boldest letters; lighter ones take a little less. */
export const widthOf = (text: string, size: number): number =>
  size * [...text.normalize('NFC')].reduce((sum, sign) => sum + (widthOfSign[sign] ?? 0.7), 0);

/** Text that never gets wider than its place. */
export function words(
  content: string,
  x: number,
  y: number,
  options: { size: number; width: number; fill?: Colour; anchor?: 'start' | 'middle' | 'end'; weight?: number; halo?: Colour },
): string {
  // Measured at size 1, a text 5 wide in a place of 40 may have size 8, even if 10 was asked for.
  // Empty text has width 0, the division gives Infinity, and the wanted size stays.
  const size = round(Math.min(options.size, options.width / widthOf(content, 1)));
  // The stroke is painted first and the fill covers its inner half, so the letters keep their
  // weight.
  const halo = options.halo
    ? ` stroke="${options.halo}" stroke-width="${round(size * 0.18)}" stroke-linejoin="round" paint-order="stroke"`
    : '';
  return `<text x="${round(x)}" y="${round(y)}" font-size="${size}" font-family="${fonts}" font-weight="${options.weight ?? 800}" text-anchor="${options.anchor ?? 'middle'}" fill="${options.fill ?? palette.ink}"${halo}>${safe(content)}</text>`;
}

/** Breaks a text into rows that fit. */
export function wrap(text: string, size: number, width: number): string[] {
  const rows: string[] = [];
  for (const word of text.split(' ')) {
    const row = rows.at(-1);
    // A word that is too wide by itself is not cut: it gets its own row and sticks out.
    if (row !== undefined && widthOf(`${row} ${word}`, size) <= width) rows[rows.length - 1] = `${row} ${word}`;
    else rows.push(word);
  }
  return rows;
}

/** Cuts a title into lines of about equal length. */
export function lines(title: string, longest: number): string[] {
  // Lengths here are counts of characters, not measured widths.
  if (title.length <= longest) return [title];
  const parts = title.split(' ');
  // Starting with the whole title means that a single long word comes back uncut.
  let best = [title];
  for (let cut = 1; cut < parts.length; cut++) {
    const pair = [parts.slice(0, cut).join(' '), parts.slice(cut).join(' ')];
    const longestOf = (list: string[]) => Math.max(...list.map((each) => each.length));
    // With 'The big red bus' and a limit of 10, the cuts give longest lines of 11, 7 and 11, so
    // 'The big' and 'red bus' win. On a tie the earlier cut stays. There are never more than two
    // lines, and they may still exceed the limit.
    if (longestOf(pair) < longestOf(best)) best = pair;
  }
  return best;
}

export const picture = (width: number, height: number, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** Fills whatever box it gets. What stands in `part` keeps its proportions. */
export const stretched = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="100%" height="100%">${content}</svg>`;
/**
 * `at` is in percent of the surrounding box, while `field` sets the units used inside `content`.
 */
export const part = (
  at: { x: number; y: number; width: number; height: number },
  field: [number, number],
  how: string,
  content: string,
) =>
  `<svg x="${at.x}%" y="${at.y}%" width="${at.width}%" height="${at.height}%" viewBox="0 0 ${field[0]} ${field[1]}" preserveAspectRatio="${how}">${content}</svg>`;
export const whole = { x: 0, y: 0, width: 100, height: 100 };

/** The same numbers for the same seed, so that a picture never changes between two requests. */
export function dice(seed: number): () => number {
  // Each call of `dice` has its own state, kept as an unsigned 32-bit number by `>>> 0`.
  let state = (seed * 2654435761) >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    // Dividing by 2 to the power of 32 gives 0 or more and always less than 1, so scaled results
    // stay below their upper end.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}
