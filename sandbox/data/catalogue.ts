import type { Position } from '../owner.ts';

/** Words of the catalogue in both languages of the app. */
export interface Words {
  vi: string;
  en: string;
}

export const grades = [
  { Id: 1, Name: 'Lớp Mầm', NameEn: 'K1', Priority: 1 },
  { Id: 3, Name: 'Lớp 3', NameEn: 'Grade 3', Priority: 2 },
];

export const subjects = [
  {
    Id: 1,
    Name: 'Tiếng Anh',
    NameEn: 'English',
    Priority: 1,
    ColorBg: '#0598d8',
    ColorBgSelect: '#ffffff',
    ColorText: '#ffffff',
    ColorTextSelect: '#0578b8',
  },
  {
    Id: 2,
    Name: 'Toán',
    NameEn: 'Math',
    Priority: 2,
    ColorBg: '#2ba55d',
    ColorBgSelect: '#ffffff',
    ColorText: '#ffffff',
    ColorTextSelect: '#1f7f46',
  },
];

/** Labels of apps and of series. Ids 2 and 5 are the marks of free and of sample apps. */
export const labels = [
  { Id: 1, Name: 'New', Position: 1 },
  { Id: 2, Name: 'Free', Position: 1 },
  { Id: 3, Name: 'Premium', Position: 2 },
  { Id: 5, Name: 'Sample', Position: 2 },
  { Id: 6, Name: 'Textbook', Position: 1 },
];

export interface Series {
  id: number;
  name: string;
  grade: number;
  subject: number;
  type: number;
  labels: number[];
  colour: string;
  textColour: string;
}

export const series: Series[] = [
  { id: 31, name: 'Sunny Road', grade: 3, subject: 1, type: 1, labels: [6], colour: '#0598d8', textColour: '#0b5c8a' },
  { id: 32, name: 'Bright Steps', grade: 3, subject: 1, type: 1, labels: [], colour: '#f0803c', textColour: '#9a4512' },
  { id: 33, name: 'Little Stars', grade: 3, subject: 1, type: 2, labels: [], colour: '#7a5cc8', textColour: '#4b3391' },
  { id: 34, name: 'Science Lab', grade: 3, subject: 1, type: 3, labels: [], colour: '#14a29b', textColour: '#0b6661' },
  { id: 35, name: 'Number Land', grade: 3, subject: 2, type: 1, labels: [6], colour: '#2ba55d', textColour: '#1f7f46' },
  { id: 11, name: 'First Steps', grade: 1, subject: 1, type: 1, labels: [6], colour: '#ec6a8b', textColour: '#a3304f' },
];

export const supplements = [
  {
    id: 7,
    name: 'Story Corner',
    subject: 1,
    grades: [3],
    colour: '#e5892b',
    textColour: '#8f4d0b',
  },
];

/** The rows of the store. Those of read-along books are shown for supplements. */
export const categories = [
  { id: 1, name: { vi: 'Mới tuần này', en: 'New this week' }, priority: 1, isEreader: false },
  { id: 2, name: { vi: 'Vừa chơi vừa học', en: 'Play and learn' }, priority: 2, isEreader: false },
  { id: 3, name: { vi: 'Sách', en: 'Books' }, priority: 3, isEreader: false },
  { id: 4, name: { vi: 'Truyện đọc', en: 'Stories' }, priority: 1, isEreader: true },
];

export interface CatalogueApp {
  id: number;
  name: string;
  nameVi: string;
  type: number;
  template: number | null;
  position: Position;
  category: number;
  labels: number[];
  /** Who it is for; nobody named means everybody. */
  support: string[];
  memory: string;
  sold: number;
  version: number;
  versionName: string;
  versionNotes: string;
  /** Plain English and, for the detail page, Vietnamese as HTML. */
  description: string;
  descriptionVi: string;
  /** Votes of one to five stars before anybody of this sandbox voted, and the average as it was kept. */
  votes: [number, number, number, number, number];
  average: number;
  previews: { Type: number; path: string }[];
}

const sunnyRoad: Position = { IdGrade: 3, IdSubject: 1, IdSeries: 31, IdSupplement: 0 };
const playAndLearn = 2;
const books = 3;

type Details = Partial<CatalogueApp> & Pick<CatalogueApp, 'description' | 'descriptionVi'>;

function app(id: number, name: string, nameVi: string, type: number, category: number, details: Details): CatalogueApp {
  // Fixed, but different for each app.
  const votes: CatalogueApp['votes'] = [0, id % 2, 1 + (id % 3), 4 + (id % 7), 9 + (id % 11)];
  const count = votes.reduce((sum, each) => sum + each, 0);
  const stars = votes.reduce((sum, each, index) => sum + each * (index + 1), 0);
  return {
    id,
    name,
    nameVi,
    type,
    template: null,
    position: sunnyRoad,
    category,
    labels: [],
    support: ['Students'],
    memory: `${20 + (id % 60)}MB`,
    sold: 40 + ((id * 37) % 900),
    version: 1,
    versionName: '1.0',
    versionNotes: '',
    votes,
    average: Math.round((stars / count) * 100) / 100,
    previews: [],
    ...details,
  };
}

