/*
 * Derives the menu's row, marker and panel sizes from the stage, the book's width and the kind of
 * device.
 */
import { device, stage } from '@/platform';
import { bookBox } from '../sizes';

/** Sizes of the contents menu, in stage units. */
export function menuSizes(isUpright: boolean, hasSlides: boolean, { long, short } = stage, isTablet = device.isTablet) {
  const { bookW } = bookBox({ long, short });
  const unit = 0.06 * bookW;
  let row = short - 2.8 * unit;
  if (isUpright && isTablet && long / short < 1.6) row *= 0.9;
  if (!isUpright) row = hasSlides ? bookW * (isTablet ? 0.75 : 1) : bookW - 4.3 * unit;
  // Away from landscape slides the height grows with the row: a row of 430 is 56 high, one of 860
  // is 112.
  const height = hasSlides && !isUpright ? 56 : (56 * row) / 430;
  const marker = (12.5 * height) / 52;
  const panel = isUpright ? short : bookW;
  return {
    row,
    height,
    marker,
    panelWidth: hasSlides ? 1.15 * (row + 2 * marker) : panel,
    panelHeight: (hasSlides ? 0.8 : 0.9) * (isUpright ? bookW : short),
  };
}
