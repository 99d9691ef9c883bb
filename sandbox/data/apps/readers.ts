import { app, books, playAndLearn } from './kit.ts';

/** Read-along books, recordings, presentations and practice tests. */
export const readerApps = [
  app(107, 'The Little Boat', 'Chiếc thuyền nhỏ', 1, 4, {
    position: { IdGrade: 3, IdSubject: 1, IdSeries: 0, IdSupplement: 7 },
    labels: [2],
    description: 'A paper boat sets off down the river and finds the sea. Every word lights up as it is read.',
    descriptionVi: '<p>Một chiếc thuyền giấy xuôi theo dòng sông để tìm biển. Từng từ sáng lên theo lời kể.</p>',
    cover: {
      ground: 'river',
      cast: [
        { thing: 'duck', x: 0.15, y: 0.62, size: 0.18 },
        { thing: 'paperBoat', x: 0.54, y: 0.56, size: 0.7 },
      ],
    },
  }),
  app(111, 'KET Practice', 'Luyện thi KET', 4, playAndLearn, {
    template: 6,
    labels: [5],
    description: 'Five practice tests, skill by skill, at your own speed.',
    descriptionVi: '<p>Năm đề luyện tập theo từng kỹ năng, em làm theo tốc độ của mình.</p>',
    cover: {
      ground: 'party',
      cast: [
        { thing: 'clock', x: 0.32, y: 0.48, size: 0.54 },
        { thing: 'pencil', x: 0.7, y: 0.48, size: 0.56, turn: 6 },
      ],
    },
  }),
  app(112, 'Sunny Road Class CD', 'Đĩa CD Sunny Road', 8, books, {
    description: 'Songs, chants and dialogues of the student book.',
    descriptionVi: '<p>Bài hát, bài vè và hội thoại của sách học sinh.</p>',
    cover: {
      ground: 'night',
      cast: [
        { thing: 'headphones', x: 0.5, y: 0.5, size: 0.67 },
        { thing: 'moon', x: 0.82, y: 0.26, size: 0.26 },
      ],
    },
  }),
  app(113, 'Phonics Slides', 'Bài giảng ngữ âm', 10, books, {
    support: ['Teachers'],
    description: 'One presentation: the short vowels, with pictures.',
    descriptionVi: '<p>Một bài trình chiếu về các nguyên âm ngắn, có tranh minh hoạ.</p>',
    cover: {
      ground: 'party',
      cast: [
        { thing: 'blocks', x: 0.5, y: 0.48, size: 0.74 },
        { thing: 'bird', x: 0.84, y: 0.72, size: 0.26 },
      ],
    },
  }),
  app(807, 'Mai’s Kite', 'Cánh diều của Mai', 1, 4, {
    position: { IdGrade: 3, IdSubject: 1, IdSeries: 0, IdSupplement: 7 },
    description: 'Mai flies her red kite until the sun goes down. Listen, and read along.',
    descriptionVi: '<p>Mai thả chiếc diều đỏ cho đến khi mặt trời lặn. Em hãy nghe và đọc theo.</p>',
    cover: {
      ground: 'fields',
      cast: [
        { thing: 'redKite', x: 0.62, y: 0.42, size: 0.58, string: [0.43, 1.02] },
        { thing: 'mai', x: 0.24, y: 0.8, size: 0.4 },
      ],
    },
  }),
  app(808, 'The Reading Cat', 'Mèo con biết đọc', 1, books, {
    position: { IdGrade: 3, IdSubject: 1, IdSeries: 32, IdSupplement: 0 },
    description: 'A little cat goes to school, and reads its first word. Listen, and read along.',
    descriptionVi: '<p>Mèo con đến trường và đọc được từ đầu tiên. Em hãy nghe và đọc theo.</p>',
    cover: {
      ground: 'room',
      cast: [
        { thing: 'cat', x: 0.5, y: 0.42, size: 0.66 },
        { thing: 'book', x: 0.5, y: 0.74, size: 0.56 },
      ],
    },
  }),
  app(809, 'Good Morning, Owl!', 'Chào buổi sáng, cú mèo!', 1, books, {
    position: { IdGrade: 3, IdSubject: 1, IdSeries: 33, IdSupplement: 0 },
    description: 'The owl gets up when the moon does. What does it do all night? Listen, and read along.',
    descriptionVi: '<p>Trăng lên thì cú mèo mới thức dậy. Suốt đêm cú làm gì nhỉ? Em hãy nghe và đọc theo.</p>',
    cover: {
      ground: 'night',
      cast: [
        { thing: 'moon', x: 0.8, y: 0.22, size: 0.26 },
        { thing: 'house', x: 0.44, y: 0.7, size: 0.6 },
        { thing: 'owl', x: 0.44, y: 0.33, size: 0.32 },
      ],
    },
  }),
  app(811, 'KET Quick Tests', 'Luyện nhanh KET', 4, playAndLearn, {
    template: 6,
    description: 'Nine short listening tests for a spare moment.',
    descriptionVi: '<p>Chín bài nghe ngắn cho những lúc rảnh.</p>',
    cover: {
      ground: 'hills',
      cast: [
        { thing: 'rocket', x: 0.36, y: 0.48, size: 0.56 },
        { thing: 'headphones', x: 0.72, y: 0.56, size: 0.4 },
      ],
    },
  }),
];
