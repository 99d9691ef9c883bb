import { type Figure, figures } from './figures.ts';
import { box, type Colour, circle, dice, line, lines, oval, palette as p, picture, place, round, shape, words } from './kit.ts';

export type Ground =
  'hills' | 'road' | 'river' | 'sea' | 'fields' | 'night' | 'room' | 'paper' | 'space' | 'garden' | 'party' | 'evening' | 'reef';

/** Small cloud without a face, for backgrounds. */
const puff = (x: number, y: number, size: number, colour: Colour = p.white) =>
  `<g opacity="0.9">${box(x - size, y - size * 0.28, size * 2, size * 0.56, size * 0.28, colour)}${circle(x - size * 0.25, y - size * 0.3, size * 0.48, colour)}${circle(x + size * 0.35, y - size * 0.2, size * 0.36, colour)}</g>`;

/** A soft wave from edge to edge, closed at the bottom. */
function wave(width: number, height: number, top: number, swing: number, colour: Colour, start = 0): string {
  const steps = 4;
  const step = width / steps;
  let path = `M0 ${round(top + (start % 2 ? swing : -swing))}`;
  for (let index = 0; index < steps; index++) {
    const side = (index + start) % 2 ? -1 : 1;
    path += `C${round(step * (index + 0.5))} ${round(top - side * swing)} ${round(step * (index + 0.5))} ${round(top + side * swing)} ${round(step * (index + 1))} ${round(top + side * swing)}`;
  }
  return shape(`${path}V${height}H0z`, colour);
}

