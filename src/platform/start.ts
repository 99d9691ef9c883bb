import type { ShownPictures } from '../app-worker/pictures';
import { guardHistory } from './backButton';
import { say } from './language';
import { showPlainPage } from './plainPage';
import { claimTab } from './singleTab';

const closedKey = 'closed';

/**
 * What the device needs before the app is drawn; fulfilled once this tab may run it.
 * Never fulfilled after the user has left the app: a plain page then offers to start it again.
 */
export async function startDevice(): Promise<void> {
  if (sessionStorage.getItem(closedKey)) {
    sessionStorage.removeItem(closedKey);
    const again = { text: say('Open again', 'Mở lại'), onPress: () => location.reload() };
    showPlainPage(say('See you soon!', 'Hẹn gặp lại!'), say('Pelorin is closed.', 'Pelorin đã đóng.'), again);
    return new Promise(() => {});
  }
  await claimTab();
  guardHistory();
}

/**
 * Lets the app start without network from now on: a worker keeps its files and the pictures of the catalogue,
 * also those shown before it was there. It fetches a lot at first, so it begins once the first screen is ready.
 */
export async function keepForOffline(): Promise<void> {
  const workers = navigator.serviceWorker;
  if (!workers || import.meta.env.DEV) return;
  const isFirst = !workers.controller;
  await workers.register('/app-worker.js');
  if (!isFirst) return;
  workers.addEventListener(
    'controllerchange',
    () => {
      const shown = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const pictures = shown.filter(({ initiatorType, name }) => initiatorType === 'img' && !name.startsWith(location.origin));
      const message: ShownPictures = { kind: 'shown', urls: [...new Set(pictures.map(({ name }) => name))] };
      workers.controller?.postMessage(message);
    },
    { once: true },
  );
}

/** Closes the window where the browser allows it; else the app ends on a plain page with a way back. */
export function exitApp(): void {
  window.close();
  setTimeout(() => {
    sessionStorage.setItem(closedKey, '1');
    location.reload();
  }, 150);
}

export function restartApp(): void {
  location.reload();
}
