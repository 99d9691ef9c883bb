/*
 * Checks which texts find a homework: case doesn't matter, accents and trailing blanks do, and
 * missing names match nothing.
 */
import { expect, it } from 'vitest';
import { matchesHomework } from './homeworkLists';

const homework = { Id: 1, App: { Name: 'Sunny Road' }, Theme: { Name: 'Theme 1', Title: 'Màu sắc' }, Lesson: {} };

it.each([
  ['ROAD', true],
  ['màu', true],
  ['mau', false],
  ['road ', false],
  ['undefined', false],
])('a search for "%s" finds the homework: %s', (text, found) => expect(matchesHomework(homework, text)).toBe(found));
