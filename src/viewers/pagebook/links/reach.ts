/** What a finger finds at least. */
const finger = 44;

/**
 * How wide the square is in which each icon is hit: as large as a finger needs, and shared out between neighbours that are
 * closer. It is never smaller than the icon.
 */
export const reachOf = (icons: readonly { x: number; y: number }[], size: number): number[] =>
  icons.map((icon, index) => {
    const distances = icons
      .filter((_, other) => other !== index)
      .map((other) => Math.max(Math.abs(other.x - icon.x), Math.abs(other.y - icon.y)));
    return Math.max(size, Math.min(finger, ...distances));
  });
