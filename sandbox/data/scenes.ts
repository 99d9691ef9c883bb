import type { Scene } from '../media/scenes.ts';
import type { Words } from './catalogue.ts';

/** What the cover of each app shows. */
export const coverScenes: Record<number, Scene> = {
  101: {
    ground: 'road',
    cast: [
      { thing: 'bus', x: 0.62, y: 0.62, size: 0.44 },
      { thing: 'cat', x: 0.25, y: 0.68, size: 0.41 },
      { thing: 'star', x: 0.42, y: 0.3, size: 0.23, turn: -12 },
    ],
  },
  102: {
    ground: 'garden',
    cast: [
      { thing: 'flower', x: 0.22, y: 0.67, size: 0.46 },
      { thing: 'can', x: 0.76, y: 0.5, size: 0.41, turn: 10 },
      { thing: 'bird', x: 0.52, y: 0.74, size: 0.38 },
    ],
  },
  103: {
    ground: 'space',
    cast: [
      { thing: 'rocket', x: 0.32, y: 0.5, size: 0.61, turn: 18 },
      { thing: 'flask', x: 0.72, y: 0.6, size: 0.46 },
    ],
  },
  104: {
    ground: 'room',
    cast: [
      { thing: 'screen', x: 0.6, y: 0.46, size: 0.64 },
      { thing: 'owl', x: 0.24, y: 0.68, size: 0.44 },
    ],
  },
  105: {
    ground: 'party',
    cast: [
      { thing: 'book', x: 0.48, y: 0.5, size: 0.72 },
      { thing: 'pencil', x: 0.8, y: 0.44, size: 0.49, turn: 8 },
    ],
  },
  106: {
    ground: 'hills',
    cast: [
      { thing: 'school', x: 0.6, y: 0.54, size: 0.59 },
      { thing: 'rabbit', x: 0.24, y: 0.66, size: 0.44 },
    ],
  },
  107: {
    ground: 'river',
    cast: [
      { thing: 'boat', x: 0.5, y: 0.59, size: 0.72 },
      { thing: 'duck', x: 0.16, y: 0.78, size: 0.2 },
    ],
  },
  108: {
    ground: 'sea',
    cast: [
      { thing: 'globe', x: 0.5, y: 0.48, size: 0.72 },
      { thing: 'turtle', x: 0.82, y: 0.78, size: 0.26 },
    ],
  },
  109: {
    ground: 'hills',
    cast: [
      { thing: 'elephant', x: 0.3, y: 0.62, size: 0.54 },
      { thing: 'ball', x: 0.66, y: 0.7, size: 0.26 },
      { thing: 'ball', x: 0.84, y: 0.72, size: 0.19 },
      { thing: 'kite', x: 0.74, y: 0.34, size: 0.33 },
    ],
  },
  110: {
    ground: 'fields',
    cast: [
      { thing: 'buffalo', x: 0.34, y: 0.62, size: 0.54 },
      { thing: 'hat', x: 0.74, y: 0.62, size: 0.41 },
      { thing: 'mango', x: 0.62, y: 0.78, size: 0.15 },
    ],
  },
  111: {
    ground: 'party',
    cast: [
      { thing: 'clock', x: 0.32, y: 0.48, size: 0.54 },
      { thing: 'pencil', x: 0.7, y: 0.48, size: 0.56, turn: 6 },
    ],
  },
  112: {
    ground: 'night',
    cast: [
      { thing: 'headphones', x: 0.5, y: 0.5, size: 0.67 },
      { thing: 'moon', x: 0.82, y: 0.26, size: 0.26 },
    ],
  },
  113: {
    ground: 'party',
    cast: [
      { thing: 'blocks', x: 0.5, y: 0.48, size: 0.74 },
      { thing: 'bird', x: 0.84, y: 0.72, size: 0.26 },
    ],
  },
  114: {
    ground: 'room',
    cast: [
      { thing: 'screen', x: 0.56, y: 0.48, size: 0.67 },
      { thing: 'headphones', x: 0.2, y: 0.7, size: 0.33 },
    ],
  },
  115: {
    ground: 'hills',
    cast: [
      { thing: 'school', x: 0.5, y: 0.5, size: 0.72 },
      { thing: 'cloud', x: 0.84, y: 0.26, size: 0.23 },
    ],
  },
  116: {
    ground: 'hills',
    cast: [
      { thing: 'school', x: 0.44, y: 0.54, size: 0.61 },
      { thing: 'bag', x: 0.82, y: 0.68, size: 0.33 },
    ],
  },
  117: {
    ground: 'fields',
    cast: [
      { thing: 'school', x: 0.56, y: 0.54, size: 0.61 },
      { thing: 'kite', x: 0.2, y: 0.38, size: 0.36 },
    ],
  },
  492: {
    ground: 'garden',
    cast: [
      { thing: 'book', x: 0.5, y: 0.56, size: 0.69 },
      { thing: 'magnifier', x: 0.78, y: 0.7, size: 0.31 },
    ],
  },
  518: {
    ground: 'space',
    cast: [
      { thing: 'clapper', x: 0.5, y: 0.5, size: 0.69 },
      { thing: 'star', x: 0.2, y: 0.3, size: 0.26, turn: -10 },
    ],
  },
  620: {
    ground: 'party',
    cast: [
      { thing: 'apple', x: 0.36, y: 0.5, size: 0.56 },
      { thing: 'pencil', x: 0.72, y: 0.48, size: 0.51, turn: 4 },
    ],
  },
  621: {
    ground: 'party',
    cast: [
      { thing: 'bird', x: 0.36, y: 0.5, size: 0.56 },
      { thing: 'pencil', x: 0.72, y: 0.48, size: 0.51, turn: 4 },
    ],
  },
  622: {
    ground: 'party',
    cast: [
      { thing: 'kite', x: 0.36, y: 0.5, size: 0.56 },
      { thing: 'pencil', x: 0.72, y: 0.48, size: 0.51, turn: 4 },
    ],
  },
  623: {
    ground: 'party',
    cast: [
      { thing: 'globe', x: 0.36, y: 0.5, size: 0.56 },
      { thing: 'pencil', x: 0.72, y: 0.48, size: 0.51, turn: 4 },
    ],
  },
  730: {
    ground: 'night',
    cast: [
      { thing: 'owl', x: 0.34, y: 0.54, size: 0.64 },
      { thing: 'book', x: 0.72, y: 0.64, size: 0.46 },
    ],
  },
  791: {
    ground: 'garden',
    cast: [
      { thing: 'magnifier', x: 0.64, y: 0.5, size: 0.64 },
      { thing: 'turtle', x: 0.26, y: 0.7, size: 0.41 },
    ],
  },
  918: {
    ground: 'sea',
    cast: [
      { thing: 'boat', x: 0.36, y: 0.58, size: 0.59 },
      { thing: 'bird', x: 0.76, y: 0.4, size: 0.31 },
      { thing: 'fish', x: 0.8, y: 0.78, size: 0.23 },
    ],
  },
  999: {
    ground: 'night',
    cast: [
      { thing: 'lantern', x: 0.3, y: 0.46, size: 0.54 },
      { thing: 'lantern', x: 0.7, y: 0.4, size: 0.41 },
      { thing: 'moon', x: 0.52, y: 0.22, size: 0.18 },
    ],
  },
  801: {
    ground: 'hills',
    cast: [
      { thing: 'ball', x: 0.28, y: 0.62, size: 0.41 },
      { thing: 'apple', x: 0.58, y: 0.62, size: 0.36 },
      { thing: 'banana', x: 0.84, y: 0.64, size: 0.31 },
    ],
  },
  802: {
    ground: 'fields',
    cast: [
      { thing: 'chicken', x: 0.26, y: 0.66, size: 0.41 },
      { thing: 'duck', x: 0.56, y: 0.68, size: 0.38 },
      { thing: 'house', x: 0.82, y: 0.5, size: 0.41 },
    ],
  },
};

