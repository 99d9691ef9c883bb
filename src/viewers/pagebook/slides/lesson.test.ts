/*
 * Checks the lookups of `lesson.ts` against one small book: lesson 10 with three slides, lesson 11
 * whose first slide has no page, and lesson 12 without a list of slides.
 */
import { expect, test } from 'vitest';
import type { BookTheme, PlayedSlide } from '@/core';
import { neighbourOf, pageAfter } from './lesson';

/**
 * `Id` repeats `IdSlide`; the path is filled because a slide without one is filtered out before
 * neighbours are sought.
 */
const slide = (IdSlide: number, IdLesson: number, IdPage: number | null) =>
  ({ Id: IdSlide, IdSlide, IdTheme: 1, IdLesson, IdPage, PathGame: `slide-${IdSlide}` }) as PlayedSlide & { Id: number };
const lesson = (IdLesson: number, Activities?: ReturnType<typeof slide>[]) => ({ IdLesson, IdTheme: 1, Activities });
/**
 * The cast allows objects that carry just the fields the lookups read.
 */
const themes = [
  {
    IdTheme: 1,
    Lesson: [
      lesson(10, [slide(1, 10, 101), slide(2, 10, null), slide(3, 10, 103)]),
      lesson(11, [slide(4, 11, null), slide(5, 11, 105)]),
      lesson(12),
    ],
  },
] as unknown as BookTheme[];

// Slide 2 has no page, so it returns to 101, the page of slide 1; slide 4 is itself the first of
// its lesson, so null remains.
test.each<[string, PlayedSlide, before: number | undefined, after: number | undefined, IdPage: number | null]>([
  ['the first slide of a lesson', slide(1, 10, 101), undefined, 2, 101],
  ['one without a page', slide(2, 10, null), 1, 3, 101],
  ['the last one', slide(3, 10, 103), 2, undefined, 103],
  ['one without a page that comes first', slide(4, 11, null), undefined, 5, null],
  ['one that the lesson does not list', slide(9, 12, 109), undefined, undefined, 109],
  ['one of a lesson that the book does not list', slide(1, 99, 101), undefined, undefined, 101],
])('%s has its neighbours within the lesson, and a page to return to', (_, shown, before, after, IdPage) => {
  expect(neighbourOf(themes, shown, -1)?.IdSlide).toBe(before);
  expect(neighbourOf(themes, shown, 1)?.IdSlide).toBe(after);
  expect(pageAfter(themes, shown)).toBe(IdPage);
});
