/*
 * Checks poseOf for cards 300 wide, at rest and turned away.
 */
import { expect, test } from 'vitest';
import { poseOf } from './turnCards';

test('The shown card lies flat, its neighbours wait turned away, and all further ones stand with them', () => {
  // Angles are told in degrees; adding 0 makes -0 a 0, which toEqual would tell apart.
  const tell = (offset: number, index: number) => {
    const { shift, angle, correction } = poseOf(offset, index, 300);
    return [shift, (angle * 180) / Math.PI, correction].map(Math.round).map((value) => value + 0);
  };
  expect(tell(300, 1)).toEqual([0, 0, 0]);
  expect(tell(300, 2)).toEqual([300, 63, 150]);
  expect(tell(300, 0)).toEqual([-300, -63, -150]);
  expect(tell(300, 5)).toEqual(tell(300, 2));
});