export const seriesScenes: Record<number, Scene> = {
  31: {
    ground: 'road',
    cast: [
      { thing: 'bus', x: 0.42, y: 0.62, size: 0.64 },
      { thing: 'bird', x: 0.84, y: 0.66, size: 0.28 },
    ],
  },
  32: {
    ground: 'fields',
    cast: [
      { thing: 'lantern', x: 0.32, y: 0.46, size: 0.51 },
      { thing: 'cat', x: 0.66, y: 0.66, size: 0.49 },
    ],
  },
  33: {
    ground: 'night',
    cast: [
      { thing: 'star', x: 0.5, y: 0.46, size: 0.64, turn: 0 },
      { thing: 'star', x: 0.16, y: 0.64, size: 0.23, turn: -14 },
      { thing: 'star', x: 0.84, y: 0.64, size: 0.23, turn: 14 },
    ],
  },
  34: {
    ground: 'space',
    cast: [
      { thing: 'flask', x: 0.36, y: 0.54, size: 0.59 },
      { thing: 'magnifier', x: 0.72, y: 0.56, size: 0.46 },
    ],
  },
  35: { ground: 'hills', cast: [{ thing: 'elephant', x: 0.5, y: 0.56, size: 0.64 }] },
  11: {
    ground: 'garden',
    cast: [
      { thing: 'duck', x: 0.34, y: 0.62, size: 0.51 },
      { thing: 'rabbit', x: 0.7, y: 0.58, size: 0.54 },
    ],
  },
};