/** A landscape that fills its picture. The seed moves clouds, stars and tufts. */
export function ground(width: number, height: number, kind: Ground, seed = 1): string {
  const next = dice(seed);
  const unit = Math.min(width, height) / 100;
  const sky = (top: Colour, bottom: Colour) =>
    `<defs><linearGradient id="sky${seed}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#sky${seed})"/>`;
  const clouds = (count: number, colour?: Colour) =>
    Array.from({ length: count }, (_, index) =>
      puff(((index + 0.3 + next() * 0.5) / count) * width, (0.1 + next() * 0.22) * height, (7 + next() * 5) * unit, colour),
    ).join('');
  const tufts = (from: number, colour: Colour) =>
    Array.from({ length: 9 }, () => {
      const x = next() * width;
      const y = (from + next() * (1 - from)) * height;
      return line(
        `M${round(x)} ${round(y)}l${-unit} ${-2.4 * unit}M${round(x)} ${round(y)}v${-3 * unit}M${round(x)} ${round(y)}l${unit} ${-2.4 * unit}`,
        colour,
        0.6 * unit,
      );
    }).join('');
  const stars = (count: number) =>
    Array.from({ length: count }, () =>
      circle(round(next() * width), round(next() * height * 0.75), round((0.3 + next() * 0.7) * unit), p.cream),
    ).join('');

  switch (kind) {
    case 'road':
      return (
        sky('#8fd6f5', '#e6f7fd') +
        circle(width * 0.8, height * 0.2, 11 * unit, p.sun) +
        clouds(3) +
        wave(width, height, height * 0.52, height * 0.035, p.mint, 1) +
        wave(width, height, height * 0.62, height * 0.03, p.leaf) +
        shape(
          `M${width * 0.52} ${height * 0.6}Q${width * 0.2} ${height * 0.7} ${width * 0.46} ${height * 0.79}T${width * 0.2} ${height}H${width * 0.76}Q${width * 0.86} ${height * 0.8} ${width * 0.62} ${height * 0.74}T${width * 0.57} ${height * 0.6}z`,
          p.sand,
        ) +
        tufts(0.72, p.forest)
      );
    case 'river':
      return (
        sky('#a7e0f7', '#fdf3d9') +
        circle(width * 0.22, height * 0.22, 10 * unit, p.sun) +
        clouds(2) +
        wave(width, height, height * 0.46, height * 0.05, '#9bd8b0', 1) +
        wave(width, height, height * 0.56, height * 0.025, p.leaf) +
        wave(width, height, height * 0.66, height * 0.015, p.blue, 1) +
        ripples(width, height, 0.7, next) +
        wave(width, height, height * 0.94, height * 0.02, p.forest)
      );
    case 'sea':
      return (
        sky('#8fd6f5', '#fef1cf') +
        circle(width * 0.75, height * 0.24, 12 * unit, p.sun) +
        clouds(3) +
        oval(width * 0.2, height * 0.55, width * 0.17, height * 0.14, p.forest) +
        oval(width * 0.36, height * 0.56, width * 0.1, height * 0.08, p.leaf) +
        `<rect y="${height * 0.55}" width="${width}" height="${height * 0.45}" fill="${p.blue}"/>` +
        wave(width, height, height * 0.72, height * 0.015, '#37a3dc', 1) +
        ripples(width, height, 0.6, next)
      );
    case 'reef': {
      const weed = (x: number, size: number) =>
        line(`M${x} ${height}q${-4 * unit} ${-size / 4} 0 ${-size / 2}t0 ${-size / 2}`, '#2fa38a', 2.4 * unit);
      return (
        sky('#7fd4f2', '#1b78b8') +
        [0.1, 0.34, 0.62]
          .map((x) =>
            shape(`M${width * x} 0h${width * 0.09}l${width * 0.14} ${height}h${-width * 0.2}z`, 'rgba(255,255,255,0.1)'),
          )
          .join('') +
        Array.from({ length: 16 }, () =>
          circle(round(next() * width), round(next() * height * 0.7), round((0.5 + next()) * unit), 'rgba(255,255,255,0.45)'),
        ).join('') +
        [0.03, 0.07, 0.5, 0.9, 0.95].map((x, index) => weed(width * x, height * (0.3 + (index % 3) * 0.08))).join('') +
        wave(width, height, height * 0.78, height * 0.02, '#e7c98f', 1) +
        wave(width, height, height * 0.88, height * 0.02, p.sand)
      );
    }
    case 'fields':
      return (
        sky('#bfe9fb', '#fff4dc') +
        clouds(3) +
        shape(
          `M0 ${height * 0.5}L${width * 0.25} ${height * 0.28}L${width * 0.45} ${height * 0.48}L${width * 0.68} ${height * 0.24}L${width} ${height * 0.52}V${height}H0z`,
          '#8fc9a8',
        ) +
        [0.52, 0.6, 0.69, 0.79, 0.9]
          .map((top, index) => wave(width, height, height * top, height * 0.018, index % 2 ? '#9ad36b' : '#7cc557', index))
          .join('') +
        tufts(0.62, p.forest)
      );
    case 'evening':
      return (
        sky('#f0805a', '#ffe0a0') +
        clouds(3, '#ffd9c2') +
        circle(width * 0.62, height * 0.5, 17 * unit, '#ffcf4a') +
        wave(width, height, height * 0.54, height * 0.05, '#8f7fb0', 1) +
        wave(width, height, height * 0.66, height * 0.03, '#5c8a72') +
        wave(width, height, height * 0.82, height * 0.025, '#3f7a5c', 1) +
        tufts(0.7, '#2c5c46')
      );
    case 'garden':
      return (
        sky('#c5ebfb', '#fdf7e3') +
        clouds(2) +
        Array.from({ length: 9 }, (_, index) =>
          box((index + 0.12) * (width / 9), height * 0.44, width / 12, height * 0.3, 2 * unit, p.white),
        ).join('') +
        box(0, height * 0.5, width, 3 * unit, 0, p.white) +
        wave(width, height, height * 0.64, height * 0.02, p.leaf) +
        wave(width, height, height * 0.82, height * 0.02, '#8d5a35', 1) +
        tufts(0.66, p.forest)
      );
    case 'night':
      return (
        sky('#1f2f5c', '#5867a8') +
        stars(26) +
        wave(width, height, height * 0.72, height * 0.04, '#34497f', 1) +
        wave(width, height, height * 0.84, height * 0.03, '#26396b')
      );
    case 'space':
      return (
        sky('#2a2460', '#7a5cc8') +
        stars(40) +
        circle(width * 0.14, height * 0.8, 16 * unit, p.lilac) +
        oval(width * 0.14, height * 0.8, 25 * unit, 5 * unit, p.pink, -14) +
        circle(width * 0.9, height * 0.16, 6 * unit, p.coral)
      );
    case 'room':
      return (
        `<rect width="${width}" height="${height}" fill="#ffe9c4"/>` +
        Array.from(
          { length: 12 },
          (_, index) => `<rect x="${(index * width) / 6}" width="${width / 12}" height="${height * 0.72}" fill="#fff1d6"/>`,
        ).join('') +
        box(width * 0.08, height * 0.1, width * 0.3, height * 0.34, 3 * unit, p.white) +
        box(width * 0.1, height * 0.12, width * 0.26, height * 0.3, 2 * unit, p.sky) +
        `<rect y="${height * 0.72}" width="${width}" height="${height * 0.28}" fill="#d99a5f"/><rect y="${height * 0.72}" width="${width}" height="${2 * unit}" fill="#f4c793"/>`
      );
    case 'party': {
      const colour = ['#bfe6f8', '#ffdca8', '#c9ecc4', '#dcd0f8', '#ffcdd5'][seed % 5];
      return (
        `<rect width="${width}" height="${height}" fill="${colour}"/>` +
        circle(width * 0.5, height * 0.42, 40 * unit, 'rgba(255,255,255,0.45)') +
        Array.from({ length: 22 }, () =>
          circle(round(next() * width), round(next() * height), round((0.8 + next() * 1.8) * unit), 'rgba(255,255,255,0.7)'),
        ).join('')
      );
    }
    case 'paper':
      return (
        `<rect width="${width}" height="${height}" fill="#fffdf6"/>` +
        Array.from({ length: 40 }, () =>
          circle(
            round(next() * width),
            round(next() * height),
            round((0.6 + next()) * unit),
            next() > 0.5 ? '#ffeccb' : '#dff3fb',
          ),
        ).join('')
      );
    default:
      return (
        sky('#9bdcf7', '#f3fbff') +
        circle(width * 0.18, height * 0.2, 10 * unit, p.sun) +
        clouds(3) +
        wave(width, height, height * 0.55, height * 0.06, p.mint) +
        wave(width, height, height * 0.68, height * 0.04, p.leaf, 1) +
        wave(width, height, height * 0.84, height * 0.03, '#57b35c') +
        tufts(0.74, p.forest)
      );
  }
}

