/** Places of links: in percent of the page that they are pinned to, never rounded up. */
const percentOf = (value: number, whole: number): number => Math.floor((value / whole) * 1000) / 10;

interface Box {
  width: number;
  height: number;
}

/**
 * Where a link is that was dropped at `at`, counted from the upper left corner of its own page. Pages lie side by side;
 * one that is left for its neighbour on either side hands its link over.
 */
export function dropLink(at: { x: number; y: number }, side: number, { width, height }: Box) {
  const shift = at.x < 0 ? -1 : at.x > width ? 1 : 0;
  return { side: side + shift, Left: percentOf(at.x - shift * width, width), Top: percentOf(at.y, height) };
}
