/*
 * Draws a picture for a group of words, with a numbered disc at each thing. `vocabularyPicture`
 * takes a setting, chooses the spots from the place itself or from a layout for that many things,
 * and then draws ground, things and numbers on top of each other. Things and numbers are matched
 * to spots by index alone, so the order in a setting decides which number a thing gets. Spots are
 * shares of the picture, not pixels, and are scaled only while drawing.
 */
import { figures } from './figures.ts';
import { foodThings } from './foodThings.ts';
import { homeThings } from './homeThings.ts';
import { circle, oval, palette as p, picture, place, round } from './kit.ts';
import { lettering } from './lettering.ts';
import { type Ground, ground } from './scenes.ts';
import { seaThings } from './seaThings.ts';
import { streetThings } from './streetThings.ts';
import { studyThings } from './studyThings.ts';
import { height, places, type Spot, width } from './vocabularyPlaces.ts';
import { wildThings } from './wildThings.ts';

/** Pictures in which every thing carries the number of its word. */

const things = { ...figures, ...seaThings, ...wildThings, ...foodThings, ...homeThings, ...streetThings, ...studyThings };

/**
 * The number of things must suit the ground: without spots of its own, a standing ground has
 * layouts for two to five things and an open one for one to six. The order of `things` must be
 * that of the words, as it sets their numbers.
 */
export interface Setting {
  /**
   * Either a ground made by `ground` or one of the ready places. A name found in both would be
   * drawn as a place, since `drawGround` looks there first.
   */
  ground: Ground | keyof typeof places;
  /** From the first number on. Where the ground itself shows what the words name, there are none. */
  things: readonly (keyof typeof things)[];
}

/** Where so many things stand on the ground, and where they hang or lie in the open. */
const standing: Record<number, Spot[]> = {
  2: [
    [0.27, 0.62, 0.66],
    [0.74, 0.62, 0.66],
  ],
  3: [
    [0.19, 0.62, 0.5],
    [0.5, 0.62, 0.54],
    [0.81, 0.62, 0.5],
  ],
  4: [
    [0.14, 0.56, 0.43],
    [0.38, 0.68, 0.46],
    [0.63, 0.56, 0.43],
    [0.87, 0.68, 0.43],
  ],
  5: [
    [0.3, 0.46, 0.4],
    [0.62, 0.42, 0.42],
    [0.16, 0.76, 0.4],
    [0.47, 0.78, 0.4],
    [0.8, 0.76, 0.42],
  ],
};
/**
 * The key is the number of things, and each spot holds x as a share of the width, then y and size
 * as shares of the height. Spots run in reading order or from left to right, and the numbers
 * follow them. With six things, the first three take the upper row at 0.28 and the rest the lower
 * one at 0.74.
 */
const open: Record<number, Spot[]> = {
  1: [[0.5, 0.42, 0.74]],
  2: [
    [0.29, 0.51, 0.7],
    [0.72, 0.51, 0.7],
  ],
  3: [
    [0.19, 0.46, 0.5],
    [0.5, 0.54, 0.5],
    [0.81, 0.46, 0.5],
  ],
  4: [
    [0.15, 0.36, 0.42],
    [0.39, 0.64, 0.42],
    [0.63, 0.36, 0.42],
    [0.86, 0.64, 0.42],
  ],
  5: [
    [0.18, 0.28, 0.4],
    [0.5, 0.28, 0.4],
    [0.82, 0.28, 0.4],
    [0.34, 0.73, 0.4],
    [0.67, 0.73, 0.4],
  ],
  6: [
    [0.19, 0.28, 0.4],
    [0.5, 0.28, 0.4],
    [0.81, 0.28, 0.4],
    [0.19, 0.74, 0.4],
    [0.5, 0.74, 0.4],
    [0.81, 0.74, 0.4],
  ],
};
/**
 * Grounds on which things float or lie instead of standing, so they get the `open` layouts and no
 * shadow. A ground left out of this list counts as standing. The names are plain strings, so a
 * misspelt one isn't caught by the compiler.
 */
const openGrounds = ['party', 'reef', 'night', 'universe', 'meadow', 'sky', 'dawn'];

/**
 * The white disc is 4 larger in radius than the blue one and shows as a rim that sets the number
 * off from any ground. Text is placed by its baseline, so it goes 10 below the centre to look
 * centred at size 32.
 */
const mark = (number: number, x: number, y: number) =>
  circle(x, y, 25, p.white) + circle(x, y, 21, '#2a73e0') + lettering(String(number), x, y + 10, { size: 32, fill: p.white });

/**
 * Places draw themselves and ignore the seed; only the other grounds receive it. The casts are
 * needed because the `in` test doesn't narrow the type of `name`.
 */
const drawGround = (name: Setting['ground'], seed: number): string => {
  if (name in places) return places[name as keyof typeof places].draw();
  return ground(width, height, name as Ground, seed);
};

/** With the numbers from `first` on. */
export function vocabularyPicture({ ground: name, things: shown }: Setting, first: number, seed: number): string {
  // Decides two things below: which set of layouts applies and what is drawn beneath each thing.
  const isOpen = openGrounds.includes(name);
  // A place may bring spots that fit what it shows. The cast makes them optional, so a place
  // without any gives undefined and the general layouts take over.
  const own = name in places ? (places[name as keyof typeof places] as { spots?: Spot[] }).spots : undefined;
  // Own spots come first, then the layout for this many things, then none. With own spots,
  // `things` can be empty and the numbers still appear, because they are made from the spots.
  const spots = own ?? (isOpen ? open : standing)[shown.length] ?? [];
  // Every thing needs a spot at its index. If there are more things than spots, taking the missing
  // spot apart throws.
  const drawn = shown.map((thing, index) => {
    // A spot without a size counts as 0, which suits places that only need a number at that point.
    const [x, y, size = 0] = spots[index] as Spot;
    // Measured by the height alone, so a thing stays square however wide the picture is: a size of
    // 0.5 is half the height.
    const side = size * height;
    // Drawn before its thing and so behind it. At a party this is a pale disc, 1.1 times as wide
    // as the thing; on other open grounds there is nothing. On standing grounds it is a flat
    // shadow centred 0.47 of the side below the middle, just at the thing's foot.
    const below = isOpen
      ? name === 'party'
        ? circle(round(x * width), round(y * height), round(side * 0.55), 'rgba(255,255,255,0.6)')
        : ''
      : oval(round(x * width), round(y * height + side * 0.47), round(side * 0.38), round(side * 0.05), 'rgba(30,60,60,0.2)');
    return below + place(things[thing], x * width, y * height, side);
  });
  // Runs over the spots, not the things, so a place with four spots and no things still gets
  // numbers 5 to 8 when `first` is 5. Each disc sits near the upper left corner of its thing, or
  // right on the spot when the size is 0. The minimum of 30 keeps a disc of radius 25 at least 5
  // inside the left and top edges.
  const marks = spots.map(([x, y, size = 0], index) =>
    mark(
      first + index,
      Math.max(30, round(x * width - size * height * 0.43)),
      Math.max(30, round(y * height - size * height * 0.4)),
    ),
  );
  // All the numbers come after all the things, so a neighbouring thing can't cover a number.
  return picture(width, height, drawGround(name, seed) + drawn.join('') + marks.join(''));
}
