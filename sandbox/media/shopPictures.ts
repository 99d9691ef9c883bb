/*
 * Makes finished pictures, each with a width and height of its own, unlike the loose pieces that
 * are drawn on a field of 100 × 100. The keys are typed as plain strings, so the type checker does
 * not notice a misspelt one.
 */
import { box, circle, line, oval, palette as p, picture, shape } from './kit.ts';

/**
 * A star with four points around x and y, drawn clockwise from its top in relative steps. For 28,
 * 9 and size 7 it starts at 28, 2, turns in at 29.75, 7.25 and reaches its right point at 35, 9.
 */
const spark = (x: number, y: number, size: number) =>
  shape(
    `M${x} ${y - size}l${size / 4} ${(size * 3) / 4}l${(size * 3) / 4} ${size / 4}l${(-size * 3) / 4} ${size / 4}l${-size / 4} ${(size * 3) / 4}l${-size / 4} ${(-size * 3) / 4}l${(-size * 3) / 4} ${-size / 4}l${(size * 3) / 4} ${-size / 4}z`,
    p.white,
  );

/** Of the items that the games' shop sells. */
export const shopPictures: Record<string, string> = {
  ticket: picture(
    78,
    80,
    `<g transform="rotate(-18 39 40)">${shape('M6 22h66v10a8 8 0 0 0 0 16v10H6V48a8 8 0 0 0 0-16z', '#d98a00')}${shape('M6 19h66v10a8 8 0 0 0 0 16v10H6V45a8 8 0 0 0 0-16z', p.sun)}${line('M24 24v27', p.white, 2.6)}${shape('M48 26l3.600 7.400l8 1l-5.900 5.600l1.500 8l-7.200-3.900l-7.200 3.900l1.500-8l-5.900-5.600l8-1z', p.coral)}</g>`,
  ),
  trap: picture(
    74,
    70,
    oval(37, 64, 26, 4, '#d5e9f4') +
      circle(37, 34, 29, '#9bd5ea') +
      circle(37, 34, 25, '#d5f2fa') +
      line('M28 26l18 18M46 26l-18 18', p.coral, 7) +
      line('M17 26q4-10 13-13', p.white, 4) +
      circle(62, 12, 6, '#9bd5ea') +
      circle(10, 56, 5, '#9bd5ea'),
  ),
  point: picture(
    38,
    58,
    oval(19, 54, 17, 3, '#d5e9f4') +
      [46, 38, 30, 22].map((y) => oval(19, y + 3, 16, 6, '#b86b0a') + oval(19, y, 16, 6, p.sun)).join('') +
      box(15, 16, 8, 4, 2, '#fff3c9') +
      spark(28, 9, 7),
  ),
};
