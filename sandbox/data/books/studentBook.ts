/*
 * Describes a pupil's book as data: a cover and five pages, plus the items that lie on them,
 * namely two answer sheets, three recordings, a film and a game. Page indexes below 4 go to the
 * first theme, the market and song pages to the second. Items name their page by index, with the
 * cover at 0, and carry the same theme and lesson as that page. The price sheet and the gap
 * sentences are built ahead of the book, which refers to them by name.
 */
import { ask, bank, gaps, pictures, read, type SchoolPage, scene, talk, ticks, verse } from '../../media/schoolPage.ts';
import { empty, type LeveledBook, pages } from './kit.ts';

/**
 * The sheet behind the Prices item. In the pictures the third string is the price, in gaps the
 * second is the answer: 8,000 for the mango and 3,000 for the banana make 11,000. The market page
 * lists the same four prices in a pictures block of its own, so a new price has to be set in both
 * places and the sum worked out again.
 */
const prices: SchoolPage = {
  title: 'Prices',
  blocks: [
    pictures(
      [
        ['mango', '', '8,000 đ'],
        ['banana', '', '3,000 đ'],
        ['apple', '', '6,000 đ'],
        ['fish', '', '30,000 đ'],
      ],
      { columns: 2, size: 90 },
    ),
    gaps(['A mango and a banana cost ___ đ.', '11,000']),
  ],
};
/**
 * Kept apart because two pages share this block: At the market and the Words sheet, so an edit
 * shows on both. The last sentence, with eight thousand, fits the mango's price of 8,000 and has
 * to change along with it.
 */
const marketWords = gaps(
  ['Can I have a ___, please?', 'mango'],
  ['How ___ is it?', 'much'],
  ['It’s eight ___ đồng.', 'thousand'],
);

/**
 * The pair of the second theme, spread into the items of pages 4 and 5 and returned by the
 * callback for those same pages. Its ids must match an entry in themes and one in lessons.
 */
const out = { theme: 1062, lesson: 10621 };

/**
 * On page 4 five items form a row, spread over slides, audio, videos and games: top is 6 and left
 * goes 8, 26, 44, 62, 80, in steps of 18. One more item there means spacing the row anew. Pages 1
 * and 5 have a recording at 10, 10, and it is their opening ask that gets an indent, so place and
 * indent go together. The recordings are listed by page and not by id, which puts 106203 before
 * 106202. Rain song gives a length in seconds where the other two name a file.
 */
