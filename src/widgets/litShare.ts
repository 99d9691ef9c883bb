/** A star takes a sixth of its row, so that a quarter of a star lies between two. */
const star = 1 / 6;
const step = star * 1.25;

/** How much of a row of five stars shines: whole stars with the gaps behind them, and the left part of the next one. */
export function litShare(rating: number): number {
  const whole = Math.min(5, Math.max(0, Math.floor(rating)));
  return Math.min(1, whole * step + Math.max(0, rating - whole) * star);
}
