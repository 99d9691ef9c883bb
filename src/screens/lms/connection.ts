import { tellUser } from '@/core';
import { device } from '@/platform';
import { isUsable, NetworkStatus } from '@/services';

/** An iPhone learns late whether the internet answers: there the lists of a class ask for a connection alone. */
export async function isConnected(): Promise<boolean> {
  const state = await NetworkStatus.getNetInfoCustom();
  return device.system === 'ios' ? state.isConnected : isUsable(state);
}

export async function requireConnection(): Promise<boolean> {
  if (await isConnected()) return true;
  tellUser('Warning_Offline', 'Warning');
  return false;
}
