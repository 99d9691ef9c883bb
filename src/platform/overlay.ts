import { type ReactNode, type RefObject, useSyncExternalStore } from 'react';

/** What the device layer itself draws above every screen: alerts and sheets, one at a time. */
type Overlay = { draw(close: () => void): ReactNode };

let queue: readonly Overlay[] = [];
const listeners = new Set<() => void>();

function change(next: readonly Overlay[]): void {
  queue = next;
  for (const listener of listeners) listener();
}

/** The answer takes it away again, or out of those that wait. */
export function showOverlay(draw: Overlay['draw']): () => void {
  const overlay = { draw };
  change([...queue, overlay]);
  return () => overlays.close(overlay);
}

export const overlays = {
  first: () => queue[0] ?? null,
  close: (overlay: Overlay) => change(queue.filter((other) => other !== overlay)),
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

/** Where a popup lies: in its own screen, which may itself be covered, below or above the busy card; or above all screens. */
const levels = { screen: 0, overCard: 1, approval: 2, alert: 3 };
export type PopupLevel = keyof typeof levels;

interface OpenPopup {
  element: Element;
  level: number;
}

/** The lowest first. */
let stack: readonly OpenPopup[] = [];
let covered = new Set<Element>();
const coverListeners = new Set<() => void>();

/** What lies under this element is neither touched, nor reached by keyboard, nor read aloud, until the answer is called. */
export function coverBelow(element: Element, level: PopupLevel): () => void {
  const popup = { element, level: levels[level] };
  stack = [...stack, popup].sort((a, b) => a.level - b.level || (isDrawnBefore(a, b) ? -1 : 1));
  settle();
  return () => {
    stack = stack.filter((other) => other !== popup);
    settle();
  };
}

/** On the same level the page's own order says which one lies above: it needn't be the newer one. */
const isDrawnBefore = (one: OpenPopup, other: OpenPopup): boolean =>
  (one.element.compareDocumentPosition(other.element) & Node.DOCUMENT_POSITION_FOLLOWING) !== 0;

function settle(): void {
  const below = new Set(stack.flatMap((popup, place) => findBelow(popup, stack.slice(place + 1))));
  for (const element of covered) if (!below.has(element)) element.removeAttribute('inert');
  // What is inert already is so by somebody else's wish, and stays so.
  covered = new Set([...below].filter((element) => covered.has(element) || !element.hasAttribute('inert')));
  for (const element of covered) element.setAttribute('inert', '');
  for (const listener of coverListeners) listener();
}

/** Whether a popup lies over an element, such as over a film that should wait. */
export function useCovered(element: RefObject<Element | null>): boolean {
  return useSyncExternalStore(watchCovers, () => Boolean(element.current?.closest('[inert]')));
}

function watchCovers(listener: () => void): () => void {
  coverListeners.add(listener);
  return () => void coverListeners.delete(listener);
}

/** All that stands beside the way from the popup up to its screen, or to the stage. */
function findBelow({ element }: OpenPopup, higher: readonly OpenPopup[]): Element[] {
  const found: Element[] = [];
  // Whatever comes up above all screens takes the focus before it is known here.
  const isHigher = (other: Element) => other.contains(topOfStage()) || higher.some((popup) => other.contains(popup.element));
  for (let at = element; at.parentElement && !at.hasAttribute('data-screen'); at = at.parentElement) {
    for (const other of at.parentElement.children) {
      if (other !== at && !isHigher(other)) found.push(other);
    }
  }
  return found;
}

/** A popup in a covered or hidden screen leaves Back and the focus to what the user sees. */
export const isReachable = (element: Element): boolean => element.getClientRects().length > 0 && !element.closest('[inert]');

let top: HTMLElement | undefined;

/** The place above all screens. The stage holds it, but it is there before. */
export function topOfStage(): HTMLElement {
  top ??= document.createElement('div');
  return top;
}
