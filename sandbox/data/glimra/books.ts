/*
 * Describes picture books as data: a book is a list of pages, and a page is a place with things
 * set at fixed spots on it. The helpers `stands`, `floats` and `free` each write one such spot, so
 * a page reads as a list of calls that say how a thing rests, where and how big. The imports are
 * types alone and leave nothing behind at run time; they let the compiler refuse a thing or a
 * place with an unknown name.
 */
import type { Figure } from '../../media/figures.ts';
import type { Place } from '../../media/glimraPlaces.ts';
import type { seaThings } from '../../media/seaThings.ts';

/**
 * The keys of `seaThings` widen the choice beyond the figures, so sea animals and the like can be
 * named in the same way. The question games use this type for their cards too.
 */
export type Shown = Figure | keyof typeof seaThings;

/** Where a thing is on its page: its middle, its foot and its size, on a field of 1280 × 720 whose edges some screens cut off. */
export interface Placed {
  thing: Shown;
  /**
   * The books keep this between 348 and 985, well away from both sides of the 1280, because a
   * narrow screen may not show the edges.
   */
  x: number;
  /**
   * Counted from the top, so a larger number is lower down: the moon has its foot at 300, while
   * things on the ground in front have theirs near 582.
   */
  foot: number;
  size: number;
  /** What stands throws a shadow; water hides the lower part of what swims on it. */
  how: 'stands' | 'floats' | 'free';
}

/**
 * One place may serve several pages, as the reef does for three in a row in book 13, so a page is
 * told apart by its position in the book and not by its place.
 */
export interface BookPage {
  title: string;
  place: Place;
  things: Placed[];
}

/**
 * Takes the way of resting first and gives back a function for the rest: `stands('dog', 390, 582,
 * 190)` becomes a dog with x 390, foot 582, size 190 and how "stands". The last three arguments
 * are all numbers, so the compiler does not notice when they are swapped.
 */
const placed =
  (how: Placed['how']) =>
  (thing: Shown, x: number, foot: number, size: number): Placed => ({ thing, x, foot, size, how });
const stands = placed('stands');
const floats = placed('floats');
/**
 * For what needs neither shadow nor waterline: things in the air or under water, but also goods on
 * a stall or toys on a shelf.
 */
const free = placed('free');

/**
 * A word in `asked` has to be among the things of a page, since that page supplies the other
 * choices: "mango" in book 12 is asked among banana, apple and bag. The type lets any thing
 * through, so this must be kept by hand when a page changes. Leave the list out for a book without
 * questions, as books 11, 13 and 14 do.
 */
export interface Book {
  pages: BookPage[];
  /** Words that are asked for after the last page, each among the others of its page. */
  asked?: Shown[];
}

/** The picture books, by their ids. */
export const books: Record<number, Book> = {
  11: {
    pages: [
      {
        title: 'In the yard',
        place: 'yard',
        things: [
          stands('dog', 390, 582, 190),
          stands('chicken', 620, 580, 170),
          free('cat', 815, 470, 150),
          stands('flower', 985, 582, 180),
        ],
      },
      {
        title: 'In the field',
        place: 'field',
        things: [
          stands('tree', 900, 470, 320),
          stands('buffalo', 420, 560, 260),
          free('bird', 640, 384, 120),
          stands('rabbit', 760, 582, 150),
        ],
      },
      {
        title: 'By the pond',
        place: 'pond',
        things: [
          stands('turtle', 400, 450, 150),
          floats('duck', 560, 560, 190),
          free('lotus', 800, 582, 170),
          stands('frog', 900, 440, 170),
        ],
      },
      {
        title: 'Good night, farm',
        place: 'nightYard',
        things: [
          free('star', 370, 300, 130),
          free('moon', 770, 300, 170),
          stands('house', 560, 560, 300),
          free('owl', 930, 440, 150),
        ],
      },
    ],
  },
  12: {
    pages: [
      {
        title: 'Shopping',
        place: 'fruitStall',
        things: [
          free('mango', 348, 440, 145),
          free('banana', 505, 440, 140),
          free('apple', 790, 440, 140),
          free('bag', 925, 366, 150),
        ],
      },
      {
        title: 'For sale',
        place: 'kitchenStall',
        things: [
          free('rice', 355, 440, 150),
          free('fish', 500, 436, 130),
          free('pot', 980, 440, 140),
          free('chicken', 835, 436, 150),
        ],
      },
      {
        title: 'Pretty things',
        place: 'flowerStall',
        things: [
          free('lantern', 365, 370, 170),
          free('lotus', 500, 440, 140),
          free('flower', 800, 440, 170),
          free('hat', 925, 360, 150),
        ],
      },
      {
        title: 'Toys',
        place: 'toyStall',
        things: [
          free('drum', 370, 440, 150),
          free('ball', 515, 440, 120),
          free('rocket', 800, 440, 170),
          free('kite', 925, 380, 170),
        ],
      },
    ],
    asked: ['mango', 'hat', 'drum'],
  },
  13: {
    pages: [
      {
        title: 'Blue water',
        place: 'reef',
        things: [
          free('whale', 440, 410, 290),
          free('fish', 700, 340, 130),
          free('jellyfish', 920, 400, 190),
          free('turtle', 730, 560, 170),
        ],
      },
      {
        title: 'On the reef',
        place: 'reef',
        things: [
          stands('crab', 360, 582, 170),
          stands('coral', 582, 575, 270),
          free('starfish', 780, 582, 140),
          stands('shell', 960, 585, 150),
        ],
      },
      {
        title: 'Deep down',
        place: 'reef',
        things: [
          free('submarine', 790, 350, 230),
          free('octopus', 430, 440, 210),
          stands('treasure', 640, 582, 180),
          stands('anchor', 940, 582, 180),
        ],
      },
      {
        title: 'Back on the beach',
        place: 'beach',
        things: [
          free('sun', 850, 300, 170),
          floats('boat', 460, 450, 230),
          stands('ball', 620, 582, 130),
          stands('bird', 900, 580, 140),
        ],
      },
    ],
  },
  14: {
    pages: [
      {
        title: 'On the shelf',
        place: 'shelf',
        things: [
          free('drum', 390, 432, 150),
          free('elephant', 560, 432, 170),
          free('ball', 730, 432, 120),
          free('clock', 890, 432, 130),
        ],
      },
      {
        title: 'On the floor',
        place: 'rug',
        things: [
          stands('bus', 380, 582, 210),
          stands('rocket', 580, 582, 200),
          stands('puzzle', 750, 582, 140),
          stands('rabbit', 930, 582, 180),
        ],
      },
      {
        title: 'In the wind',
        place: 'field',
        things: [
          free('kite', 800, 300, 170),
          free('bird', 640, 384, 120),
          stands('dog', 420, 580, 200),
          stands('hat', 880, 582, 140),
        ],
      },
      {
        title: 'On the water',
        place: 'pond',
        things: [
          floats('boat', 470, 570, 220),
          floats('duck', 700, 520, 150),
          free('lotus', 860, 582, 160),
          stands('frog', 900, 440, 160),
        ],
      },
    ],
  },
};
