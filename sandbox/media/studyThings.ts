/*
 * Draws the signs of school subjects, sports and trades as strings of SVG markup, each painted
 * from back to front. Guitar, flute, gavel, megaphone and racket are drawn straight and then
 * turned as a group, so their inner numbers hold for the unturned thing. The four friendly shapes
 * share one face, the coins are piled from one helper, and the abacus sets its rows on a frame
 * that is painted before them. All of this runs once, while the module loads, and so the helpers
 * have to come before the object.
 */
import { both, box, circle, eye, line, oval, palette as p, shape, smile } from './kit.ts';

/**
 * One string shared by the round, square, triangle and heart shapes, so a change here alters all
 * four. It has no background and must be added after the shape. The triangle moves it down by 10,
 * because there is more room lower down: its half width is about 26 at height 50 and about 32 at
 * height 60. The thinker has eyes and a smile of its own.
 */
const face = eye(41, 50) + eye(59, 50) + smile(50, 59, 6);
/**
 * The darker oval, 4 lower and painted first, shows only as a crescent under the face and gives
 * the coin its thickness. The piles step by 8 and list their heights from the bottom up, 84 first,
 * so that each coin covers the back of the one below. In the opposite order the lower coins would
 * lie over the upper ones.
 */
const coin = (x: number, y: number) =>
  oval(x, y + 4, 17, 7, '#d98f1d') + oval(x, y, 17, 7, p.sun) + oval(x, y, 10, 3.6, '#f3b01f');
/**
 * Draws the wire and then the beads over it. The first beads, as many as left says, are pushed to
 * the left from 22 on, and the rest end at 78, each 10 apart and so just touching. With five beads
 * and left at 2 they stand at 22 and 32, then at 58, 68 and 78. The gap shrinks by 10 with each
 * further bead: six still fit, but with seven the two groups would overlap. A left of 0 sends all
 * beads to the right, and one equal to their number sends all to the left.
 */
const row = (y: number, left: number, colours: readonly string[]) =>
  line(`M12 ${y}h76`, p.bark, 2.6) +
  colours
    .map((colour, index) => oval(index < left ? 22 + index * 10 : 78 - (colours.length - 1 - index) * 10, y, 5, 7.4, colour))
    .join('');

