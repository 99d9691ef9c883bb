import { apps } from '../data/apps/index.ts';
import { series, supplements, type Words } from '../data/catalogue.ts';
import { type Figure, figures } from './figures.ts';
import { type Colour, circle, oval, palette as p, picture, place, round, shape, words } from './kit.ts';
import { landscape } from './landscape.ts';

/** Everybody stands on the meadow: their place and size are shares of the banner's width and height. */
type Cast = [figure: Figure, x: number, size: number, turn?: number][];

interface Scene {
  cast: Cast;
  isNight?: boolean;
  hasRoad?: boolean;
}

interface Banner extends Scene {
  title: Words;
  below: Words;
}

/** Banners with words of their own, by the first word of their file name. */
const ownBanners: Record<string, Banner> = {
  road: {
    cast: [
      ['bus', 0.75, 0.6],
      ['cat', 0.92, 0.44],
    ],
    hasRoad: true,
    title: { vi: 'Trò chơi Sunny Road', en: 'Sunny Road Games' },
    below: { vi: 'Mỗi ngày một trò chơi nhỏ', en: 'One little game a day' },
  },
  garden: {
    cast: [
      ['frog', 0.22, 0.3],
      ['flower', 0.37, 0.42],
      ['can', 0.68, 0.36],
      ['flower', 0.88, 0.48],
    ],
    title: { vi: 'Khu vườn từ vựng', en: 'Word Garden' },
    below: { vi: 'Tưới một từ, nở một bông hoa', en: 'Water a word, grow a flower' },
  },
  web: {
    cast: [
      ['owl', 0.7, 0.5],
      ['screen', 0.87, 0.62],
    ],
    title: { vi: 'Trang web mới', en: 'Our new web site' },
    below: { vi: 'Dành cho thầy cô', en: 'Made for teachers' },
  },
};

const seriesScenes: Record<number, Scene> = {
  11: {
    cast: [
      ['duck', 0.72, 0.46],
      ['rabbit', 0.88, 0.56],
    ],
  },
  32: {
    cast: [
      ['school', 0.72, 0.64],
      ['cat', 0.9, 0.44],
    ],
  },
  33: {
    cast: [
      ['owl', 0.74, 0.52],
      ['house', 0.9, 0.6],
    ],
    isNight: true,
  },
  34: {
    cast: [
      ['rocket', 0.74, 0.64],
      ['flask', 0.9, 0.46],
    ],
    isNight: true,
  },
  35: {
    cast: [
      ['elephant', 0.74, 0.6],
      ['numberBlocks', 0.91, 0.42],
    ],
  },
};

const storyScene: Scene = {
  cast: [
    ['paperBoat', 0.73, 0.56],
    ['owl', 0.9, 0.5],
  ],
};

/** What a banner shows: words of its own, or the name of the series or supplement which it stands for, and its first app. */
function find(kind: string, id: number): Banner | null {
  const own = ownBanners[kind];
  if (own) return own;
  const isSeries = kind === 'series';
  const owner = (isSeries ? series : supplements).find((each) => each.id === id);
  if (!owner) return null;
  const first = apps.find((app) => (isSeries ? app.position.IdSeries : app.position.IdSupplement) === id);
  return {
    ...((isSeries && seriesScenes[id]) || storyScene),
    title: { vi: owner.name, en: owner.name },
    below: first ? { vi: first.nameVi, en: first.name } : { vi: 'Học vui mỗi ngày', en: 'Happy learning, every day' },
  };
}

/** The app lays blurred copies above and below a low banner: so only sky reaches its upper edge, and only grass its lower one. */
function land(width: number, height: number, { isNight = false, hasRoad = false }: Scene, seed: number): string {
  const { unit, sky, wave, tufts, next } = landscape(width, height, seed, true);
  const [far, near, grass]: [Colour, Colour, Colour] = isNight
    ? ['#3d5590', '#2f6a63', '#1f4f4c']
    : ['#b5e5c6', p.leaf, p.forest];
  const at = (x: number, y: number) => `${round(x * width)} ${round(y * height)}`;
  // Behind the words the sky is calm.
  const lights = Array.from({ length: 26 }, () =>
    circle(
      round((0.52 + next() * 0.47) * width),
      round((0.04 + next() * 0.56) * height),
      round((0.4 + next() * 0.6) * unit),
      p.cream,
    ),
  );
  const trees = [0.04, 0.085, 0.5, 0.54, 0.585].map((x, index) =>
    place(figures.tree, x * width, height * 0.63, height * (0.13 + (index % 2) * 0.05)),
  );
  const blossoms = Array.from({ length: 7 }, () => {
    const [x, y] = [round(next() * width), round(height * (0.86 + next() * 0.1))];
    return circle(x, y, round(1.5 * unit), p.white) + circle(x, y, round(0.6 * unit), p.sun);
  });
  return (
    (isNight
      ? sky('#22335f', '#5a6bab') + lights.join('') + place(figures.star, width * 0.625, height * 0.3, height * 0.26, 12)
      : sky('#9fdcf7', '#f1fbff') + circle(width * 0.93, height * 0.19, 9 * unit, p.sun)) +
    wave(0.66, 0.04, far, 1) +
    (isNight ? '' : trees.join('')) +
    wave(0.7, 0.012, near) +
    (hasRoad
      ? shape(
          `M${at(0.3, 0.7)}Q${at(0.5, 0.715)} ${at(0.46, 0.74)}T${at(0.64, 0.8)}T${at(1, 0.83)}V${round(height * 0.73)}Q${at(0.72, 0.74)} ${at(0.57, 0.73)}T${at(0.31, 0.7)}z`,
          p.sand,
        )
      : '') +
    tufts(0.84, grass, 0.97) +
    (isNight ? '' : blossoms.join(''))
  );
}

/** Draws the banner that a file name asks for: its kind, an id when it has one, and its size. */
export function bannerPicture(file: string, language: keyof Words): string | null {
  const [, kind = '', id, wide, high] = file.match(/^([a-z]+)(\d*)-(\d{2,4})x(\d{2,4})\.png$/) ?? [];
  const banner = find(kind, Number(id));
  if (!banner) return null;
  const width = Number(wide);
  const height = Number(high);
  const foot = height * 0.82;
  const cast = banner.cast.map(([figure, x, share]) => {
    const size = share * height;
    return (
      oval(round(x * width), round(foot), round(size * 0.38), round(size * 0.045), 'rgba(30,60,60,0.2)') +
      place(figures[figure], x * width, foot - size * 0.43, size)
    );
  });
  // A phone shows a banner at 0.39 of these sizes: the second line has 16 px there.
  const text = (content: string, y: number, size: number, weight: number) =>
    words(content, width * 0.05, width * y, {
      size: width * size,
      width: width * 0.54,
      anchor: 'start',
      weight,
      fill: banner.isNight ? p.white : '#0b5c8a',
    });
  return picture(
    width,
    height,
    land(width, height, banner, width) +
      cast.join('') +
      text(banner.title[language], 0.092, 0.066, 800) +
      text(banner.below[language], 0.146, 0.042, 700),
  );
}
