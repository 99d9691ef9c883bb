/*
 * Draws head-and-shoulders portraits as strings of SVG shapes. Each entry's looks pass once
 * through a shared drawing when the module loads, so the table holds finished strings that only
 * need placing. Body, face and features have the same coordinates for everybody; two colours and
 * the extras behind or over them make the difference. Extras therefore have to be drawn to fit
 * those fixed coordinates.
 */
import { box, type Colour, circle, line, oval, palette as p, shape } from './kit.ts';

interface Looks {
  hair: Colour;
  shirt: Colour;
  /** What falls behind the head, and what lies over it. */
  behind?: string;
  over?: string;
}

const skin = '#f3c69b';

/**
 * Later strings paint over earlier ones, so the order of the sum is the depth. The neck must come
 * before the head: it starts at y 62, and the head's circle, which reaches down to 44 + 24 = 68,
 * hides its upper end.
 */
const person = ({ hair, shirt, behind = '', over = '' }: Looks): string =>
  behind +
  shape('M10 100q2 -26 40 -26t40 26z', shirt) +
  box(43, 62, 14, 16, 6, '#e5b184') +
  circle(27, 46, 5, skin) +
  circle(73, 46, 5, skin) +
  circle(50, 44, 24, skin) +
  shape('M25 45q-3 -33 25 -33t25 33q-5 -15 -17 -18q-14 9 -33 18z', hair) +
  circle(41, 46, 3, p.ink) +
  circle(59, 46, 3, p.ink) +
  oval(35, 54, 4, 2.6, '#f2a48c') +
  oval(65, 54, 4, 2.6, '#f2a48c') +
  line('M43 55q7 7 14 0', p.ink, 2.2) +
  over;

/**
 * The brim runs from x 4 to 96 at y 34. The strap hangs from y 38 down to 70, just below the chin
 * at 68.
 */
const palmHat =
  shape('M50 2l46 32q-46 13 -92 0z', p.sand) +
  line('M50 2L26 36M50 2L74 36M50 2v38', '#e0b877', 2) +
  line('M30 38q2 32 20 32t20 -32', p.coral, 2.4);

/**
 * Kept apart because two entries use it. In the second, `over` is replaced, so the hat takes the
 * place of the coral band instead of lying on it.
 */
const lan: Looks = {
  hair: '#2b2520',
  shirt: p.mint,
  behind: box(22, 30, 56, 50, 24, '#2b2520'),
  over: line('M28 27q22 -14 44 0', p.coral, 5),
};

/** The people of the sample books, head and shoulders on a field of 100 × 100. */
export const people = {
  mai: person({
    hair: '#2f2a33',
    shirt: p.coral,
    behind: oval(20, 58, 9, 17, '#2f2a33', 12) + oval(80, 58, 9, 17, '#2f2a33', -12),
    over: circle(24, 44, 5, p.sun) + circle(76, 44, 5, p.sun),
  }),
  nam: person({ hair: '#3a2c26', shirt: p.blue, over: line('M38 86h24', p.white, 4) }),
  lan: person(lan),
  lanInHat: person({ ...lan, over: palmHat }),
  grandma: person({
    hair: '#d8dde3',
    shirt: p.plum,
    behind: circle(50, 13, 12, '#c8ced6'),
    over:
      circle(41, 46, 8, 'none') +
      line('M33 46a8 8 0 1 0 16 0a8 8 0 1 0 -16 0M51 46a8 8 0 1 0 16 0a8 8 0 1 0 -16 0', '#8d6a4a', 1.8),
  }),
  teacher: person({ hair: '#4a332a', shirt: p.forest, behind: oval(50, 44, 31, 34, '#4a332a') }),
  mother: person({
    hair: '#3d2c25',
    shirt: p.sun,
    behind: box(21, 26, 58, 58, 26, '#3d2c25'),
    over: circle(27, 56, 2.6, p.sun) + circle(73, 56, 2.6, p.sun),
  }),
  father: person({
    hair: '#2d2622',
    shirt: p.forest,
    over:
      shape('M41 74l9 12l9 -12z', p.white) +
      line('M33 46a8 8 0 1 0 16 0a8 8 0 1 0 -16 0M51 46a8 8 0 1 0 16 0a8 8 0 1 0 -16 0M49 46h2', p.ink, 1.8),
  }),
  doctor: person({
    hair: '#4a332a',
    shirt: p.white,
    behind: oval(50, 44, 30, 34, '#4a332a'),
    over: line('M34 76q0 16 10 16t10 -16', p.ink, 3) + circle(44, 93, 4, p.stone) + box(64, 84, 12, 4, 1, p.coral),
  }),
  cook: person({
    hair: '#2d2622',
    shirt: p.white,
    over:
      shape('M29 28q-14 -12 2 -19q4 -10 19 -8q15 -2 19 8q16 7 2 19z', p.white) +
      box(28, 25, 44, 8, 3, p.cloud) +
      line('M42 82v14M58 82v14', p.cloud, 3) +
      shape('M38 75h24l-12 9z', p.coral),
  }),
  farmer: person({ hair: '#2d2622', shirt: '#8a5a3c', over: palmHat }),
} as const;

export type Person = keyof typeof people;
