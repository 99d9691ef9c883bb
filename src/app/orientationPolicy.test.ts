/*
 * Checks which lock a return to the app picks for a route and the parts shown on it. Each row
 * names only the parts that are on; an all-false base fills in the rest, so a result hangs on what
 * its row lists.
 */
import { expect, it } from 'vitest';
import type { RouteName } from '@/core';
import { lockOnReturn, type ShownParts } from './orientationPolicy';

const nothing: ShownParts = {
  preview: false,
  courseVideo: false,
  onePageWorkbook: false,
  slidePlayer: false,
  reviewGame: false,
  videoLesson: false,
};
const workbook = { onePageWorkbook: true };

// The last row keeps the upright exception to `eWBSc`: the same flag on another landscape route
// changes nothing.
it.each<[RouteName, Partial<ShownParts>, string]>([
  ['PelorinMainSc', {}, 'portrait'],
  ['PelorinMainSc', { preview: true }, 'landscape'],
  ['LmsOnlineCourseSc', { courseVideo: true }, 'landscape'],
  ['GameScreenSc', {}, 'landscape'],
  ['eWBSc', {}, 'landscape'],
  ['eWBSc', workbook, 'portrait'],
  ['eWBSc', { ...workbook, slidePlayer: true }, 'landscape'],
  ['eWBSc', { ...workbook, reviewGame: true }, 'landscape'],
  ['eWBSc', { ...workbook, videoLesson: true }, 'landscape'],
  ['BookTemplateSC', workbook, 'landscape'],
])('coming back to %s with %o shown locks %s', (route, shown, lock) => {
  expect(lockOnReturn(route, { ...nothing, ...shown })).toBe(lock);
});
