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

/** Apps of one row carry this many others as suggestions; never the app that shows them first. */
export const suggested: Record<number, number[]> = { 31: [102, 104, 108] };

/** Names the folder in which the content server keeps the pages of content apps. */
export const idServerData = 1;
