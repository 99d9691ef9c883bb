import { app, playAndLearn } from './kit.ts';

/** Apps of their own, which Pelorin only hosts. */
export const hostedApps = [
  app(492, 'Wordnook', 'Wordnook', 9, playAndLearn, {
    description: 'The dictionary for pupils.',
    descriptionVi: '<p>Từ điển dành cho học sinh.</p>',
    cover: {
      ground: 'garden',
      cast: [
        { thing: 'book', x: 0.5, y: 0.56, size: 0.69 },
        { thing: 'magnifier', x: 0.78, y: 0.7, size: 0.31 },
      ],
    },
  }),
  app(518, 'Vok', 'Vok', 9, playAndLearn, {
    description: 'A course in short films: watch, speak, practise.',
    descriptionVi: '<p>Khoá học qua những đoạn phim ngắn: xem, nói và luyện tập.</p>',
    cover: {
      ground: 'space',
      cast: [
        { thing: 'clapper', x: 0.5, y: 0.5, size: 0.69 },
        { thing: 'star', x: 0.2, y: 0.3, size: 0.26, turn: -10 },
      ],
    },
  }),
  ...(['apple', 'bird', 'kite', 'globe'] as const).map((thing, index) =>
    app(620 + index, `Practice Tests ${index + 1}`, `Đề luyện tập ${index + 1}`, 9, playAndLearn, {
      description: `Practice tests for grade ${index + 1}.`,
      descriptionVi: `<p>Các bài kiểm tra luyện tập của lớp ${index + 1}.</p>`,
      cover: {
        ground: 'party',
        cast: [
          { thing, x: 0.36, y: 0.5, size: 0.56 },
          { thing: 'pencil', x: 0.72, y: 0.48, size: 0.51, turn: 4 },
        ],
      },
    }),
  ),
  app(730, 'Brel', 'Brel', 9, playAndLearn, {
    description: 'The big dictionary, for curious readers.',
    descriptionVi: '<p>Từ điển lớn dành cho những bạn đọc ham tìm hiểu.</p>',
    cover: {
      ground: 'night',
      cast: [
        { thing: 'owl', x: 0.34, y: 0.54, size: 0.64 },
        { thing: 'book', x: 0.72, y: 0.64, size: 0.46 },
      ],
    },
  }),
  app(791, 'Glimra', 'Glimra', 9, playAndLearn, {
    description: 'A dictionary in pictures.',
    descriptionVi: '<p>Từ điển bằng tranh.</p>',
    cover: {
      ground: 'garden',
      cast: [
        { thing: 'magnifier', x: 0.64, y: 0.5, size: 0.64 },
        { thing: 'turtle', x: 0.26, y: 0.7, size: 0.41 },
      ],
    },
  }),
  app(918, 'Farvanes', 'Farvanes', 9, playAndLearn, {
    description: 'Travel from word to word.',
    descriptionVi: '<p>Chuyến phiêu lưu từ vựng.</p>',
    cover: {
      ground: 'sea',
      cast: [
        { thing: 'boat', x: 0.36, y: 0.58, size: 0.59 },
        { thing: 'bird', x: 0.2, y: 0.2, size: 0.22 },
        { thing: 'fish', x: 0.8, y: 0.78, size: 0.23 },
      ],
    },
  }),
  app(999, 'Coming Soon', 'Sắp ra mắt', 9, playAndLearn, {
    labels: [1],
    description: 'Something new is being made.',
    descriptionVi: '<p>Một điều mới mẻ đang được chuẩn bị.</p>',
    cover: {
      ground: 'night',
      cast: [
        { thing: 'lanternPole', x: 0.3, y: 0.52, size: 0.68 },
        { thing: 'lanternPole', x: 0.8, y: 0.62, size: 0.5 },
        { thing: 'moon', x: 0.78, y: 0.18, size: 0.18 },
      ],
    },
  }),
];
