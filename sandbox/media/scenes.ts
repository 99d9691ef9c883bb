import { type Figure, figures } from './figures.ts';
import { grounds } from './grounds.ts';
import { type Colour, line, lines, oval, palette as p, picture, place, round, words } from './kit.ts';
import { landscape } from './landscape.ts';
import { people } from './people.ts';
import { places } from './places.ts';
import { afloat, isWater } from './water.ts';

const all = { ...grounds, ...places };
export type Ground = keyof typeof all;

/** What brings a sky of its own: no second sun then, and none in the rain. */
const skyFigures: readonly string[] = ['sun', 'moon', 'rain'] satisfies Figure[];

/** A landscape that fills its picture. It has a sun of its own unless the figures in it include one. */
export const ground = (width: number, height: number, kind: Ground, seed = 1, figures: readonly string[] = []): string =>
  all[kind](landscape(width, height, seed, !figures.some((figure) => skyFigures.includes(figure))));

interface Cast {
  thing: Figure;
  /** Centre and size as shares of the picture's width and height, the size of its shorter side. */
  x: number;
  y: number;
  size: number;
  turn?: number;
  /** Where the string of a kite ends, as shares like its centre. */
  string?: [x: number, y: number];
}

/** They stand on the ground, though their middle is high above it. */
const tall: readonly string[] = ['house', 'school', 'tree', 'stall', 'fruitStall', 'lanternPole', 'globe'] satisfies Figure[];

/** How far below its middle a figure touches the ground, as a share of its size; most do at 0.44. */
const soles: Partial<Record<string, number>> = {
  ...Object.fromEntries(Object.keys(people).map((name) => [name, 0.47])),
  ...{ house: 0.4, school: 0.4, bus: 0.4, ball: 0.4, screen: 0.4 },
  ...{ paperBoat: 0.36, boat: 0.36, turtle: 0.36, apple: 0.37, mango: 0.34, banana: 0.33, book: 0.34, hat: 0.36 },
};

/** From the lower corner of a kite, as in the film. */
function kiteString([x, y]: [number, number], [toX, toY]: [number, number], side: number): string {
  const [fromX, fromY] = [x + side * 0.026, y + side * 0.078];
  const bend = `${round(toX + (fromX - toX) * 0.35)} ${round(toY + (fromY - toY) * 0.43)}`;
  return line(`M${round(toX)} ${round(toY)}Q${bend} ${round(fromX)} ${round(fromY)}`, p.white, round(side * 0.011));
}

/** Who stands gets a shadow; who is in the water none, and the water hides what is below. */
export const cast = (width: number, height: number, members: Cast[], kind?: Ground): string =>
  members
    .map(({ thing, x, y, size, turn, string }) => {
      const side = size * Math.min(width, height);
      const isAfloat = kind !== undefined && isWater(kind, x, y + (side * 0.38) / height);
      const shadow =
        turn === undefined && (y > 0.55 || tall.includes(thing)) && !isAfloat
          ? oval(
              round(x * width),
              round(y * height + side * (soles[thing] ?? 0.44)),
              round(side * 0.36),
              round(side * 0.05),
              'rgba(30,60,60,0.18)',
            )
          : '';
      const thread = string ? kiteString([x * width, y * height], [string[0] * width, string[1] * height], side) : '';
      return shadow + thread + place(isAfloat ? afloat(thing) : figures[thing], x * width, y * height, side, turn);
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

/** A landscape and all that stands in it, without a frame. */
export const stage = ({ ground: kind, cast: members }: Scene, width: number, height: number, seed: number): string =>
  ground(
    width,
    height,
    kind,
    seed,
    members.map(({ thing }) => thing),
  ) + cast(width, height, members, kind);

export const scenery = (scene: Scene, width: number, height: number, seed: number, extra = ''): string =>
  picture(width, height, stage(scene, width, height, seed) + extra);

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
