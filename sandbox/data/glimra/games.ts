import type { Figure } from '../../media/figures.ts';
import type { Ground } from '../../media/scenes.ts';
import type { Shown } from './books.ts';

/** A picture to look at or to tap. */
export interface Card {
  thing: Shown;
  /** Shares of the card that the thing fills: 1 when not given. */
  size?: number;
  /** In place of the thing: its name, or a number. */
  text?: string;
}

export interface Question {
  text: string;
  /** Said aloud, and again when the loudspeaker is tapped. */
  word?: Shown;
  /** So many ducks swim on the water of the place where the game is played. */
  ducks?: number;
  /** Shown above the answers. */
  look?: Card[];
  /** Place in `look` of what hides after a moment. */
  hidden?: number;
  /** The first one is right; the page mixes them. */
  answers: Card[];
}

type Levels = [Question[], Question[], Question[]];

const cards = (...things: Shown[]): Card[] => things.map((thing) => ({ thing }));

const find = (...things: Shown[]): Question => ({ text: `Where is the ${things[0]}?`, answers: cards(...things) });

const ducks = (count: number, ...others: number[]): Question => ({
  text: 'How many ducks?',
  ducks: count,
  answers: [count, ...others].map((number) => ({ thing: 'duck', text: String(number) })),
});

const odd = (...things: Shown[]): Question => ({ text: 'Which one is different?', answers: cards(...things) });

const sized = (text: string, ...answers: [Shown, number][]): Question => ({
  text,
  answers: answers.map(([thing, size]) => ({ thing, size })),
});

const listen = (...things: Shown[]): Question => ({
  text: 'Listen and tap!',
  word: things[0],
  answers: cards(...things),
});

/** What goes missing, its place among the things shown, and two wrong answers. */
const missing = (look: Shown[], hidden: number, ...wrong: Shown[]): Question => ({
  text: 'Look carefully!',
  look: cards(...look),
  hidden,
  answers: cards(look[hidden] as Shown, ...wrong),
});

/** The games with questions, by their ids: their picture in the app, where they are played, and three levels with three questions each. */
export const games: Record<number, { picture: Figure; ground: Ground; levels: Levels }> = {
  1: {
    picture: 'elephant',
    ground: 'fields',
    levels: [
      [find('cat', 'dog', 'duck'), find('rabbit', 'frog', 'bird'), find('fish', 'owl', 'dog')],
      [
        find('turtle', 'frog', 'fish', 'duck'),
        find('owl', 'bird', 'chicken', 'cat'),
        find('buffalo', 'elephant', 'dog', 'rabbit'),
      ],
      [
        find('elephant', 'buffalo', 'dog', 'cat', 'rabbit'),
        find('bird', 'rabbit', 'dog', 'turtle', 'fish'),
        find('frog', 'turtle', 'fish', 'crab', 'octopus'),
      ],
    ],
  },
  2: {
    picture: 'duck',
    ground: 'pond',
    levels: [
      [ducks(2, 1, 3), ducks(1, 2, 4), ducks(3, 2, 4)],
      [ducks(5, 4, 6), ducks(4, 3, 5), ducks(6, 5, 7)],
      [ducks(8, 7, 9), ducks(7, 6, 8), ducks(10, 8, 9)],
    ],
  },
  3: {
    picture: 'puzzle',
    ground: 'party',
    levels: [
      [odd('dog', 'cat', 'cat', 'cat'), odd('star', 'apple', 'apple', 'apple'), odd('bus', 'ball', 'ball', 'ball')],
      [odd('drum', 'apple', 'banana', 'mango'), odd('chair', 'cat', 'dog', 'rabbit'), odd('fish', 'sun', 'moon', 'star')],
      [odd('frog', 'bird', 'owl', 'duck'), odd('kite', 'book', 'pencil', 'ruler'), odd('bus', 'flower', 'tree', 'lotus')],
    ],
  },
  4: {
    picture: 'rabbit',
    ground: 'hills',
    levels: [
      [
        sized('Tap the big cat!', ['cat', 1], ['cat', 0.5]),
        sized('Tap the small ball!', ['ball', 0.5], ['ball', 1]),
        sized('Tap the big tree!', ['tree', 1], ['tree', 0.5]),
      ],
      [
        sized('Which fish is the biggest?', ['fish', 1], ['fish', 0.7], ['fish', 0.45]),
        sized('Which star is the smallest?', ['star', 0.45], ['star', 0.7], ['star', 1]),
        sized('Which house is the biggest?', ['house', 1], ['house', 0.7], ['house', 0.45]),
      ],
      [
        sized('Tap the small dog!', ['dog', 0.5], ['dog', 1], ['cat', 0.5], ['cat', 1]),
        sized('Tap the big duck!', ['duck', 1], ['duck', 0.5], ['frog', 1], ['frog', 0.5]),
        sized('Tap the small kite!', ['kite', 0.5], ['kite', 1], ['boat', 0.5], ['boat', 1]),
      ],
    ],
  },
  5: {
    picture: 'headphones',
    ground: 'evening',
    levels: [
      [listen('dog', 'cat', 'duck'), listen('sun', 'moon', 'star'), listen('apple', 'banana', 'mango')],
      [listen('book', 'bag', 'ruler', 'pencil'), listen('tree', 'flower', 'lotus', 'sun'), listen('hat', 'drum', 'kite', 'ball')],
      [
        listen('house', 'school', 'bus', 'boat', 'rocket'),
        listen('rabbit', 'owl', 'frog', 'turtle', 'buffalo'),
        listen('chair', 'clock', 'globe', 'lantern', 'pencil'),
      ],
    ],
  },
  6: {
    picture: 'magnifier',
    ground: 'room',
    levels: [
      [
        missing(['cat', 'ball', 'sun'], 1, 'drum', 'star'),
        missing(['apple', 'dog', 'hat'], 2, 'kite', 'bag'),
        missing(['boat', 'moon', 'frog'], 0, 'bus', 'fish'),
      ],
      [
        missing(['duck', 'book', 'tree', 'bus'], 3, 'boat', 'house'),
        missing(['star', 'mango', 'owl', 'drum'], 1, 'apple', 'banana'),
        missing(['rabbit', 'clock', 'kite', 'pencil'], 2, 'ball', 'ruler'),
      ],
      [
        missing(['fish', 'flower', 'chair', 'moon', 'bag'], 2, 'clock', 'book'),
        missing(['lotus', 'bird', 'globe', 'banana', 'hat'], 4, 'bag', 'lantern'),
        missing(['turtle', 'rocket', 'apple', 'school', 'cloud'], 0, 'frog', 'crab'),
      ],
    ],
  },
};
