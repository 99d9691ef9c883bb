/** 99 is the last number that a badge has room for. */
export const badgeText = (count: number): string => (count > 99 ? '99+' : String(count || 0));
