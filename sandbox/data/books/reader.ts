import { empty, type LeveledBook, pages } from './kit.ts';

export const reader: LeveledBook = {
  ...empty,
  pages: pages(
    110,
    [
      ['A Market Morning', 'Sunny Road Reader', 'fields', ['hat', 'buffalo']],
      ['Up with the sun', 'Lan and Grandma wake up early.', 'fields', ['sun', 'chicken']],
      ['Down the river', 'They take the boat to the market.', 'river', ['boat', 'hat']],
      ['So many colours!', 'Red, yellow, green. What shall we buy?', 'fields', ['apple', 'mango', 'banana']],
      ['Oh no, rain!', 'Quick, under the hat!', 'river', ['rain', 'hat']],
      ['Lunch for everyone', 'A hot bowl of rice, and a story.', 'room', ['rice', 'cat']],
    ],
    (index) => (index < 3 ? { theme: 1101, lesson: 11011 } : { theme: 1102, lesson: 11021 }),
  ),
  themes: [
    { id: 1101, name: 'Chapter 1', title: 'The way there', folder: 'C1' },
    { id: 1102, name: 'Chapter 2', title: 'At the market', folder: 'C2' },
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
      left: 240,
      top: 160,
      theme: 1102,
      lesson: 11021,
      things: ['mango', 'apple', 'banana', 'fish'],
    },
  ],
};
