import { app, books } from './kit.ts';

/** Books that are read page by page, alone or in class. */
export const bookApps = [
  app(104, 'Sunny Road Slides', 'Bài giảng Sunny Road', 5, books, {
    support: ['Teachers'],
    description: 'The book on the big screen, with an activity behind every button.',
    descriptionVi: '<p>Trang sách trên màn hình lớn, sau mỗi nút là một hoạt động cho cả lớp.</p>',
    cover: {
      ground: 'room',
      cast: [
        { thing: 'screen', x: 0.6, y: 0.46, size: 0.64 },
        { thing: 'owl', x: 0.24, y: 0.68, size: 0.44 },
      ],
    },
  }),
  app(105, 'Sunny Road Workbook', 'Sách bài tập Sunny Road', 6, books, {
    description: 'Write, listen and check your answers, page by page.',
    descriptionVi: '<p>Viết, nghe và tự kiểm tra đáp án trên từng trang sách.</p>',
    cover: {
      ground: 'party',
      cast: [
        { thing: 'book', x: 0.48, y: 0.5, size: 0.72 },
        { thing: 'pencil', x: 0.8, y: 0.44, size: 0.49, turn: 8 },
      ],
    },
  }),
  app(106, 'Sunny Road Student Book', 'Sách học sinh Sunny Road', 7, books, {
    labels: [3],
    description: 'The student book of grade 3, to read anywhere.',
    descriptionVi: '<p>Sách học sinh lớp 3, mở ra đọc ở bất cứ đâu.</p>',
    cover: {
      ground: 'hills',
      cast: [
        { thing: 'school', x: 0.6, y: 0.54, size: 0.59 },
        { thing: 'rabbit', x: 0.24, y: 0.66, size: 0.44 },
      ],
    },
  }),
  app(108, 'My First Atlas', 'Tập bản đồ đầu tiên', 2, books, {
    description: 'From the rice fields to the islands: five maps to explore with a finger.',
    descriptionVi: '<p>Từ cánh đồng lúa đến những hòn đảo: năm tấm bản đồ để em du lịch bằng đầu ngón tay.</p>',
    cover: {
      ground: 'beach',
      cast: [
        { thing: 'globe', x: 0.46, y: 0.52, size: 0.72 },
        { thing: 'turtle', x: 0.82, y: 0.8, size: 0.26 },
      ],
    },
  }),
  app(109, 'Number Fun', 'Vui cùng con số', 4, books, {
    template: 2,
    position: { IdGrade: 3, IdSubject: 2, IdSeries: 35, IdSupplement: 0 },
    description: 'Count, compare and share: three chapters of playful numbers.',
    descriptionVi: '<p>Đếm, so sánh và chia đều: ba chương toán thật vui.</p>',
    cover: {
      ground: 'hills',
      cast: [
        { thing: 'elephant', x: 0.3, y: 0.62, size: 0.54 },
        { thing: 'ball', x: 0.66, y: 0.7, size: 0.26 },
        { thing: 'ball', x: 0.84, y: 0.72, size: 0.19 },
        { thing: 'kite', x: 0.74, y: 0.34, size: 0.33 },
      ],
    },
  }),
  app(110, 'Sunny Road Reader', 'Truyện đọc Sunny Road', 4, books, {
    template: 4,
    description: 'Six pages about a market morning.',
    descriptionVi: '<p>Sáu trang kể về một buổi sáng ở chợ.</p>',
    cover: {
      ground: 'market',
      cast: [
        { thing: 'fruitStall', x: 0.5, y: 0.5, size: 0.8 },
        { thing: 'grandma', x: 0.24, y: 0.78, size: 0.44 },
        { thing: 'lan', x: 0.76, y: 0.81, size: 0.38 },
      ],
    },
  }),
  app(802, 'Tiny Farm', 'Nông trại tí hon', 2, books, {
    position: { IdGrade: 1, IdSubject: 1, IdSeries: 11, IdSupplement: 0 },
    description: 'Who lives on the farm? Four pages to point at.',
    descriptionVi: '<p>Ai sống ở nông trại? Bốn trang để bé chỉ và gọi tên.</p>',
    cover: {
      ground: 'fields',
      cast: [
        { thing: 'chicken', x: 0.26, y: 0.66, size: 0.41 },
        { thing: 'duck', x: 0.56, y: 0.68, size: 0.38 },
        { thing: 'house', x: 0.82, y: 0.5, size: 0.41 },
      ],
    },
  }),
  app(806, 'My Number Book', 'Sách số của em', 7, books, {
    position: { IdGrade: 3, IdSubject: 2, IdSeries: 35, IdSupplement: 0 },
    description: 'Sixty numbers, a page for each: count, read and write them.',
    descriptionVi: '<p>Sáu mươi con số, mỗi số một trang: em đếm, đọc rồi viết.</p>',
    cover: {
      ground: 'party',
      cast: [
        { thing: 'numberBlocks', x: 0.5, y: 0.5, size: 0.7 },
        { thing: 'duck', x: 0.84, y: 0.74, size: 0.28 },
      ],
    },
  }),
];
