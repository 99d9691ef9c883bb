import { box, circle, line, oval, palette as p, picture, place, shape } from './kit.ts';
import { things } from './things.ts';

const range = (count: number) => Array.from({ length: count }, (_, index) => index);
const bubbles: [x: number, y: number, r: number][] = [
  [150, 178, 20],
  [182, 168, 26],
  [222, 176, 18],
  [392, 176, 17],
  [424, 166, 25],
  [460, 176, 19],
];

/** The picture of the entry "bath": a tub full of bubbles, and who swims in it. */
export const bathroom = (): string =>
  picture(
    600,
    380,
    box(0, 0, 600, 380, 0, '#d9f1fb') +
      range(9)
        .map((index) => line(`M${index * 75} 0v292`, '#c3e6f5', 3))
        .join('') +
      range(4)
        .map((index) => line(`M0 ${index * 75 + 55}h600`, '#c3e6f5', 3))
        .join('') +
      box(0, 292, 600, 88, 0, '#f0d9b5') +
      // A window with the moon, a towel on its rail.
      box(54, 36, 110, 96, 14, p.white) +
      box(64, 46, 90, 76, 8, '#26437a') +
      circle(124, 74, 15, '#ffe9a8') +
      circle(131, 68, 13, '#26437a') +
      line('M492 66h84', p.stone, 6) +
      box(506, 66, 56, 108, 6, p.coral) +
      box(506, 150, 56, 9, 0, p.white) +
      // The tap.
      line('M112 188v-72q0 -16 16 -16h8q15 0 15 15v7', '#a9bccf', 11) +
      // Water and bubbles, then the tub in front of them.
      box(118, 170, 376, 40, 10, '#8fd3f4') +
      place(things.duck, 306, 150, 104) +
      bubbles.map(([x, y, r]) => circle(x, y, r, p.white) + circle(x - r / 3, y - r / 3, r / 4, '#d9f1fb')).join('') +
      oval(176, 338, 20, 12, '#e0b34f') +
      oval(436, 338, 20, 12, '#e0b34f') +
      shape('M104 194h404q-4 140 -92 140h-220q-88 0 -92 -140z', p.white) +
      shape('M440 194h68q-4 140 -92 140h-34q60 -22 58 -140z', '#e4eef5') +
      box(90, 184, 432, 22, 11, '#f4f9fc') +
      line('M92 205h428', '#cfdfe9', 3),
  );
