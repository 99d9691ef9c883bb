export type Orientation = 'portrait' | 'landscape';

/** Where the stage lies on the page, in page pixels, and how many of them one stage unit takes. */
export interface Placement {
  width: number;
  height: number;
  left: number;
  top: number;
  scale: number;
}

/** As large as the page allows, in the middle. */
export function placeStage(
  stage: { long: number; short: number },
  orientation: Orientation,
  page: { width: number; height: number },
): Placement {
  const [width, height] = orientation === 'portrait' ? [stage.short, stage.long] : [stage.long, stage.short];
  const scale = Math.min(page.width / width, page.height / height) || 1;
  return { width, height, scale, left: (page.width - width * scale) / 2, top: (page.height - height * scale) / 2 };
}

export const pageToStage = ({ left, top, scale }: Placement, page: { x: number; y: number }) => ({
  x: (page.x - left) / scale,
  y: (page.y - top) / scale,
});
