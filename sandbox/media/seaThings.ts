import { both, box, circle, eye, line, oval, palette as p, shape, smile } from './kit.ts';

/** What lives and lies in the sea, each on a field of 100 × 100. */
export const seaThings = {
  whale:
    line('M40 26q-2 -12 -12 -12M40 26q2 -12 12 -12', '#8fd6f5', 4) +
    shape('M78 50q2 -18 -6 -26q14 0 16 10q6 -8 12 -4q-2 16 -14 24z', p.sea) +
    shape('M4 56q2 -28 36 -28q28 0 46 18q0 38 -42 38q-38 0 -40 -28z', p.blue) +
    shape('M5 62q24 8 52 0q-4 22 -24 22q-24 0 -28 -22z', p.cream) +
    eye(24, 52, 4) +
    smile(16, 62, 6) +
    oval(50, 76, 12, 6, p.sea, 24),
  jellyfish:
    line('M30 52q-8 12 0 22t0 20M43 54q-6 12 0 22t0 18M57 54q6 12 0 22t0 18M70 52q8 12 0 22t0 20', p.pink, 5) +
    shape('M16 54q0 -42 34 -42t34 42q-8 8 -17 0q-8 8 -17 0q-8 8 -17 0q-9 8 -17 0z', p.coral) +
    oval(36, 26, 9, 5, p.pink, -30) +
    eye(40, 42) +
    eye(60, 42) +
    smile(50, 48, 5),
  coral:
    line(
      'M50 94v-42M50 70q-22 0 -22 -26v-14M50 62q22 0 22 -24v-16M28 46q-12 -2 -12 -16M72 42q13 -2 13 -16M50 52v-34',
      p.coral,
      11,
    ) +
    [
      [28, 30],
      [16, 30],
      [50, 18],
      [72, 22],
      [85, 26],
    ]
      .map(([x = 0, y = 0]) => circle(x, y, 3, p.pink))
      .join('') +
    oval(50, 94, 28, 5, p.sand),
  crab:
    both(
      line('M24 66l-14 6M24 74l-12 10M30 80l-8 12', '#d9483f', 5) +
        line('M24 56q-14 -4 -12 -18', '#d9483f', 7) +
        shape('M12 40q-12 -8 -6 -24l8 10l4 -12q12 10 4 24z', p.coral),
    ) +
    oval(50, 66, 31, 22, p.coral) +
    both(line('M40 48v-12', '#d9483f', 4) + circle(40, 33, 7, p.white)) +
    eye(40, 33, 4) +
    eye(60, 33, 4) +
    smile(50, 64, 8) +
    both(circle(31, 66, 4, p.pink)),
  starfish:
    shape(
      'M50 6q8 2 12 26q24 -2 28 6q0 8 -20 20q10 24 4 30q-8 4 -24 -12q-16 16 -24 12q-6 -6 4 -30q-20 -12 -20 -20q4 -8 28 -6q4 -24 12 -26z',
      p.orange,
    ) +
    [
      [50, 20],
      [22, 42],
      [78, 42],
      [33, 76],
      [67, 76],
    ]
      .map(([x = 0, y = 0]) => circle(x, y, 3.6, p.sun))
      .join('') +
    eye(42, 48) +
    eye(58, 48) +
    smile(50, 56, 6),
  shell:
    shape('M50 88q-44 -14 -42 -46q6 -30 42 -32q36 2 42 32q2 32 -42 46z', p.pink) +
    line('M50 84v-66M46 82L26 24M54 82L74 24M42 80L12 42M58 80L88 42', '#f27f95', 3) +
    box(36, 80, 28, 12, 5, '#f27f95'),
  octopus:
    [
      'M34 58q-22 4 -20 20t-8 12',
      'M42 64q-12 10 -10 20t-10 10',
      'M58 64q12 10 10 20t10 10',
      'M66 58q22 4 20 20t8 12',
      'M50 64q-2 14 0 28',
    ]
      .map((arm) => line(arm, p.plum, 10))
      .join('') +
    oval(50, 40, 29, 32, p.plum) +
    oval(39, 20, 9, 6, p.lilac, -30) +
    both(circle(39, 42, 8, p.white)) +
    eye(40, 42, 5) +
    eye(60, 42, 5) +
    smile(50, 54, 7),
  submarine:
    box(46, 14, 6, 18, 3, p.stone) +
    box(50, 14, 14, 6, 3, p.stone) +
    box(36, 28, 30, 20, 8, '#f3b01f') +
    shape('M90 46l8 -12v40l-8 -12z', p.coral) +
    oval(50, 60, 44, 25, p.sun) +
    [26, 50, 74].map((x) => circle(x, 58, 9, p.sea) + circle(x, 58, 6, p.sky)).join('') +
    line('M14 74q36 14 72 0', '#f3b01f', 5),
  treasure:
    shape('M14 44q0 -26 36 -26t36 26z', p.brown) +
    line('M22 40q4 -14 28 -14t28 14', p.bark, 4) +
    [
      [28, 44],
      [42, 40],
      [56, 41],
      [70, 44],
      [50, 46],
    ]
      .map(([x = 0, y = 0]) => circle(x, y, 8, p.sun))
      .join('') +
    box(12, 46, 76, 42, 6, p.brown) +
    box(12, 46, 76, 9, 3, p.bark) +
    box(20, 46, 8, 42, 2, '#f3b01f') +
    box(72, 46, 8, 42, 2, '#f3b01f') +
    box(42, 48, 16, 20, 4, p.sun) +
    circle(50, 57, 3.4, p.ink),
  anchor:
    line('M50 30v56', p.stone, 9) +
    line('M34 40h32', p.stone, 8) +
    line('M14 58q4 30 36 30t36 -30', p.stone, 9) +
    shape('M6 64l8 -18l14 14zM94 64l-8 -18l-14 14z', p.stone) +
    `<circle cx="50" cy="20" r="10" fill="none" stroke="${p.coral}" stroke-width="7"/>`,
} as const;
