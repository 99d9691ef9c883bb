/*
 * Defines a page book of four titled pages, each showing a single figure, with nothing to read
 * along and no questions.
 */
import type { Story } from './kit.ts';

/**
 * The empty sentences and questions are required by Story, so they cannot be dropped.
 */
export const tinyFarm: Story = {
  pages: [
    {
      id: 80201,
      title: 'Tiny Farm',
      scene: { ground: 'fields', cast: [{ thing: 'house', x: 0.5, y: 0.46, size: 0.56 }] },
      sentences: [],
    },
    {
      id: 80202,
      title: 'Chicken',
      scene: { ground: 'fields', cast: [{ thing: 'chicken', x: 0.5, y: 0.56, size: 0.66 }] },
      sentences: [],
    },
    {
      id: 80203,
      title: 'Duck',
      scene: { ground: 'river', cast: [{ thing: 'duck', x: 0.5, y: 0.58, size: 0.66 }] },
      sentences: [],
    },
    {
      id: 80204,
      title: 'Buffalo',
      scene: { ground: 'fields', cast: [{ thing: 'buffalo', x: 0.5, y: 0.56, size: 0.66 }] },
      sentences: [],
    },
  ],
  questions: [],
};
