import { empty, type LeveledBook, pages } from './kit.ts';

export const workbook: LeveledBook = {
  ...empty,
  pages: pages(105, [
    ['Workbook', 'Sunny Road · Grade 3', 'paper', ['pencil', 'book']],
    ['Write the words', '1.\u00a0c_t 2.\u00a0d_g 3.\u00a0f_sh 4.\u00a0b_rd', 'paper', ['cat', 'dog', 'fish', 'bird']],
    ['Listen and number', 'Put a number beside each picture.', 'paper', ['apple', 'banana', 'mango']],
    ['Watch and say', 'What do you see in the film?', 'paper', ['screen', 'headphones']],
    ['Play and check', 'How many words do you know?', 'paper', ['puzzle', 'star']],
    ['Draw your road', 'Who lives on your road?', 'paper', ['house', 'tree', 'school']],
    ['I can do it!', 'Colour one star for each thing you can say.', 'paper', ['star', 'star', 'star']],
  ]),
  themes: [],
  lessons: [],
  slides: [{ id: 105101, page: 1, name: 'Answer key', folder: 'answer-1.png', left: 78, top: 12, theme: 0, lesson: 0 }],
  audio: [{ id: 105201, page: 2, name: 'Track 1', folder: 'track-1.mp3', left: 12, top: 12, theme: 0, lesson: 0 }],
  videos: [{ id: 105301, page: 3, name: 'A rainy day', folder: 'film-1.mp4', left: 44, top: 30, theme: 0, lesson: 0 }],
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
