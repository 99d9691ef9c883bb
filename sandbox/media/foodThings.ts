/*
 * Draws foods as strings of SVG markup, one string to a name. The strings are put together while
 * the module loads, so a user reads a finished drawing and calls nothing. Within a drawing the
 * pieces are joined with +, and since SVG paints in the order of the markup, a later piece covers
 * an earlier one: skin first, then flesh, then seeds. Repeated pieces such as seeds, kernels and
 * petals come from small loops over positions or angles.
 */
import { both, box, circle, dice, line, oval, palette as p, round, shape } from './kit.ts';

/**
 * Scatters count dots inside an ellipse around x, y with half-axes rx and ry. The radii bound the
 * centres, not the edges, so a dot may reach out by its own size. With throws from 0 to 1, the
 * dragon fruit's 25 and 28 with dots of 1.5 end at 26.5 and 29.5, within its white flesh of 29 and
 * 32.
 */
const sprinkled = (count: number, x: number, y: number, rx: number, ry: number, size: number, seed: number) => {
  const next = dice(seed);
  return Array.from({ length: count }, () => {
    // The square root spreads the dots evenly over the area. With the bare number, half of them
    // would fall within half the radius, a quarter of the area, and crowd the middle. A throw of
    // 0.25 gives way 0.5. Two throws go to a dot, the angle first, so an extra call to next()
    // would move the dots after it.
    const [turn, way] = [next() * Math.PI * 2, Math.sqrt(next())];
    return circle(round(x + Math.cos(turn) * way * rx), round(y + Math.sin(turn) * way * ry), size, p.ink);
  }).join('');
};

