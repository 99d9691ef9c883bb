import { AppGlobals, type TypeScreen } from '@/core';
import { whileOnline } from '@/services';

export async function openFilter(screen: TypeScreen): Promise<void> {
  if (await whileOnline(async () => true)) await AppGlobals.Ref.Filter?.Show(screen);
}
