import type { Swipe } from '@/widgets';

/** Side by side, a page is pulled over from its outer part, and for some of its height. The way back counts as no way. */
export function judgeSpread({ from, by }: Swipe, page: { width: number; height: number }): 1 | -1 | 'nothing' | 'wait' {
  if (from > 0.6 * page.width && from < 1.4 * page.width) return 'nothing';
  const way = from < page.width ? -1 : 1;
  return -way * by >= 0.08 * page.height ? way : 'wait';
}
