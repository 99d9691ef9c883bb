/*
 * Composes pictures as SVG from a seeded ground, placed people and things, and some shapes of
 * their own. Each entry is a function, so a picture is drawn when it is asked for and not on
 * import. The strings are joined in the order of painting: what comes later covers what came
 * before, which is how the table hides the lower part of the pupils behind it. Coordinates belong
 * to a field of 1200 × 800, except in the last picture, which passes 800 × 1100 and is laid out
 * for that.
 */
import { bean, namedPot } from './bean.ts';
import { box, circle, line, oval, palette as p, picture, place, words } from './kit.ts';
import { type Person, people } from './people.ts';
import { type Ground, ground } from './scenes.ts';
import { type Thing, things } from './things.ts';

/** Centre and size, in the picture's own units. */
type Figure = [who: Person | Thing, x: number, y: number, size: number, turn?: number];

/**
 * One lookup for both sources, widened to string keys. Should a name be in both, the person wins,
 * because people are spread last.
 */
const drawings: Record<string, string> = { ...things, ...people };
/**
 * The order of the list is the order of painting, so a book must come after the pupil whom it
 * partly covers. A name without a drawing falls back to an empty one, though the tuple's type
 * admits only known names.
 */
const figures = (list: Figure[]) => list.map(([who, x, y, size, turn]) => place(drawings[who] ?? '', x, y, size, turn)).join('');

/** Stretched like any photo where a place asks for it. */
const photo = (kind: Ground, seed: number, content: string, width = 1200, height = 800) =>
  picture(width, height, ground(width, height, kind, seed) + content).replace('<svg ', '<svg preserveAspectRatio="none" ');

/**
 * It runs from -20 to 1220, past both sides of a picture 1200 wide, and down to 820, below the
 * edge at 800, so that no end of it shows. The lighter top is painted second and covers the upper
 * rim of the front.
 */
const table = box(-20, 640, 1240, 180, 0, '#b87b4b') + box(-20, 630, 1240, 26, 8, '#d99a5f');
/**
 * Three slanting strokes of water, 34 apart, each going 14 to the left and 34 down. The point
 * given is the top of the first, and the middle one hangs 6 lower.
 */
const drops = (x: number, y: number) => line(`M${x} ${y}l-14 34M${x + 34} ${y + 6}l-14 34M${x + 68} ${y}l-14 34`, p.blue, 9);

/** What the teachers have photographed, by the post's id and the picture's number. */
export const classPhotos: Record<string, () => string> = {
  '6012/1': () =>
    photo(
      'room',
      11,
      figures([
        ['mai', 260, 470, 380],
        ['nam', 620, 460, 390],
        ['lan', 970, 470, 380],
      ]) +
        table +
        namedPot('Mai', 250, 660, 200, 0) +
        namedPot('Nam', 610, 660, 200, 0) +
        namedPot('Lan', 960, 660, 200, 0) +
        [400, 440, 480, 760, 800].map((x, index) => oval(x, 740 - (index % 2) * 18, 17, 11, '#e9b98a', -18)).join(''),
    ),
  '6012/2': () =>
    photo(
      'paper',
      12,
      `<g transform="scale(2.6)">${box(40, 190, 380, 160, 24, '#8d5a35')}${bean(120, 226, { root: 0.5, shoot: 0.16, leaves: 0, flower: 0 })}${bean(230, 226, { root: 1, shoot: 0.55, leaves: 2, flower: 0 })}${bean(345, 226, { root: 0.8, shoot: 0.3, leaves: 0, flower: 0 })}</g>` +
        circle(600, 440, 250, 'rgba(197,235,251,0.28)') +
        line('M600 190a250 250 0 1 0 1 0M780 620L960 780', p.night, 34),
    ),
  '6012/3': () => photo('garden', 13, figures([['mai', 380, 520, 560]]) + namedPot('Mai', 860, 630, 290, 4)),
  '6012/4': () =>
    photo(
      'garden',
      14,
      figures([
        ['lan', 250, 570, 460],
        ['can', 560, 300, 260, 24],
      ]) +
        drops(700, 330) +
        namedPot('Lan', 790, 610, 300, 2),
    ),
  '6012/5': () =>
    photo(
      'hills',
      15,
      box(60, 560, 1080, 34, 12, '#d99a5f') +
        box(110, 590, 30, 180, 6, '#b87b4b') +
        box(1060, 590, 30, 180, 6, '#b87b4b') +
        ['Mai', 'Nam', 'Lan', 'Huy', 'Trúc']
          .map((name, index) => namedPot(name, 180 + index * 210, 480, 180, index + 2, index === 3 ? 1 : 0))
          .join('') +
        words('Vườn đậu lớp 3A', 600, 120, { size: 90, width: 1000, fill: p.night, halo: p.white }),
    ),
  '6010/1': () =>
    photo(
      'fields',
      16,
      figures([
        ['buffalo', 300, 470, 360],
        ['chicken', 640, 590, 220],
        ['duck', 860, 620, 200],
        ['duck', 1030, 660, 140],
      ]),
    ),
  '6004/1': () =>
    photo(
      'garden',
      17,
      figures([
        ['tree', 600, 290, 640],
        ['nam', 250, 650, 300],
        ['teacher', 600, 640, 320],
        ['mai', 950, 650, 300],
        ['book', 250, 750, 170],
        ['book', 600, 750, 180],
        ['book', 950, 750, 170],
      ]),
    ),
  '6004/2': () =>
    photo(
      'hills',
      18,
      figures([
        ['mai', 600, 420, 600],
        ['book', 600, 690, 330],
      ]),
    ),
  '6004/3': () =>
    photo(
      'night',
      19,
      figures([
        ['owl', 600, 360, 460],
        ['book', 600, 660, 280],
        ['moon', 1020, 170, 180],
      ]),
    ),
  '6003/1': () =>
    photo(
      'fields',
      20,
      line('M300 560Q420 400 330 200M620 580Q700 380 640 150M930 560Q1010 420 960 240', p.white, 5) +
        figures([
          ['kite', 330, 170, 190, 8],
          ['kite', 640, 120, 210, -8],
          ['kite', 960, 210, 180, 14],
          ['lan', 280, 670, 260],
          ['mai', 600, 665, 270],
          ['nam', 910, 670, 260],
        ]),
    ),
  '6003/2': () =>
    photo(
      'hills',
      21,
      line('M420 520Q640 420 800 250', p.white, 6) +
        figures([
          ['kite', 820, 220, 360, 12],
          ['nam', 360, 570, 460],
        ]),
    ),
  '6001/1': () =>
    photo(
      'hills',
      22,
      figures([
        ['school', 400, 470, 560],
        ['teacher', 400, 910, 380],
        ['mai', 160, 955, 290],
        ['nam', 640, 955, 290],
      ]) + words('Welcome to 3A!', 400, 120, { size: 84, width: 700, fill: p.night, halo: p.white }),
      800,
      1100,
    ),
};
