/*
 * Draws backdrops as strings of SVG markup: a seed goes in, and the sky, land or stall it leads to
 * comes out, ready to have other things laid over it. Parts are joined in painting order, so
 * whatever comes later covers what came before, and moving a term changes what is hidden.
 * Farmyards and stalls are put together here, while the other places start from a ready ground and
 * may add a fence, a shelf or a rug. Positions are fixed for 1280 × 720 and don't follow a change
 * of width or height.
 */
import { type Figure, figures } from './figures.ts';
import { box, type Colour, line, oval, palette as p, place, round, shape } from './kit.ts';
import { landscape } from './landscape.ts';
import { ground } from './scenes.ts';

/** Where the things of a picture book are at home, on a field of 1280 × 720. */

const [width, height] = [1280, 720];

/**
 * Posts stand 46 apart and their number is rounded, so the rails may run on past the last one:
 * from 560 to 720 gives round(3.48) = 3 posts, at 572, 618 and 664. A span under 23 has rails but
 * no post.
 */
const fence = (from: number, to: number, top: number, colour: Colour) =>
  box(from, top + 18, to - from, 12, 5, colour) +
  box(from, top + 52, to - from, 12, 5, colour) +
  Array.from({ length: Math.round((to - from) / 46) }, (_, index) => box(from + 12 + index * 46, top, 20, 92, 8, colour)).join(
    '',
  );

/** On a field of 100 × 100. */
const barn =
  shape('M10 96V46L26 24L50 12L74 24L90 46V96z', '#d9534a') +
  shape('M4 48L22 21L50 7L78 21L96 48L90 51L74 26L50 14L26 26L10 51z', p.bark) +
  box(30, 56, 40, 40, 2, p.cream) +
  box(33, 59, 34, 37, 1, '#b8433b') +
  line('M33 59L67 96M67 59L33 96M50 59V96', p.cream, 2.4) +
  box(42, 30, 16, 13, 2, p.cream) +
  box(44.5, 32.5, 11, 8, 1, '#5b3a2b');

/**
 * Here foot is the height of the ground, not the middle of the heap. With size 150 and foot 500
 * the heap is 174 wide and rises 129, to 371.
 */
const hay = (x: number, foot: number, size: number) =>
  oval(x, foot, size * 0.62, size * 0.1, 'rgba(30,60,60,0.18)') +
  shape(
    `M${x - size * 0.58} ${foot}q${size * 0.08} ${-size * 0.86} ${size * 0.58} ${-size * 0.86}t${size * 0.58} ${size * 0.86}z`,
    '#f0c65a',
  ) +
  line(
    `M${x - size * 0.3} ${foot - size * 0.16}l${size * 0.1} ${-size * 0.3}M${x} ${foot - size * 0.2}v${-size * 0.34}M${x + size * 0.32} ${foot - size * 0.12}l${-size * 0.1} ${-size * 0.3}`,
    '#d9a53a',
    5,
  );

/**
 * Day and night share the order of painting but not the positions: the barn and the fence move,
 * and the tree, hay and sand are left out at night. Both waves must come before the barn, or they
 * would cover it.
 */
function yard(seed: number, isNight: boolean): string {
  const { sky, sun, stars, clouds, wave, tufts } = landscape(width, height, seed, true);
  return (
    (isNight ? sky('#1f2f5c', '#5867a8') + stars(40, 0.55) : sky('#9bdcf7', '#f3fbff') + sun(0.76, 0.24, 8) + clouds(3)) +
    wave(0.52, 0.05, isNight ? '#3b5088' : '#b5e5c6', 1) +
    wave(0.62, 0.015, isNight ? '#2f6a63' : p.leaf) +
    place(barn, isNight ? 250 : 470, isNight ? 352 : 320, isNight ? 240 : 320) +
    (isNight ? '' : place(figures.tree, 1010, 330, 230) + hay(1130, 500, 150)) +
    fence(isNight ? 700 : 660, 1300, isNight ? 420 : 405, isNight ? '#7f8fc0' : p.white) +
    (isNight ? '' : oval(660, 585, 430, 72, p.sand) + oval(985, 584, 96, 20, '#8d5a35')) +
    tufts(0.8, isNight ? '#1f4f4c' : p.forest)
  );
}

