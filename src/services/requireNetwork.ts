import { tellUser, whileBusy } from '@/core';
import { isOnline } from './NetworkStatus';

export type Words = [title?: 'Alert' | 'Warning', text?: 'Check_Network' | 'Warning_Offline'];

const sayOffline = (...[title = 'Alert', text = 'Check_Network']: Words): void => tellUser(text, title);

/**
 * Whether a step may go on: without network it says so. After a break it can take 15 s until that is known, and whoever has done
 * something else by then, as `isOld` tells, is neither taken on nor told anything.
 */
export async function requireNetwork(isOld: () => boolean, ...words: Words): Promise<boolean> {
  const hasNetwork = await isOnline();
  if (isOld()) return false;
  if (!hasNetwork) sayOffline(...words);
  return hasNetwork;
}

/**
 * `whileBusy` for work that needs the network: without one it says so, and answers undefined. Who has given up the work hears
 * nothing any more.
 */
export async function whileOnline<Result>(
  work: (isGivenUp: () => boolean) => Promise<Result>,
  ...words: Words
): Promise<Result | undefined> {
  let isOffline = false;
  const result = await whileBusy(async (isGivenUp) => {
    isOffline = !(await isOnline());
    return isOffline || isGivenUp() ? undefined : work(isGivenUp);
  });
  if (isOffline) sayOffline(...words);
  return result;
}

/** For what only opens something, and reads nothing first: whether it may go on. */
export const ensureOnline = async (...words: Words): Promise<boolean> => (await whileOnline(async () => true, ...words)) === true;
