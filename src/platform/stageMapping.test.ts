/*
 * Checks how a phone stage of 800 by 400 units is laid out on pages of various sizes, and how page
 * pixels are turned back into stage units. Each row of the table gives a page with its settings
 * and the expected scale, middle and height; the page point of that middle is then mapped back.
 * The last test follows single points on a turned stage, where the axes change places.
 */
import { expect, test } from 'vitest';
import { pageToStage, placeStage } from './stageMapping';

const phone = { long: 800, short: 400 };

// With `leastHeight` 0.75 a page of 400 by 640 needs only 600 pixels of height for full width, so
// the scale stays 1 and the stage is cut to 640 units.
test.each([
  // orientation, page, settings, then: scale, middle, height
  ['portrait', { width: 400, height: 800 }, {}, [1, 200, 400, 800]],
  ['portrait', { width: 1000, height: 400 }, {}, [0.5, 500, 200, 800]],
  ['portrait', { width: 400, height: 640 }, {}, [0.8, 200, 320, 800]],
  ['portrait', { width: 400, height: 640 }, { leastHeight: 0.75 }, [1, 200, 320, 640]],
  ['portrait', { width: 400, height: 900 }, { leastHeight: 0.75 }, [1, 200, 450, 800]],
  ['portrait', { width: 1000, height: 300 }, { leastHeight: 0.75 }, [0.5, 500, 150, 600]],
  ['landscape', { width: 1600, height: 1000 }, { leastHeight: 0.75 }, [2, 800, 500, 400]],
  ['landscape', { width: 400, height: 800 }, {}, [0.5, 200, 400, 400]],
  ['landscape', { width: 400, height: 800 }, { isTurned: true }, [1, 200, 400, 400]],
  ['landscape', { width: 400, height: 640 }, { isTurned: true }, [0.8, 200, 320, 400]],
  // What a keyboard leaves of a page that the browser has moved up.
  ['landscape', { width: 400, height: 300, offsetTop: 100 }, {}, [0.5, 200, 250, 400]],
] as const)('%s on %o with %o is placed at %o', (orientation, page, settings, [scale, x, y, height]) => {
  const placement = placeStage(phone, orientation, page, settings);
  expect(placement).toMatchObject({ scale, middle: { x, y }, height });
  // Whatever the scale or turn, the middle must come back as half the width and half the height.
  expect(pageToStage(placement, { x, y })).toEqual({ x: placement.width / 2, y: height / 2 });
});

test('on a turned stage a finger that goes down the page goes to the right, and one that goes right goes up', () => {
  const placement = placeStage(phone, 'landscape', { width: 400, height: 640 }, { isTurned: true });
  // The scale is 0.8 and the middle (200, 320), so (360, 0) lies 160 right of it and 320 above:
  // turned, that is -400 and -200 units, the stage's top left corner.
  expect(pageToStage(placement, { x: 360, y: 0 })).toEqual({ x: 0, y: 0 });
  expect(pageToStage(placement, { x: 360, y: 8 })).toEqual({ x: 10, y: 0 });
  expect(pageToStage(placement, { x: 352, y: 0 })).toEqual({ x: 0, y: 10 });
});
