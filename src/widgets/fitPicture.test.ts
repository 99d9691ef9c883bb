/*
 * Checks which side of the box decides the size, for each shape of picture and for `byWidth`.
 */
import { expect, test } from 'vitest';
import { fitPicture } from './fitPicture';

// By width the height may outgrow the box: 400 × 100 / 200 gives 200 in a box of 80.
test.each([
  { is: 'landscape', picture: [400, 200], box: [100, 100], byWidth: false, fitted: [100, 50] },
  { is: 'upright', picture: [200, 400], box: [100, 100], byWidth: false, fitted: [50, 100] },
  { is: 'square, in a wide box', picture: [300, 300], box: [200, 100], byWidth: false, fitted: [100, 100] },
  { is: 'upright, by width', picture: [200, 400], box: [100, 80], byWidth: true, fitted: [100, 200] },
])('$is', ({ picture, box, byWidth, fitted }) => {
  const size = ([width = 0, height = 0]: number[]) => ({ width, height });
  expect(fitPicture(size(picture), size(box), byWidth)).toEqual(size(fitted));
});
