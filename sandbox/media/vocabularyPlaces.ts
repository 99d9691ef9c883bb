/*
 * Builds background pictures as strings of SVG markup, on one canvas of 720 by 430. Each `draw`
 * joins its parts with +, and as SVG paints in document order, a later part covers an earlier one;
 * the order of the terms is therefore part of the drawing. Indoor pictures go through `room`,
 * which paints wall and floor before the furniture handed to it. The `spots` of an entry are set
 * by hand as shares of the canvas, so they have to move along when the shapes under them do.
 */
import { figures } from './figures.ts';
import { box, type Colour, circle, dice, line, oval, palette as p, place, round, shape } from './kit.ts';
import { landscape } from './landscape.ts';
import { ground } from './scenes.ts';

export const width = 720;
export const height = 430;
/** Centre as shares of the picture's width and height, the size as one of its height. A number that points there needs none. */
export type Spot = readonly [x: number, y: number, size?: number];

/**
 * Stripes start at 45, 135 and so on up to 675, each 45 wide, so the last one ends exactly at the
 * right edge. They reach down to 330, below the floor's top at 318; the floor hides their ends,
 * and the white board from 312 to 324 hides the seam. `more` has to stay last, or the room would
 * cover it.
 */
const room = (wall: Colour, stripe: Colour, floor: Colour, more: string) =>
  box(0, 0, width, height, 0, wall) +
  Array.from({ length: 8 }, (_, index) => box(index * 90 + 45, 0, 45, 330, 0, stripe)).join('') +
  box(0, 318, width, 112, 0, floor) +
  box(0, 312, width, 12, 0, p.white) +
  more;
/**
 * The upright joints stand 90 apart and stop at 312, where the white board of `room` begins. A
 * room passes this before its furniture, or the joints would run across it.
 */
const tiles = (colour: Colour) =>
  line(
    `M0 80H720M0 160H720M0 240H720${Array.from({ length: 8 }, (_, index) => `M${45 + index * 90} 0V312`).join('')}`,
    colour,
    3,
  );
/**
 * The pane is inset by 9 on every side of the white frame. `light` goes between pane and bars, so
 * that the bars cross in front of sun or moon. It is not moved by `x` and `y`: its shapes need
 * coordinates of the whole picture, and have to be changed when the window moves.
 */
const window = (x: number, y: number, sky: Colour, light: string) =>
  box(x, y, 130, 120, 8, p.white) +
  box(x + 9, y + 9, 112, 102, 4, sky) +
  light +
  line(`M${x + 65} ${y + 8}v104M${x + 8} ${y + 60}h114`, p.white, 6);

const dawn = ['#7cc8ee', '#a5d8ee', '#cfe5e4', '#f5e6c8', '#ffdba0', '#ffcf87'];

