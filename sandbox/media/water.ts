import { type Figure, figures } from './figures.ts';
import { line } from './kit.ts';

/** Where a landscape has water, by shares of its width and height. */
const waters: Record<string, (x: number, y: number) => boolean> = {
  river: (x, y) => y > 0.61 && y < (x < 0.3 ? 0.79 : 0.84),
  nightRiver: (x, y) => y > 0.61 && y < (x < 0.3 ? 0.86 : 0.9),
  stream: (_, y) => y > 0.54,
  sea: (_, y) => y > 0.55,
  beach: (_, y) => y > 0.5 && y < 0.66,
  pond: (x, y) => ((x - 0.5) / 0.44) ** 2 + ((y - 0.76) / 0.17) ** 2 < 1,
};
export const isWater = (kind: string, x: number, y: number): boolean => waters[kind]?.(x, y) ?? false;

/** How deep things lie in the water: what is below on their field of 100 can't be seen. */
const depths: Partial<Record<Figure, number>> = {
  boat: 78,
  paperBoat: 79,
  boatTrip: 84,
  marketBoat: 84,
  duck: 80,
  buffalo: 80,
  frog: 82,
  turtle: 75,
  bird: 78,
};

/**
 * A figure as it swims. Fish and water lilies are seen whole. Where a page hides other drawings of it, `mark` tells them
 * apart: browsers don't cut by what is hidden.
 */
export function afloat(name: Figure, mark = ''): string {
  const depth = depths[name];
  if (!depth) return figures[name];
  const ripple = line(`M8 ${depth}q7 -4 14 0t14 0t14 0t14 0t14 0t14 0`, '#d5effb', 3);
  const id = `depth${depth}${mark}`;
  return `<clipPath id="${id}"><rect x="-20" y="-20" width="140" height="${depth + 20}"/></clipPath><g clip-path="url(#${id})">${figures[name]}</g>${ripple}`;
}
