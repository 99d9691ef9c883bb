import { tellUser } from '@/core';
import { device } from '@/platform';
import { isUsable, NetworkStatus } from '@/services';

/** An iPhone learns late whether the internet answers: there the lists of a class ask for a connection alone. */
export async function isConnected(): Promise<boolean> {
  const state = await NetworkStatus.getNetInfoCustom();
  return device.system === 'ios' ? state.isConnected : isUsable(state);
}

/** Says so when there is none, unless nobody waits for the list any more. */
export async function requireConnection(isOld: () => boolean): Promise<boolean> {
  const isThere = await isConnected();
  if (isOld()) return false;
  if (!isThere) tellUser('Warning_Offline', 'Warning');
  return isThere;
}
