import { expect, test } from 'vitest';
import { pageToStage, placeStage } from './stageMapping';

const phone = { long: 800, short: 400 };

test.each([
  // orientation, page, least height, then: scale, left, top, height
  ['portrait', { width: 400, height: 800 }, 1, [1, 0, 0, 800]],
  ['portrait', { width: 1000, height: 400 }, 1, [0.5, 400, 0, 800]],
  ['portrait', { width: 400, height: 640 }, 1, [0.8, 40, 0, 800]],
  ['portrait', { width: 400, height: 640 }, 0.75, [1, 0, 0, 640]],
  ['portrait', { width: 400, height: 900 }, 0.75, [1, 0, 50, 800]],
  ['portrait', { width: 1000, height: 300 }, 0.75, [0.5, 400, 0, 600]],
  ['landscape', { width: 1600, height: 1000 }, 0.75, [2, 0, 100, 400]],
  ['landscape', { width: 400, height: 800 }, 0.75, [0.5, 0, 300, 400]],
] as const)('%s on %o with at least %d of its height is placed at %o', (orientation, page, least, [scale, left, top, height]) => {
  const placement = placeStage(phone, orientation, page, least);
  expect(placement).toMatchObject({ scale, left, top, height });
  const middle = pageToStage(placement, { x: page.width / 2, y: page.height / 2 });
  expect(middle).toEqual({ x: placement.width / 2, y: placement.height / 2 });
});
