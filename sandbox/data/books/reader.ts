/*
 * Describes a short English reader as data: a cover, five story pages, three slides and two themes
 * with a lesson each. On the story pages the blocks run in one order: a scene, the text to read, a
 * question and a block to answer it with. The callback given to pages puts indexes below 3, cover
 * included, in the first theme and the rest in the second. The slides take their ids from the same
 * two constants.
 */
import { ask, bank, gaps, pictures, read, scene, ticks } from '../../media/schoolPage.ts';
import { at, empty, type LeveledBook, pages } from './kit.ts';

/**
 * Bound by position: way gets the first pair, market the second. The ids must match the themes and
 * lessons of the book, where they are written out again. The constant market is a theme and lesson
 * pair, while the string of the same name in the book is a ground to draw on, so a rename must
 * keep the two apart.
 */
const [way, market] = [
  { theme: 1101, lesson: 11011 },
  { theme: 1102, lesson: 11021 },
] as const;

/**
 * Page indexes start with the cover at 0, so slide page 3 is So many colours! and 5 is Lunch for
 * everyone. A page added before them shifts these numbers and the limit of 3 in the callback. Wake
 * up! has a null page and zeros for its place, but still belongs to the first theme. In ticks,
 * true marks the right answer, here by boat; in gaps the second string fills the blank, red for
 * the apples. The words in bank carry no such mark.
 */
export const reader: LeveledBook = {
  ...empty,
  pages: pages(
    110,
    [
      {
        title: 'A Market Morning',
        subtitle: 'Sunny Road Reader',
        ground: 'market',
        figures: [
          ['sun', 0.85, 0.3, 120],
          ['fruitStall', 0.5, 0.56, 440],
          ['grandma', 0.26, 0.76, 270],
          ['lan', 0.68, 0.86, 230],
        ],
      },
      {
        title: 'Up with the sun',
        blocks: [
          scene('fields', [
            ['sun', 0.78, 0.22, 130],
            ['house', 0.24, 0.44, 190],
            ['lan', 0.6, 0.8, 170],
            ['chicken', 0.86, 0.82, 100],
          ]),
          read('“Cock-a-doodle-doo!” It is five o’clock. Lan opens her eyes. Today she and Grandma go to the market.'),
          ask(1, 'Who wakes Lan up?'),
          bank('Grandma', 'the chicken', 'the sun'),
        ],
      },
      {
        title: 'Down the river',
        blocks: [
          scene('river', [
            ['boatTrip', 0.46, 0.56, 260],
            ['duck', 0.84, 0.7, 70],
          ]),
          read('They take the little boat. Splash, splash! A duck swims beside them. “Good morning, duck!” says Lan.'),
          ask(1, 'How do they go to the market?'),
          ticks(['by bus'], ['by boat', true]),
        ],
      },
      {
        title: 'So many colours!',
        blocks: [
          scene('market', [
            ['fruitStall', 0.5, 0.52, 290],
            ['grandma', 0.14, 0.76, 170],
            ['lan', 0.86, 0.76, 150],
          ]),
          read('Red apples, yellow bananas, sweet mangoes! “What shall we buy?” asks Grandma.'),
          ask(1, 'What colour are they?'),
          gaps(['The apples are ___.', 'red'], ['The bananas are ___.', 'yellow']),
        ],
      },
      {
        title: 'Oh no, rain!',
        blocks: [
          scene(
            'river',
            [
              ['rain', 0.26, 0.18, 150],
              ['underHat', 0.25, 0.6, 250],
            ],
            [['Quick, under the hat!', 0.74, 0.66]],
          ),
          read('Drip, drop! The rain comes down. But Grandma has a very big hat. There is room for two, and for a frog.'),
          ask(1, 'Who sits under the hat?'),
          bank('Lan', 'Grandma', 'a frog'),
        ],
      },
      {
        title: 'Lunch for everyone',
        blocks: [
          scene('room', [
            ['lunch', 0.44, 0.56, 280],
            ['cat', 0.86, 0.8, 90],
          ]),
          read('At home Grandma cooks rice and fish. Lan tells the story of the frog. The cat listens, and looks at the fish.'),
          ask(1, 'What does Grandma cook?'),
          pictures(
            [
              ['rice', 'rice'],
              ['fish', 'fish'],
              ['mango', 'a mango'],
            ],
            { size: 90 },
          ),
        ],
      },
    ],
    (index) => (index < 3 ? way : market),
  ),
  themes: [
    { id: 1101, name: 'The way there', folder: 'C1' },
    { id: 1102, name: 'At the market', folder: 'C2' },
  ],
  lessons: [
    { id: 11011, theme: 1101, name: 'Morning', folder: 'L1' },
    { id: 11021, theme: 1102, name: 'Market', folder: 'L2' },
  ],
  slides: [
    {
      id: 110101,
      page: 3,
      name: 'What shall we buy?',
      folder: 'buy',
      ...at(565, 118),
      ...market,
      slide: {
        task: 'You have three coins. Choose three things and say why.',
        things: ['mango', 'apple', 'banana', 'fish', 'rice'],
        ground: 'market',
      },
    },
    {
      id: 110102,
      page: 5,
      name: 'Set the table',
      folder: 'table',
      ...at(565, 118),
      ...market,
      slide: { task: 'Set the table for four. What is missing?', things: ['mango', 'rice', 'fish', 'chair'], ground: 'room' },
    },
    {
      id: 110103,
      page: null,
      name: 'Wake up!',
      folder: 'wake-up',
      left: 0,
      top: 0,
      ...way,
      slide: {
        task: 'Stand up, stretch, and say good morning to five friends.',
        things: ['sun', 'chicken', 'clock'],
        ground: 'hills',
      },
    },
  ],
};
