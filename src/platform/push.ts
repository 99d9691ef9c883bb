import { device } from './device';
import { keyValue } from './keyValue';
import { logger } from './logger';
import { appState } from './screen';
import type { OpenedCache, OpenedMessage, OpenedParameter, PushMessage } from './workerMessages';

export type { PushMessage };

type Listener = (message: PushMessage) => void;

const openedCache: OpenedCache = 'opened-notifications';
const openedParameter: OpenedParameter = 'notification';

const messageListeners = new Set<Listener>();
const openedListeners = new Set<Listener>();
/** Tapped while the app was still starting: the first listener is told. */
let unheard: PushMessage[] = [];
const inBrowser = typeof document !== 'undefined';
const retryAfter = 10_000;

let stream: EventSource | null = null;

/** Names this device to the push service. */
function readToken(): string {
  const token = keyValue.get('pushToken') ?? crypto.randomUUID();
  keyValue.set('pushToken', token);
  return token;
}

function readMessage(text: string): PushMessage {
  const { title, body, data } = JSON.parse(text);
  const entries = Object.entries(data ?? {}).map(([name, value]) => [
    name,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]);
  return { title: String(title ?? ''), body: String(body ?? ''), data: Object.fromEntries(entries) };
}

/** The app is in front: it hears the message itself. Hidden, the system shows it. */
async function receive(message: PushMessage): Promise<void> {
  const isShown = appState.current() === 'background' && message.title !== '' && (await notify(message));
  if (!isShown) for (const listener of [...messageListeners]) listener(message);
}

async function notify(message: PushMessage): Promise<boolean> {
  if (!('Notification' in globalThis) || Notification.permission !== 'granted') return false;
  try {
    const worker = await navigator.serviceWorker?.getRegistration();
    if (!worker?.active) return false;
    await worker.showNotification(message.title, { body: message.body, icon: '/icon.svg', badge: '/icon.svg', data: message });
    return true;
  } catch (error) {
    logger.warn('Notification:', error);
    return false;
  }
}

function listen(address: string): void {
  const url = new URL(address, location.href);
  url.searchParams.set('token', readToken());
  stream?.close();
  stream = new EventSource(url);
  stream.onmessage = ({ data }) => {
    try {
      void receive(readMessage(data));
    } catch (error) {
      logger.warn('Push message:', error);
    }
  };
  // The browser comes back by itself after a break, but gives up after an answer that is no stream.
  stream.onerror = () => {
    if (stream?.readyState === EventSource.CLOSED) setTimeout(listen, retryAfter, address);
  };
}

const nextTap = () => new Promise((resolve) => document.addEventListener('click', resolve, { once: true }));

/** Browsers ask the user only after a tap. On a phone the first one fills the screen, and Firefox allows a tap one wish. */
async function askPermission(): Promise<boolean> {
  if (!('Notification' in globalThis)) return false;
  if (Notification.permission === 'default') {
    await nextTap();
    await nextTap();
    await Notification.requestPermission();
  }
  return Notification.permission === 'granted';
}

async function readInitial(): Promise<PushMessage | null> {
  const address = new URL(location.href);
  const key = address.searchParams.get(openedParameter);
  if (!key) return null;
  address.searchParams.delete(openedParameter);
  history.replaceState(history.state, '', address);
  const cache = await caches.open(openedCache);
  const kept = await cache.match(`/${key}`);
  await cache.delete(`/${key}`);
  return kept ? kept.json() : null;
}

const initial: Promise<PushMessage | null> = inBrowser
  ? readInitial().catch((error) => {
      logger.warn('Opened notification:', error);
      return null;
    })
  : Promise.resolve(null);

if (inBrowser) {
  navigator.serviceWorker?.addEventListener('message', ({ data }: MessageEvent<OpenedMessage | null>) => {
    if (data?.kind !== 'opened') return;
    if (openedListeners.size === 0) unheard.push(data.message);
    for (const listener of [...openedListeners]) listener(data.message);
  });
}

export const push = {
  /** Listens to the installation's stream of messages for as long as the app is open. */
  start(address: string): void {
    if (inBrowser && address) listen(address);
  },
  /** The device's token; an empty text when the user doesn't allow notifications. */
  async getToken(): Promise<string> {
    return inBrowser && (await askPermission()) ? readToken() : '';
  },
  /** Messages that arrive while the app is in front. */
  onMessage(listener: Listener): () => void {
    messageListeners.add(listener);
    return () => messageListeners.delete(listener);
  },
  /** Messages tapped among the system's notifications while the app is open. */
  onOpened(listener: Listener): () => void {
    openedListeners.add(listener);
    const waiting = unheard;
    unheard = [];
    for (const message of waiting) listener(message);
    return () => openedListeners.delete(listener);
  },
  /** The message whose tap has opened the app. */
  getInitial: (): Promise<PushMessage | null> => initial,
  setBadge(count: number): void {
    if (inBrowser) void navigator.setAppBadge?.(count).catch(() => logger.info(`No badge on this ${device.system} device.`));
  },
};
