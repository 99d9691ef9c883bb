import { AppGlobals, type TypeScreen, whileBusy } from '@/core';
import { requireNetwork } from '@/services';

export async function openFilter(screen: TypeScreen): Promise<void> {
  if (await whileBusy(() => requireNetwork())) await AppGlobals.Ref.Filter?.Show(screen);
}
