/*
 * Checks how drawn sizes are fitted to a screen and how devices are sorted into kinds. Each case
 * builds its own screen and passes it in, so the device that runs the tests has no influence. The
 * numbers sit on rounding steps and borders, where a small change in the rules shows first.
 */
import { expect, test } from 'vitest';
import { makeDeviceUtils, type Screen } from './sizes';

const android = (short: number, long: number, density = 2, isTablet = false): Screen => ({
  system: 'android',
  isTablet,
  long,
  short,
  density,
});
const ios = (short: number, long: number): Screen => ({ system: 'ios', isTablet: false, long, short, density: 2 });

// First row: 20 * 360 / 414 = 17.39 points, 34.78 pixels, rounded to 35, which is 17.5 points,
// rounded to 18, less 2 on Android: 16. In the last row the tablet size 20 replaces 16 and is
// measured against 1368 instead of 736.
test.each([
  ['a small phone', android(360, 640), 20, undefined, 16],
  ['a small phone, halfway', android(360, 640), 10, undefined, 7],
  ['a size that nothing is left of', android(360, 640), 1, undefined, -1],
  ['denser pixels', android(360, 640, 3), 20, undefined, 15],
  ['an iPhone as drawn', ios(414, 896), 20, undefined, 20],
  ['a tablet', android(800, 1280, 1.5, true), 20, undefined, 33],
  ['a tablet with a size of its own', android(800, 1280, 1.5, true), 16, 20, 17],
])('A course fits its sizes to the screen: %s', (_, screen, size, tabletSize, fitted) => {
  expect(makeDeviceUtils('fitted', screen).normalize(size, tabletSize)).toBe(fitted);
});

test('A dictionary fits its sizes on iPhones and tablets', () => {
  // Plain sizes stay untouched on Android phones; on tablets they are fitted, but without the 2
  // points taken off.
  expect(makeDeviceUtils('plain', android(360, 640)).normalize(16)).toBe(16);
  expect(makeDeviceUtils('plain', ios(375, 812)).normalize(20)).toBe(18);
  expect(makeDeviceUtils('plain', android(800, 1280, 2, true)).normalize(20)).toBe(35);
});

test('Kinds of devices, at their borders', () => {
  const kind = (screen: Screen, inset = 24) => makeDeviceUtils('fitted', screen, () => inset);
  expect([kind(android(360, 692)).isDeviceAndroidSmall(), kind(android(360, 693)).isDeviceAndroidSmall()]).toEqual([true, false]);
  // The S8 must match exactly, whereas the sides of a Pixel 3 are rounded down first, so 411.4 by
  // 774.9 counts.
  expect(
    [kind(android(360, 692)), kind(android(411.4, 774.9)), kind(android(400, 800))].map((of) => of.detachAndroidPhone()),
  ).toEqual(['S8', 'Pixel 3', '']);
  const large = kind(android(400, 790));
  // At exactly 790 the two differ: one asks for at least 790, the other for more.
  expect([large.isDeviceBigger6inch(), large.isDeviceAndroidBiggerIphone6()]).toEqual([true, false]);
  expect([26, 26.5].map((inset) => kind(android(400, 800), inset).isDeviceAndroidRabbitEars())).toEqual([false, true]);
  const plus = kind(ios(414, 736));
  // A screen 414 wide also counts as notched for courses, so without a fourth value the first one
  // is chosen.
  expect([plus.detachDevice(1, 2, 3), plus.detachDevice(1, 2, 3, 4), kind(ios(375, 667)).detachDevice(1, 2, 3)]).toEqual([
    1, 4, 2,
  ]);
});