/** What is eaten, and what is given for a feast, each on a field of 100 × 100. */
export const foodThings = {
  papaya:
    shape('M50 4q12 10 20 34q12 34 -4 50q-16 12 -32 0q-16 -16 -4 -50q8 -24 20 -34z', '#f2a53a') +
    shape('M50 12q10 10 15 30q10 28 -3 42q-12 9 -24 0q-13 -14 -3 -42q5 -20 15 -30z', p.coral) +
    shape('M50 34q8 8 10 24q2 16 -10 20q-12 -4 -10 -20q2 -16 10 -24z', '#c9483e') +
    sprinkled(13, 50, 59, 6, 15, 2.6, 4),
  dragonFruit:
    both(shape('M26 30q-16 -4 -22 -18q18 0 28 10zM17 52q-14 0 -17 -10q12 -2 20 2zM20 70q-10 6 -16 2q6 -10 14 -12z', p.leaf)) +
    shape('M50 16q-8 -8 -6 -16q10 4 12 16z', p.leaf) +
    oval(50, 54, 36, 39, '#ec4f8b') +
    oval(50, 54, 29, 32, p.white) +
    sprinkled(46, 50, 54, 25, 28, 1.5, 9),
  watermelon:
    shape('M4 38h92q-2 50 -46 50t-46 -50z', p.forest) +
    shape('M10 38h80q-3 43 -40 43t-40 -43z', '#e7f6d5') +
    shape('M15 38h70q-3 37 -35 37t-35 -37z', p.coral) +
    [
      [30, 46],
      [44, 52],
      [58, 46],
      [70, 50],
      [37, 60],
      [52, 65],
      [63, 59],
    ]
      .map(([x = 0, y = 0], index) => oval(x, y, 2, 3.4, p.ink, index * 25 - 60))
      .join(''),
  carrot:
    shape('M62 30q-14 -26 -6 -28q8 4 10 20q6 -16 14 -16q4 8 -8 20q16 -6 20 0q-2 10 -24 10z', p.leaf) +
    shape('M54 26q18 2 20 20q-20 34 -60 50q-8 2 -6 -6q14 -42 46 -64z', p.orange) +
    line('M44 42l8 6M32 58l9 6M52 62l-6 -4M24 76l6 4', '#e07a26', 3),
  corn:
    oval(50, 42, 19, 38, p.sun) +
    [36, 43, 50, 57, 64]
      .map((x) => [14, 22, 30, 38, 46, 54].map((y) => circle(x, y + (x % 2) * 4, 3, '#f3b01f')).join(''))
      .join('') +
    both(shape('M50 96q-34 -8 -32 -56q6 18 20 28q10 8 12 28z', p.leaf)) +
    shape('M50 96q-14 -12 -10 -34q4 10 10 14q6 -4 10 -14q4 22 -10 34z', p.forest),
  chilli:
    shape('M64 22q14 4 12 20q-8 38 -62 50q-6 0 -2 -5q26 -14 32 -44q4 -22 20 -21z', '#e5383b') +
    line('M66 32q4 18 -18 36', '#f57c7e', 4) +
    shape('M52 26q8 -12 26 -2l2 10q-12 -8 -28 -8z', p.forest) +
    line('M68 20q2 -10 12 -14', p.forest, 5),
  noodleSoup:
    line('M34 26q-6 -6 0 -11t0 -11M52 22q-6 -6 0 -11t0 -9M68 26q-6 -6 0 -11t0 -11', '#c4d3df', 3) +
    oval(50, 44, 44, 12, '#f0c98b') +
    line('M18 44q14 -8 28 0t28 0M24 49q14 -7 26 0t26 0', p.cream, 3.4) +
    oval(66, 42, 9, 4, '#b8604a', 10) +
    oval(52, 47, 8, 3.6, '#b8604a', -8) +
    oval(34, 40, 7, 3, p.leaf, -20) +
    oval(44, 39, 5, 2.4, p.forest, 24) +
    circle(74, 48, 2.6, '#e5383b') +
    shape('M6 44q6 12 44 12t44 -12q0 46 -44 46t-44 -46z', p.white) +
    line('M14 66q36 16 72 0', p.blue, 4) +
    box(34, 87, 32, 7, 3, p.cloud),
  springRolls:
    oval(50, 76, 46, 16, p.cloud) +
    oval(50, 73, 40, 12, p.white) +
    [
      [30, 60],
      [50, 64],
      [70, 60],
      [42, 46],
      [60, 46],
    ]
      .map(
        ([x = 0, y = 0]) =>
          box(x - 9, y - 12, 18, 28, 8, '#d9913a') + box(x - 6, y - 9, 4, 20, 2, '#f0b763') + oval(x, y - 10, 7, 3.4, '#b96f24'),
      )
      .join('') +
    oval(84, 62, 8, 4, p.leaf, -34),
  filledBread:
    shape('M6 58q0 -30 44 -34t44 26q0 8 -8 10h-72q-8 0 -8 -2z', '#e3a04a') +
    line('M30 34l6 10M46 29l5 10M62 29l4 10M76 34l3 8', '#f6d9a8', 4) +
    shape('M6 58q10 -8 20 0t20 0t20 0t28 -2q0 10 -10 12h-68q-10 0 -10 -10z', p.leaf) +
    line('M14 66h70', p.coral, 5) +
    line('M24 61l8 6M50 60l8 6M72 60l-8 6', p.orange, 3) +
    shape('M8 68h84q0 18 -16 18h-52q-16 0 -16 -18z', '#d08a36'),
  mooncake:
    circle(50, 54, 38, '#b96f24') +
    Array.from({ length: 12 }, (_, index) => {
      const turn = (index * Math.PI) / 6;
      // The centres lie 34 from the middle and the radius is 10, so the bumps reach 44, past the
      // base disc of 38. Neighbours are about 17.6 apart, less than their width of 20, and so
      // close into one rim. Index 3 lands at 50, 88, the bottom, since y grows downwards.
      return circle(round(50 + Math.cos(turn) * 34), round(54 + Math.sin(turn) * 34), 10, '#d9913a');
    }).join('') +
    circle(50, 54, 31, '#e3a04a') +
    Array.from(
      { length: 6 },
      (_, index) => `<g transform="rotate(${index * 60} 50 54)">${oval(50, 39, 6, 10, '#c47a2a')}</g>`,
    ).join('') +
    circle(50, 54, 6, '#c47a2a'),
  luckyMoney:
    `<g transform="rotate(-10 50 50)">${box(20, 8, 44, 80, 5, '#c2282d')}</g>` +
    `<g transform="rotate(8 50 50)">${box(34, 12, 46, 80, 5, '#e5383b')}${shape('M34 17q0 -5 5 -5h36q5 0 5 5l-23 20z', '#f2656a')}${circle(57, 56, 15, p.sun)}${box(51.5, 50.5, 11, 11, 2, '#e5383b')}${line('M44 82h26', p.sun, 3)}</g>`,
  peachBlossom:
    line('M14 96q18 -20 30 -34t40 -52M44 62q-18 -4 -28 -22M56 44q18 4 30 -2M30 78q20 6 36 2', p.bark, 5) +
    [
      [82, 14, 1],
      [18, 36, 0.9],
      [50, 48, 1.2],
      [84, 42, 0.9],
      [66, 80, 1],
      [34, 66, 0.7],
      [66, 26, 0.7],
    ]
      .map(
        ([x = 0, y = 0, size = 1]) =>
          Array.from(
            { length: 5 },
            (_, index) =>
              `<g transform="rotate(${index * 72} ${x} ${y})">${oval(x, round(y - 7 * size), round(5 * size), round(6.5 * size), '#ff8fb0')}</g>`,
          ).join('') + circle(x, y, round(3 * size), p.sun),
      )
      .join(''),
} as const;
