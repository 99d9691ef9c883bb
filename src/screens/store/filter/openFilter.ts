import { AppGlobals } from '@/app';
import type { TypeScreen } from '@/app/types';
import { requireNetwork } from '../requireNetwork';

export async function openFilter(screen: TypeScreen): Promise<void> {
  if (await requireNetwork()) await AppGlobals.Ref.Filter?.Show(screen);
}
