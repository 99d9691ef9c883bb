/**
 * Decides whether a point lies on a box that is widened by a margin on each side, the edges
 * included.
 */
export interface Margins {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/**
 * A side left out counts as 0, so { top: 5 } widens the box upwards only.
 */
export const marginsOf = (hitSlop: number | Partial<Margins>): Margins =>
  typeof hitSlop === 'number'
    ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
    : { top: 0, right: 0, bottom: 0, left: 0, ...hitSlop };

/**
 * The box holds positions of edges, not widths, though it shares the type of the margins.
 */
export const isWithin = (
  { clientX, clientY }: Pick<MouseEvent, 'clientX' | 'clientY'>,
  box: Margins,
  margins: Margins,
): boolean =>
  clientX >= box.left - margins.left &&
  clientX <= box.right + margins.right &&
  clientY >= box.top - margins.top &&
  clientY <= box.bottom + margins.bottom;
