/*
 * Gives a set of painters for one picture, each returning SVG for a layer such as sky, clouds or
 * waves. Positions are mostly shares of the width and height, while sizes use `unit`, a hundredth
 * of the shorter side. The painters share one row of chance numbers, so the order in which they
 * are called is part of the picture.
 */
import { box, type Colour, circle, dice, line, palette as p, round, shape } from './kit.ts';

/** Small cloud without a face, for backgrounds. */
const puff = (x: number, y: number, size: number, colour: Colour = p.white) =>
  `<g opacity="0.9">${box(x - size, y - size * 0.28, size * 2, size * 0.56, size * 0.28, colour)}${circle(x - size * 0.25, y - size * 0.3, size * 0.48, colour)}${circle(x + size * 0.35, y - size * 0.2, size * 0.36, colour)}</g>`;

/** What every landscape is made of, for a picture of one size. The seed moves clouds, stars and tufts. */
export function landscape(width: number, height: number, seed: number, hasSun: boolean) {
  // An extra or moved call to `clouds`, `tufts`, `stars` or `ripples` shifts the numbers for all
  // that follow.
  const next = dice(seed);
  const unit = Math.min(width, height) / 100;
  return {
    width,
    height,
    seed,
    unit,
    next,
    // The seed is in the gradient's id, so pictures on one page need different seeds to keep their
    // own skies.
    sky: (top: Colour, bottom: Colour): string =>
      `<defs><linearGradient id="sky${seed}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#sky${seed})"/>`,
    /** The landscape's own sun. */
    sun: (x: number, y: number, size: number, colour: Colour = p.sun): string =>
      hasSun ? circle(width * x, height * y, size * unit, colour) : '',
    clouds: (count: number, colour?: Colour): string =>
      Array.from({ length: count }, (_, index) =>
        puff(((index + 0.3 + next() * 0.5) / count) * width, (0.1 + next() * 0.22) * height, (7 + next() * 5) * unit, colour),
      ).join(''),
    tufts: (from: number, colour: Colour, to = 1): string =>
      Array.from({ length: 9 }, () => {
        const x = next() * width;
        const y = (from + next() * (to - from)) * height;
        return line(
          `M${round(x)} ${round(y)}l${-unit} ${-2.4 * unit}M${round(x)} ${round(y)}v${-3 * unit}M${round(x)} ${round(y)}l${unit} ${-2.4 * unit}`,
          colour,
          0.6 * unit,
        );
      }).join(''),
    stars: (count: number, to = 0.75): string =>
      Array.from({ length: count }, () =>
        circle(round(next() * width), round(next() * height * to), round((0.3 + next() * 0.7) * unit), p.cream),
      ).join(''),
    /** A soft wave from edge to edge, closed at the bottom. */
    wave: (top: number, swing: number, colour: Colour, start = 0): string => {
      // Crest and trough alternate at the joints, and the control points lie level with them, so
      // the curve has no kinks. Height 100, top 0.6 and swing 0.05 give heights 55, 65, 55, 65,
      // 55; an odd `start` swaps them.
      const steps = 4;
      const step = width / steps;
      const [middle, high] = [height * top, height * swing];
      let path = `M0 ${round(middle + (start % 2 ? high : -high))}`;
      for (let index = 0; index < steps; index++) {
        const side = (index + start) % 2 ? -1 : 1;
        path += `C${round(step * (index + 0.5))} ${round(middle - side * high)} ${round(step * (index + 0.5))} ${round(middle + side * high)} ${round(step * (index + 1))} ${round(middle + side * high)}`;
      }
      return shape(`${path}V${height}H0z`, colour);
    },
    ripples: (from: number, to = 0.96, colour: Colour = '#a9dcf5'): string =>
      Array.from({ length: 10 }, () => {
        const x = round(next() * width * 0.9);
        const y = round((from + next() * (to - from)) * height);
        return line(`M${x} ${y}q${2 * unit} ${-1.6 * unit} ${4 * unit} 0t${4 * unit} 0`, colour, 0.7 * unit);
      }).join(''),
  };
}

export type Landscape = ReturnType<typeof landscape>;
