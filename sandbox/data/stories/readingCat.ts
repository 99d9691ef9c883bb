/*
 * Defines a read-along book of five pages, the cover without sentences, and three questions. The
 * cat is in each scene, but written out each time, because its place and size differ from page to
 * page. The sounds count on through the book, cat-1 to cat-6, so a sentence put in between shifts
 * the names after it or breaks their order.
 */
import type { Story } from './kit.ts';

/**
 * Where the cat reads alone, the book shares its x and lies lower: 0.5 and 0.5 on the cover, 0.6
 * and 0.6 on page 80804. On page 80805 the book is at 0.42, between the cat at 0.3 and Mai at
 * 0.74. Keep these together when moving a figure.
 */
export const readingCat: Story = {
  pages: [
    {
      id: 80801,
      title: 'The Reading Cat',
      scene: {
        ground: 'room',
        cast: [
          { thing: 'cat', x: 0.5, y: 0.52, size: 0.6 },
          { thing: 'book', x: 0.5, y: 0.8, size: 0.5 },
        ],
      },
      sentences: [],
    },
    {
      id: 80802,
      scene: {
        ground: 'road',
        cast: [
          { thing: 'school', x: 0.64, y: 0.46, size: 0.5 },
          { thing: 'cat', x: 0.32, y: 0.76, size: 0.32 },
        ],
      },
      sentences: [{ id: 808021, sound: 'cat-1.mp3', position: 1 }],
    },
    {
      id: 80803,
      scene: {
        ground: 'room',
        cast: [
          { thing: 'board', x: 0.62, y: 0.46, size: 0.58 },
          { thing: 'cat', x: 0.3, y: 0.7, size: 0.36 },
          { thing: 'mai', x: 0.72, y: 0.78, size: 0.46 },
        ],
      },
      sentences: [
        { id: 808031, sound: 'cat-2.mp3', position: 1 },
        { id: 808032, sound: 'cat-3.mp3', position: 2 },
      ],
    },
    {
      id: 80804,
      scene: {
        ground: 'room',
        cast: [
          { thing: 'cat', x: 0.6, y: 0.5, size: 0.52 },
          { thing: 'book', x: 0.6, y: 0.73, size: 0.44 },
        ],
      },
      sentences: [
        { id: 808041, sound: 'cat-4.mp3', position: 1 },
        { id: 808042, sound: 'cat-5.mp3', position: 2 },
      ],
    },
    {
      id: 80805,
      scene: {
        ground: 'garden',
        cast: [
          { thing: 'cat', x: 0.3, y: 0.66, size: 0.42 },
          { thing: 'mai', x: 0.74, y: 0.74, size: 0.54 },
          { thing: 'book', x: 0.42, y: 0.87, size: 0.36, turn: 0 },
        ],
      },
      sentences: [{ id: 808051, sound: 'cat-6.mp3', position: 1 }],
    },
  ],
  questions: [
    { id: 808901, text: 'Where does the cat go?', picture: 'cat', answers: ['To the market', 'To school', 'Home'], right: 1 },
    { id: 808902, text: 'Who sits beside the cat?', answers: ['Mai', 'Grandma', 'An owl'], right: 0 },
    { id: 808903, text: 'What does the cat read?', answers: ['“Hello!”', '“Meow!”'], right: 1 },
  ],
};
