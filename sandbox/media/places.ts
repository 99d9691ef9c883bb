/*
 * Paints backgrounds that show a certain place, as SVG strings. Each entry receives a landscape,
 * which brings the picture's size, a `unit` for small things and ready brushes such as `sky` and
 * `clouds`, and returns its layers from the farthest to the nearest, because later shapes cover
 * earlier ones. Large positions are shares of width and height, so one drawing fits pictures of
 * different proportions. `market` and `stream` also draw numbers from `next`; a call added or
 * moved there shifts the numbers that later shapes get.
 */
import { box, type Colour, circle, line, oval, palette as p, round, shape } from './kit.ts';
import type { Landscape } from './landscape.ts';

/** A stall seen from afar, on a field of 100 × 100: its awning, and heaps of what it sells. */
const farStall = (awning: Colour, ...goods: Colour[]): string =>
  box(12, 30, 4, 66, 1, p.brown) +
  box(84, 30, 4, 66, 1, p.brown) +
  goods
    .map((colour, index) => {
      // Three goods stand at 26, 50 and 74; a fourth would land at 98, beyond the counter that
      // ends at 92. The counter is drawn after the heaps and hides their lower edge.
      const x = 26 + index * 24;
      return [
        [-6, 60],
        [6, 60],
        [0, 53],
      ]
        .map(([side = 0, y = 0]) => circle(x + side, y, 6.4, colour))
        .join('');
    })
    .join('') +
  box(8, 64, 84, 30, 3, '#c98a52') +
  box(6, 61, 88, 7, 3, '#dfa66c') +
  line('M30 72v18M50 72v18M70 72v18', '#b5773f', 2) +
  Array.from({ length: 6 }, (_, index) =>
    shape(`M${5 + index * 15} 12h15v19q0 7 -7.5 7t-7.5 -7z`, index % 2 ? p.white : awning),
  ).join('');

/**
 * Drawn once when the module loads; `market` takes them in turn and starts again after the fourth.
 */
const stalls = [
  farStall(p.coral, p.orange, p.leaf, '#ef4b3f'),
  farStall(p.blue, p.sun, '#ef4b3f', p.sun),
  farStall(p.leaf, p.leaf, p.orange, p.plum),
  farStall('#f3a52b', '#ef4b3f', p.sun, p.leaf),
];

/**
 * Three stems rooted at `y`, 17, 23 and 17 units high, each with its head centred on the tip.
 */
const reeds = (x: number, y: number, unit: number): string =>
  [-3, 0, 3.4]
    .map((side, index) => {
      const [from, high] = [round(x + side * unit), (17 + (index % 2) * 6) * unit];
      return (
        line(`M${from} ${round(y)}q${round(side * 0.3 * unit)} ${round(-high / 2)} 0 ${round(-high)}`, p.forest, round(unit)) +
        oval(from, round(y - high), round(1.3 * unit), round(3.6 * unit), p.bark)
      );
    })
    .join('');

const fronts = ['#ffd9a0', '#bfe3c8', '#ffc2b8', '#cfe0f8', '#fff0c4', '#d9cdf3', '#ffdf8e'];

/** One of the narrow houses of a Vietnamese town, standing at `foot`. */
function townHouse(x: number, foot: number, wide: number, high: number, colour: Colour): string {
  // Everything inside a house is measured in house widths, from its left edge and its top, so
  // windows and door keep their proportions. The foot is therefore at `high / wide`, which is why
  // the door starts 0.6 above that.
  const part = (left: number, top: number, width: number, height: number, fill: Colour, radius = 0) =>
    box(
      round(x + left * wide),
      round(foot - high + top * wide),
      round(width * wide),
      round(height * wide),
      round(radius * wide),
      fill,
    );
  // About 0.75 of a width is reckoned for each floor, and one floor is given up to the door. In
  // `street` a house is 2 to 2.8 widths high, so floor(2.67) - 1 = 1 or floor(3.73) - 1 = 2 rows
  // of windows. A house too low for a row gets none, as `Array.from` treats a negative length as
  // 0.
  const floors = Math.floor(high / wide / 0.75) - 1;
  return (
    part(0.03, 0, 0.94, high / wide, colour) +
    part(-0.01, -0.06, 1.02, 0.12, p.coral, 0.04) +
    Array.from(
      { length: floors },
      (_, floor) =>
        part(0.18, 0.2 + floor * 0.7, 0.26, 0.34, '#7cc0e4', 0.04) +
        part(0.56, 0.2 + floor * 0.7, 0.26, 0.34, '#7cc0e4', 0.04) +
        part(0.1, 0.58 + floor * 0.7, 0.8, 0.07, p.white, 0.03),
    ).join('') +
    part(0.32, high / wide - 0.6, 0.36, 0.6, p.brown, 0.05)
  );
}

/**
 * `height` is the picture's, not the tree's, and `wide` is the slot that a house would fill. The
 * trunk ends at 0.5 + 0.17 = 0.67 of the height, a little below the pavement's upper edge at 0.66,
 * which `street` paints over it.
 */
