import { guardHistory } from './backButton';
import { say } from './language';
import { logger } from './logger';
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
  if (import.meta.env.PROD) {
    navigator.serviceWorker
      ?.register('/app-worker.js', { type: 'module' })
      .catch((error) => logger.warn('Service worker:', error));
  }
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
