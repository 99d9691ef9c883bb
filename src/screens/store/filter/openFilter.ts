import { AppGlobals, requireNetwork, whileBusy } from '@/app';
import type { TypeScreen } from '@/app/types';

export async function openFilter(screen: TypeScreen): Promise<void> {
  if (await whileBusy(() => requireNetwork())) await AppGlobals.Ref.Filter?.Show(screen);
}
