import type { Point } from './drag';

export interface Zoom extends Point {
  scale: number;
}

export const whole: Zoom = { scale: 1, x: 0, y: 0 };

/** The zoom whose picture lies `x` and `y` beside the middle, no further than its edges allow. */
export function keepCovered({ scale, x, y }: Zoom, { width, height }: { width: number; height: number }): Zoom {
  const within = (way: number, length: number) => {
    const most = (length * (scale - 1)) / 2;
    return Math.max(-most, Math.min(way, most));
  };
  return { scale, x: within(x, width), y: within(y, height) };
}

/** The point under the fingers, measured from the middle of the frame, stays under them. */
export function zoomAround({ scale, x, y }: Zoom, next: number, at: Point): Zoom {
  const growth = next / scale;
  return { scale: next, x: at.x - (at.x - x) * growth, y: at.y - (at.y - y) * growth };
}
