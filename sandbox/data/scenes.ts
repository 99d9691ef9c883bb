/*
 * Describes pictures as data: a ground, and a cast of things placed on it. Three tables hold them
 * for the series, the video apps and the preview strip, each looked up by a numeric id. Here x, y
 * and size are all fractions between 0 and 1, so a scene is not tied to a size in pixels. Entries
 * with a film add its name beside the picture.
 */
import type { Scene } from '../media/scenes.ts';

/**
 * Number keys are listed in ascending order by JavaScript, so looping over this table meets 11
 * first, although it is written last. An id without an entry gives undefined at run time. In scene
 * 33 the small stars mirror each other around the middle: x 0.16 and 0.84 are both 0.34 away from
 * 0.5, with turns of -14 and 14.
 */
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
      { thing: 'lanternPole', x: 0.34, y: 0.5, size: 0.68 },
      { thing: 'cat', x: 0.78, y: 0.66, size: 0.42 },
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

/** Themes and lessons of the video apps: the picture of each, and the film behind it. */
export const videoScenes: Record<number, Scene & { film?: string }> = {
  1031: { ground: 'sea', cast: [{ thing: 'boat', x: 0.5, y: 0.5, size: 0.6 }] },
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
