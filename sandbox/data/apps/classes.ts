import { app, playAndLearn } from './kit.ts';

/** Online classes and what introduces them. */
export const classApps = [
  app(114, 'Live Course', 'Khoá học trực tuyến', 12, playAndLearn, {
    description: 'Lessons with a teacher, live on the screen.',
    descriptionVi: '<p>Học cùng cô giáo qua màn hình.</p>',
    cover: {
      ground: 'room',
      cast: [
        { thing: 'screen', x: 0.56, y: 0.48, size: 0.67 },
        { thing: 'headphones', x: 0.2, y: 0.7, size: 0.33 },
      ],
    },
  }),
  app(115, 'Online Classes', 'Lớp học trực tuyến', 13, playAndLearn, {
    description: 'All about learning in an online class.',
    descriptionVi: '<p>Giới thiệu lớp học trực tuyến.</p>',
    cover: {
      ground: 'hills',
      cast: [
        { thing: 'school', x: 0.5, y: 0.5, size: 0.72 },
        { thing: 'cloud', x: 0.84, y: 0.26, size: 0.23 },
      ],
    },
  }),
  app(116, 'Class 3A', 'Lớp 3A', 14, playAndLearn, {
    description: 'The class of Ms Lan.',
    descriptionVi: '<p>Lớp của cô Lan.</p>',
    cover: {
      ground: 'hills',
      cast: [
        { thing: 'school', x: 0.44, y: 0.54, size: 0.61 },
        { thing: 'bag', x: 0.82, y: 0.68, size: 0.33 },
      ],
    },
  }),
  app(117, 'Class 3B', 'Lớp 3B', 14, playAndLearn, {
    description: 'The class of Mr Nam.',
    descriptionVi: '<p>Lớp của thầy Nam.</p>',
    cover: {
      ground: 'fields',
      cast: [
        { thing: 'school', x: 0.56, y: 0.54, size: 0.61 },
        { thing: 'kite', x: 0.2, y: 0.38, size: 0.36 },
      ],
    },
  }),
];
