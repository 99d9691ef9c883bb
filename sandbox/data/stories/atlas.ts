import { boat, type Story } from './kit.ts';

export const atlas: Story = {
  pages: [
    {
      id: 10801,
      title: 'My First Atlas',
      scene: { ground: 'sea', cast: [{ thing: 'globe', x: 0.5, y: 0.46, size: 0.66 }] },
      sentences: [],
    },
    {
      id: 10802,
      title: 'Núi và ruộng bậc thang',
      scene: {
        ground: 'fields',
        cast: [
          { thing: 'buffalo', x: 0.3, y: 0.66, size: 0.34 },
          { thing: 'hat', x: 0.72, y: 0.66, size: 0.24 },
        ],
      },
      sentences: [],
    },
    {
      id: 10803,
      title: 'Đồng bằng',
      scene: {
        ground: 'river',
        cast: [
          { thing: 'duck', x: 0.3, y: 0.72, size: 0.26 },
          { thing: 'house', x: 0.74, y: 0.5, size: 0.34 },
        ],
      },
      sentences: [],
    },
    {
      id: 10804,
      title: 'Thành phố',
      scene: {
        ground: 'road',
        cast: [
          { thing: 'bus', x: 0.34, y: 0.66, size: 0.34 },
          { thing: 'school', x: 0.74, y: 0.48, size: 0.38 },
        ],
      },
      sentences: [],
    },
    {
      id: 10805,
      title: 'Biển và đảo',
      scene: { ground: 'sea', cast: [boat(0.4, 0.36, 0.56), { thing: 'turtle', x: 0.76, y: 0.76, size: 0.26 }] },
      sentences: [],
    },
    {
      id: 10806,
      title: 'Bầu trời của em',
      scene: {
        ground: 'night',
        cast: [
          { thing: 'rocket', x: 0.34, y: 0.44, size: 0.44, turn: 16 },
          { thing: 'moon', x: 0.74, y: 0.3, size: 0.32 },
        ],
      },
      sentences: [],
    },
  ],
  questions: [],
};
