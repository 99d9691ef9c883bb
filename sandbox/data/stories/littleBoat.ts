/*
 * Defines a read-along book in which one paper boat appears on each page, from the river to the
 * sea. A small helper places it, so the pages differ in its size and position and in what it
 * meets. The questions at the end ask about those meetings, one of them through a game.
 */
import type { Story } from './kit.ts';

/**
 * Takes the size first: boat(0.4, 0.26, 0.665) gives x 0.26, y 0.665 and size 0.4. The literal
 * type from as const is what lets the result stand in a cast.
 */
const boat = (size: number, x: number, y: number) => ({ thing: 'paperBoat' as const, x, y, size });

/**
 * Question 107903 has a game, so its answers are empty and right is a mere 0. Elsewhere right
 * counts from 0: 'A frog' is 1, matching the frog on page 10703.
 */
export const littleBoat: Story = {
  pages: [
    {
      id: 10701,
      title: 'The Little Boat',
      scene: { ground: 'river', cast: [{ thing: 'duck', x: 0.14, y: 0.63, size: 0.18 }, boat(0.62, 0.52, 0.58)] },
      sentences: [],
    },
    {
      id: 10702,
      // It lies on the bank still.
      scene: { ground: 'river', cast: [{ thing: 'house', x: 0.82, y: 0.46, size: 0.26 }, boat(0.4, 0.26, 0.665)] },
      sentences: [
        { id: 107021, sound: 'boat-1.mp3', position: 1 },
        { id: 107022, sound: 'boat-2.mp3', position: 2 },
      ],
    },
    {
      id: 10703,
      scene: { ground: 'stream', cast: [boat(0.36, 0.27, 0.58), { thing: 'frogOnLeaf', x: 0.72, y: 0.62, size: 0.38 }] },
      sentences: [{ id: 107031, sound: 'boat-3.mp3', position: 2 }],
    },
    {
      id: 10704,
      scene: { ground: 'nightRiver', cast: [boat(0.4, 0.46, 0.66), { thing: 'moon', x: 0.78, y: 0.24, size: 0.26 }] },
      video: 'boat-night.mp4',
      sentences: [{ id: 107041, sound: 'boat-4.mp3', position: 1 }],
    },
    {
      id: 10705,
      scene: {
        ground: 'sea',
        cast: [
          boat(0.44, 0.4, 0.56),
          { thing: 'fish', x: 0.8, y: 0.7, size: 0.2 },
          { thing: 'bird', x: 0.3, y: 0.2, size: 0.18 },
        ],
      },
      sentences: [{ id: 107051, sound: 'boat-5.mp3', position: 2 }],
    },
  ],
  questions: [
    { id: 107901, text: 'What is the boat made of?', picture: 'paperBoat', answers: ['Paper', 'Stone', 'Glass'], right: 0 },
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
};
