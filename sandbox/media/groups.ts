import { box, circle, line, oval, palette as p, place, shape } from './kit.ts';
import { kitchenThings } from './kitchenThings.ts';
import { people } from './people.ts';
import { things } from './things.ts';

const fruitStall =
  box(13, 38, 74, 28, 0, '#f9e6c4') +
  kitchenThings.stall +
  place(things.mango, 27, 57, 20) +
  place(things.mango, 37, 58, 18) +
  place(things.banana, 51, 57, 20) +
  place(things.apple, 64, 57, 17) +
  place(things.apple, 75, 57, 17);

const hull =
  shape('M0 50q14 10 50 10t50 -10q-4 36 -28 38h-44q-24 -2 -28 -38z', p.brown) +
  shape('M0 50q14 10 50 10t50 -10l-2 9q-14 9 -48 9t-48 -9z', '#c98a52') +
  line('M12 74q38 8 76 0', p.bark, 2);

/** People and things that belong together, each group on a field of 100 × 100. */
export const groups = {
  fruitStall,
  market: `${circle(50, 50, 46, p.sky)}${shape('M5 62h90q-10 34 -45 34t-45 -34z', p.sand)}${place(fruitStall, 50, 48, 72)}`,
  /** Grandma and Lan in a narrow river boat. */
  boatTrip: place(people.grandma, 33, 38, 56) + place(people.lan, 67, 41, 52) + hull + line('M86 36L97 84', p.sand, 2.6),
  /** At the floating market every boat hangs out on a pole what it sells. */
  marketBoat:
    line('M20 62V4M20 6h14', p.bark, 2.4) +
    place(things.mango, 34, 16, 20) +
    place(people.farmer, 78, 38, 48) +
    [
      [34, 50],
      [46, 50],
      [58, 50],
      [40, 41],
      [52, 41],
      [46, 32],
    ]
      .map(([x = 0, y = 0]) => place(things.mango, x, y, 17))
      .join('') +
    hull,
  /** Hung out on a bamboo pole, as for the autumn moon. */
  lanternPole:
    line('M16 94V22Q16 6 34 5T64 14', '#8a9a4b', 4.4) +
    line('M13 76h6M13 56h6M13 36h6', '#6d7b38', 2.6) +
    place(things.lantern, 64, 45, 68),
  /** A hat of palm leaves, wide enough for two, and for a frog. */
  underHat:
    place(people.grandma, 30, 66, 68) +
    place(people.lan, 69, 69, 62) +
    place(things.frog, 50, 87, 26) +
    shape('M50 0Q72 14 106 42q-56 18 -112 0Q28 14 50 0z', p.sand) +
    line('M50 0L22 47M50 0L78 47M50 0v50', '#e0b877', 1.6) +
    line('M8 39q42 13 84 0M26 22q24 8 48 0', '#e0b877', 1.6) +
    oval(50, 1, 4, 2.4, '#d8a860'),
  lunch:
    place(people.grandma, 26, 36, 52) +
    place(people.lan, 75, 38, 48) +
    box(10, 66, 6, 34, 2, p.bark) +
    box(84, 66, 6, 34, 2, p.bark) +
    shape('M3 60h94v18q-6 7 -12 0t-11 0t-12 0t-12 0t-12 0t-12 0t-11 0t-12 0z', '#ff8d80') +
    box(0, 57, 100, 7, 3.5, '#ffb0a6') +
    place(things.rice, 51, 49, 24) +
    oval(27, 60, 15, 4, p.white) +
    place(things.fish, 27, 53, 19) +
    oval(76, 60, 13, 3.6, p.white) +
    place(things.mango, 76, 54, 15),
} as const;
