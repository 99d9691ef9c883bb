export type Orientation = 'portrait' | 'landscape';

export interface Point {
  x: number;
  y: number;
}

/** Where the stage lies on the page. Its size is in stage units, its middle in page pixels. */
export interface Placement {
  width: number;
  height: number;
  middle: Point;
  /** Page pixels that one stage unit takes. */
  scale: number;
  /** A quarter clockwise, so that a wide stage fills a high page. */
  isTurned: boolean;
}

/** What of the page can be seen, in page pixels. */
interface Page {
  width: number;
  height: number;
  offsetTop?: number;
}

/**
 * As large as the page allows, in the middle. Upright it may lose height, down to this share of its long side, before it
 * loses width: a browser's bars take some of a phone's height.
 */
export function placeStage(
  { long, short }: { long: number; short: number },
  orientation: Orientation,
  page: Page,
  { leastHeight = 1, isTurned = false } = {},
): Placement {
  const isUpright = orientation === 'portrait';
  const width = isUpright ? short : long;
  const full = isUpright ? long : short;
  const room = isTurned ? { width: page.height, height: page.width } : page;
  const scale = Math.min(room.width / width, room.height / (isUpright ? long * leastHeight : short)) || 1;
  const height = Math.min(full, room.height / scale || full);
  const middle = { x: page.width / 2, y: (page.offsetTop ?? 0) + page.height / 2 };
  return { width, height, middle, scale, isTurned };
}

/** A way on the page, as somebody goes it who looks at the stage. */
export const wayOnStage = ({ scale, isTurned }: Placement, { x, y }: Point): Point =>
  isTurned ? { x: y / scale, y: -x / scale } : { x: x / scale, y: y / scale };

export function pageToStage(placement: Placement, { x, y }: Point): Point {
  const { width, height, middle } = placement;
  const fromMiddle = wayOnStage(placement, { x: x - middle.x, y: y - middle.y });
  return { x: width / 2 + fromMiddle.x, y: height / 2 + fromMiddle.y };
}
