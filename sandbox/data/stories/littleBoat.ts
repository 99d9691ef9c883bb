import { boat, type Story } from './kit.ts';

export const littleBoat: Story = {
  pages: [
    {
      id: 10701,
      title: 'The Little Boat',
      scene: { ground: 'river', cast: [boat(0.6, 0.5, 0.46), { thing: 'duck', x: 0.16, y: 0.72, size: 0.2 }] },
      sentences: [],
    },
    {
      id: 10702,
      scene: { ground: 'river', cast: [boat(0.4, 0.4, 0.56), { thing: 'house', x: 0.82, y: 0.44, size: 0.3 }] },
      sentences: [
        { id: 107021, sound: 'boat-1.mp3', position: 1 },
        { id: 107022, sound: 'boat-2.mp3', position: 2 },
      ],
    },
    {
      id: 10703,
      scene: { ground: 'river', cast: [boat(0.34, 0.3, 0.6), { thing: 'frog', x: 0.74, y: 0.62, size: 0.36 }] },
      sentences: [{ id: 107031, sound: 'boat-3.mp3', position: 2 }],
    },
    {
      id: 10704,
      scene: { ground: 'night', cast: [boat(0.4, 0.5, 0.66), { thing: 'moon', x: 0.78, y: 0.2, size: 0.26 }] },
      video: 'boat-night.mp4',
      sentences: [{ id: 107041, sound: 'boat-4.mp3', position: 1 }],
    },
    {
      id: 10705,
      scene: {
        ground: 'sea',
        cast: [
          boat(0.44, 0.4, 0.58),
          { thing: 'fish', x: 0.8, y: 0.76, size: 0.24 },
          { thing: 'bird', x: 0.72, y: 0.22, size: 0.2 },
        ],
      },
      sentences: [{ id: 107051, sound: 'boat-5.mp3', position: 2 }],
    },
  ],
  questions: [
    { id: 107901, text: 'What is the boat made of?', picture: 'boat', answers: ['Paper', 'Stone', 'Glass'], right: 0 },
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
