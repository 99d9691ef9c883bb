import { expect, test } from 'vitest';
import type { ThemeRecord } from '@/app/types';
import { addResult, percentOf, readScore, starsOf } from './rules';

test.each([
  [0, 4, 0],
  [1, 6, 1],
  [1, 2, 2],
  [5, 6, 3],
  [0, 0, 0],
  [3, 0, 0],
  [9, 2, 3],
  [-1, 2, 0],
  [Number.NaN, 2, 0],
])('%d of %d right give %d stars', (right, total, stars) => {
  expect(starsOf(right, total)).toBe(stars);
});

test('a page may post anything', () => {
  const nothing = { total: 0, maxscore: 0, right: 0, score: 0, playtime: 0 };
  expect(readScore('{"total":2,"right":"1","score":{"toString":null},"playtime":null}')).toEqual({
    ...nothing,
    total: 2,
    right: 1,
  });
  expect([readScore('{}'), readScore('null'), readScore('2'), readScore('oops')]).toEqual([nothing, null, null, null]);
});

test('percents have two decimals and may have a limit', () => {
  expect([percentOf(1, 3), percentOf(2, 3, { decimals: 0 }), percentOf(5, 0), percentOf(5, 4)]).toEqual([33.33, 67, 0, 125]);
  expect(percentOf(5, 4, { most: 100 })).toBe(100);
});

const place = { IdTheme: 1, IdLesson: 2, IdActivity: 3 };
const tree = (StarPoint: number, hasPlay: boolean) => {
  const LessonInfo = { totalActInLesson: 2, totalStarUserInLesson: StarPoint, totalhasPlayInLesson: Number(hasPlay) };
  const activities = [
    { IdActivity: 4, StarPoint: 0 },
    { ...place, StarPoint, hasPlay },
  ];
  const ThemeInfo = { totalAct: 2, totalStarUser: StarPoint, totalhasPlay: Number(hasPlay) };
  return [{ IdTheme: 1, ThemeInfo: { ...ThemeInfo, LessonsList: [{ IdLesson: 2, activities, LessonInfo }] } }] as ThemeRecord[];
};

test.each([
  ['a first result', tree(0, false), { stars: 2, hasPlay: true }, tree(2, true)],
  ['a better one', tree(1, true), { stars: 2, hasPlay: true }, tree(3, true)],
  ['one with nothing right', tree(0, false), { stars: 0, hasPlay: false }, tree(0, false)],
  ['more stars than there are', tree(2, true), { stars: 3, hasPlay: true }, tree(3, true)],
])('%s reaches activity, lesson and theme', (_, before, gain, after) => {
  const untouched = structuredClone(before);
  expect(addResult(before, { ...place, ...gain })).toEqual(after);
  expect(before).toEqual(untouched);
  expect(addResult(before, { ...place, ...gain, IdActivity: 99 })).toBe(before);
});
