import type { BookPage, PageSpread } from '@/core';

/** One page at a time, or two side by side. */
export type Layout = 'single' | 'spread';

/** The pages of an open book. A position is an index in the list of the layout that is shown. */
export interface Book {
  spreads: readonly PageSpread[];
  /** One by one, in reading order. Pages without a picture have no place here: they would be an empty screen. */
  pages: readonly BookPage[];
}

const sidesOf = ({ p1, p2 }: PageSpread): BookPage[] => [p1, p2].filter(Boolean);

export const openBook = (spreads: readonly PageSpread[] = []): Book => ({
  spreads,
  pages: spreads.flatMap(sidesOf).filter(({ ImgUrl }) => ImgUrl != null),
});

export const lengthOf = ({ spreads, pages }: Book, layout: Layout): number => (layout === 'single' ? pages : spreads).length;

/** What is seen at a position, from left to right. The empty side of a spread doesn't count. */
export function pagesAt({ spreads, pages }: Book, layout: Layout, position: number): BookPage[] {
  const spread = spreads[position];
  const page = pages[position];
  const seen = layout === 'single' ? (page ? [page] : []) : spread ? sidesOf(spread) : [];
  return seen.filter(({ IdPage }) => IdPage != null);
}

/** Where a page is seen; −1 when this layout doesn't show it. */
export function positionOf({ spreads, pages }: Book, layout: Layout, IdPage: number | null | undefined): number {
  if (IdPage == null) return -1;
  if (layout === 'single') return pages.findIndex((page) => page.IdPage === IdPage);
  return spreads.findIndex((spread) => sidesOf(spread).some((page) => page.IdPage === IdPage));
}

/** The position in the other layout that shows what is seen now: of a spread the left page, or else the one nearest to it. */
export function switchPosition(book: Book, from: Layout, position: number): number {
  const to = from === 'single' ? 'spread' : 'single';
  for (let near = position; near >= 0; near--) {
    const seen = pagesAt(book, from, near);
    const places = (near === position ? seen : seen.reverse()).map(({ IdPage }) => positionOf(book, to, IdPage));
    const place = places.find((each) => each >= 0);
    if (place !== undefined) return place;
  }
  return 0;
}

/** A theme, or with `IdLesson` a lesson. */
export interface Chapter {
  IdTheme: number;
  IdLesson?: number | null;
}

/** The position of a theme's or lesson's first page, by the pages' own order; −1 when the book has none that can be shown. */
export function positionOfChapter(book: Book, layout: Layout, chapter: Chapter, isLesson: boolean): number {
  const key = isLesson ? 'IdLesson' : 'IdTheme';
  const sides = [...book.spreads.map(({ p1 }) => p1), ...book.spreads.map(({ p2 }) => p2)];
  const [first] = sides
    .filter((page) => page?.[key] != null && page[key] === chapter[key] && positionOf(book, layout, page.IdPage) >= 0)
    .sort((a, b) => (a.Priority ?? 0) - (b.Priority ?? 0));
  return positionOf(book, layout, first?.IdPage);
}

/** Where a book opens that is asked for by a lesson: at the last spread with a page of it, or else at its beginning. */
export function startPosition({ spreads }: Book, lesson: Chapter | undefined): number {
  const isOfLesson = (page: BookPage) =>
    !!page.IdTheme && !!page.IdLesson && page.IdTheme === lesson?.IdTheme && page.IdLesson === lesson.IdLesson;
  return Math.max(
    spreads.findLastIndex((spread) => sidesOf(spread).some(isOfLesson)),
    0,
  );
}

/** The theme and lesson of a position; of a spread with two, those of its right page. */
export function chapterAt(book: Book, layout: Layout, position: number): Chapter | undefined {
  const page = pagesAt(book, layout, position).findLast(({ IdTheme }) => IdTheme);
  return page?.IdTheme ? { IdTheme: page.IdTheme, IdLesson: page.IdLesson } : undefined;
}

/** The page that a new link is pinned to: of a spread the right one. */
export const pageForLink = (book: Book, layout: Layout, position: number): number | null =>
  pagesAt(book, layout, position).at(-1)?.IdPage ?? null;