export const studentBook: LeveledBook = {
  ...empty,
  pages: pages(
    106,
    [
      {
        title: 'Student Book',
        subtitle: 'Sunny Road · Grade 3',
        ground: 'hills',
        figures: [
          ['sun', 0.2, 0.33, 130],
          ['school', 0.6, 0.5, 330],
          ['mai', 0.22, 0.84, 270],
          ['nam', 0.56, 0.88, 270],
          ['rabbit', 0.88, 0.84, 130],
        ],
      },
      {
        title: 'Hello!',
        blocks: [
          ask(1, 'Listen and read.', { indent: 110, high: 70 }),
          scene('hills', [
            ['mai', 0.28, 0.7, 180],
            ['nam', 0.7, 0.7, 180],
            ['cat', 0.5, 0.84, 80],
          ]),
          talk(['mai', 'Hello! I’m Mai. What’s your name?'], ['nam', 'Hi, Mai. I’m Nam.'], ['mai', 'Nice to meet you, Nam!']),
          ask(2, 'Say it with your own names.'),
          bank('Hello!', 'Hi!', 'Nice to meet you.'),
        ],
      },
      {
        title: 'My family',
        blocks: [
          scene(
            'garden',
            [
              ['grandma', 0.32, 0.7, 190],
              ['mai', 0.66, 0.78, 150],
              ['flower', 0.9, 0.78, 90],
            ],
            [['This is my grandma.', 0.7, 0.34]],
          ),
          ask(1, 'Read about Mai’s family.'),
          read('There are four people in my family. My grandma grows flowers. My little brother likes her cat.', 28),
          ask(2, 'Yes or no? Tick what is right.'),
          ticks(['Grandma grows flowers.', true], ['There are five people.'], ['There is a cat.', true]),
        ],
      },
      {
        title: 'My pets',
        blocks: [
          ask(1, 'What have they got?'),
          talk(['lan', 'I’ve got a dog. His name is Mực.'], ['nam', 'I’ve got two fish and a turtle.']),
          pictures([
            ['dog', 'a dog'],
            ['fish', 'a fish'],
            ['turtle', 'a turtle'],
            ['rabbit', 'a rabbit'],
          ]),
          ask(2, 'Whose pet is it? Write.'),
          gaps(['Mực is ___ dog.', 'Lan’s'], ['The turtle is ___ pet.', 'Nam’s']),
          scene(
            'garden',
            [
              ['dog', 0.26, 0.66, 130],
              ['rabbit', 0.56, 0.72, 110],
              ['turtle', 0.84, 0.78, 90],
            ],
            [],
            150,
          ),
        ],
      },
      {
        title: 'At the market',
        titleAt: 212,
        blocks: [
          scene(
            'market',
            [
              ['fruitStall', 0.36, 0.5, 220],
              ['grandma', 0.12, 0.72, 130],
              ['lan', 0.68, 0.74, 130],
            ],
            [['Can I have a mango, please?', 0.8, 0.4]],
            230,
          ),
          ask(1, 'How much is it? Listen and write.'),
          pictures(
            [
              ['mango', '', '8,000 đ'],
              ['banana', '', '3,000 đ'],
              ['apple', '', '6,000 đ'],
              ['fish', '', '30,000 đ'],
            ],
            { size: 100 },
          ),
          ask(2, 'Find the words.'),
          marketWords,
        ],
      },
      {
        title: 'Let’s sing!',
        blocks: [
          ask(1, 'Listen. Then sing along.', { indent: 110, high: 70 }),
          verse([
            'Drip, drop, drip, drop,',
            'rain is on my hat.',
            'Splish, splash, splish, splash,',
            'hello, frog and cat!',
            '',
            'Drip, drop, drip, drop,',
            'rain is on the tree.',
            'Splish, splash, splish, splash,',
            'come and play with me!',
          ]),
          scene('river', [
            ['rain', 0.56, 0.2, 130],
            ['tree', 0.86, 0.38, 130],
            ['frogOnLeaf', 0.24, 0.64, 100],
            ['lanInHat', 0.56, 0.72, 180],
            ['cat', 0.8, 0.8, 90],
          ]),
        ],
      },
    ],
    (index) => (index < 4 ? { theme: 1061, lesson: 10611 } : out),
  ),
  themes: [
    { id: 1061, name: 'People and pets', folder: 'Theme1' },
    { id: 1062, name: 'Out and about', folder: 'Theme2' },
  ],
  lessons: [
    { id: 10611, theme: 1061, name: 'Hello!', folder: 'L1' },
    { id: 10621, theme: 1062, name: 'At the market', folder: 'L2' },
  ],
  slides: [
    {
      id: 106101,
      page: 4,
      name: 'Prices',
      folder: 'prices.png',
      left: 8,
      top: 6,
      ...out,
      answers: { page: prices, width: 680, height: 490 },
    },
    {
      id: 106102,
      page: 4,
      name: 'Words',
      folder: 'words.png',
      left: 26,
      top: 6,
      ...out,
      answers: {
        page: {
          title: 'Words',
          blocks: [
            marketWords,
            pictures(
              [
                ['mango', 'mango'],
                ['rice', 'rice'],
                ['banana', 'banana'],
                ['fish', 'fish'],
              ],
              { columns: 2, size: 90 },
            ),
          ],
        },
        width: 560,
        height: 620,
      },
    },
  ],
  audio: [
    {
      id: 106201,
      page: 1,
      name: 'Hello!',
      folder: 'hello.mp3',
      left: 10,
      top: 10,
      theme: 1061,
      lesson: 10611,
      file: 'hello.mp3',
    },
    { id: 106203, page: 4, name: 'At the market', folder: 'market.mp3', left: 44, top: 6, ...out, file: 'at-the-market.mp3' },
    { id: 106202, page: 5, name: 'Rain song', folder: 'rain-song.mp3', left: 10, top: 10, ...out, seconds: 95 },
  ],
  videos: [
    { id: 106301, page: 4, name: 'Market morning', folder: 'market.mp4', left: 62, top: 6, ...out, file: 'market-morning.mp4' },
  ],
  games: [
    {
      id: 106401,
      page: 4,
      name: 'Shopping list',
      folder: 'shopping',
      left: 80,
      top: 6,
      ...out,
      things: ['mango', 'rice', 'fish', 'banana'],
      ground: 'market',
    },
  ],
};
