/*
 * Draws the wide pictures for the questions of the practice tests and offers them by name as
 * functions, so a picture is built only when its function is called. Some are put together here
 * from figures, water, trees and labels at fixed coordinates; the others hand a scene to
 * `scenery`. In the first kind the order of joining is the order of painting, with labels last so
 * that nothing covers them. The bus timetable takes its rows from the test data, so the picture
 * follows that data when it changes.
 */
import { timetable } from '../data/practiceTests/timetable.ts';
import { type Figure, figures } from './figures.ts';
import { box, type Colour, circle, line, oval, palette as p, picture, place, shape, words } from './kit.ts';
import { ground, scene, scenery } from './scenes.ts';

/** Wide and low, as questions show them. */
const width = 840;
/**
 * The coordinates below are worked out by hand for 840 × 300 and don't follow these two constants.
 * The pavement of the shops, for one, starts at 258 and is 42 high, which ends exactly at 300. The
 * bus timetable has its own size of 760 × 300.
 */
const height = 300;

const label = (text: string, x: number, y: number) => words(text, x, y, { size: 30, width: 200, halo: p.white });

/**
 * The sand goes down first and reaches 9 further sideways and 7 further up and down, so a rim of
 * it stays visible around the blue. Each of the three ripples is 40 long and is set by shares of
 * the radii, so they spread with the water. For the lake at 615, 226 with radii 120 and 50 they
 * start at 543, 206, then 639, 231, then 543, 248.5.
 */
const water = (x: number, y: number, rx: number, ry: number) =>
  oval(x, y, rx + 9, ry + 7, p.sand) +
  oval(x, y, rx, ry, p.blue) +
  [-0.4, 0.1, 0.45]
    .map((share, index) => line(`M${x + rx * (index % 2 ? 0.2 : -0.6)} ${y + ry * share}q10 -7 20 0t20 0`, '#a9dcf5', 4))
    .join('');

/**
 * Trees are painted in the order given, so where two overlap the later one stands in front. List
 * those further back first.
 */
const trees = (...places: [x: number, y: number, size: number][]) =>
  places.map(([x, y, size]) => place(figures.tree, x, y, size)).join('');

/** Seen from above: a road past the school that turns left at the lake. */
const map = () =>
  picture(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="#bfe3a5"/>` +
      line('M30 236H424Q450 236 450 210V60', p.white, 46) +
      line('M30 236H424Q450 236 450 210V60', p.sand, 36) +
      line('M56 236H410', p.white, 4) +
      shape('M412 220l22 16l-22 16z', p.coral) +
      water(615, 226, 120, 50) +
      trees([130, 130, 70], [370, 60, 74], [330, 150, 56], [780, 226, 70]) +
      place(figures.school, 236, 126, 136) +
      place(figures.museum, 540, 76, 120) +
      box(620, 22, 200, 112, 24, '#8fcf7c') +
      trees([660, 66, 84], [772, 60, 84]) +
      place(figures.flower, 716, 84, 54) +
      place(figures.nam, 62, 196, 84) +
      label('School', 236, 212) +
      label('Lake', 615, 238) +
      label('Museum', 540, 158) +
      label('Park', 716, 128),
  );

/** The places where two friends may be waiting. Who waits where is only heard. */
const meeting = () =>
  picture(
    width,
    height,
    ground(width, height, 'hills', 4) +
      water(420, 206, 150, 62) +
      place(figures.boat, 362, 172, 110) +
      place(figures.boat, 478, 184, 84) +
      place(figures.bank, 686, 160, 190) +
      trees([60, 150, 130], [222, 156, 116]) +
      place(figures.flower, 110, 206, 54) +
      place(figures.flower, 172, 212, 46) +
      line('M112 196h60M118 196v22M166 196v22M112 180h60', p.bark, 6) +
      label('Park', 142, 272) +
      label('Lake', 420, 254) +
      label('Bank', 686, 284),
  );

/** A shop's front: its number, and what lies in its window. */
function shop(number: number, wall: Colour, roof: Colour, goods: Figure[]): string {
  // Shop numbers start at 1 and give left edges of 30, 296 and 562. An awning is 8 × 31 = 248
  // wide, so 18 stay free between shops and the third ends at 810, leaving the same 30 at the
  // right as at the left. A fourth shop would begin at 828 and run out of the picture.
  const x = 30 + (number - 1) * 266;
  // Eight strips side by side, the roof's colour at even indexes and white at odd ones. Each hangs
  // straight from y 74 to 100 and then rounds off down to 113, just over the top of the window
  // frame at 110.
  const awning = Array.from({ length: 8 }, (_, index) =>
    shape(`M${x + index * 31} 74h31v26q0 13 -15.5 13t-15.5 -13z`, index % 2 ? p.white : roof),
  ).join('');
  // Painted from back to front: wall, window, goods, door, awning, and the number last so that its
  // disc covers the awning's upper edge. The goods fill two columns row by row: index 3 lands at x
  // + 126 and y 188. Four fill the window, whose light pane ends at y 212; a fifth would be
  // centred at 232, below it.
  return (
    box(x + 8, 40, 232, 224, 8, wall) +
    box(x + 24, 110, 140, 108, 6, p.bark) +
    box(x + 30, 116, 128, 96, 4, '#fff9e8') +
    goods.map((thing, index) => place(figures[thing], x + 62 + (index % 2) * 64, 144 + Math.floor(index / 2) * 44, 50)).join('') +
    box(x + 180, 126, 46, 138, 5, roof) +
    box(x + 187, 136, 32, 50, 3, p.sky) +
    circle(x + 218, 206, 4, p.sun) +
    awning +
    circle(x + 124, 44, 32, p.white) +
    circle(x + 124, 44, 27, roof) +
    words(String(number), x + 124, 57, { size: 38, width: 40, fill: p.white })
  );
}

const shops = () =>
  picture(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${p.sky}"/><rect y="258" width="${width}" height="42" fill="${p.cloud}"/>` +
      shop(1, p.cream, '#b8622a', ['bread', 'bread', 'bread', 'bread']) +
      shop(2, '#fde3e8', '#2a8558', ['flower', 'flower', 'flower', 'flower']) +
      shop(3, '#e5def8', '#5b43a8', ['book', 'book', 'book', 'book']),
  );

