import { toStageWay } from './orientation';
import type { Point } from './stageMapping';

/** How far a finger moves on the page before it is no press any more. */
const press = 8;

const isScrolled = (overflow: string): boolean => overflow === 'auto' || overflow === 'scroll';

/** Whether what lies in the element comes along with a finger, as far as the element has more to show on that side. */
function follows(element: Element, way: Point): boolean {
  const isAcross = Math.abs(way.x) > Math.abs(way.y);
  const [by, at, room] = isAcross
    ? [way.x, element.scrollLeft, element.scrollWidth - element.clientWidth]
    : [way.y, element.scrollTop, element.scrollHeight - element.clientHeight];
  if (room < 1 || (by > 0 ? at <= 0 : at >= room - 1)) return false;
  const { overflowX, overflowY } = getComputedStyle(element);
  // The text in a field moves without being asked to.
  return element instanceof HTMLInputElement || isScrolled(isAcross ? overflowX : overflowY);
}

/**
 * A finger that moves sideways where nothing comes along would be the browser's own Back. No style sheet keeps it from that
 * everywhere, so such a move is refused.
 */
export function refuseSidewaysBack(): void {
  let start = { x: 0, y: 0 };
  const at = ({ clientX: x, clientY: y }: Touch) => ({ x, y });
  const begin = ({ touches: [touch] }: TouchEvent) => {
    if (touch) start = at(touch);
  };
  const move = (event: TouchEvent) => {
    const [touch] = event.touches;
    if (!touch || event.touches.length > 1 || !event.cancelable || event.defaultPrevented) return;
    const way = { x: touch.clientX - start.x, y: touch.clientY - start.y };
    if (Math.abs(way.x) < Math.max(press, Math.abs(way.y))) return;
    const below = event.composedPath().filter((target) => target instanceof Element);
    // A slider stands still without its touches.
    if (below[0]?.matches('input[type=range], video[controls]')) return;
    if (!below.some((element) => follows(element, toStageWay({ x: way.x, y: 0 })))) event.preventDefault();
  };
  window.addEventListener('touchstart', begin, { passive: true, capture: true });
  window.addEventListener('touchmove', move, { passive: false });
}
