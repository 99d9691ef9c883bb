import type { Swipe } from './TurningLeaf';

/** A finger that only shakes while it presses something turns nothing. */
const least = 12;

/** Back from the left of a line, forward from the right of it. The first clear move decides. */
export function judgeSwipe({ from, by }: Swipe, line: number): 1 | -1 | 'nothing' | 'wait' {
  if (Math.abs(by) < least) return 'wait';
  const way = from < line ? -1 : 1;
  return -way * by > 0 ? way : 'nothing';
}

/** Side by side, pages are taken by their outer parts: a swipe that begins between these turns nothing. */
export const isNearSpine = ({ from }: Swipe, pageWidth: number): boolean => from > 0.6 * pageWidth && from < 1.4 * pageWidth;
