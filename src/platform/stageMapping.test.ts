import { expect, test } from 'vitest';
import { pageToStage, placeStage } from './stageMapping';

const phone = { long: 800, short: 400 };

test.each([
  // orientation, page, then: scale, left, top
  ['portrait', { width: 400, height: 800 }, [1, 0, 0]],
  ['portrait', { width: 1000, height: 400 }, [0.5, 400, 0]],
  ['landscape', { width: 1600, height: 1000 }, [2, 0, 100]],
  ['landscape', { width: 400, height: 800 }, [0.5, 0, 300]],
] as const)('%s on %o is placed at %o', (orientation, page, [scale, left, top]) => {
  const placement = placeStage(phone, orientation, page);
  expect(placement).toMatchObject({ scale, left, top });
  const middle = pageToStage(placement, { x: page.width / 2, y: page.height / 2 });
  expect(middle).toEqual({ x: placement.width / 2, y: placement.height / 2 });
});
