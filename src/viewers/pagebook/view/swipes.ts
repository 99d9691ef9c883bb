import type { Swipe } from '@/widgets';

type Verdict = 1 | -1 | 'nothing' | 'wait';

/** A finger that only shakes while it presses a hotspot turns nothing. */
const least = 12;

/** Side by side, a page is pulled over from its outer part, and for some of its height. The way back counts as no way. */
export function judgeSpread({ from, by }: Swipe, page: { width: number; height: number }): Verdict {
  if (from > 0.6 * page.width && from < 1.4 * page.width) return 'nothing';
  const way = from < page.width ? -1 : 1;
  return -way * by >= 0.08 * page.height ? way : 'wait';
}

/** A single page turns back from the left of the line and forward from the right of it. The first clear move decides. */
export function judgeSingle({ from, by }: Swipe, line: number): Verdict {
  if (Math.abs(by) < least) return 'wait';
  const way = from < line ? -1 : 1;
  return -way * by > 0 ? way : 'nothing';
}
