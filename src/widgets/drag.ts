import type { Point } from '@/platform';

export type { Point };

/** What a finger's way means so far, before it drags: still a press, a drag, or somebody else's, as when a list scrolls. */
export function judgeWay(
  way: Point,
  { threshold, isHeld, isMeant }: { threshold: number; isHeld: boolean; isMeant?(way: Point): boolean },
): 'press' | 'drag' | 'other' {
  if (Math.hypot(way.x, way.y) < threshold) return 'press';
  return isHeld && (isMeant?.(way) ?? true) ? 'drag' : 'other';
}

/** How far something may be dragged each way. */
export interface Room {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

type Box = Pick<DOMRect, 'left' | 'right' | 'top' | 'bottom'>;

/** The room of a box inside a frame. One that is larger than its frame stays where it is. */
export const roomWithin = (box: Box, frame: Box): Room => ({
  left: Math.min(0, frame.left - box.left),
  right: Math.max(0, frame.right - box.right),
  top: Math.min(0, frame.top - box.top),
  bottom: Math.max(0, frame.bottom - box.bottom),
});

export const keepInRoom = ({ x, y }: Point, { left, right, top, bottom }: Room): Point => ({
  x: Math.max(left, Math.min(x, right)),
  y: Math.max(top, Math.min(y, bottom)),
});