/** Where the things of a picture stand is drawn here, with the places of what a number points at. */
export const places = {
  forest: {
    // Trees alternate between two heights and sizes, so that the row doesn't look even. The two
    // green slopes come after them and cover whatever reaches below.
    draw: () =>
      ground(width, height, 'hills', 7) +
      [40, 150, 262, 372, 480, 590, 690]
        .map((x, index) => place(figures.tree, x, index % 2 ? 150 : 174, index % 2 ? 220 : 250))
        .join('') +
      shape('M0 300q180 -50 360 -16t360 -10v156H0z', '#57b35c') +
      shape('M0 372q180 -24 360 0t360 -4v62H0z', '#469c50'),
  },
  meadow: { draw: () => ground(width, height, 'fields', 5) },
  /** So high that only the tops of the hills show. */
  sky: {
    draw: () => {
      const { sky, sun, wave } = landscape(width, height, 27, true);
      return sky('#6fc3ee', '#d3f0fc') + sun(0.39, 0.14, 7) + wave(0.92, 0.03, p.mint, 1) + wave(0.96, 0.02, p.leaf);
    },
  },
  dawn: {
    // Bands start 44 apart but are 60 high, so each overlaps the one before by 16 and no gap
    // shows; the water from 264 down covers the end of the last. Each streak on the water begins
    // 30 further left and is 60 longer than the one above, which keeps them all centred on 360.
    draw: () =>
      dawn.map((colour, index) => box(0, index * 44, width, 60, 0, colour)).join('') +
      circle(360, 180, 210, 'rgba(255,240,190,0.5)') +
      box(0, 264, width, 166, 0, '#3f9fd0') +
      shape('M0 264q90 -60 190 -8q50 -20 96 8z', '#57918f') +
      [290, 322, 356, 392]
        .map((y, index) => line(`M${250 - index * 30} ${y}h${220 + index * 60}`, index % 2 ? '#ffd98a' : '#8fd0ec', 7))
        .join(''),
  },
  universe: {
    draw: () => {
      // Each star takes its numbers in the order x, y, radius. One more call in between would
      // shift every star after it.
      const next = dice(12);
      return (
        box(0, 0, width, height, 0, '#2a2460') +
        circle(180, 60, 260, '#33306f') +
        circle(620, 420, 240, '#45408c') +
        Array.from({ length: 60 }, () =>
          circle(round(next() * width), round(next() * height), round(1 + next() * 2.4), p.cream),
        ).join('')
      );
    },
  },
  livingRoom: {
    draw: () =>
      room(
        '#ffe9c4',
        '#fff1d6',
        '#d99a5f',
        window(235, 40, p.sky, circle(276, 82, 16, p.sun)) +
          oval(360, 388, 290, 32, '#f2b8a0') +
          oval(360, 388, 240, 23, '#f8d5c4'),
      ),
  },
  kitchen: {
    draw: () =>
      room(
        '#e2f4e6',
        '#e2f4e6',
        '#c9a27c',
        tiles('#c8e6d0') +
          box(286, 96, 150, 10, 4, p.brown) +
          place(figures.pot, 322, 62, 68) +
          place(figures.bowl, 396, 72, 54) +
          box(300, 218, 124, 104, 4, p.sand) +
          box(290, 208, 144, 14, 5, p.brown) +
          place(figures.apple, 362, 184, 56),
      ),
  },
  bathroom: {
    draw: () =>
      room(
        '#d9f1fb',
        '#d9f1fb',
        '#f0d9b5',
        tiles('#bfe4f4') +
          oval(250, 392, 170, 22, p.lilac) +
          line('M612 96h84', p.stone, 7) +
          box(628, 96, 52, 110, 6, p.coral) +
          box(628, 182, 52, 9, 0, p.white),
      ),
  },
  bedroom: {
    // The crescent is a pale disc with a smaller one in the sky's colour laid over it, so both
    // uses of that dark blue have to stay the same. The second spot lies at 0.85 × 720 = 612, the
    // middle of the bedside table.
    draw: () =>
      room(
        '#dcd6f7',
        '#e5e0fa',
        '#b98a68',
        window(
          290,
          36,
          '#26437a',
          circle(324, 74, 15, '#ffe9a8') + circle(331, 68, 13, '#26437a') + circle(380, 112, 3, p.cream),
        ) +
          oval(330, 394, 250, 28, p.pink) +
          box(560, 300, 104, 74, 6, p.brown) +
          box(552, 292, 120, 12, 5, p.bark) +
          circle(612, 338, 5, p.sun),
      ),
    spots: [
      [0.36, 0.6, 0.78],
      [0.85, 0.44, 0.46],
    ],
  },
  body: {
    // Limbs come first, so that sleeves, shirt, trousers and shoes cover their ends. The last blue
    // box goes over the lower edge of the placed figure and closes the neck of the shirt.
    draw: () =>
      ground(width, height, 'hills', 3) +
      oval(360, 412, 130, 14, 'rgba(30,60,60,0.2)') +
      line('M322 196L222 252M398 196L498 145', '#f3c69b', 28) +
      circle(214, 256, 18, '#f3c69b') +
      circle(506, 141, 18, '#f3c69b') +
      line('M336 300v86M384 300v86', '#f3c69b', 28) +
      shape('M322 386h30v24h-48q0 -18 18 -24zM398 386h-30v24h48q0 -18 -18 -24z', p.coral) +
      line('M322 192L302 203M398 192L418 182', p.blue, 36) +
      box(316, 170, 88, 100, 26, p.blue) +
      shape('M318 252h84l6 74h-38l-10 -34l-10 34h-38z', p.night) +
      place(figures.nam, 360, 104, 168) +
      box(316, 168, 88, 26, 12, p.blue),
    spots: [
      [0.615, 0.17],
      [0.64, 0.37],
      [0.245, 0.62],
      [0.62, 0.8],
      [0.375, 0.93],
    ],
  },
  face: {
    // Hair is drawn twice: the large box behind the head, the fringe over the forehead. Both eyes
    // come from one template, with the glint on the same side in each; only the cheeks are
    // mirrored, to 294 and 426.
    draw: () =>
      ground(width, height, 'party', 8) +
      box(232, 60, 256, 330, 120, '#2b2520') +
      shape('M180 430q10 -60 180 -60t180 60z', p.coral) +
      box(324, 330, 72, 70, 26, '#e5b184') +
      circle(240, 226, 26, '#f3c69b') +
      circle(480, 226, 26, '#f3c69b') +
      circle(240, 226, 12, '#e5b184') +
      circle(480, 226, 12, '#e5b184') +
      oval(360, 216, 122, 136, '#f3c69b') +
      shape('M236 214q-18 -164 124 -164t124 164q-20 -74 -76 -96q-70 52 -172 96z', '#2b2520') +
      [310, 410]
        .map(
          (x) =>
            oval(x, 214, 22, 17, p.white) +
            circle(x, 214, 13, p.bark) +
            circle(x, 214, 7, p.ink) +
            circle(x + 4, 209, 3, p.white) +
            line(`M${x - 22} 184q22 -14 44 0`, '#2b2520', 6) +
            oval(x + (x < 360 ? -16 : 16), 262, 18, 11, '#f2a48c'),
        )
        .join('') +
      line('M360 220q-14 30 -10 34q10 6 20 0', '#dc9c70', 6) +
      shape('M318 284q42 14 84 0q-8 42 -42 42t-42 -42z', '#b8394a') +
      shape('M324 287q36 11 72 0q-2 10 -6 13q-30 8 -60 0q-4 -3 -6 -13z', p.white),
    spots: [
      [0.63, 0.12],
      [0.63, 0.5],
      [0.72, 0.53],
      [0.555, 0.6],
      [0.6, 0.74],
    ],
  },
} satisfies Record<string, { draw(): string; spots?: Spot[] }>;