/** Banners by the first word of their file name. */
export const bannerScenes: Record<string, Scene & { title: Words; below: Words }> = {
  road: {
    ground: 'road',
    cast: [
      { thing: 'bus', x: 0.74, y: 0.58, size: 0.6 },
      { thing: 'cat', x: 0.9, y: 0.62, size: 0.44 },
      { thing: 'star', x: 0.62, y: 0.26, size: 0.24, turn: 12 },
    ],
    title: { vi: 'Trò chơi Sunny Road', en: 'Sunny Road Games' },
    below: { vi: 'Mỗi ngày một trò chơi nhỏ', en: 'One little game a day' },
  },
  garden: {
    ground: 'garden',
    cast: [
      { thing: 'frog', x: 0.66, y: 0.64, size: 0.4 },
      { thing: 'flower', x: 0.84, y: 0.56, size: 0.56 },
    ],
    title: { vi: 'Khu vườn từ vựng', en: 'Word Garden' },
    below: { vi: 'Tưới một từ, nở một bông hoa', en: 'Water a word, grow a flower' },
  },
  web: {
    ground: 'sea',
    cast: [{ thing: 'globe', x: 0.8, y: 0.5, size: 0.6 }],
    title: { vi: 'Trang web mới', en: 'Our new web site' },
    below: { vi: 'Dành cho thầy cô', en: 'Made for teachers' },
  },
};

/** Themes and lessons of the video apps: the picture of each, and the film behind it. */
export const videoScenes: Record<number, Scene & { film?: string }> = {
  1031: { ground: 'river', cast: [{ thing: 'rain', x: 0.5, y: 0.5, size: 0.6 }] },
  1032: { ground: 'night', cast: [{ thing: 'moon', x: 0.5, y: 0.5, size: 0.6 }] },
  10311: {
    ground: 'river',
    cast: [
      { thing: 'rain', x: 0.34, y: 0.34, size: 0.6 },
      { thing: 'frog', x: 0.74, y: 0.7, size: 0.4 },
    ],
    film: 'rain',
  },
  10312: {
    ground: 'room',
    cast: [
      { thing: 'flask', x: 0.36, y: 0.5, size: 0.7 },
      { thing: 'owl', x: 0.74, y: 0.58, size: 0.5 },
    ],
    film: 'steam',
  },
  10313: { ground: 'sea', cast: [{ thing: 'boat', x: 0.5, y: 0.52, size: 0.76 }], film: 'boats' },
  10321: {
    ground: 'fields',
    cast: [
      { thing: 'sun', x: 0.3, y: 0.34, size: 0.5, turn: 0 },
      { thing: 'tree', x: 0.7, y: 0.58, size: 0.62 },
    ],
    film: 'shadow',
  },
  10322: {
    ground: 'night',
    cast: [
      { thing: 'moon', x: 0.5, y: 0.42, size: 0.62 },
      { thing: 'house', x: 0.8, y: 0.76, size: 0.34 },
    ],
    film: 'moon',
  },
};

/** Pictures of the preview strip of the games app. */
export const previewScenes: Record<number, Scene> = {
  1: {
    ground: 'road',
    cast: [
      { thing: 'cat', x: 0.2, y: 0.6, size: 0.5 },
      { thing: 'dog', x: 0.4, y: 0.6, size: 0.5 },
      { thing: 'rabbit', x: 0.6, y: 0.6, size: 0.5 },
      { thing: 'turtle', x: 0.8, y: 0.64, size: 0.5 },
    ],
  },
  2: {
    ground: 'garden',
    cast: [
      { thing: 'apple', x: 0.24, y: 0.56, size: 0.5 },
      { thing: 'banana', x: 0.5, y: 0.56, size: 0.5 },
      { thing: 'mango', x: 0.76, y: 0.56, size: 0.5 },
    ],
  },
};
