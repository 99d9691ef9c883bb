import { headingOf } from './nameByHeading';
import { isReachable } from './overlay';

/** What had the focus is gone, or can't be used any more. */
export function isFocusLost(): boolean {
  const { activeElement } = document;
  return !activeElement || activeElement === document.body || activeElement.matches(':disabled') || !isReachable(activeElement);
}

/**
 * Gives the focus back to what had it. Where that is gone, the popup that is seen takes it, or the first heading of the screen,
 * or of a part of it: it is said, and the keyboard goes on from there.
 */
export function returnFocus(left: Element | null, part?: Element | null): void {
  if (left instanceof HTMLElement && left !== document.body) {
    left.focus({ preventScroll: true });
    if (document.activeElement === left) return;
  }
  const places = document.querySelectorAll<HTMLElement>('[data-screen], :not([data-leaving]) > [aria-modal]');
  const place = [...places].findLast(isReachable);
  const heading = place?.matches('[data-screen]') && headingOf(part && isReachable(part) ? part : place);
  if (heading) heading.tabIndex = -1;
  (heading || place)?.focus({ preventScroll: true });
}
