/*
 * Asks the configured address for the newest version and, when the running app is older, shows an
 * alert that leads to the store page. CheckVersionAppInStore drives it: fetchStoreVersion turns a
 * failure into null, which makes the loop wait and ask again, while a version goes to the host and
 * then to CompareVersion. The count of postponements is kept in keyValue under skipKey, so each
 * alert goes on from the last.
 */
import { AppGlobals, config, hostActions, UIStrings } from '@/core';
import { type AlertButton, device, exitApp, keyValue, logger, openOutside, showAlert, sleep } from '@/platform';
import { send } from '@/services';

const skipKey = 'TimeSkipUpdate';
const tries = 3;
const tryAgainAfter = 1000;

/** Below 0 when `a` is older than `b`; a missing part counts as 0. */
export function compareVersions(a: string, b: string): number {
  // Parts are compared as whole numbers, so 2.9 against 2.72 gives 9 - 72 = -63; a part that
  // doesn't start with a number counts as 0.
  const [left, right] = [a, b].map((version) => version.split('.').map((part) => Number.parseInt(part, 10) || 0));
  for (let part = 0; part < Math.max(left?.length ?? 0, right?.length ?? 0); part++) {
    const difference = (left?.[part] ?? 0) - (right?.[part] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
}

async function fetchStoreVersion(): Promise<string | null> {
  try {
    // Each system has a store of its own, and its own newest version.
    const address = new URL(config.storeVersionAddress);
    address.searchParams.set('system', device.system);
    const { version } = JSON.parse((await send({ address })).text);
    return typeof version === 'string' ? version : null;
  } catch (error) {
    logger.warn('Version in the store:', error);
    return null;
  }
}

function update(): void {
  openOutside(config.storePage);
  exitApp();
}

/** Offers the newer app; answers whether it did. The user may put it off five times. */
function CompareVersion(versionInStore: string): boolean {
  if (compareVersions(config.VersionApp, versionInStore) >= 0) {
    // Starts the count afresh, so that the next newer version can be put off the full number of
    // times.
    keyValue.set(skipKey, '0');
    return false;
  }
  const language = AppGlobals.Language;
  const skipped = Number.parseInt(keyValue.get(skipKey) ?? '', 10) || 0;
  // With a limit of 5 and 2 postponements the later button shows 3; at 0 it is left out and only
  // the update button remains.
  const left = config.TimeSkipUpdate - skipped;
  const later: AlertButton = {
    text: `${UIStrings.Later[language]}(${left})`,
    style: 'cancel',
    onPress: () => keyValue.set(skipKey, String(skipped + 1)),
  };
  const store = device.system === 'ios' ? 'Appstore!' : 'Playstore!';
  showAlert(UIStrings.newVersionAvailable[language], UIStrings.notifyDownloadNewVersion[language].replace('#store#', store), [
    ...(left > 0 ? [later] : []),
    { text: UIStrings.Update[language], onPress: update },
  ]);
  return true;
}

export async function CheckVersionAppInStore(): Promise<void> {
  if (!config.storeVersionAddress) return;
  for (let left = tries; left > 0; left--) {
    const version = await fetchStoreVersion();
    if (version) {
      hostActions.updateCurrentReleaseVersion(config.VersionApp);
      hostActions.updateStoreVersion(version);
      CompareVersion(version);
      return;
    }
    await sleep(tryAgainAfter);
  }
}
