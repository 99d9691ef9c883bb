/*
 * Describes a workbook as data: a cover and six exercise pages, with an answer sheet, a recording,
 * a film and a game laid on pages 1 to 4. It has no themes, so pages gets no callback and the
 * items carry 0 for theme and lesson. The page of missing letters is built first because it serves
 * twice, as page 1 and, under another title, as the answer sheet.
 */
import { ask, bank, frame, gaps, lines, pictures, type SchoolPage, scene, ticks } from '../../media/schoolPage.ts';
import { empty, type LeveledBook, pages } from './kit.ts';

/**
 * In the pictures the second string shows the word with its gap and the third gives it in full:
 * c_t and cat. The answers to the sentences, bird, fish and cat, are among the pictured words, so
 * swapping a picture can leave a sentence without its word. Edits here reach both the exercise
 * page and its answer sheet.
 */
const words: SchoolPage = {
  title: 'Write the words',
  blocks: [
    ask(1, 'Which letter is missing?', { high: 88 }),
    pictures(
      [
        ['cat', 'c_t', 'cat'],
        ['dog', 'd_g', 'dog'],
        ['fish', 'f_sh', 'fish'],
        ['bird', 'b_rd', 'bird'],
        ['duck', 'd_ck', 'duck'],
        ['frog', 'fr_g', 'frog'],
      ],
      { columns: 3, size: 130 },
    ),
    ask(2, 'Finish the sentences.'),
    gaps(['A ___ sings in the tree.', 'bird'], ['A ___ can’t live on land.', 'fish'], ['My ___ says “miaow”.', 'cat']),
  ],
};

/**
 * Item page numbers count from the cover at 0: the answer key is on 1, the track on 2, the film on
 * 3 and the game on 4. Film and game share left 44 and top 30, as both pages draw the screen at
 * 0.463, 0.7 and size 236; move a screen and its item has to follow. In Listen and number the
 * third strings use 1 to 6 once each, from apple 1 to fish 6. The answer sheet spreads words first
 * and sets the title after it, because the later value wins.
 */
export const workbook: LeveledBook = {
  ...empty,
  pages: pages(105, [
    {
      title: 'Workbook',
      subtitle: 'Sunny Road · Grade 3',
      ground: 'party',
      figures: [
        ['book', 0.5, 0.52, 400],
        ['pencil', 0.84, 0.44, 240],
        ['lan', 0.24, 0.84, 260],
        ['star', 0.76, 0.84, 120],
      ],
    },
    { ...words, blocks: words.blocks },
    {
      title: 'Listen and number',
      blocks: [
        ask(1, 'Listen. Write 1 to 6.', { indent: 130, high: 88 }),
        pictures(
          [
            ['mango', '', '3'],
            ['apple', '', '1'],
            ['rice', '', '5'],
            ['banana', '', '2'],
            ['fish', '', '6'],
            ['chicken', '', '4'],
          ],
          { columns: 3, size: 130, frame: 'box' },
        ),
        ask(2, 'What do you like? Write.'),
        gaps(['I like ___.', 'mangoes'], ['I don’t like ___.', 'fish']),
        lines(1),
      ],
    },
    {
      title: 'Watch and say',
      blocks: [
        // The button of the film, and of the game on the next page, lies on the screen.
        scene('room', [
          ['screen', 0.463, 0.7, 236],
          ['lan', 0.14, 0.76, 150],
          ['owl', 0.8, 0.76, 120],
        ]),
        ask(1, 'What do you see in the film? Tick.'),
        ticks(['the sun', true], ['a cloud', true], ['a bus'], ['a frog', true]),
        ask(2, 'Where does the rain come from?'),
        lines(1),
      ],
    },
    {
      title: 'Play and check',
      blocks: [
        scene('party', [
          ['screen', 0.463, 0.7, 236],
          ['puzzle', 0.14, 0.74, 120],
          ['nam', 0.84, 0.76, 150],
        ]),
        ask(1, 'Play the game. Colour a star for each point.'),
        pictures(
          [
            ['emptyStar', ''],
            ['emptyStar', ''],
          ],
          { size: 160 },
        ),
        ask(2, 'Which words were new?'),
        lines(1),
      ],
    },
    {
      title: 'Draw your road',
      blocks: [
        ask(1, 'What is on your road? Draw.'),
        frame(420),
        bank('house', 'tree', 'shop', 'school'),
        ask(2, 'Write about it.'),
        lines(2),
      ],
    },
    {
      title: 'I can do it!',
      blocks: [
        scene(
          'hills',
          [
            ['mai', 0.3, 0.74, 170],
            ['nam', 0.66, 0.74, 170],
          ],
          [['We did it!', 0.48, 0.26]],
        ),
        ask(1, 'What can you do now? Tick.'),
        ticks(['I can name six animals.'], ['I can say what I like.'], ['I can write about my road.'], ['I can help a friend.']),
      ],
    },
  ]),
  themes: [],
  lessons: [],
  slides: [
    {
      id: 105101,
      page: 1,
      name: 'Answer key',
      folder: 'answer-1.png',
      left: 78,
      top: 12,
      theme: 0,
      lesson: 0,
      answers: { page: { ...words, title: 'Answers' }, width: 700, height: 860 },
    },
  ],
  audio: [
    {
      id: 105201,
      page: 2,
      name: 'Track 1',
      folder: 'track-1.mp3',
      left: 12,
      top: 12,
      theme: 0,
      lesson: 0,
      file: 'listen-and-number.mp3',
    },
  ],
  videos: [
    { id: 105301, page: 3, name: 'A rainy day', folder: 'film-1.mp4', left: 44, top: 30, theme: 0, lesson: 0, file: 'rain.mp4' },
  ],
  games: [
    {
      id: 105401,
      page: 4,
      name: 'Review game',
      folder: 'review-1',
      left: 44,
      top: 30,
      theme: 0,
      lesson: 0,
      things: ['apple', 'fish', 'bird', 'mango'],
    },
  ],
};
