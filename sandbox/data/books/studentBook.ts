import { empty, type LeveledBook, pages } from './kit.ts';

export const studentBook: LeveledBook = {
  ...empty,
  pages: pages(
    106,
    [
      ['Student Book', 'Sunny Road · Grade 3', 'hills', ['school', 'rabbit']],
      ['Hello!', '“Hello, I’m Mai.” “Hi, Mai. I’m Nam.”', 'hills', ['rabbit', 'cat']],
      ['My family', 'This is my grandma. She has a hat.', 'garden', ['hat', 'house']],
      ['My pets', 'I have got a dog and a fish.', 'garden', ['dog', 'fish']],
      ['At the market', 'Can I have a mango, please?', 'fields', ['mango', 'banana', 'bag']],
      ['Let’s sing!', 'Rain, rain, go away!', 'river', ['rain', 'frog']],
    ],
    (index) => (index < 4 ? { theme: 1061, lesson: 10611 } : { theme: 1062, lesson: 10621 }),
  ),
  themes: [
    { id: 1061, name: 'Theme 1', title: 'People and pets', folder: 'Theme1' },
    { id: 1062, name: 'Theme 2', title: 'Out and about', folder: 'Theme2' },
  ],
  lessons: [
    { id: 10611, theme: 1061, name: 'Hello!', folder: 'L1' },
    { id: 10621, theme: 1062, name: 'At the market', folder: 'L2' },
  ],
  audio: [
    { id: 106201, page: 1, name: 'Hello!', folder: 'hello.mp3', left: 10, top: 10, theme: 1061, lesson: 10611 },
    { id: 106202, page: 5, name: 'Rain song', folder: 'rain-song.mp3', left: 10, top: 10, theme: 1062, lesson: 10621 },
  ],
};
