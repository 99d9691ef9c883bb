/*
 * Builds a counting book for the numbers 1 to 60: a cover, then one page per number, so a page's
 * index equals its number. numberName spells the number, pageOf lays out the page, and the
 * callback given to pages files it under a theme of five numbers. Themes and lessons come from the
 * same two constants, so the ids the callback gives out have a matching entry.
 */
import { field, numeral, train } from '../../media/numberBlocks.ts';
import { ask, type SchoolPage } from '../../media/schoolPage.ts';
import type { Thing } from '../../media/things.ts';
import { empty, type LeveledBook, pages } from './kit.ts';

const last = 60;
/**
 * Must divide last without a rest: 60 / 5 gives 12 themes. With 62 numbers the length 12.4 would
 * be cut to 12, and pages 61 and 62 would fall under theme 0.
 */
const ofTheme = 5;

/** What is counted: one kind of thing after the other, each on a colour of its own. */
const counted: [thing: Thing, name: string, fill: string][] = [
  ['duck', 'con vịt', '#dff1fb'],
  ['mango', 'quả xoài', '#fff0cf'],
  ['lotus', 'bông sen', '#e3f5e4'],
  ['fish', 'con cá', '#dff1fb'],
  ['lantern', 'chiếc đèn lồng', '#ece6fb'],
  ['apple', 'quả táo', '#e3f5e4'],
  ['hat', 'chiếc nón', '#dff1fb'],
  ['frog', 'con ếch', '#fff0cf'],
  ['kite', 'con diều', '#dff1fb'],
  ['star', 'ngôi sao', '#ece6fb'],
  ['flower', 'bông hoa', '#e3f5e4'],
  ['boat', 'chiếc thuyền', '#fff0cf'],
  ['ball', 'quả bóng', '#ece6fb'],
];

const digits = ['không', 'một', 'hai', 'ba', 'bốn', 'năm', 'sáu', 'bảy', 'tám', 'chín'];

/** A number up to 99 as it is read. */
export function numberName(value: number): string {
  const [tens, units] = [Math.floor(value / 10), value % 10];
  if (tens === 0) return digits[units] ?? '';
  const start = tens === 1 ? 'mười' : `${digits[tens]} mươi`;
  // Five changes its word after a ten, one and four only from twenty on: 15 is mười lăm, 21 is hai
  // mươi mốt, 24 is hai mươi tư, but 11 stays mười một and 14 mười bốn.
  const end = units === 5 ? 'lăm' : units === 1 && tens > 1 ? 'mốt' : units === 4 && tens > 1 ? 'tư' : digits[units];
  return units === 0 ? start : `${start} ${end}`;
}

const pageOf = (value: number): SchoolPage => {
  const [thing, name, fill] = counted[(value - 1) % counted.length] ?? (['star', 'ngôi sao', '#ece6fb'] as const);
  // Starts three before the number, yet keeps from to from + 5 within 1 to 60: page 10 starts at
  // 7, page 2 at 1, page 60 at 55.
  const from = Math.min(Math.max(1, value - 3), last - 5);
  return {
    title: `Số ${value}`,
    blocks: [
      numeral(value, numberName(value)),
      ask(1, `Đếm xem có đủ ${value} ${name} không.`),
      field(thing, value, fill),
      ask(2, 'Viết tiếp những số còn thiếu.'),
      train(from, [1, value - from, 4]),
    ],
  };
};

const themes = Array.from({ length: last / ofTheme }, (_, index) => ({
  id: 80610 + index,
  name: `Từ ${index * ofTheme + 1} đến ${(index + 1) * ofTheme}`,
  folder: `T${index + 1}`,
}));
const lessonOf = (theme: number) => theme * 10 + 1;

export const numberBook: LeveledBook = {
  ...empty,
  pages: pages(
    806,
    [
      {
        title: 'Sách số của em',
        subtitle: 'Đếm từ 1 đến 60',
        ground: 'party',
        figures: [
          ['numberBlocks', 0.5, 0.52, 330],
          ['mai', 0.24, 0.82, 240],
          ['nam', 0.74, 0.82, 240],
          ['star', 0.16, 0.42, 100],
          ['duck', 0.86, 0.46, 110],
        ],
      },
      ...Array.from({ length: last }, (_, index) => pageOf(index + 1)),
    ],
    (index) => {
      // Index 0, the cover, gives -1 and so no theme; 1 to 5 give 0, 6 gives 1 and 60 gives 11.
      const theme = themes[Math.ceil(index / ofTheme) - 1];
      return theme ? { theme: theme.id, lesson: lessonOf(theme.id) } : { theme: 0, lesson: 0 };
    },
    { cover: 'Bìa', page: 'Trang' },
  ),
  themes,
  lessons: themes.map(({ id, name, folder }) => ({ id: lessonOf(id), theme: id, name, folder: `${folder}L1` })),
};