export const apps: CatalogueApp[] = [
  app(101, 'Sunny Road Games', 'Trò chơi Sunny Road', 3, playAndLearn, {
    labels: [1],
    memory: '1.5GB',
    sold: 1280,
    version: 4,
    versionName: '2.1',
    versionNotes:
      'Thêm bài học 2A với ba trò chơi mới về đồ vật trong lớp học.\nGiọng đọc chậm và rõ hơn ở các câu hỏi nghe.\nNút trả lời lớn hơn, dễ chạm trên điện thoại nhỏ.\nSao được giữ lại khi em học không có mạng.\nSửa lỗi tiếng nhạc vẫn phát sau khi thoát trò chơi.\nCảm ơn các thầy cô đã góp ý!',
    support: ['Students', 'Parents'],
    description: 'Short games for every lesson of Sunny Road: listen, look and choose. Three stars wait at the end of each one.',
    descriptionVi:
      '<p><b>Mỗi bài học một trò chơi nhỏ!</b></p><p>Em nghe, nhìn và chọn đáp án đúng cùng các bạn thú trên con đường đầy nắng. Cuối mỗi trò chơi có ba ngôi sao đang chờ em.</p><ul><li>Từ vựng theo đúng sách giáo khoa lớp 3</li><li>Học được cả khi không có mạng</li><li>Không có quảng cáo</li></ul>',
    votes: [1, 0, 2, 3, 4],
    average: 4.25,
    previews: [
      { Type: 1, path: 'Content/Previews/101/1.png' },
      { Type: 1, path: 'Content/Previews/101/2.png' },
      { Type: 2, path: 'Content/Previews/101/preview.mp4' },
    ],
  }),
  app(102, 'Word Garden', 'Khu vườn từ vựng', 4, playAndLearn, {
    labels: [2],
    description: 'Plant a word, water it with a game, and watch your garden grow.',
    descriptionVi: '<p>Mỗi từ mới là một hạt giống. Em chơi để tưới nước, và khu vườn sẽ nở hoa!</p>',
  }),
  app(103, 'Science Clips', 'Phim khoa học ngắn', 11, playAndLearn, {
    description: 'Short films about water, plants and the sky, told in easy English.',
    descriptionVi: '<p>Những đoạn phim ngắn về nước, cây cối và bầu trời, kể bằng tiếng Anh thật dễ hiểu.</p>',
  }),
  app(104, 'Sunny Road Slides', 'Bài giảng Sunny Road', 5, books, {
    support: ['Teachers'],
    description: 'The book on the big screen, with an activity behind every button.',
    descriptionVi: '<p>Trang sách trên màn hình lớn, sau mỗi nút là một hoạt động cho cả lớp.</p>',
  }),
  app(105, 'Sunny Road Workbook', 'Sách bài tập Sunny Road', 6, books, {
    description: 'Write, listen and check your answers, page by page.',
    descriptionVi: '<p>Viết, nghe và tự kiểm tra đáp án trên từng trang sách.</p>',
  }),
  app(106, 'Sunny Road Student Book', 'Sách học sinh Sunny Road', 7, books, {
    labels: [3],
    description: 'The student book of grade 3, to read anywhere.',
    descriptionVi: '<p>Sách học sinh lớp 3, mở ra đọc ở bất cứ đâu.</p>',
  }),
  app(107, 'The Little Boat', 'Chiếc thuyền nhỏ', 1, 4, {
    position: { IdGrade: 3, IdSubject: 1, IdSeries: 0, IdSupplement: 7 },
    labels: [2],
    description: 'A paper boat sets off down the river and finds the sea. Every word lights up as it is read.',
    descriptionVi: '<p>Một chiếc thuyền giấy xuôi theo dòng sông để tìm biển. Từng từ sáng lên theo lời kể.</p>',
  }),
  app(108, 'My First Atlas', 'Tập bản đồ đầu tiên', 2, books, {
    description: 'From the rice fields to the islands: six maps to travel with a finger.',
    descriptionVi: '<p>Từ cánh đồng lúa đến những hòn đảo: sáu tấm bản đồ để em du lịch bằng đầu ngón tay.</p>',
  }),
  app(109, 'Number Fun', 'Vui cùng con số', 4, books, {
    template: 2,
    position: { IdGrade: 3, IdSubject: 2, IdSeries: 35, IdSupplement: 0 },
    description: 'Count, compare and share: three chapters of playful numbers.',
    descriptionVi: '<p>Đếm, so sánh và chia đều: ba chương toán thật vui.</p>',
  }),
  app(110, 'Sunny Road Reader', 'Truyện đọc Sunny Road', 4, books, {
    template: 4,
    description: 'Six pages about a market morning.',
    descriptionVi: '<p>Sáu trang kể về một buổi sáng ở chợ.</p>',
  }),
  app(111, 'KET Practice', 'Luyện thi KET', 4, playAndLearn, {
    template: 6,
    labels: [5],
    description: 'Five practice tests, skill by skill, at your own speed.',
    descriptionVi: '<p>Năm đề luyện tập theo từng kỹ năng, em làm theo tốc độ của mình.</p>',
  }),
  app(112, 'Sunny Road Class CD', 'Đĩa CD Sunny Road', 8, books, {
    description: 'Songs, chants and dialogues of the student book.',
    descriptionVi: '<p>Bài hát, bài vè và hội thoại của sách học sinh.</p>',
  }),
  app(113, 'Phonics Slides', 'Bài giảng ngữ âm', 10, books, {
    support: ['Teachers'],
    description: 'One presentation: the short vowels, with pictures.',
    descriptionVi: '<p>Một bài trình chiếu về các nguyên âm ngắn, có tranh minh hoạ.</p>',
  }),
  app(114, 'Live Course', 'Khoá học trực tuyến', 12, playAndLearn, {
    description: 'Lessons with a teacher, live on the screen.',
    descriptionVi: '<p>Học cùng cô giáo qua màn hình.</p>',
  }),
  app(115, 'Online Classes', 'Lớp học trực tuyến', 13, playAndLearn, {
    description: 'All about learning in an online class.',
    descriptionVi: '<p>Giới thiệu lớp học trực tuyến.</p>',
  }),
  app(116, 'Class 3A', 'Lớp 3A', 14, playAndLearn, {
    description: 'The class of Ms Lan.',
    descriptionVi: '<p>Lớp của cô Lan.</p>',
  }),
  app(117, 'Class 3B', 'Lớp 3B', 14, playAndLearn, {
    description: 'The class of Mr Nam.',
    descriptionVi: '<p>Lớp của thầy Nam.</p>',
  }),
  app(492, 'Wordnook', 'Wordnook', 9, playAndLearn, {
    description: 'The dictionary for pupils.',
    descriptionVi: '<p>Từ điển dành cho học sinh.</p>',
  }),
  app(518, 'Vok', 'Vok', 9, playAndLearn, {
    description: 'A course in short films: watch, speak, practise.',
    descriptionVi: '<p>Khoá học qua những đoạn phim ngắn: xem, nói và luyện tập.</p>',
  }),
  ...[1, 2, 3, 4].map((grade) =>
    app(619 + grade, `Practice Tests ${grade}`, `Đề luyện tập ${grade}`, 9, playAndLearn, {
      description: `Practice tests of grade ${grade}.`,
      descriptionVi: `<p>Các bài kiểm tra luyện tập của lớp ${grade}.</p>`,
    }),
  ),
  app(730, 'Brel', 'Brel', 9, playAndLearn, {
    description: 'The big dictionary, for curious readers.',
    descriptionVi: '<p>Từ điển lớn dành cho những bạn đọc ham tìm hiểu.</p>',
  }),
  app(791, 'Glimra', 'Glimra', 9, playAndLearn, {
    description: 'A dictionary in pictures.',
    descriptionVi: '<p>Từ điển bằng tranh.</p>',
  }),
  app(918, 'Farvanes', 'Farvanes', 9, playAndLearn, {
    description: 'Travel from word to word.',
    descriptionVi: '<p>Chuyến phiêu lưu từ vựng.</p>',
  }),
  app(999, 'Soon Here', 'Sắp ra mắt', 9, playAndLearn, {
    labels: [1],
    description: 'Something new is being made.',
    descriptionVi: '<p>Một điều mới mẻ đang được chuẩn bị.</p>',
  }),
  app(801, 'Hello Colours', 'Xin chào sắc màu', 3, playAndLearn, {
    position: { IdGrade: 1, IdSubject: 1, IdSeries: 11, IdSupplement: 0 },
    labels: [2],
    description: 'Red, yellow, blue: first words in colour.',
    descriptionVi: '<p>Đỏ, vàng, xanh: những từ đầu tiên đầy màu sắc.</p>',
  }),
  app(802, 'Tiny Farm', 'Nông trại tí hon', 2, books, {
    position: { IdGrade: 1, IdSubject: 1, IdSeries: 11, IdSupplement: 0 },
    description: 'Who lives on the farm? Four pages to point at.',
    descriptionVi: '<p>Ai sống ở nông trại? Bốn trang để bé chỉ và gọi tên.</p>',
  }),
];

export const appById = (id: number): CatalogueApp | undefined => apps.find((each) => each.id === id);

/** Apps of one row carry this many others as suggestions; never the app that shows them first. */
export const suggested: Record<number, number[]> = { 31: [102, 104, 108] };

/** Names the folder in which the content server keeps the pages of content apps. */
export const idServerData = 1;
