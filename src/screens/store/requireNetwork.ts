/*
 * Tells whether the device is online and, in requireNetwork, shows an alert when it isn't.
 */
import { AppGlobals } from '@/app/AppGlobals';
import { showAlert } from '@/platform';
import { NetworkStatus } from '@/services/NetworkStatus';
import { UIStrings } from '@/services/UIStrings';

export async function isOnline(): Promise<boolean> {
  const { isConnected, isInternetReachable } = await NetworkStatus.getNetInfoCustom();
  // Only a plain true counts as reachable; a state that is null or undefined is treated as
  // offline.
  return isConnected && isInternetReachable === true;
}

/** Says so when there is no network. */
export async function requireNetwork(
  title: 'Alert' | 'Warning' = 'Alert',
  text: 'Check_Network' | 'Warning_Offline' = 'Check_Network',
): Promise<boolean> {
  if (await isOnline()) return true;
  showAlert(UIStrings[title][AppGlobals.Language], UIStrings[text][AppGlobals.Language]);
  return false;
}