/** A stall with its seller behind the counter, where what is sold lies, or hangs below the roof. */
function stall(seller: Figure, awning: Colour, seed: number, ...hooks: number[]): string {
  // The seller is painted before the counter, which hides the lower part. The 110 is half the
  // seller's size of 220. Twelve strips of 75.8 make an awning from 185 to 1094.6, just inside its
  // top bar, which runs from 175 to 1105.
  const [left, right, counter] = [215, 1065, 430];
  return (
    ground(width, height, 'market', seed, ['sun']) +
    // What is behind lies in the haze.
    `<rect width="${width}" height="${height}" fill="#fff" opacity="0.45"/>` +
    oval(640, 640, 480, 26, 'rgba(30,60,60,0.18)') +
    box(left, 150, 22, 490, 6, p.bark) +
    box(right - 22, 150, 22, 490, 6, p.bark) +
    box(left, 196, right - left, 10, 5, p.bark) +
    hooks.map((x) => line(`M${x} 200v30`, p.bark, 4)).join('') +
    place(figures[seller], 640, counter - 110, 220) +
    box(left - 14, counter + 12, right - left + 28, 190, 14, p.brown) +
    Array.from({ length: 8 }, (_, index) => line(`M${left + 60 + index * 104} ${counter + 50}v136`, '#95592f', 5)).join('') +
    box(left - 26, counter, right - left + 52, 30, 12, '#c98a52') +
    Array.from({ length: 12 }, (_, index) =>
      shape(`M${round(left - 30 + index * 75.8)} 70h75.8v100q0 34 -37.9 34t-37.9 -34z`, index % 2 ? p.white : awning),
    ).join('') +
    box(left - 40, 56, right - left + 80, 28, 12, awning)
  );
}

/**
 * The 430 repeats the counter's height in stall, so the two must change together.
 */
const plate = (x: number) => oval(x, 434, 78, 12, '#9fb6c4') + oval(x, 430, 78, 12, '#e4f0f6');

/**
 * The brackets begin at 454, which is the board's top of 430 plus its 24 of thickness.
 */
const shelf = box(300, 430, 680, 24, 8, '#b87b4b') + box(360, 454, 18, 40, 4, '#95592f') + box(902, 454, 18, 40, 4, '#95592f');
const rug = oval(640, 590, 470, 64, '#8fd0c4') + oval(640, 590, 400, 50, '#b8e6dc') + oval(640, 590, 300, 34, '#8fd0c4');

/** Each page has a seed of its own: colours of the sky are found by it, also when two pages show the same place. */
export const glimraPlaces = {
  yard: (seed) => yard(seed, false),
  nightYard: (seed) => yard(seed, true),
  field: (seed) => ground(width, height, 'fields', seed) + fence(560, 720, 380, p.brown),
  pond: (seed) => ground(width, height, 'pond', seed),
  reef: (seed) => ground(width, height, 'reef', seed),
  beach: (seed) => ground(width, height, 'beach', seed, ['sun']),
  fruitStall: (seed) => stall('grandma', p.coral, seed, 925),
  kitchenStall: (seed) => stall('cook', p.blue, seed) + plate(500),
  flowerStall: (seed) => stall('mother', '#8f78d6', seed, 365, 925),
  toyStall: (seed) => stall('father', p.leaf, seed, 925),
  // Inside the arrow, shelf means the constant above and not this property; the same goes for rug
  // and yard.
  shelf: (seed) => ground(width, height, 'room', seed) + shelf,
  rug: (seed) => ground(width, height, 'room', seed) + rug,
} satisfies Record<string, (seed: number) => string>;

/**
 * Because satisfies checks the object without widening it, this is a union of the exact keys and
 * not plain string.
 */
export type Place = keyof typeof glimraPlaces;
