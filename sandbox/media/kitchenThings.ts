/*
 * Holds finished drawings as strings, put together once when the module is loaded. Within a
 * drawing the order of the pieces matters, because each covers what stands before it: the basket's
 * rim hides the upper ends of its strips. Repeated details come from short lists or counts, as
 * with the eight orange segments turned by 45 degrees each. Halves given to `both` are mirrored
 * about x = 50, so the baby's face must stay centred there. The crossed-out drawing borrows the
 * mango from `things`, shrunk to 66 units and moved by 17 to keep it in the middle.
 */
import { both, box, circle, line, oval, palette as p, shape } from './kit.ts';
import { things } from './things.ts';

/**
 * Four sagging bands for the basket, which lays them over its body and under its upright strips.
 * Each row starts 2.4 further in and is 4.8 shorter, so all stay centred on x = 50 while following
 * the narrowing sides: row 0 runs from 17 to 83 at height 54, row 3 from 24.2 to 75.8 at height
 * 84. A change to the slope of the basket's body needs a matching change here, or the bands stick
 * out or fall short.
 */
const weave = Array.from({ length: 4 }, (_, row) =>
  line(`M${17 + row * 2.4} ${54 + row * 10}q${33 - row * 2.4} 9 ${66 - row * 4.8} 0`, '#a9702f', 2.4),
).join('');

/** What is bought at a market, cooked and carried, each on a field of 100 × 100. */
export const kitchenThings = {
  basket:
    line('M20 46q2 -38 30 -38t30 38', '#a9702f', 6) +
    shape('M10 44h80l-11 42q-2 8 -10 8h-38q-8 0 -10 -8z', '#d99a4e') +
    weave +
    [28, 42, 58, 72].map((x) => line(`M${x} 52L${50 + (x - 50) * 0.72} 92`, '#c08438', 2)).join('') +
    box(6, 40, 88, 10, 5, '#b97a35'),
  orange:
    circle(50, 56, 36, p.orange) +
    circle(40, 44, 12, '#ffb469') +
    [
      [62, 48],
      [70, 62],
      [52, 74],
      [36, 68],
      [60, 82],
    ]
      .map(([x = 0, y = 0]) => circle(x, y, 1.6, '#e07f2b'))
      .join('') +
    line('M50 22v-8', p.bark, 4) +
    shape('M52 18q12 -14 28 -6q-10 14 -28 6z', p.leaf),
  halfOrange:
    circle(50, 50, 38, p.orange) +
    circle(50, 50, 33, '#fff0d2') +
    Array.from(
      { length: 8 },
      (_, index) => `<g transform="rotate(${index * 45} 50 50)">${shape('M50 47l-9 -24q9 -7 18 0z', '#ffb04d')}</g>`,
    ).join(''),
  stickyRice:
    shape('M4 62q20 -30 46 -22q26 -8 46 22q-20 24 -46 24t-46 -24z', p.forest) +
    line('M10 62q40 14 80 0', p.leaf, 2.4) +
    shape('M20 58q2 -34 30 -34t30 34q-8 12 -30 12t-30 -12z', '#fff3d0') +
    [
      [34, 46],
      [46, 36],
      [60, 42],
      [52, 54],
      [68, 54],
      [38, 58],
      [58, 62],
    ]
      .map(([x = 0, y = 0], index) => oval(x, y, 4, 2.2, index % 2 ? '#ffe08a' : p.white, index * 40))
      .join(''),
  tomato:
    oval(50, 58, 38, 33, '#ef4b3f') +
    oval(36, 46, 11, 8, '#ff8176', -24) +
    shape('M50 34q-20 4 -26 -6q14 -2 20 0q-2 -10 6 -16q8 6 6 16q6 -2 20 0q-6 10 -26 6z', p.forest),
  bowl:
    shape('M8 46h84q0 44 -42 44t-42 -44z', p.white) +
    shape('M8 46h84q0 8 -2 14h-80q-2 -6 -2 -14z', p.blue) +
    box(34, 87, 32, 7, 3, p.cloud) +
    [22, 36, 50, 64, 78].map((x) => circle(x, 53, 3, p.white)).join('') +
    oval(50, 46, 42, 6, '#e4f4fb'),
  applePie:
    shape('M8 58h84l-9 24q-2 6 -8 6h-50q-6 0 -8 -6z', p.stone) +
    oval(50, 56, 44, 18, '#c9803a') +
    oval(50, 52, 42, 17, '#f0b763') +
    [28, 42, 58, 72].map((x) => line(`M${x - 8} 40l16 25M${x + 8} 40l-16 25`, '#d2903f', 3)).join('') +
    [34, 50, 66].map((x) => line(`M${x} 28q-6 -6 0 -11t0 -11`, '#b9c8d6', 3)).join(''),
  /** Not yet! */
  dont:
    `<g transform="translate(17 17) scale(0.66)">${things.mango}</g>` +
    `<circle cx="50" cy="50" r="43" fill="none" stroke="#e03b30" stroke-width="9"/>` +
    line('M21 21L79 79', '#e03b30', 9),
  stall:
    box(10, 34, 5, 62, 2, p.bark) +
    box(85, 34, 5, 62, 2, p.bark) +
    box(6, 66, 88, 26, 4, p.brown) +
    box(6, 62, 88, 8, 4, '#c98a52') +
    Array.from({ length: 6 }, (_, index) =>
      shape(`M${4 + index * 15.4} 14h15.4v20q0 8 -7.7 8t-7.7 -8z`, index % 2 ? p.white : p.coral),
    ).join('') +
    box(2, 10, 96, 7, 3, '#d94f46'),
  bell:
    line('M50 14V4', p.bark, 5) +
    shape('M50 10q28 2 28 38q0 16 10 24h-76q10 -8 10 -24q0 -36 28 -38z', p.sun) +
    shape('M36 22q-8 8 -7 28q-6 -22 7 -28z', p.cream) +
    box(8, 70, 84, 9, 4.5, '#e8a820') +
    circle(50, 86, 8, p.bark),
  board:
    box(4, 12, 92, 62, 5, p.brown) +
    box(9, 17, 82, 52, 3, '#2f7a5a') +
    line('M20 34h34M20 46h50M20 58h26', p.white, 3) +
    line('M14 90L26 74M86 90L74 74', p.brown, 5),
  baby:
    shape('M18 100q2 -24 32 -24t32 24', p.mint) +
    circle(50, 48, 30, '#f8d3ad') +
    line('M50 18q-9 -10 2 -12q8 2 2 9', '#5a4032', 3.4) +
    both(circle(38, 48, 3.4, p.ink) + oval(30, 58, 5, 3.4, '#f7ab98')) +
    line('M43 60q7 8 14 0', p.ink, 2.4),
} as const;
