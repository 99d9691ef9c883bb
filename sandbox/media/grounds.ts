/*
 * Paints whole backgrounds as SVG markup from the tools that a Landscape hands over, such as sky,
 * wave and tufts. Positions are mostly shares of the width and height, and small sizes are
 * multiples of unit, so one recipe serves pictures of many sizes. Parts are painted from far to
 * near: the sky first, then land from higher to lower, each layer covering the foot of the one
 * before. Where next is called directly, the order of the calls decides which number goes to which
 * measure.
 */
import { box, circle, line, oval, palette as p, round, shape } from './kit.ts';
import type { Landscape } from './landscape.ts';

/** Landscapes and rooms that fill a picture, whatever stands in it. */
export const grounds = {
  hills: ({ sky, sun, clouds, tufts, wave }) =>
    sky('#9bdcf7', '#f3fbff') +
    sun(0.18, 0.2, 10) +
    clouds(3) +
    wave(0.55, 0.06, p.mint) +
    wave(0.68, 0.04, p.leaf, 1) +
    wave(0.84, 0.03, '#57b35c') +
    tufts(0.74, p.forest),
  // The road widens from 0.05 of the width at its far end to 0.56 at the lower edge, which gives
  // depth: 64 and 716.8 in a picture 1280 wide. Each T mirrors the last control point, so the
  // bends join smoothly.
  road: ({ width, height, sky, sun, clouds, tufts, wave }) =>
    sky('#8fd6f5', '#e6f7fd') +
    sun(0.8, 0.2, 11) +
    clouds(3) +
    wave(0.52, 0.035, p.mint, 1) +
    wave(0.62, 0.03, p.leaf) +
    shape(
      `M${width * 0.52} ${height * 0.6}Q${width * 0.2} ${height * 0.7} ${width * 0.46} ${height * 0.79}T${width * 0.2} ${height}H${width * 0.76}Q${width * 0.86} ${height * 0.8} ${width * 0.62} ${height * 0.74}T${width * 0.57} ${height * 0.6}z`,
      p.sand,
    ) +
    tufts(0.72, p.forest),
  // The bank reaches up to about 0.78, above the 0.84 given to the ripples, so it has to be
  // painted after them.
  river: ({ width, height, sky, sun, clouds, wave, ripples, tufts }) =>
    sky('#a7e0f7', '#fdf3d9') +
    sun(0.22, 0.22, 10) +
    clouds(2) +
    wave(0.46, 0.05, '#9bd8b0', 1) +
    wave(0.56, 0.025, p.leaf) +
    wave(0.62, 0.012, p.blue, 1) +
    ripples(0.66, 0.84) +
    // The near bank, where whoever isn't in the water stands.
    shape(
      `M0 ${height * 0.78}Q${width * 0.22} ${height * 0.76} ${width * 0.38} ${height * 0.84}T${width} ${height * 0.8}V${height}H0z`,
      '#57b35c',
    ) +
    tufts(0.88, p.forest),
  // The water starts at 0.55 of the height and is painted over both islands. The first has its
  // middle at that very height, so just its upper half shows.
  sea: ({ width, height, sky, sun, clouds, wave, ripples }) =>
    sky('#8fd6f5', '#fef1cf') +
    sun(0.75, 0.24, 12) +
    clouds(3) +
    oval(width * 0.2, height * 0.55, width * 0.17, height * 0.14, p.forest) +
    oval(width * 0.36, height * 0.56, width * 0.1, height * 0.08, p.leaf) +
    `<rect y="${height * 0.55}" width="${width}" height="${height * 0.45}" fill="${p.blue}"/>` +
    wave(0.72, 0.015, '#37a3dc', 1) +
    ripples(0.6),
  reef: ({ width, height, unit, next, sky, wave }) => {
    // The stalk grows up from the lower edge in two halves; t mirrors the first bend, so the
    // second sways the other way.
    const weed = (x: number, size: number) =>
      line(`M${x} ${height}q${-4 * unit} ${-size / 4} 0 ${-size / 2}t0 ${-size / 2}`, '#2fa38a', 2.4 * unit);
    // The sand comes last and buries the feet of the weeds. The shortest weed is 0.3 of the height
    // and ends at 0.7, not far above sand that starts around 0.78.
    return (
      sky('#7fd4f2', '#1b78b8') +
      [0.1, 0.34, 0.62]
        .map((x) => shape(`M${width * x} 0h${width * 0.09}l${width * 0.14} ${height}h${-width * 0.2}z`, 'rgba(255,255,255,0.1)'))
        .join('') +
      Array.from({ length: 16 }, () =>
        circle(round(next() * width), round(next() * height * 0.7), round((0.5 + next()) * unit), 'rgba(255,255,255,0.45)'),
      ).join('') +
      [0.03, 0.07, 0.5, 0.9, 0.95].map((x, index) => weed(width * x, height * (0.3 + (index % 3) * 0.08))).join('') +
      wave(0.78, 0.02, '#e7c98f', 1) +
      wave(0.88, 0.02, p.sand)
    );
  },
  // The strips take turns in colour, and the index also goes to wave as its last argument. The
  // hills reach down to the lower edge, so no gap opens behind the first strip.
  fields: ({ width, height, sky, clouds, tufts, wave }) =>
    sky('#bfe9fb', '#fff4dc') +
    clouds(3) +
    shape(
      `M0 ${height * 0.5}L${width * 0.25} ${height * 0.28}L${width * 0.45} ${height * 0.48}L${width * 0.68} ${height * 0.24}L${width} ${height * 0.52}V${height}H0z`,
      '#8fc9a8',
    ) +
    [0.52, 0.6, 0.69, 0.79, 0.9].map((top, index) => wave(top, 0.018, index % 2 ? '#9ad36b' : '#7cc557', index)).join('') +
    tufts(0.62, p.forest),
  // Here the sun follows the clouds and lies over them; the first wave then covers what reaches
  // below the horizon.
  evening: ({ sky, sun, clouds, tufts, wave }) =>
    sky('#f0805a', '#ffe0a0') +
    clouds(3, '#ffd9c2') +
    sun(0.62, 0.5, 17, '#ffcf4a') +
    wave(0.54, 0.05, '#8f7fb0', 1) +
    wave(0.66, 0.03, '#5c8a72') +
    wave(0.82, 0.025, '#3f7a5c', 1) +
    tufts(0.7, '#2c5c46'),
  // Planks are spaced by a ninth of the width and are a twelfth wide, so a quarter of each step
  // stays open. Their feet end at 0.74, behind the grass that starts near 0.64.
  garden: ({ width, height, unit, sky, clouds, tufts, wave }) =>
    sky('#c5ebfb', '#fdf7e3') +
    clouds(2) +
    Array.from({ length: 9 }, (_, index) =>
      box((index + 0.12) * (width / 9), height * 0.44, width / 12, height * 0.3, 2 * unit, p.white),
    ).join('') +
    box(0, height * 0.5, width, 3 * unit, 0, p.white) +
    wave(0.64, 0.02, p.leaf) +
    wave(0.82, 0.02, '#8d5a35', 1) +
    tufts(0.66, p.forest),
  night: ({ sky, stars, wave }) =>
    sky('#1f2f5c', '#5867a8') + stars(26) + wave(0.72, 0.04, '#34497f', 1) + wave(0.84, 0.03, '#26396b'),
  // The ring is painted after its planet and so crosses the front of it, reaching 9 units beyond
  // on either side.
  space: ({ width, height, unit, sky, stars }) =>
    sky('#2a2460', '#7a5cc8') +
    stars(40) +
    circle(width * 0.14, height * 0.8, 16 * unit, p.lilac) +
    oval(width * 0.14, height * 0.8, 25 * unit, 5 * unit, p.pink, -14) +
    circle(width * 0.9, height * 0.16, 6 * unit, p.coral),
  // The 0.72 is where wall meets floor; stripes, floor and skirting must share it. Neither seed
  // nor next is used, so rooms of one size are alike.
  room: ({ width, height, unit }) =>
    `<rect width="${width}" height="${height}" fill="#ffe9c4"/>` +
    Array.from(
      { length: 12 },
      (_, index) => `<rect x="${(index * width) / 6}" width="${width / 12}" height="${height * 0.72}" fill="#fff1d6"/>`,
    ).join('') +
    box(width * 0.08, height * 0.1, width * 0.3, height * 0.34, 3 * unit, p.white) +
    box(width * 0.1, height * 0.12, width * 0.26, height * 0.3, 2 * unit, p.sky) +
    `<rect y="${height * 0.72}" width="${width}" height="${height * 0.28}" fill="#d99a5f"/><rect y="${height * 0.72}" width="${width}" height="${2 * unit}" fill="#f4c793"/>`,
  party: ({ width, height, unit, next, seed }) => {
    // The 5 is the length of the list and must grow with it. The seed has to be a whole number
    // from 0 up: 7 gives index 2, the green.
    const colour = ['#bfe6f8', '#ffdca8', '#c9ecc4', '#dcd0f8', '#ffcdd5'][seed % 5];
    return (
      `<rect width="${width}" height="${height}" fill="${colour}"/>` +
      circle(width * 0.5, height * 0.42, 40 * unit, 'rgba(255,255,255,0.45)') +
      Array.from({ length: 22 }, () =>
        circle(round(next() * width), round(next() * height), round((0.8 + next() * 1.8) * unit), 'rgba(255,255,255,0.7)'),
      ).join('')
    );
  },
  // Each dot takes four numbers from next: across, down, radius and colour.
  paper: ({ width, height, unit, next }) =>
    `<rect width="${width}" height="${height}" fill="#fffdf6"/>` +
    Array.from({ length: 40 }, () =>
      circle(round(next() * width), round(next() * height), round((0.6 + next()) * unit), next() > 0.5 ? '#ffeccb' : '#dff3fb'),
    ).join(''),
} satisfies Record<string, (on: Landscape) => string>;
