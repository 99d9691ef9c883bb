import { stage } from '@/platform';
import { constant } from './constant';

/** Fits the sizes of the canvas that the app was drawn on to a screen, in whole points. */
export const makeScales = (screen: { long: number; short: number }) => ({
  scale: (size: number): number => Math.ceil((screen.short / constant.HEIGHT) * size),
  scaleWidth: (size: number): number => Math.ceil((screen.long / constant.WIDTH) * size),
});

export const { scale, scaleWidth } = makeScales(stage);
