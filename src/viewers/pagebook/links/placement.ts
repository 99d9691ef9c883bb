/** Places of links: in percent of the page that they are pinned to, never rounded up. */
const percentOf = (value: number, whole: number): number => Math.floor((value / whole) * 1000) / 10;

interface Box {
  width: number;
  height: number;
}

const within = (percent: number): number => Math.max(0, Math.min(percent, 100));

/**
 * Where a link is that was dropped at `at`, counted from the upper left corner of its own page. The pages lie side by side: one
 * that is left for its neighbour hands its link over, and one without a neighbour there keeps it.
 */
export function dropLink(at: { x: number; y: number }, side: number, pages: readonly unknown[], { width, height }: Box) {
  const way = at.x < 0 ? -1 : at.x > width ? 1 : 0;
  const shift = pages[side + way] ? way : 0;
  return {
    side: side + shift,
    Left: within(percentOf(at.x - shift * width, width)),
    Top: within(percentOf(at.y, height)),
  };
}
