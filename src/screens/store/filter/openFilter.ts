import { AppGlobals, busy, requireNetwork, rest } from '@/app';
import type { TypeScreen } from '@/app/types';

export async function openFilter(screen: TypeScreen): Promise<void> {
  busy();
  const isReachable = await requireNetwork();
  rest();
  if (isReachable) await AppGlobals.Ref.Filter?.Show(screen);
}
