/** Stars of a result: three for everything right. Whatever a page or a server tells, they stay between 0 and 3. */
export function starsOf(right: number, total: number): number {
  return total > 0 ? Math.min(Math.max(Math.round((right / total) * 3) || 0, 0), 3) : 0;
}

/** A share in percent, with two decimals unless told otherwise; 0 of nothing. */
export function percentOf(done: number, total: number, { decimals = 2, most = Number.POSITIVE_INFINITY } = {}): number {
  const scale = 10 ** decimals;
  return total > 0 && done > 0 ? Math.min(Math.round((done / total) * 100 * scale) / scale, most) : 0;
}
