import { groups } from './groups.ts';
import { kitchenThings } from './kitchenThings.ts';
import { people } from './people.ts';
import { storyThings } from './storyThings.ts';
import { things } from './things.ts';
import { townThings } from './townThings.ts';

/** Everything and everybody that can stand in a scene, on a field of 100 × 100. */
export const figures = {
  ...things,
  ...people,
  ...kitchenThings,
  ...townThings,
  ...storyThings,
  ...groups,
} as const;

export type Figure = keyof typeof figures;
