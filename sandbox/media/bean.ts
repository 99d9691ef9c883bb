/*
 * Draws a growing bean as SVG markup from its growth values alone, and puts the same plant into a
 * pot with a name. The seed lies at the origin of its group, with the root below and the shoot
 * above, and the wind turns only the shoot. The pot derives the height of its plant from the
 * number of leaves.
 */
import { box, circle, line, oval, palette as p, place, round, shape, words } from './kit.ts';

interface Growth {
  /** Each from 0 to 1. */
  root: number;
  shoot: number;
  flower: number;
  /** From 0 to 6. */
  leaves: number;
  /** How the wind bends it, in degrees. */
  turn?: number;
}

const longestShoot = 150;
const leaf = (side: 1 | -1, size: number) =>
  `<g transform="scale(${round(side * size)} ${round(size)})">${shape('M0 0q14 -22 42 -16q-6 26 -42 16z', p.leaf)}${line('M4 -2q16 -8 32 -12', p.forest, 2)}</g>`;

/** A bean in the soil at this point, and what has grown out of it. */
export function bean(x: number, y: number, { root, shoot, leaves, flower, turn = 0 }: Growth): string {
  const high = longestShoot * shoot;
  const leafs = Array.from({ length: 6 }, (_, index) => {
    // Leaves open one after another: with 2.5 the first two are full, the third has half its size
    // and the rest are left out.
    const grown = Math.max(0, Math.min(1, leaves - index));
    // Two leaves share a height, at 0.97, 0.75 and 0.53 of the shoot, so they climb as it grows.
    const at = high * (0.97 - Math.floor(index / 2) * 0.22);
    return grown > 0 ? `<g transform="translate(0 ${round(-at)})">${leaf(index % 2 ? 1 : -1, grown)}</g>` : '';
  });
  const blossom = Array.from(
    { length: 5 },
    (_, index) => `<g transform="rotate(${index * 72})">${oval(0, -11, 7, 10, p.white)}</g>`,
  ).join('');
  return (
    `<g transform="translate(${x} ${y})">` +
    (root > 0
      ? line(`M0 6v${round(44 * root)}M0 20q-12 6 ${round(-20 * root)} 16M0 26q12 6 ${round(20 * root)} 16`, p.cream, 4)
      : '') +
    (high > 1
      ? `<g transform="rotate(${round(turn)})">${line(`M0 -4q${round(5 * shoot)} ${round(-high / 2)} 0 ${round(-high)}`, p.forest, 6)}${leafs.join('')}${flower > 0 ? `<g transform="translate(0 ${round(-high - 6)}) scale(${round(flower)})">${blossom}${circle(0, 0, 6, p.sun)}</g>` : ''}</g>`
      : '') +
    `${oval(0, 0, 17, 11, '#e9b98a', -18)}${oval(-3, -3, 7, 3.5, '#f6d9b8', -18)}</g>`
  );
}

/** A pupil's flower pot with the name on it, its soil at this point. */
export function namedPot(name: string, x: number, y: number, size: number, leaves: number, flower = 0): string {
  // Four leaves give a shoot of 0.78; six would give 1.02, which is cut to 1.
  const plant = leaves > 0 ? bean(50, 30, { root: 0, shoot: Math.min(1, 0.3 + leaves * 0.12), leaves, flower }) : '';
  return place(
    plant +
      shape('M18 34h64l-9 56q-1 8 -9 8h-28q-8 0 -9 -8z', p.orange) +
      box(13, 26, 74, 15, 6, '#e07a26') +
      box(26, 52, 48, 24, 6, p.cream) +
      words(name, 50, 70, { size: 18, width: 44 }),
    x,
    y,
    size,
  );
}