function ripples(width: number, height: number, from: number, next: () => number): string {
  const unit = Math.min(width, height) / 100;
  return Array.from({ length: 10 }, () => {
    const x = round(next() * width * 0.9);
    const y = round((from + next() * (0.96 - from)) * height);
    return line(`M${x} ${y}q${2 * unit} ${-1.6 * unit} ${4 * unit} 0t${4 * unit} 0`, '#a9dcf5', 0.7 * unit);
  }).join('');
}

interface Cast {
  thing: Figure;
  /** Centre and size as shares of the picture's width and height, the size of its shorter side. */
  x: number;
  y: number;
  size: number;
  turn?: number;
}

export const cast = (width: number, height: number, members: Cast[]): string =>
  members
    .map(({ thing, x, y, size, turn }) => {
      const side = size * Math.min(width, height);
      const shadow =
        turn === undefined && y > 0.55
          ? oval(round(x * width), round(y * height + side * 0.47), round(side * 0.36), round(side * 0.05), 'rgba(30,60,60,0.18)')
          : '';
      return shadow + place(figures[thing], x * width, y * height, side, turn);
    })
    .join('');

export interface Scene {
  ground: Ground;
  cast: Cast[];
}

/** Each thing with its place and size, in percent. */
export const scene = (ground: Ground, ...cast: [thing: Figure, x: number, y: number, size: number][]): Scene => ({
  ground,
  cast: cast.map(([thing, x, y, size]) => ({ thing, x: x / 100, y: y / 100, size: size / 100 })),
});

export const scenery = (scene: Scene, width: number, height: number, seed: number, extra = ''): string =>
  picture(width, height, ground(width, height, scene.ground, seed) + cast(width, height, scene.cast) + extra);

/** A page that is all picture, with an optional title on it. */
export function fullPage(
  scene: Scene,
  title: string | undefined,
  width: number,
  height: number,
  colour: Colour,
  seed: number,
): string {
  const size = width * 0.11;
  const rows = lines(title ?? '', 16).map((row, index) =>
    words(row, width / 2, height * 0.12 + index * size * 1.05, { size, width: width * 0.9, fill: colour, halo: p.white }),
  );
  return scenery(scene, width, height, seed, rows.join(''));
}
