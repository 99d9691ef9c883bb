import { tellUser } from '@/core';
import { isOnline } from './NetworkStatus';

/** Says so when there is no network. */
export async function requireNetwork(
  title: 'Alert' | 'Warning' = 'Alert',
  text: 'Check_Network' | 'Warning_Offline' = 'Check_Network',
): Promise<boolean> {
  if (await isOnline()) return true;
  tellUser(text, title);
  return false;
}
