/*
 * Checks what `readScore` makes of posted text, and how `addResult` carries a result up the theme
 * tree. `tree` builds both the input and the expected outcome from the same two values, so a total
 * forgotten on one level shows as a difference. Neither needs a database or the store.
 */
import { expect, test } from 'vitest';
import type { ThemeRecord } from '@/core';
import { addResult, readScore } from './rules';

test('a page may post anything', () => {
  const nothing = { total: 0, maxscore: 0, right: 0, score: 0, playtime: 0 };
  // `Number()` would throw on this `score`, and the whole message would be lost. The type is
  // looked at first, so only that field becomes 0.
  expect(readScore('{"total":2,"right":"1","score":{"toString":null},"playtime":null}')).toEqual({
    ...nothing,
    total: 2,
    right: 1,
  });
  expect(readScore('{"playtime":"01:20"}')).toEqual({ ...nothing, playtime: '01:20' });
  // Only `{}` is a record. `null` and `2` are valid JSON but no objects, and `oops` doesn't parse.
  expect([readScore('{}'), readScore('null'), readScore('2'), readScore('oops')]).toEqual([nothing, null, null, null]);
});

const place = { IdTheme: 1, IdLesson: 2, IdActivity: 3 };
/**
 * Another activity comes first, so the right one has to be found by its id.
 */
const tree = (StarPoint: number, hasPlay: boolean) => {
  const LessonInfo = { totalActInLesson: 2, totalStarUserInLesson: StarPoint, totalhasPlayInLesson: Number(hasPlay) };
  const activities = [
    { IdActivity: 4, StarPoint: 0 },
    { ...place, StarPoint, hasPlay },
  ];
  const ThemeInfo = { totalAct: 2, totalStarUser: StarPoint, totalhasPlay: Number(hasPlay) };
  return [{ IdTheme: 1, ThemeInfo: { ...ThemeInfo, LessonsList: [{ IdLesson: 2, activities, LessonInfo }] } }] as ThemeRecord[];
};

// In the last row the tree already has the 2 stars: min(2, max(2 - 2, 0)) adds 0.
test.each([
  ['a first result', tree(0, false), { stars: 2, gain: 2, hasPlay: true }, tree(2, true)],
  ['a better one', tree(1, true), { stars: 3, gain: 2, hasPlay: true }, tree(3, true)],
  ['one with nothing right', tree(0, false), { stars: 0, gain: 0, hasPlay: false }, tree(0, false)],
  ['one whose stars are there already', tree(2, true), { stars: 2, gain: 2, hasPlay: true }, tree(2, true)],
])('%s reaches activity, lesson and theme', (_, before, result, after) => {
  const untouched = structuredClone(before);
  expect(addResult(before, { ...place, ...result })).toEqual(after);
  expect(before).toEqual(untouched);
  // An unknown activity gives back the very same array, not an equal copy.
  expect(addResult(before, { ...place, ...result, IdActivity: 99 })).toBe(before);
});
