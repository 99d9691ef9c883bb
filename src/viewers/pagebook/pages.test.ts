import { describe, expect, it, test } from 'vitest';
import type { BookPage, PageSpread } from '@/core';
import {
  type Book,
  chapterAt,
  type Layout,
  lengthOf,
  openBook,
  pageForLink,
  pagesAt,
  positionOf,
  positionOfChapter,
  startPosition,
  switchPosition,
} from './pages';

const empty: BookPage = { IdPage: null, ImgUrl: null, VideoUrl: null, IdTheme: null, IdLesson: null };

/** Pages 0, 1, 2 … with the ids 100, 101, 102 …, laid out as the launcher does. */
function bookOf(...pages: Partial<BookPage>[]): Book {
  const all = pages.map((page, index) => ({ ...empty, IdPage: 100 + index, ImgUrl: `${index}.png`, Priority: index, ...page }));
  const places = [empty, ...all, empty];
  const spreads: PageSpread[] = [];
  for (let left = 0; left <= all.length; left += 2) spreads.push({ p1: places[left] ?? empty, p2: places[left + 1] ?? empty });
  return openBook(spreads);
}
const plain = (count: number) => bookOf(...Array.from({ length: count }, () => ({})));
const ids = (pages: readonly BookPage[]) => pages.map(({ IdPage }) => (IdPage ?? 0) - 100);

test.each<[count: number, layout: Layout, position: number, seen: number[]]>([
  [5, 'spread', 0, [0]],
  [5, 'spread', 2, [3, 4]],
  [4, 'spread', 2, [3]],
  [5, 'single', 4, [4]],
  [5, 'single', 5, []],
])('of %i pages, the layout %s shows at position %i the pages %j', (count, layout, position, seen) => {
  expect(ids(pagesAt(plain(count), layout, position))).toEqual(seen);
});

describe('a change of layout keeps the place', () => {
  it.each<[from: Layout, position: number, to: number]>([
    ['spread', 0, 0],
    ['spread', 1, 1],
    ['spread', 3, 5],
    ['single', 0, 0],
    ['single', 1, 1],
    ['single', 2, 1],
    ['single', 4, 2],
    ['single', 5, 3],
  ])('from %s %i to %i', (from, position, to) => {
    expect(switchPosition(plain(7), from, position)).toBe(to);
  });

  it('also in a book where pages have no picture', () => {
    const book = bookOf({}, { ImgUrl: null }, {}, { ImgUrl: null }, { ImgUrl: null }, {});
    expect(ids(book.pages)).toEqual([0, 2, 5]);
    expect(lengthOf(book, 'single')).toBe(3);
    // Page 1 can't be shown alone: its neighbour is. Of pages 3 and 4 neither can: the reader stays at what came before.
    expect([0, 1, 2, 3].map((spread) => switchPosition(book, 'spread', spread))).toEqual([0, 1, 1, 2]);
    expect([0, 1, 2].map((page) => switchPosition(book, 'single', page))).toEqual([0, 1, 3]);
  });
});

test('a page is found by its id; an empty side never is', () => {
  const book = plain(4);
  expect([100, 102, 103, 999].map((id) => positionOf(book, 'spread', id))).toEqual([0, 1, 2, -1]);
  expect([100, 103, null, undefined].map((id) => positionOf(book, 'single', id))).toEqual([0, 3, -1, -1]);
});

const themed = bookOf(
  {},
  { IdTheme: 1, IdLesson: 10, Priority: 7 },
  { IdTheme: 1, IdLesson: 11, Priority: 5 },
  { IdTheme: 1, IdLesson: 11, Priority: 6 },
  { IdTheme: 2, IdLesson: 20, ImgUrl: null },
  { IdTheme: 2, IdLesson: 20 },
);

test.each<[string, { IdTheme: number; IdLesson?: number }, spread: number, single: number]>([
  ['the theme whose first page by priority stands second', { IdTheme: 1 }, 1, 2],
  ['a lesson', { IdTheme: 1, IdLesson: 10 }, 1, 1],
  ['a theme whose first page has no picture', { IdTheme: 2 }, 2, 4],
  ['a theme without pages', { IdTheme: 3 }, -1, -1],
])('the menu finds %s', (_, chapter, spread, single) => {
  const isLesson = chapter.IdLesson !== undefined;
  expect(positionOfChapter(themed, 'spread', chapter, isLesson)).toBe(spread);
  expect(positionOfChapter(themed, 'single', chapter, isLesson)).toBe(single);
});

test('a book asked for by a lesson opens at its last spread', () => {
  expect(startPosition(themed, { IdTheme: 1, IdLesson: 11 })).toBe(2);
  expect(startPosition(themed, { IdTheme: 1, IdLesson: 20 })).toBe(0);
  expect(startPosition(themed, undefined)).toBe(0);
});

test('the right page of a spread names its theme, and takes new links', () => {
  expect(chapterAt(themed, 'spread', 2)).toEqual({ IdTheme: 2, IdLesson: 20 });
  expect(chapterAt(themed, 'spread', 0)).toBeUndefined();
  expect([0, 1, 3].map((spread) => pageForLink(themed, 'spread', spread))).toEqual([100, 102, 105]);
});