const streetTree = (x: number, height: number, wide: number): string =>
  box(round(x + wide * 0.44), round(height * 0.5), round(wide * 0.12), round(height * 0.17), 0, p.brown) +
  circle(round(x + wide / 2), round(height * 0.44), round(wide * 0.48), p.forest) +
  circle(round(x + wide * 0.36), round(height * 0.41), round(wide * 0.22), p.leaf);

/** Landscapes in which a place can be known at once. */
export const places = {
  market: ({ width, height, unit, next, sky, sun, clouds, wave }) => {
    // Limited by both directions: 800 × 400 gives 200 from the height, a narrow 300 × 400 gives
    // 138 from the width.
    const side = Math.min(height * 0.5, width * 0.46);
    // One stall more than the width needs, so that the centred row runs over both edges. At width
    // 800 and side 200, five stalls reach from -100 to 900.
    const count = Math.ceil(width / side) + 1;
    const from = (width - count * side) / 2;
    const flags = Array.from({ length: 14 }, (_, index) => {
      const x = ((index + 0.5) / 14) * width;
      // Follows the cord drawn below. That curve starts at 0.06 with its control point at 0.16 and
      // so sags to 0.11 in the middle, which is 0.06 + 0.05 × sin 90°. Change the two together or
      // the flags leave the cord.
      const y = height * (0.06 + 0.05 * Math.sin(((index + 0.5) / 14) * Math.PI));
      return shape(
        `M${round(x - 2.6 * unit)} ${round(y)}h${round(5.2 * unit)}l${round(-2.6 * unit)} ${round(6 * unit)}z`,
        [p.coral, p.sun, p.leaf, p.blue][index % 4] ?? p.sun,
      );
    });
    return (
      sky('#a7e0f7', '#fdf3d9') +
      sun(0.82, 0.2, 9) +
      clouds(3) +
      wave(0.5, 0.03, '#a5dcb5', 1) +
      line(`M0 ${height * 0.06}Q${width / 2} ${height * 0.16} ${width} ${height * 0.06}`, p.brown, round(0.6 * unit)) +
      flags.join('') +
      `<rect y="${height * 0.62}" width="${width}" height="${height * 0.38}" fill="${p.sand}"/>` +
      Array.from({ length: count }, (_, index) => {
        const scale = side / 100;
        return `<g transform="translate(${round(from + index * side)} ${round(height * 0.68 - side * 0.95)}) scale(${round(scale)})">${stalls[index % stalls.length]}</g>`;
      }).join('') +
      Array.from({ length: 16 }, () =>
        oval(
          round(next() * width),
          round(height * (0.74 + next() * 0.24)),
          round((2 + next() * 2) * unit),
          round(0.9 * unit),
          '#ecc78c',
        ),
      ).join('')
    );
  },
  // The dashes of the road are added by replacing the first '/>' in what `line` returns, so this
  // depends on `line` closing its tag that way; otherwise the stripe stays solid.
  street: ({ width, height, unit, sky, sun, clouds }) => {
    const wide = height * 0.17;
    // Rounded up, so the centred row leaves no hole at the sides: 800 × 400 gives slots of 68,
    // twelve of them, from -8 to 808.
    const count = Math.ceil(width / wide);
    const from = (width - count * wide) / 2;
    return (
      sky('#a7e0f7', '#fdf3d9') +
      sun(0.84, 0.16, 9) +
      clouds(3) +
      Array.from({ length: count }, (_, index) => {
        const x = round(from + index * wide);
        // Slots 2, 6, 10 and so on hold a tree. The height term runs 0, 3, 2, 1, so houses next to
        // each other differ; with seven fronts, the same height and colour meet again only after
        // 28 slots.
        return index % 4 === 2
          ? streetTree(x, height, wide)
          : townHouse(
              x,
              height * 0.66,
              wide,
              height * (0.34 + ((index * 3) % 4) * 0.045),
              fronts[index % fronts.length] ?? p.cream,
            );
      }).join('') +
      `<rect y="${height * 0.66}" width="${width}" height="${height * 0.06}" fill="${p.cloud}"/><rect y="${height * 0.72}" width="${width}" height="${height * 0.28}" fill="#8a97a6"/><rect y="${height * 0.715}" width="${width}" height="${height * 0.012}" fill="${p.white}"/><rect y="${height * 0.89}" width="${width}" height="${height * 0.11}" fill="${p.cloud}"/><rect y="${height * 0.885}" width="${width}" height="${height * 0.012}" fill="${p.white}"/>` +
      line(`M${4 * unit} ${height * 0.805}H${width}`, p.white, round(1.4 * unit)).replace(
        '/>',
        ` stroke-dasharray="${round(9 * unit)} ${round(9 * unit)}"/>`,
      )
    );
  },
  // The green oval reaches from 0.58 to 0.96 of the height and the water on it from 0.585 to
  // 0.935, so the bank looks broader on the near side. The reeds come last and stand in front of
  // both.
  pond: ({ width, height, unit, sky, sun, clouds, wave, tufts }) =>
    sky('#a7e0f7', '#f6fbef') +
    sun(0.2, 0.2, 10) +
    clouds(3) +
    wave(0.46, 0.05, '#a5dcb5', 1) +
    wave(0.55, 0.02, p.leaf) +
    tufts(0.6, p.forest) +
    oval(width * 0.5, height * 0.77, width * 0.47, height * 0.19, '#57b35c') +
    oval(width * 0.5, height * 0.76, width * 0.45, height * 0.175, p.blue) +
    [
      [0.24, 0.72],
      [0.66, 0.66],
      [0.42, 0.88],
      [0.8, 0.8],
    ]
      .map(([x = 0, y = 0]) => {
        const [middle, down] = [round(x * width), round(y * height)];
        return (
          oval(middle, down, round(5 * unit), round(1.8 * unit), p.leaf) +
          line(
            `M${round(middle + 9 * unit)} ${down}q${2 * unit} ${-1.6 * unit} ${4 * unit} 0t${4 * unit} 0`,
            '#a9dcf5',
            0.7 * unit,
          )
        );
      })
      .join('') +
    reeds(width * 0.06, height * 0.8, unit) +
    reeds(width * 0.94, height * 0.76, unit),
  /** Close to the water, below old trees. */
  stream: ({ width, height, unit, next, sky, ripples }) =>
    sky('#d8f3e0', '#f3fbe6') +
    [0.1, 0.36, 0.62, 0.88]
      .map((x) => box(round(x * width - 2 * unit), round(height * 0.3), round(4 * unit), round(height * 0.26), 0, '#8f7355'))
      .join('') +
    Array.from({ length: 13 }, (_, index) =>
      circle(
        round((index / 12) * width),
        round(height * (0.2 + next() * 0.12)),
        round((15 + next() * 7) * unit),
        ['#8fd0a4', '#7cc592', '#9fd9ae'][index % 3] ?? p.mint,
      ),
    ).join('') +
    shape(
      `M0 ${height * 0.48}Q${width * 0.3} ${height * 0.44} ${width * 0.55} ${height * 0.49}T${width} ${height * 0.46}V${height}H0z`,
      '#57b35c',
    ) +
    shape(
      `M0 ${height * 0.55}Q${width * 0.3} ${height * 0.5} ${width * 0.55} ${height * 0.54}T${width} ${height * 0.52}V${height}H0z`,
      p.blue,
    ) +
    ripples(0.6) +
    reeds(width * 0.05, height * 0.62, unit) +
    reeds(width * 0.95, height * 0.6, unit),
  // The light on the water has a fixed place around 0.78 of the width and knows nothing of the
  // figures in a scene. A moon has to be put above it to match.
  nightRiver: ({ width, height, sky, stars, wave, ripples }) =>
    sky('#1f2f5c', '#5867a8') +
    stars(26, 0.5) +
    wave(0.54, 0.04, '#3b4f88', 1) +
    wave(0.6, 0.015, '#2c4076') +
    `<rect y="${height * 0.62}" width="${width}" height="${height * 0.38}" fill="#3f67ab"/>` +
    // The way of the light over the water.
    Array.from({ length: 8 }, (_, index) => {
      // The strips are 0.05, 0.075, 0.1 and 0.125 of the width, and then the same again for the
      // lower four.
      const wide = width * (0.05 + ((index * 5) % 4) * 0.025);
      // Taking off half of `wide` centres the strip. The last term then shifts it by 0.02 of the
      // width to the right, not at all, or to the left, in turn, which makes the light waver.
      return line(
        `M${round(width * 0.78 - wide / 2 - ((index % 3) - 1) * width * 0.02)} ${round(height * (0.645 + index * 0.031))}h${round(wide)}`,
        '#ffe39a',
        round(height * 0.007),
      );
    }).join('') +
    ripples(0.66, 0.88, '#7f9fd6') +
    wave(0.93, 0.02, '#22345f'),
  // The foam has the same curve as the sand but lies 0.02 of the height higher and is painted
  // first, so a strip of that depth stays visible. Both curves have to change together.
  beach: ({ width, height, unit, sky, sun, clouds, ripples }) =>
    sky('#8fd6f5', '#fef1cf') +
    sun(0.74, 0.2, 11) +
    clouds(3) +
    `<rect y="${height * 0.5}" width="${width}" height="${height * 0.5}" fill="${p.blue}"/>` +
    ripples(0.53, 0.63) +
    shape(
      `M0 ${height * 0.68}Q${width * 0.25} ${height * 0.62} ${width * 0.5} ${height * 0.68}T${width} ${height * 0.66}V${height}H0z`,
      '#e4f6fd',
    ) +
    shape(
      `M0 ${height * 0.7}Q${width * 0.25} ${height * 0.64} ${width * 0.5} ${height * 0.7}T${width} ${height * 0.68}V${height}H0z`,
      p.sand,
    ) +
    [0.12, 0.38, 0.63, 0.9]
      .map((x, index) => circle(round(x * width), round(height * (0.82 + (index % 2) * 0.12)), round(0.9 * unit), '#e0b877'))
      .join(''),
} satisfies Record<string, (on: Landscape) => string>;