/** Hangs at a bus stop. */
function busTimetable(): string {
  // One x for each of the four texts in a row, shared by the heading and the bus rows so that they
  // line up. A further text would find no column and fall back to x 0.
  const columns = [150, 330, 480, 640];
  // Numbers and strings may be mixed in a row, because each is turned into a string before it is
  // set.
  const row = (texts: (string | number)[], y: number, fill: Colour) =>
    texts.map((text, index) => words(String(text), columns[index] ?? 0, y, { size: 36, width: 170, fill })).join('');
  // The heading stands on the dark board at y 62 and the buses on the white panel at 128, 191 and
  // 254. The tinted band from 146 to 210 lies behind the second bus. The panel ends at 274, so
  // there is room for three rows; a fourth would be at 317, below the picture's edge.
  return picture(
    760,
    300,
    `<rect width="760" height="300" fill="${p.sky}"/>` +
      box(20, 14, 720, 272, 20, p.night) +
      box(32, 84, 696, 190, 10, p.white) +
      box(32, 146, 696, 64, 0, '#e4f1fa') +
      row(['To', 'Bus', 'First', 'Last'], 62, p.sun) +
      timetable.map(({ to, bus, first, last }, index) => row([to, bus, first, last], 128 + index * 63, p.ink)).join(''),
  );
}

/**
 * The mango and the two circles go in as one piece of ready markup beside the scene. The circles
 * come after the mango in that string, so they lie over its edges on either side.
 */
const sister = () =>
  scenery(
    scene('room', ['lan', 50, 54, 92]),
    width,
    height,
    3,
    place(figures.mango, 446, 188, 92) + circle(482, 206, 17, '#f3c69b') + circle(416, 220, 16, '#f3c69b'),
  );

/** By the names that the tests give them. */
export const testPictures: Record<string, () => string> = {
  map,
  meeting,
  shops,
  timetable: busTimetable,
  sister,
  // Each entry is the name of a figure followed by its own three numbers, so one figure can be
  // used several times, as the flower is here at both ends.
  garden: () =>
    scenery(
      scene(
        'garden',
        ['flower', 16, 62, 46],
        ['tomato', 30, 78, 24],
        ['grandma', 50, 58, 86],
        ['basket', 68, 74, 40],
        ['flower', 86, 62, 50],
      ),
      width,
      height,
      2,
    ),
  // The lotus appears twice with different last numbers, 30 and 24, which keeps the two from
  // looking like copies.
  duck: () => scenery(scene('river', ['duck', 50, 55, 66], ['lotus', 22, 80, 30], ['lotus', 80, 74, 24]), width, height, 5),
  // All three cows are the same figure. Their first numbers, 22, 52 and 82, are evenly 30 apart,
  // and the middle one has the largest last number, 70.
  cows: () => scenery(scene('fields', ['cow', 22, 60, 62], ['cow', 52, 66, 70], ['cow', 82, 58, 58]), width, height, 6),
};
