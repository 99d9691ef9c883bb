export type Orientation = 'portrait' | 'landscape';

/** Where the stage lies on the page, in page pixels, and how many of them one stage unit takes. */
export interface Placement {
  width: number;
  height: number;
  left: number;
  top: number;
  scale: number;
}

/**
 * As large as the page allows, in the middle. Upright it may lose height, down to this share of its long side, before it
 * loses width: a browser's bars take some of a phone's height.
 */
export function placeStage(
  { long, short }: { long: number; short: number },
  orientation: Orientation,
  page: { width: number; height: number },
  leastHeight = 1,
): Placement {
  const isUpright = orientation === 'portrait';
  const width = isUpright ? short : long;
  const full = isUpright ? long : short;
  const scale = Math.min(page.width / width, page.height / (isUpright ? long * leastHeight : short)) || 1;
  const height = Math.min(full, page.height / scale || full);
  return { width, height, scale, left: (page.width - width * scale) / 2, top: (page.height - height * scale) / 2 };
}

export const pageToStage = ({ left, top, scale }: Placement, page: { x: number; y: number }) => ({
  x: (page.x - left) / scale,
  y: (page.y - top) / scale,
});
