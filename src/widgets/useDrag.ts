import { type RefObject, useEffect, useRef } from 'react';
import { boxOnStage, toStage } from '@/platform';
import { judgeWay, keepInRoom, type Point, type Room, roomWithin } from './drag';

/** Everything in units of the stage. */
export interface Drag {
  /** From where the finger came down, within the bounds. */
  way: Point;
  /** Where the finger is now. */
  at: Point;
}

export interface DragSettings {
  /** How far a finger moves before it drags: less is a press. 0 drags from the first touch. */
  threshold?: number;
  /** Milliseconds that a finger rests before it lifts something; one that moves sooner scrolls. A mouse needn't wait. */
  hold?: number;
  /** It draws a line: told every point that the browser keeps between two pictures. A pen takes over from the hand beside it. */
  isDrawing?: boolean;
  /** What the dragged element stays inside. */
  bounds?(): Element | null;
  /** Whether this finger, pen or mouse is followed at all. */
  isFollowed?(event: PointerEvent): boolean;
  /** Whether a move is meant for this; another one is left to the page, which may scroll. */
  isMeant?(way: Point): boolean;
  onLift?(at: Point): void;
  onMove?(drag: Drag): void;
  /** `isLost`: the browser took the finger away, as when a call comes in. Nothing should be dropped then. */
  onDrop?(drag: Drag, isLost: boolean): void;
}

interface Held extends Drag {
  id: number;
  type: string;
  from: Point;
  /** When the finger came down, by the clock of its events. */
  since: number;
  /** Rested for long enough. */
  isHeld: boolean;
  isLifted: boolean;
  /** What the finger came down on. */
  touched: EventTarget | null;
  timer?: ReturnType<typeof setTimeout>;
  room?: Room;
}

/** Follows one finger, pen or mouse that drags something. The settings are read anew at each event. */
export function followFinger(element: HTMLElement, settings: () => DragSettings): () => void {
  let held: Held | null = null;
  let hasDragged = false;

  /** A mouse that is pulled away in haste would be in a shown page, and lost, before it has moved far enough to drag. */
  const holdMouse = (isHeld: boolean) => element.ownerDocument?.documentElement.toggleAttribute('data-mouse-held', isHeld);

  const lift = () => {
    if (!held) return;
    const { bounds, onLift } = settings();
    const frame = bounds?.();
    held.isHeld = true;
    held.isLifted = true;
    held.room = frame ? roomWithin(boxOnStage(element), boxOnStage(frame)) : undefined;
    // From here on the press no longer belongs to a button where it began.
    hasDragged = true;
    element.setPointerCapture(held.id);
    onLift?.(held.at);
  };
  const end = (isLost: boolean) => {
    if (!held) return;
    const last = held;
    clearTimeout(last.timer);
    holdMouse(false);
    last.touched?.removeEventListener('touchmove', keepPageStill);
    held = null;
    if (last.isLifted) settings().onDrop?.(last, isLost);
  };

  // A browser asks before it scrolls, and only those who listened when the touch began.
  const keepPageStill = (event: Event) => {
    const { touches } = event as TouchEvent;
    const touch = touches[0];
    if (held && !held.isLifted && touch && touches.length === 1) follow(touch, event.timeStamp);
    if (held?.isLifted && event.cancelable) event.preventDefault();
  };

  const press = (event: PointerEvent) => {
    hasDragged = false;
    const { threshold, hold = 0, isDrawing, isFollowed } = settings();
    if (event.button !== 0 || isFollowed?.(event) === false) return;
    if (held) {
      if (!isDrawing || held.type !== 'touch' || event.pointerType !== 'pen') return;
      end(true);
    }
    const at = toStage(event);
    const waits = hold > 0 && event.pointerType !== 'mouse';
    held = {
      id: event.pointerId,
      type: event.pointerType,
      from: at,
      since: event.timeStamp,
      at,
      way: { x: 0, y: 0 },
      isHeld: !waits,
      isLifted: false,
      touched: event.target,
    };
    // A piece that is drawn elsewhere meanwhile keeps its touch, but no longer lies in the element. Left alone, the browser would
    // believe that the page still rolls, and take the next tap for the one that stops it.
    held.touched?.addEventListener('touchmove', keepPageStill, { passive: false, signal });
    if (event.pointerType === 'mouse') holdMouse(true);
    if (waits) held.timer = setTimeout(lift, hold);
    else if (threshold === 0) lift();
  };
  const follow = (event: { clientX: number; clientY: number }, time: number) => {
    if (!held) return;
    const at = toStage(event);
    const way = { x: at.x - held.from.x, y: at.y - held.from.y };
    const { threshold = 5, hold = 0, isMeant, onMove } = settings();
    if (!held.isLifted) {
      // While a touch begins, browsers let timers wait.
      const isHeld = held.isHeld || time - held.since >= hold;
      const verdict = judgeWay(way, { threshold, isHeld, isMeant });
      if (verdict === 'other') end(true);
      if (verdict === 'drag') lift();
    }
    if (!held?.isLifted) return;
    held.at = at;
    held.way = held.room ? keepInRoom(way, held.room) : way;
    onMove?.(held);
  };

  const isOurs = ({ pointerId }: PointerEvent) => pointerId === held?.id;
  const events = new AbortController();
  const { signal } = events;
  element.addEventListener('pointerdown', press, { signal });
  window.addEventListener(
    'pointermove',
    (event) => {
      if (!isOurs(event)) return;
      // Its button was let go where nobody told of it.
      if (event.pointerType === 'mouse' && event.buttons === 0) return end(false);
      const points = (settings().isDrawing && event.getCoalescedEvents?.()) || [];
      for (const point of points.length > 0 ? points : [event]) follow(point, event.timeStamp);
    },
    { signal },
  );
  window.addEventListener('pointercancel', (event) => isOurs(event) && end(true), { signal });
  window.addEventListener(
    'pointerup',
    (event) => {
      if (!isOurs(event)) return;
      end(false);
      // The click of this release, if there is one, comes before that.
      setTimeout(() => {
        hasDragged = false;
      });
    },
    { signal },
  );
  element.addEventListener('touchmove', keepPageStill, { passive: false, signal });
  // A finger that rests would open the browser's own menu.
  element.addEventListener('contextmenu', (event) => held && settings().hold && event.preventDefault(), { signal });
  element.addEventListener(
    'click',
    (event) => {
      if (!hasDragged) return;
      hasDragged = false;
      event.stopPropagation();
      event.preventDefault();
    },
    { capture: true, signal },
  );
  return () => {
    clearTimeout(held?.timer);
    if (held) holdMouse(false);
    events.abort();
  };
}

/** Lets the user drag with this element. What moves, and whether it is this one, is up to `onMove`. */
export function useDrag(element: RefObject<HTMLElement | null>, settings: DragSettings): void {
  const latest = useRef(settings);
  latest.current = settings;
  useEffect(() => (element.current ? followFinger(element.current, () => latest.current) : undefined), [element]);
}
