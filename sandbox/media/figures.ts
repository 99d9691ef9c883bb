import { line, palette as p, shape } from './kit.ts';
import { kitchenThings } from './kitchenThings.ts';
import { people } from './people.ts';
import { things } from './things.ts';
import { townThings } from './townThings.ts';

/** Everything and everybody that can stand in a scene, on a field of 100 × 100. */
export const figures = {
  ...things,
  ...people,
  ...kitchenThings,
  ...townThings,
  redKite:
    shape('M58 4l28 26l-30 30l-24 -30z', '#e5383b') +
    shape('M58 4l28 26l-54 0z', '#f2656a') +
    line('M58 4l-2 56M32 30h54', '#a61e24', 1.4) +
    line('M56 60q-16 8 -6 17t-10 19', p.sun, 4) +
    shape('M47 70l-9 -3l1 10zM47 70l9 -4l0 10zM43 86l-9 -2l2 9zM43 86l8 -5l1 9z', p.sun),
} as const;

export type Figure = keyof typeof figures;
