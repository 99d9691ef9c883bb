import { AppGlobals, requireNetwork, whileBusy } from '@/core';
import type { TypeScreen } from '@/core/types';

export async function openFilter(screen: TypeScreen): Promise<void> {
  if (await whileBusy(() => requireNetwork())) await AppGlobals.Ref.Filter?.Show(screen);
}
