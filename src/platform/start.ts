import { listenForBack } from './backButton';
import { leaveHistory } from './browserHistory';
import { watchFinger } from './focusRing';
import { say } from './language';
import { watchPictures } from './lostPictures';
import { showPlainPage } from './plainPage';
import { claimTab } from './singleTab';
import { sleep } from './sleep';
import type { PageMessage } from './workerMessages';

const closedKey = 'closed';

/** Why the browser keeps nothing for the app, and what helps; null when it does keep things. */
function findObstacle(): string | null {
  if (!isSecureContext) {
    return say(
      'This address is not encrypted, so the browser can’t save your work: open it with https://.',
      'Địa chỉ này không được mã hoá nên trình duyệt không lưu được bài của bạn: hãy mở bằng https://.',
    );
  }
  try {
    sessionStorage.getItem(closedKey);
    return null;
  } catch {
    return say(
      'The browser may not save your work: allow cookies for this page, then open it again.',
      'Trình duyệt không được phép lưu bài của bạn: hãy cho phép cookie cho trang này rồi mở lại.',
    );
  }
}

/**
 * What the device needs before the app is drawn; fulfilled once this tab may run it. Never fulfilled where it can't run,
 * nor after the user has left it: a plain page says so then.
 */
export async function startDevice(): Promise<void> {
  const obstacle = findObstacle();
  if (obstacle) {
    showPlainPage(say('Pelorin can’t run here', 'Pelorin không chạy được ở đây'), obstacle);
    return new Promise(() => {});
  }
  if (sessionStorage.getItem(closedKey)) {
    sessionStorage.removeItem(closedKey);
    const again = { text: say('Open again', 'Mở lại'), onPress: () => location.reload() };
    showPlainPage(say('See you soon!', 'Hẹn gặp lại!'), say('Pelorin is closed.', 'Pelorin đã đóng.'), again);
    return new Promise(() => {});
  }
  await claimTab();
  listenForBack();
  watchFinger();
  watchPictures();
}

/**
 * Lets the app start without network from now on: a worker keeps its files and the pictures of the catalogue,
 * also those shown, and the hosted app opened, before it was there. It fetches a lot at first, so it begins once the first screen is ready.
 */
export async function keepForOffline(): Promise<void> {
  const workers = navigator.serviceWorker;
  if (!workers) return;
  if (import.meta.env.DEV) {
    // One that a built app has left on this port would show that app's files.
    for (const old of await workers.getRegistrations()) await old.unregister();
    return;
  }
  const isAttended = Boolean(workers.controller);
  await workers.register('/app-worker.js');
  if (isAttended) return;
  const { active } = await workers.ready;
  if (!workers.controller)
    await new Promise((resolve) => {
      workers.addEventListener('controllerchange', resolve, { once: true });
      // It passes over a page that was still on its way when it began, and one that was loaded past it.
      active?.postMessage({ kind: 'unattended' } satisfies PageMessage);
    });
  const shown = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
  const isOwn = ({ name }: PerformanceEntry) => name.startsWith(location.origin);
  const pictures = shown.filter((file) => file.initiatorType === 'img' && !isOwn(file)).map(({ name }) => name);
  const files = shown.filter(isOwn).map(({ name }) => new URL(name).pathname);
  const message: PageMessage = { kind: 'shown', pictures: [...new Set(pictures)], files: [...new Set(files)] };
  workers.controller?.postMessage(message);
}

/** Closes the window where the browser allows it; else the app ends on a plain page with a way back. */
export async function exitApp(): Promise<void> {
  window.close();
  await sleep(150);
  // A browser that doesn't move must not keep the user here.
  await Promise.race([leaveHistory(), sleep(500)]);
  sessionStorage.setItem(closedKey, '1');
  location.reload();
}

export function restartApp(): void {
  location.reload();
}
