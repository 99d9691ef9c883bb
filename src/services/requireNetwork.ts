import { tellUser, whileBusy } from '@/core';
import { openScreens } from '@/platform';
import { isOnline } from './NetworkStatus';

type Words = [title?: 'Alert' | 'Warning', text?: 'Check_Network' | 'Warning_Offline'];

const sayOffline = (...[title = 'Alert', text = 'Check_Network']: Words): void => tellUser(text, title);

const shownScreen = () => openScreens.list().at(-1);

/** Says so when there is no network, unless the user has left the screen: after a break it can take 15 s until that is known. */
export async function requireNetwork(...words: Words): Promise<boolean> {
  const asking = shownScreen();
  if (await isOnline()) return true;
  if (shownScreen() === asking) sayOffline(...words);
  return false;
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
