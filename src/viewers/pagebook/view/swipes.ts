import { isNearSpine, type Swipe } from '@/widgets';

/** Side by side, a page is pulled over from its outer part, and for some of its height. The way back counts as no way. */
export function judgeSpread(swipe: Swipe, page: { width: number; height: number }): 1 | -1 | 'nothing' | 'wait' {
  if (isNearSpine(swipe, page.width)) return 'nothing';
  const { from, by } = swipe;
  const way = from < page.width ? -1 : 1;
  return -way * by >= 0.08 * page.height ? way : 'wait';
}
