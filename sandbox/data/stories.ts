/*
 * Holds whole books as data, keyed by app id: pages with a scene and perhaps sentences, then
 * questions about the story. The ids are built from the app id, so they stay unique across books.
 * Page 2 of app 107 is 10702, its first sentence is 107021, and the first question of the book is
 * 107901. A new entry should carry on this numbering. Books without read-along text keep empty
 * lists instead of leaving the fields out.
 */
import type { Scene } from '../media/scenes.ts';
import type { Thing } from '../media/things.ts';

/** A sentence of a read-along book; its words and their times come with its sound. */
interface StorySentence {
  /**
   * The page id with one more digit: 107022 is the second sentence of page 10702.
   */
  id: number;
  /**
   * File names count through the book and do not start again on each page: page 10702 has boat-1
   * and boat-2, and page 10703 goes on with boat-3.
   */
  sound: string;
  /** 1 above, 2 below, 3 in the middle. */
  position: 1 | 2 | 3;
}

interface StoryPage {
  id: number;
  scene: Scene;
  /**
   * In book 107 only the first page has one, while in 108 and 802 each page does.
   */
  title?: string;
  /**
   * Comes in addition to the scene, which stays required: page 10704 has both.
   */
  video?: string;
  /**
   * Empty for a page with nothing to read along, such as the first page of each book here.
   */
  sentences: StorySentence[];
}

interface StoryQuestion {
  id: number;
  text: string;
  /**
   * Optional, since a question can do with its text alone, as 107902 does.
   */
  picture?: Thing;
  /** Folder of the page that asks it, for a question game. */
  game?: string;
  /**
   * Empty for a question that names a game, as 107903 does.
   */
  answers: string[];
  /**
   * Index into answers, counted from 0: in 107904 a 2 picks 'At the sea'. The type does not check
   * the range, so reordering answers means changing this too. With empty answers it is 0 and
   * points at nothing.
   */
  right: number;
}

/**
 * The size comes first, before x and y: boat(0.4, 0.36, 0.56) is a boat of size 0.4 at x 0.36, y
 * 0.56. Without as const the thing would widen to string and no longer fit the type of the cast.
 */
const boat = (size: number, x: number, y: number) => ({ thing: 'boat' as const, x, y, size });

/** Read-along books and page books: the mobile API knows them by their app. */
export const stories: Record<number, { pages: StoryPage[]; questions: StoryQuestion[] }> = {
  107: {
    pages: [
      {
        id: 10701,
        title: 'The Little Boat',
        scene: { ground: 'river', cast: [boat(0.6, 0.5, 0.46), { thing: 'duck', x: 0.16, y: 0.72, size: 0.2 }] },
        sentences: [],
      },
      {
        id: 10702,
        scene: { ground: 'river', cast: [boat(0.4, 0.4, 0.56), { thing: 'house', x: 0.82, y: 0.44, size: 0.3 }] },
        sentences: [
          { id: 107021, sound: 'boat-1.mp3', position: 1 },
          { id: 107022, sound: 'boat-2.mp3', position: 2 },
        ],
      },
      {
        id: 10703,
        scene: { ground: 'river', cast: [boat(0.34, 0.3, 0.6), { thing: 'frog', x: 0.74, y: 0.62, size: 0.36 }] },
        sentences: [{ id: 107031, sound: 'boat-3.mp3', position: 2 }],
      },
      {
        id: 10704,
        scene: { ground: 'night', cast: [boat(0.4, 0.5, 0.66), { thing: 'moon', x: 0.78, y: 0.2, size: 0.26 }] },
        video: 'night.mp4',
        sentences: [{ id: 107041, sound: 'boat-4.mp3', position: 1 }],
      },
      {
        id: 10705,
        scene: {
          ground: 'sea',
          cast: [
            boat(0.44, 0.4, 0.58),
            { thing: 'fish', x: 0.8, y: 0.76, size: 0.24 },
            { thing: 'bird', x: 0.72, y: 0.22, size: 0.2 },
          ],
        },
        sentences: [{ id: 107051, sound: 'boat-5.mp3', position: 2 }],
      },
    ],
    questions: [
      { id: 107901, text: 'What is the boat made of?', picture: 'boat', answers: ['Paper', 'Stone', 'Glass'], right: 0 },
      { id: 107902, text: 'Who says hello to the boat?', answers: ['A cat', 'A frog', 'A buffalo', 'An owl'], right: 1 },
      { id: 107903, text: 'Find what the boat sees at night.', game: 'night-sky', answers: [], right: 0 },
      {
        id: 107904,
        text: 'Where does the little boat arrive?',
        picture: 'fish',
        answers: ['At the market', 'At school', 'At the sea'],
        right: 2,
      },
    ],
  },
  108: {
    pages: [
      {
        id: 10801,
        title: 'My First Atlas',
        scene: { ground: 'sea', cast: [{ thing: 'globe', x: 0.5, y: 0.46, size: 0.66 }] },
        sentences: [],
      },
      {
        id: 10802,
        title: 'Núi và ruộng bậc thang',
        scene: {
          ground: 'fields',
          cast: [
            { thing: 'buffalo', x: 0.3, y: 0.66, size: 0.34 },
            { thing: 'hat', x: 0.72, y: 0.66, size: 0.24 },
          ],
        },
        sentences: [],
      },
      {
        id: 10803,
        title: 'Đồng bằng',
        scene: {
          ground: 'river',
          cast: [
            { thing: 'duck', x: 0.3, y: 0.72, size: 0.26 },
            { thing: 'house', x: 0.74, y: 0.5, size: 0.34 },
          ],
        },
        sentences: [],
      },
      {
        id: 10804,
        title: 'Thành phố',
        scene: {
          ground: 'road',
          cast: [
            { thing: 'bus', x: 0.34, y: 0.66, size: 0.34 },
            { thing: 'school', x: 0.74, y: 0.48, size: 0.38 },
          ],
        },
        sentences: [],
      },
      {
        id: 10805,
        title: 'Biển và đảo',
        scene: { ground: 'sea', cast: [boat(0.4, 0.36, 0.56), { thing: 'turtle', x: 0.76, y: 0.76, size: 0.26 }] },
        sentences: [],
      },
      {
        id: 10806,
        title: 'Bầu trời của em',
        scene: {
          ground: 'night',
          cast: [
            { thing: 'rocket', x: 0.34, y: 0.44, size: 0.44, turn: 16 },
            { thing: 'moon', x: 0.74, y: 0.3, size: 0.32 },
          ],
        },
        sentences: [],
      },
    ],
    questions: [],
  },
  802: {
    pages: [
      {
        id: 80201,
        title: 'Tiny Farm',
        scene: { ground: 'fields', cast: [{ thing: 'house', x: 0.5, y: 0.46, size: 0.56 }] },
        sentences: [],
      },
      {
        id: 80202,
        title: 'Chicken',
        scene: { ground: 'fields', cast: [{ thing: 'chicken', x: 0.5, y: 0.56, size: 0.66 }] },
        sentences: [],
      },
      {
        id: 80203,
        title: 'Duck',
        scene: { ground: 'river', cast: [{ thing: 'duck', x: 0.5, y: 0.58, size: 0.66 }] },
        sentences: [],
      },
      {
        id: 80204,
        title: 'Buffalo',
        scene: { ground: 'fields', cast: [{ thing: 'buffalo', x: 0.5, y: 0.56, size: 0.66 }] },
        sentences: [],
      },
    ],
    questions: [],
  },
};
