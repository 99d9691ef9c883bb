/*
 * Defines a read-along book of five pages with three questions. The house and the owl are shared
 * constants, so they stay in place from page to page while the sky and the other figures change.
 * The cover shifts both by spreading them into new objects, which leaves the constants as they
 * are.
 */
import type { Story } from './kit.ts';

/** It sits on the roof, until it goes to bed. */
const house = { thing: 'house', x: 0.36, y: 0.7, size: 0.5 } as const;
/**
 * Its y is 0.295 less than the house's, which puts it on the roof. The cover keeps that distance:
 * 0.74 - 0.445 is 0.295 again. Move or resize one, and the other has to follow.
 */
const owl = { thing: 'owl', x: 0.36, y: 0.405, size: 0.24 } as const;

/**
 * The questions depend on the pages: 809902 expects 'Three', index 1, because page 80903 has three
 * stars in its cast. The last page leaves the owl out on purpose, as it has gone to bed.
 */
export const earlyOwl: Story = {
  pages: [
    {
      id: 80901,
      title: 'Good Morning, Owl!',
      scene: {
        ground: 'night',
        cast: [
          { thing: 'moon', x: 0.78, y: 0.42, size: 0.24 },
          { ...house, x: 0.46, y: 0.74 },
          { ...owl, x: 0.46, y: 0.445 },
        ],
      },
      sentences: [],
    },
    {
      id: 80902,
      scene: { ground: 'night', cast: [{ thing: 'moon', x: 0.76, y: 0.26, size: 0.3 }, house, owl] },
      sentences: [
        { id: 809021, sound: 'owl-1.mp3', position: 1 },
        { id: 809022, sound: 'owl-2.mp3', position: 2 },
      ],
    },
    {
      id: 80903,
      scene: {
        ground: 'night',
        cast: [
          { thing: 'star', x: 0.6, y: 0.18, size: 0.16, turn: -10 },
          { thing: 'star', x: 0.82, y: 0.28, size: 0.18, turn: 8 },
          { thing: 'star', x: 0.68, y: 0.44, size: 0.15, turn: 14 },
          house,
          owl,
        ],
      },
      sentences: [
        { id: 809031, sound: 'owl-3.mp3', position: 1 },
        { id: 809032, sound: 'owl-4.mp3', position: 2 },
      ],
    },
    {
      id: 80904,
      scene: {
        ground: 'hills',
        cast: [{ thing: 'sun', x: 0.76, y: 0.26, size: 0.3 }, house, owl, { thing: 'chicken', x: 0.76, y: 0.78, size: 0.22 }],
      },
      sentences: [
        { id: 809041, sound: 'owl-5.mp3', position: 1 },
        { id: 809042, sound: 'owl-6.mp3', position: 2 },
      ],
    },
    {
      id: 80905,
      scene: {
        ground: 'hills',
        cast: [house, { thing: 'cat', x: 0.64, y: 0.76, size: 0.24 }, { thing: 'nam', x: 0.82, y: 0.83, size: 0.36 }],
      },
      sentences: [
        { id: 809051, sound: 'owl-7.mp3', position: 1 },
        { id: 809052, sound: 'owl-8.mp3', position: 2 },
      ],
    },
  ],
  questions: [
    { id: 809901, text: 'Who wakes up at night?', answers: ['The chicken', 'The owl', 'The sun'], right: 1 },
    { id: 809902, text: 'How many stars does it count?', picture: 'star', answers: ['Two', 'Three', 'Four'], right: 1 },
    { id: 809903, text: 'What does it say to the sun?', answers: ['Good morning', 'Good night'], right: 1 },
  ],
};
