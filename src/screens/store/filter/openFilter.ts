/*
 * Opens the filter for a screen, provided that ensureOnline agrees.
 */
import { AppGlobals, type TypeScreen } from '@/core';
import { ensureOnline } from '@/services';

export async function openFilter(screen: TypeScreen): Promise<void> {
  if (await ensureOnline()) await AppGlobals.Ref.Filter?.Show(screen);
}
