import type { Point } from '@/widgets';

/** What a finger finds at least. */
const finger = 44;

/**
 * How wide the square is in which each icon is hit: as large as a finger needs, and shared out between neighbours that are
 * closer, also with those of `others`. It is never smaller than the icon.
 */
export const reachOf = (icons: readonly Point[], size: number, others: readonly Point[] = []): number[] =>
  icons.map((icon, index) => {
    const distances = [...icons.filter((_, other) => other !== index), ...others].map((other) =>
      Math.max(Math.abs(other.x - icon.x), Math.abs(other.y - icon.y)),
    );
    return Math.max(size, Math.min(finger, ...distances));
  });
