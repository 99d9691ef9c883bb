import { BackList } from './backList';
import { logger } from './logger';

type Handler = () => boolean;

const list = new BackList();

/** Asked when Back is pressed, the newest first; true ends the walk. Belongs to the route on top at this moment. */
export const addBackHandler = (handler: Handler): (() => void) => list.add(handler);
export const removeBackHandler = (handler: Handler): void => list.remove(handler);
/** For what lies above every screen. */
export const addBackHandlerAbove = (handler: Handler): (() => void) => list.add(handler, true);

/** Told by the root stack while it draws a new top route, so that the route's own handlers find it set. */
export const setTopRoute = (key: string): void => list.setTopRoute(key);
/** What happens when no handler claims the press: the root stack goes back. */
export const setBackFallback = (handler: Handler): void => list.setFallback(handler);

export function pressBack(): void {
  try {
    list.press();
  } catch (error) {
    logger.error('Back button:', error);
  }
}

const guard = 'guard';
let isGuarded = false;
let lastPressByFullScreen = 0;

/**
 * Makes the browser's Back a press of this button: one entry stands above the app's own in the history,
 * and is put back as soon as the browser leaves it.
 */
export function guardHistory(): void {
  if (isGuarded) return;
  isGuarded = true;
  const put = () => history.pushState(guard, '');
  if (history.state !== guard) put();
  window.addEventListener('popstate', ({ state }) => {
    if (state === guard) return;
    put();
    if (performance.now() - lastPressByFullScreen > 100) pressBack();
  });
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing && !usesEscape(event.target)) pressBack();
  });
}

export function pressBackByFullScreen(): void {
  lastPressByFullScreen = performance.now();
  pressBack();
}

/** A search field empties itself on Escape, a list closes. */
function usesEscape(target: EventTarget | null): boolean {
  return (
    target instanceof HTMLSelectElement || (target instanceof HTMLInputElement && target.type === 'search' && target.value !== '')
  );
}
