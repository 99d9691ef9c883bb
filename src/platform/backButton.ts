import { listenForEscape } from '../../content/escape';
import { BackList, type RouteStack } from './backList';
import { watchHistory } from './browserHistory';
import { logger } from './logger';
import { refuseSidewaysBack } from './sidewaysFinger';

type Handler = () => boolean;

const list = new BackList();
const listeners = new Set<() => void>();

/**
 * Asked when Back is pressed, the newest first; true ends the walk. It belongs to the screen with this key, which is the one in
 * whose tree its owner is drawn, or to a place above every screen.
 */
export const addBackHandler = (handler: Handler, place?: string): (() => void) => list.add(handler, place);
export const removeBackHandler = (handler: Handler): void => list.remove(handler);

/**
 * Told by every stack of screens with each change of its routes. When no handler of its shown screen claims a press, the stack
 * goes back. Answers what takes it away.
 */
export function addRouteStack(stack: RouteStack): () => void {
  const remove = list.addStack(stack);
  if (stack.host === undefined) for (const tell of listeners) tell();
  return remove;
}

/** The screens of the root stack, by their keys. Only the last one is shown. */
export const openScreens = {
  list: (): readonly string[] => list.routes(),
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

export function pressBack(): void {
  try {
    list.press();
  } catch (error) {
    logger.error('Back button:', error);
  }
}

let lastPressByFullScreen = 0;

/** Makes the browser's Back and Escape presses of this button. */
export function listenForBack(): void {
  watchHistory(() => {
    if (performance.now() - lastPressByFullScreen > 100) pressBack();
  });
  refuseSidewaysBack();
  listenForEscape(pressBack);
}

export function pressBackByFullScreen(): void {
  lastPressByFullScreen = performance.now();
  pressBack();
}
