/*
 * Checks how watched parts become percents, how a theme's progress grows with its lessons, and
 * that an address stays mere data in the video page.
 */
import { expect, test } from 'vitest';
import { applySettings, type VideoLessonRecord } from '@/core';
import settings from '../../../../settings.json';
import { videoPage } from './videoPage';
import { themeProgress, watchedPercent } from './watching';

// 99.4 rounds down and 99.5 up, so a video counts as finished slightly before its end.
test.each([
  [0.994, 99],
  [0.995, 100],
  [1.2, 100],
  [Number.NaN, null],
])('%d watched is %s percent', (fraction, percent) => {
  expect(watchedPercent(fraction)).toBe(percent);
});

// One of three lessons adds 33.3 to 40. With one of two still open, 90 + 50 is held at 99.
test.each([
  [40, [100, 50, 0], 40 + 100 / 3],
  [40, [100, 100, 100], 100],
  [90, [100, 0], 99],
  [100, [100, 100], null],
  [undefined, [100], null],
])('a theme at %s with lessons at %o', (Progress, lessons, after) => {
  const list = lessons.map((watched) => ({ Videos: [{ Progress: watched }] }) as VideoLessonRecord);
  expect(themeProgress({ Progress }, list)).toBe(after);
});

test('an address can add nothing to the video page', () => {
  applySettings(settings);
  expect(videoPage('https://h.vn/a.mp4?x=</script><script>alert(1)</script>')).not.toContain('<script>alert');
  expect([videoPage('javascript:alert(1)'), videoPage('a.mp4')]).toEqual([null, null]);
});
