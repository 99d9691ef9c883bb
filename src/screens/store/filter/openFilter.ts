import { AppGlobals } from '@/app';
import type { TypeScreen } from '@/app/types';
import { busy, rest } from '../busy';
import { requireNetwork } from '../requireNetwork';

export async function openFilter(screen: TypeScreen): Promise<void> {
  busy();
  const isReachable = await requireNetwork();
  rest();
  if (isReachable) await AppGlobals.Ref.Filter?.Show(screen);
}
