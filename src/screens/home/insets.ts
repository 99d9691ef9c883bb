import type { Insets } from '@/core';

/**
 * What to store when the device reports its edges, or null to keep what is stored. A phone's upper edge counts half,
 * since the screens leave room there anyway; a tablet needs none.
 */
export function chooseInsets(stored: Insets | null, given: Insets, isTablet: boolean): Insets | null {
  if (isTablet) return stored ? null : { top: 0 };
  return !stored || stored.top < given.top / 2 ? { ...given, top: given.top / 2 } : null;
}
