/*
 * Defines a read-along book about a kite, with four pages and nine questions. The kite is in each
 * scene and gets smaller from page to page, from 0.5 down to 0.24. Two of the questions are games,
 * which bring their own things and ground instead of answers.
 */
import type { Story } from './kit.ts';

/**
 * Shared by the pages where she stands on the left; the last page spreads it and changes x alone,
 * so y and size stay equal.
 */
const mai = { thing: 'mai', x: 0.24, y: 0.83, size: 0.36 } as const;

/**
 * The first number of string goes with Mai's x, set off towards the kite: 0.24 with 0.39, and 0.78
 * with 0.62. Move her and the string must move too. In a game the first of the things is the
 * answer, so their order matters: the bird is the one that flies, and the buffalo is the one that
 * page 80704 shows. Two sentences of that page share position 2.
 */
export const redKite: Story = {
  pages: [
    {
      id: 80701,
      title: 'Mai’s Kite',
      scene: { ground: 'fields', cast: [{ thing: 'redKite', x: 0.62, y: 0.46, size: 0.5, string: [0.39, 1.02] }, mai] },
      sentences: [],
    },
    {
      id: 80702,
      scene: { ground: 'fields', cast: [{ thing: 'redKite', x: 0.625, y: 0.4, size: 0.4, string: [0.39, 1.02] }, mai] },
      video: 'kite-up.mp4',
      sentences: [
        { id: 807021, sound: 'kite-1.mp3', position: 1 },
        { id: 807022, sound: 'kite-2.mp3', position: 2 },
      ],
    },
    {
      id: 80703,
      scene: {
        ground: 'hills',
        cast: [
          { thing: 'redKite', x: 0.66, y: 0.24, size: 0.28, string: [0.24, 1.02] },
          { thing: 'bird', x: 0.3, y: 0.36, size: 0.16 },
          { thing: 'tree', x: 0.84, y: 0.62, size: 0.3 },
        ],
      },
      sentences: [{ id: 807031, sound: 'kite-3.mp3', position: 3 }],
    },
    {
      id: 80704,
      scene: {
        ground: 'evening',
        cast: [
          { thing: 'house', x: 0.2, y: 0.58, size: 0.26 },
          { thing: 'redKite', x: 0.4, y: 0.42, size: 0.24, string: [0.62, 1.02] },
          { thing: 'buffalo', x: 0.4, y: 0.7, size: 0.2 },
          { ...mai, x: 0.78 },
        ],
      },
      sentences: [
        { id: 807041, sound: 'kite-4.mp3', position: 1 },
        { id: 807042, sound: 'kite-5.mp3', position: 2 },
        { id: 807043, sound: 'kite-6.mp3', position: 2 },
      ],
    },
  ],
  questions: [
    { id: 807901, text: 'What has Mai got?', picture: 'redKite', answers: ['A ball', 'A kite'], right: 1 },
    { id: 807902, text: 'What colour is it?', answers: ['Blue', 'Red', 'Green'], right: 1 },
    { id: 807903, text: 'What is its tail like?', answers: ['Short', 'Long'], right: 1 },
    {
      id: 807904,
      text: 'What flies in the sky?',
      game: 'in-the-sky',
      things: ['bird', 'turtle', 'frog', 'chair'],
      ground: 'fields',
      answers: [],
      right: 0,
    },
    {
      id: 807905,
      text: 'What does Mai see on her way?',
      game: 'on-her-way',
      things: ['buffalo', 'elephant', 'bus', 'rocket'],
      ground: 'fields',
      answers: [],
      right: 0,
    },
    { id: 807906, text: 'Where does the kite go?', answers: ['Up', 'Down'], right: 0 },
    { id: 807907, text: 'What goes down?', answers: ['The moon', 'The sun', 'The rain'], right: 1 },
    { id: 807908, text: 'Where does Mai go then?', answers: ['To school', 'Home', 'To the market'], right: 1 },
    {
      id: 807909,
      text: 'What does she say to the kite?',
      answers: ['Good morning', 'Thank you', 'Good night'],
      right: 2,
    },
  ],
};
