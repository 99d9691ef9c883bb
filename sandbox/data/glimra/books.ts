import type { Figure } from '../../media/figures.ts';
import type { Ground } from '../../media/scenes.ts';
import type { seaThings } from '../../media/seaThings.ts';

export type Shown = Figure | keyof typeof seaThings;

export interface BookPage {
  title: string;
  ground: Ground | 'reef';
  things: Shown[];
}

export interface Book {
  pages: BookPage[];
  /** Words that are asked for after the last page, each among the others of its page. */
  asked?: Shown[];
}

/** The picture books, by their ids. */
export const books: Record<number, Book> = {
  11: {
    pages: [
      { title: 'In the yard', ground: 'garden', things: ['dog', 'chicken', 'cat', 'flower'] },
      { title: 'In the field', ground: 'fields', things: ['buffalo', 'tree', 'rabbit', 'bird'] },
      { title: 'By the pond', ground: 'river', things: ['frog', 'duck', 'lotus', 'turtle'] },
      { title: 'Good night, farm', ground: 'night', things: ['moon', 'house', 'owl', 'star'] },
    ],
  },
  12: {
    pages: [
      { title: 'Shopping', ground: 'road', things: ['mango', 'banana', 'apple', 'bag'] },
      { title: 'For sale', ground: 'hills', things: ['rice', 'fish', 'chicken', 'pot'] },
      { title: 'Pretty things', ground: 'party', things: ['lantern', 'hat', 'lotus', 'flower'] },
      { title: 'Toys', ground: 'room', things: ['drum', 'kite', 'ball', 'boat'] },
    ],
    asked: ['mango', 'hat', 'drum'],
  },
  13: {
    pages: [
      { title: 'Blue water', ground: 'reef', things: ['whale', 'fish', 'jellyfish', 'turtle'] },
      { title: 'On the reef', ground: 'reef', things: ['crab', 'coral', 'starfish', 'shell'] },
      { title: 'Deep down', ground: 'reef', things: ['octopus', 'treasure', 'submarine', 'anchor'] },
      { title: 'Back on the beach', ground: 'sea', things: ['boat', 'sun', 'ball', 'bird'] },
    ],
  },
};
