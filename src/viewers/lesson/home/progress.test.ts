/*
 * Checks the percentages, tab numbers and video lengths of the home with plain objects, without
 * database or server.
 */
import { expect, test } from 'vitest';
import type { ThemeRecord } from '@/core';
import { formatTime, getIndexShow, lessonPercent, studyStatus, themePercent } from './progress';

/**
 * Takes the played count first and the total second, the same order as `share`.
 */
const played = (totalhasPlay: number, totalAct: number): Pick<ThemeRecord, 'ThemeInfo'> => ({
  ThemeInfo: { totalAct, totalhasPlay, totalStarUser: 0, LessonsList: [] },
});

test.each([
  ['a video theme brings its own percent', { Progress: 45.678 }, 45.7],
  ['other themes count what was played', { Progress: 0, ...played(2, 7) }, 28.6],
  ['nothing to play', played(0, 0), 0],
  ['not counted yet', {}, 0],
])('percent of a theme: %s', (_, theme, percent) => expect(themePercent(theme)).toBe(percent));

test('percent of a lesson, and of the whole app', () => {
  const lesson = (totalhasPlayInLesson: number, totalActInLesson: number) => ({
    LessonInfo: { totalActInLesson, totalhasPlayInLesson, totalStarUserInLesson: 0 },
  });
  // 3 of 7 is 42.857, rounded to 42.9; a lesson without activities gives 0 instead of dividing by
  // zero.
  expect([lesson(3, 7), lesson(0, 7), lesson(0, 0)].map(lessonPercent)).toEqual([42.9, 0, 0]);
  // The counts are added before dividing: 3 + 1 of 3 + 4 is 57.1, where averaging the two
  // percentages would give 62.5. The theme without counts adds nothing.
  expect(studyStatus([played(3, 3), played(1, 4), {}])).toEqual({ percent: 57.1, completed: 1 });
  expect(studyStatus([])).toEqual({ percent: 0, completed: 0 });
});

test.each([
  ['Theme 4', '4'],
  ['Unit 12', '12'],
  ['Unit 123', ''],
  ['Theme 3: Animals', ''],
  ['unit 5', ''],
  ['Starters', ''],
  [null, ''],
])('the tab of %s', (name, tab) => expect(getIndexShow(name)).toBe(tab));

// 3,725,400 ms round to 3,725 seconds, which is 1 hour, 2 minutes and 5 seconds.
test.each([
  [3_725_400, '01:02:05'],
  [10_000, '00:00:10'],
  [25 * 3_600_000, '01:00:00'],
])('a video of %i ms', (length, text) => expect(formatTime(length)).toBe(text));
