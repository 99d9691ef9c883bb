/*
 * Draws vehicles, buildings and things of the sky as strings of SVG markup, joined in the order in
 * which they are painted. That order decides what lies in front: the motorbike has its wheels
 * first, so its body overlaps them, while the car has them last, over its body. The two helpers
 * give two kinds of wheel, a solid one for motorbike and car and an open one for the bicycle.
 */
import { both, box, type Colour, circle, line, palette as p, shape } from './kit.ts';

/**
 * Three filled discs on one centre, the largest first, or it would hide the others. At a radius of
 * 16 the pale disc has 10.88, which leaves a tyre about 5 thick, and the hub has 3.2.
 */
const wheel = (x: number, y: number, r: number) =>
  circle(x, y, r, p.ink) + circle(x, y, r * 0.68, p.cloud) + circle(x, y, r * 0.2, p.ink);
/**
 * Has no fill, so whatever lies behind shows through, which a wheel of filled discs would prevent.
 * The stroke lies half inside and half outside the radius: 17 with a width of 4 covers 15 to 19.
 * The bicycle's wheels thus reach from 3 to 97 across the field, and a wider stroke soon leaves
 * it.
 */
const ring = (x: number, y: number, r: number, colour: Colour, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** What moves and stands in a town, and high above it, each on a field of 100 × 100. */
export const streetThings = {
  bicycle:
    ring(22, 70, 17, p.ink, 4) +
    ring(78, 70, 17, p.ink, 4) +
    line('M22 70l14 -30h30l-18 30zM36 40l12 30M66 40l12 30M66 40l-4 -14', p.coral, 5) +
    line('M62 26q10 -4 14 4', p.ink, 4) +
    line('M36 40l-2 -8', p.ink, 4) +
    box(25, 27, 18, 6, 3, p.ink) +
    circle(48, 70, 5, p.sun) +
    line('M48 70l6 9', p.ink, 3),
  motorbike:
    wheel(22, 76, 16) +
    wheel(80, 76, 16) +
    shape('M12 58q4 -14 22 -14h20q4 22 16 24l-6 10h-26q0 -16 -26 -20z', p.blue) +
    shape('M66 66l-2 -40q10 2 12 16l6 20q-6 -2 -16 4z', p.sea) +
    box(18, 36, 36, 10, 5, p.ink) +
    line('M66 28l-8 -8M70 30l-2 -12', p.ink, 4) +
    circle(74, 38, 5, p.sun) +
    circle(62, 16, 5, p.cloud) +
    box(28, 74, 26, 5, 2.5, p.stone),
  car:
    shape('M8 60q0 -12 12 -14l12 -20q4 -6 12 -6h18q8 0 12 6l10 18q10 2 10 14v14h-86z', p.coral) +
    shape('M34 44l9 -14q2 -3 6 -3h2v17zM56 27h6q4 0 6 3l7 14h-19z', p.sky) +
    box(4, 68, 92, 8, 4, '#d94f46') +
    circle(90, 58, 4, p.sun) +
    wheel(28, 76, 12) +
    wheel(74, 76, 12),
  trafficLight:
    box(46, 66, 8, 30, 2, p.stone) +
    box(32, 2, 36, 68, 10, p.ink) +
    circle(50, 16, 9, p.coral) +
    circle(50, 36, 9, p.sun) +
    circle(50, 56, 9, p.leaf) +
    both(shape('M32 12l-10 4l10 8zM32 32l-10 4l10 8zM32 52l-10 4l10 8z', p.ink)),
  pagoda:
    box(20, 66, 60, 24, 2, p.cream) +
    both(box(24, 66, 6, 24, 1, p.coral)) +
    box(43, 70, 14, 20, 2, p.bark) +
    shape('M4 62q18 -2 24 -16h44q6 14 24 16q-4 8 -12 6h-68q-8 2 -12 -6z', '#d9652f') +
    box(32, 34, 36, 14, 1, p.cream) +
    both(box(37, 36, 5, 10, 1, p.coral)) +
    shape('M16 32q16 -2 22 -16h24q6 14 22 16q-4 7 -10 5h-48q-6 2 -10 -5z', '#d9652f') +
    line('M50 16V5', p.sun, 4) +
    circle(50, 5, 3.6, p.sun) +
    box(10, 89, 80, 7, 3, p.stone),
  planet:
    circle(50, 50, 29, p.orange) +
    shape('M22 42q28 10 56 -2q2 6 1 12q-30 12 -58 0q0 -6 1 -10z', p.sand) +
    circle(40, 32, 4, '#ffb469') +
    line('M24 62Q2 74 8 80q14 6 52 -14t38 -42q-4 -6 -24 6', p.lilac, 5),
  comet:
    shape('M70 62L4 8q40 10 84 34z', 'rgba(255,255,255,0.35)') +
    shape('M62 70L18 22q30 14 62 34z', 'rgba(255,255,255,0.6)') +
    circle(74, 62, 18, p.sky) +
    circle(69, 57, 5, p.white) +
    circle(80, 68, 3, p.blue),
  telescope:
    line('M50 58L30 94M52 58L74 94M51 58v34', p.bark, 5) +
    `<g transform="rotate(-28 50 46)">${box(14, 36, 46, 20, 4, p.coral)}${box(56, 32, 28, 28, 5, p.sea)}${box(80, 30, 8, 32, 3, p.sun)}${box(6, 40, 10, 12, 2, p.ink)}</g>` +
    circle(51, 58, 6, p.ink),
} as const;