/** By which music, sport, business and whatever else is learnt are known, each on a field of 100 × 100. */
export const studyThings = {
  guitar: `<g transform="rotate(34 50 50)">${box(45, 2, 10, 50, 2, p.bark)}${box(42, -4, 16, 14, 3, '#5d3a22')}${shape('M50 40q22 -2 20 14q-4 8 4 16q6 24 -24 26q-30 -2 -24 -26q8 -8 4 -16q-2 -16 20 -14z', p.orange)}${circle(50, 60, 9, p.bark)}${box(38, 78, 24, 5, 2, p.bark)}${line('M47 4v76M53 4v76', p.cream, 1.2)}</g>`,
  flute: `<g transform="rotate(-32 50 50)">${box(0, 42, 100, 14, 7, '#d99a4e')}${box(14, 42, 5, 14, 0, p.bark)}${box(82, 42, 5, 14, 0, p.bark)}${circle(28, 48, 3.4, p.ink)}${[46, 55, 64, 73].map((x) => circle(x, 48, 2.8, p.ink)).join('')}</g>`,
  trumpet:
    shape('M64 42q16 -2 28 -20q6 26 0 56q-12 -20 -28 -22z', p.sun) +
    line('M8 48h60M26 48v20q0 8 8 8h22q8 0 8 -8v-18', '#e8a820', 7) +
    box(4, 42, 7, 13, 3, p.stone) +
    [36, 45, 54].map((x) => box(x - 3, 30, 6, 34, 2, p.sun) + box(x - 4, 26, 8, 5, 2, p.white)).join(''),
  notes:
    line('M30 76V24l46 -12v50', p.white, 6) +
    line('M30 34l46 -12', p.white, 8) +
    oval(21, 78, 12, 9, p.white, -18) +
    oval(67, 64, 12, 9, p.white, -18),
  briefcase:
    line('M36 28v-10q0 -6 6 -6h16q6 0 6 6v10', p.bark, 7) +
    box(6, 26, 88, 62, 10, p.brown) +
    shape('M6 36q0 -10 10 -10h68q10 0 10 10v16q-44 14 -88 0z', '#c98a52') +
    box(43, 50, 14, 14, 4, p.sun) +
    both(box(20, 26, 5, 62, 0, p.bark)),
  coins:
    [84, 76, 68, 60, 52, 44].map((y) => coin(68, y)).join('') +
    [84, 76, 68].map((y) => coin(30, y)).join('') +
    circle(34, 34, 16, p.sun) +
    circle(34, 34, 11, '#f3b01f') +
    box(32, 27, 4, 14, 2, p.cream),
  piggyBank:
    line('M88 54q10 0 8 -10', '#f27f95', 4) +
    both(box(26, 78, 12, 16, 4, '#f27f95')) +
    oval(52, 58, 40, 29, p.pink) +
    shape('M28 36l-6 -18q16 0 22 12z', '#f27f95') +
    box(4, 50, 16, 20, 7, '#f27f95') +
    circle(10, 57, 2, '#b84a63') +
    circle(10, 64, 2, '#b84a63') +
    eye(28, 50, 4) +
    box(46, 32, 22, 4.5, 2, '#b84a63') +
    circle(58, 16, 12, p.sun) +
    circle(58, 16, 8, '#f3b01f'),
  scales:
    box(47, 14, 6, 72, 2, p.sun) +
    box(28, 84, 44, 9, 4, '#e8a820') +
    line('M12 30q38 -22 76 0', p.sun, 6) +
    circle(50, 14, 6, '#e8a820') +
    both(line('M14 30L4 60M14 30l12 30', p.cream, 2) + shape('M-1 60h32q-2 14 -16 14t-16 -14z', p.sun)),
  gavel: `<g transform="rotate(-34 50 44)">${box(46, 36, 8, 62, 4, '#c98a52')}${box(24, 12, 52, 28, 5, p.brown)}${both(box(18, 9, 10, 34, 4, p.bark))}</g>${box(8, 84, 50, 10, 4, p.bark)}`,
  speech:
    shape('M8 10h50q8 0 8 8v26q0 8 -8 8h-26l-14 14v-14h-10q-8 0 -8 -8v-26q0 -8 8 -8z', p.white) +
    line('M12 24h40M12 36h28', p.blue, 5) +
    shape('M48 46h40q8 0 8 8v22q0 8 -8 8h-6v12l-14 -12h-20q-8 0 -8 -8v-22q0 -8 8 -8z', p.sun) +
    line('M54 60h30M54 71h20', p.bark, 5),
  abacus:
    box(4, 8, 92, 84, 7, p.brown) +
    box(12, 16, 76, 68, 3, p.cream) +
    row(28, 2, [p.coral, p.coral, p.coral, p.coral, p.coral]) +
    row(50, 4, [p.sun, p.sun, p.sun, p.sun, p.sun]) +
    row(72, 1, [p.blue, p.blue, p.blue, p.blue, p.blue]),
  setSquare:
    shape('M8 10l84 80h-78q-6 0 -6 -6z', p.mint) +
    shape('M24 46l30 29h-30z', p.white) +
    line('M8 26h7M8 38h5M8 50h7M8 62h5', p.forest, 2.6),
  compasses:
    line('M50 18L24 90M50 18l26 66', p.stone, 7) +
    line('M24 90l-1 6', p.ink, 3) +
    line('M76 84l3 10', p.sun, 7) +
    line('M36 58q14 10 30 -1', p.ink, 3) +
    circle(50, 18, 10, p.coral) +
    box(47, 1, 6, 12, 2, p.ink),
  mouth:
    shape('M6 48q18 -30 34 -26q10 6 20 0q16 -4 34 26q-14 36 -44 36t-44 -36z', p.coral) +
    shape('M16 48q34 -16 68 0q-12 24 -34 24t-34 -24z', '#7d2533') +
    shape('M22 46q28 -12 56 0q-2 7 -6 8q-22 -6 -44 0q-4 -1 -6 -8z', p.white) +
    oval(50, 66, 15, 7, '#ff8d9c'),
  ballotBox:
    shape('M34 6h32v38h-32z', p.white) +
    line('M42 24l6 7l11 -13', p.leaf, 5) +
    box(8, 42, 84, 50, 7, p.blue) +
    box(4, 38, 92, 12, 5, p.sea) +
    box(28, 42, 44, 4, 2, p.ink) +
    circle(50, 70, 11, p.white) +
    line('M45 70l4 5l7 -9', p.sea, 3.6),
  megaphone:
    `<g transform="rotate(-14 50 50)">${shape('M24 38L78 14v64L24 58z', p.coral)}${box(10, 36, 18, 24, 7, p.white)}${oval(78, 46, 8, 33, '#d94f46')}${shape('M28 60h12l6 24h-12z', p.stone)}</g>` +
    line('M92 22l6 -5M95 40h5', p.sun, 4),
  trophy:
    line('M26 20q-20 -2 -16 14q4 14 20 16M74 20q20 -2 16 14q-4 14 -20 16', '#e8a820', 6) +
    shape('M24 8h52q2 52 -26 54q-28 -2 -26 -54z', p.sun) +
    shape('M32 14q-2 24 8 34q-2 -16 -1 -34z', p.cream) +
    box(45, 60, 10, 16, 2, '#e8a820') +
    box(30, 74, 40, 8, 3, '#e8a820') +
    box(24, 82, 52, 12, 4, p.bark),
  football:
    circle(50, 50, 42, p.white) +
    shape('M50 34l15 11l-6 18h-18l-6 -18z', p.ink) +
    line('M50 34V18M65 45l16 -5M59 63l10 14M41 63l-10 14M35 45l-16 -5', p.ink, 3) +
    shape(
      'M38 10q12 -4 24 0l-12 9zM89 34q4 14 1 26l-11 -14zM11 34q-4 14 -1 26l11 -14zM26 84l4 -10l14 17q-10 -1 -18 -7zM74 84l-4 -10l-14 17q10 -1 18 -7z',
      p.ink,
    ),
  racket:
    `<g transform="rotate(36 50 50)">${oval(50, 30, 25, 31, p.coral)}${oval(50, 30, 20, 26, p.cream)}${line('M40 8v44M50 4v52M60 8v44M31 20h38M30 32h40M33 44h34', '#c9b48c', 1.6)}${box(47, 60, 6, 18, 2, p.stone)}${box(45, 74, 10, 26, 4, p.ink)}</g>` +
    shape('M74 66l18 8l-12 18q-10 2 -12 -6z', p.white) +
    circle(73, 86, 6, p.orange),
  roundShape: circle(50, 52, 42, p.blue) + face,
  squareShape: box(10, 12, 80, 80, 8, p.leaf) + face,
  triangleShape: `${shape('M45 12q5 -8 10 0l39 70q4 10 -6 10h-76q-10 0 -6 -10z', p.sun)}<g transform="translate(0 10)">${face}</g>`,
  heartShape: shape('M50 92q-50 -34 -44 -62q8 -26 34 -16q7 4 10 10q3 -6 10 -10q26 -10 34 16q6 28 -44 62z', p.coral) + face,
  thinker:
    circle(50, 44, 26, '#f3c69b') +
    shape('M24 44q-4 -34 26 -34t26 34q-6 -16 -26 -16t-26 16z', p.cloud) +
    both(line('M36 38q5 -4 9 -1', p.cloud, 3)) +
    eye(41, 46) +
    eye(59, 46) +
    shape('M26 50q24 14 48 0q2 34 -24 40q-26 -6 -24 -40z', p.white) +
    smile(50, 60, 6),
} as const;
