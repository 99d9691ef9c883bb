/*
 * Builds a tall map page as one SVG string, painted from back to front: the land, the dotted way,
 * the stops with number and name, then the title plate and the compass. The lands are functions,
 * looked up by key, so only the one that is asked for gets drawn. Land, way and stops share the
 * same page units, and nothing ties them together: a stop lies on the way only if its coordinates
 * were chosen so.
 */
import { type Figure, figures } from './figures.ts';
import { box, type Colour, circle, line, oval, palette as p, picture, place, round, shape, widthOf, words } from './kit.ts';

/** A map to travel on with a finger: a land without borders, a way through it, and what stands at its stops. */
export interface PictureMap {
  land: 'mountains' | 'delta' | 'town' | 'islands' | 'sky';
  /** Where the way goes, as the path of a line. */
  way: string;
  /**
   * `x` and `y` are the middle of the figure in page units. The order matters: a stop's printed
   * number is its position in this list, counted from 1.
   */
  stops: [figure: Figure, name: string, x: number, y: number, size: number][];
}

const [width, height] = [700, 1000];

/**
 * `x` and `y` mark the middle of the foot, and the summit lies 1.3 sizes above it. The snow begins
 * 0.3 sizes to each side at a height of 0.91, which is exactly on the flanks: 1.3 × (1 - 0.3) =
 * 0.91.
 */
const peak = (x: number, y: number, size: number, fill: Colour) =>
  shape(`M${x - size} ${y}L${x} ${y - size * 1.3}L${x + size} ${y}z`, fill) +
  shape(
    `M${x - size * 0.3} ${y - size * 0.91}L${x} ${y - size * 1.3}L${x + size * 0.3} ${y - size * 0.91}l${-size * 0.16} ${size * 0.12}l${-size * 0.14} ${-size * 0.1}l${-size * 0.15} ${size * 0.12}z`,
    p.white,
  );

/**
 * The darker line is 10 wider and lies below, which leaves a bank of 5 on each side.
 */
const river = (path: string, wide: number) => line(path, '#2f9ed8', wide + 10) + line(path, p.blue, wide);
const waves = (list: [number, number][]) => list.map(([x, y]) => line(`M${x} ${y}q12 -12 24 0t24 0`, '#b5e3f8', 5)).join('');

const lands: Record<PictureMap['land'], () => string> = {
  mountains: () =>
    box(0, 0, width, height, 0, '#cdeac0') +
    [0, 1, 2, 3, 4, 5]
      .map((step) => oval(560, 760, 330 - step * 48, 190 - step * 28, step % 2 ? '#a9d98a' : '#bfe39f'))
      .join('') +
    river('M200 330Q120 480 230 580T170 800T240 1010', 34) +
    peak(150, 330, 120, '#7fb69a') +
    peak(330, 300, 150, '#6aa88a') +
    peak(560, 350, 130, '#8bc2a4') +
    peak(440, 400, 80, '#79b596'),
  delta: () =>
    box(0, 0, width, height, 0, '#d9efae') +
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map((index) =>
        box(40 + (index % 4) * 165, 250 + Math.floor(index / 4) * 390, 140, 170, 14, index % 3 ? '#b9dd77' : '#f2dc7c'),
      )
      .join('') +
    river('M350 150V420Q350 500 220 560T110 1010M350 420Q360 520 470 580T600 1010M350 440V1010', 46) +
    oval(560, 486, 92, 48, '#2f9ed8') +
    oval(560, 486, 86, 43, p.blue),
  // Neighbours never share a colour: one step across moves the index by 1, one step down by 2, and
  // there are four colours.
  town: () =>
    box(0, 0, width, height, 0, '#e9efe4') +
    [0, 1, 2]
      .flatMap((across) =>
        [0, 1, 2].map((down) =>
          box(
            36 + across * 218,
            210 + down * 262,
            192,
            236,
            24,
            ['#cfe8f7', '#ffe3b8', '#cdebc9', '#e3dbf7'][(across + down * 2) % 4] ?? p.sky,
          ),
        ),
      )
      .join('') +
    river('M-20 940Q200 900 360 950T720 930', 40),
  // The sand is larger than the green and 8 lower, so the beach shows 22 deep at the lower edge
  // but only 6 at the upper one.
  islands: () =>
    box(0, 0, width, height, 0, '#8fd3f2') +
    waves([
      [60, 250],
      [420, 230],
      [300, 470],
      [560, 560],
      [90, 640],
      [360, 760],
      [600, 900],
      [120, 930],
    ]) +
    [
      [170, 380, 130, 90],
      [520, 420, 120, 80],
      [230, 780, 140, 90],
      [540, 740, 100, 70],
    ]
      .map(([x = 0, y = 0, rx = 0, ry = 0]) => oval(x, y + 8, rx + 18, ry + 14, '#fbe6b0') + oval(x, y, rx, ry, '#9ad383'))
      .join(''),
  // The products wrap round the page and scatter the stars without chance, so the sky is the same
  // each time. Star 4 lands at 788 % 700 = 88 and 1412 % 1000 = 412.
  sky: () =>
    box(0, 0, width, height, 0, '#27406f') +
    Array.from({ length: 60 }, (_, index) =>
      circle((index * 197) % width, (index * 353) % height, 2 + (index % 3), '#dfe9ff'),
    ).join('') +
    oval(350, 1010, 520, 120, '#3c6f5f'),
};

const compass = (x: number, y: number) =>
  circle(x, y, 44, p.white) +
  shape(`M${x} ${y - 34}l11 34h-22z`, p.coral) +
  shape(`M${x} ${y + 34}l11 -34h-22z`, '#8fa3b5') +
  words('B', x, y - 50, { size: 24, width: 40, halo: p.white });

export function mapPage(title: string, { land, way, stops }: PictureMap): string {
  // The width at size 1 tells how far the title can grow before it is 540 wide: one that measures
  // 12 gets 540 / 12 = 45, a short one stays at 62.
  const size = Math.min(62, 540 / widthOf(title, 1));
  return picture(
    width,
    height,
    lands[land]() +
      line(way, p.white, 15) +
      `<path d="${way}" fill="none" stroke="${p.coral}" stroke-width="8" stroke-linecap="round" stroke-dasharray="1 21"/>` +
      stops
        .map(([figure, name, x, y, side], index) => {
          // Measured at 24, the size the name is printed in. The extra 62 hold the number's disc
          // and the padding: a name 100 wide gets a plate of 162.
          const wide = widthOf(name, 24) + 62;
          // Middle of the plate. It is 42 high, so it starts 3 below the figure's lower edge.
          const under = y + side / 2 + 24;
          return (
            place(figures[figure], x, y, side) +
            box(x - wide / 2, under - 21, wide, 42, 21, p.white) +
            circle(x - wide / 2 + 21, under, 17, p.coral) +
            words(String(index + 1), x - wide / 2 + 21, under + 8, { size: 23, width: 30, fill: p.white }) +
            words(name, x + 16, under + 8, { size: 24, width: Infinity, weight: 700 })
          );
        })
        .join('') +
      box(40, 40, 620, 104, 40, p.white) +
      words(title, width / 2, round(92 + size * 0.35), { size, width: Infinity, fill: '#0b5c8a' }) +
      (land === 'sky' ? '' : compass(630, 240)),
  );
}
