import type { OpenedCache, OpenedMessage, OpenedParameter, PageMessage, PushMessage } from '@/platform';
import { findApp, isFile, keepApp, keepHosted, renewFile, whole } from './appFiles';
import { keepPicture, showPicture } from './pictures';

declare const self: ServiceWorkerGlobalScope;

const openedCache: OpenedCache = 'opened-notifications';
const openedParameter: OpenedParameter = 'notification';

/** How long a start waits for the newest page and settings before it takes the kept ones, in milliseconds. */
const patience = 150;

self.addEventListener('install', (event) => {
  event.waitUntil(keepApp().then(() => self.skipWaiting()));
});

self.addEventListener('activate', (event) => {
  event.waitUntil(self.clients.claim());
});

self.addEventListener('fetch', (event) => {
  const { request } = event;
  if (request.method !== 'GET') return;
  const { origin, pathname } = new URL(request.url);
  if (origin !== self.location.origin) {
    if (request.destination === 'image') event.respondWith(showPicture(event));
  } else if (request.mode === 'navigate' && !isOtherPage(pathname)) {
    event.respondWith(newestOrKept('/index.html', fetchNewest(request)));
    // A newer version is fetched whole behind the running one, for the next start without network.
    event.waitUntil(keepApp().catch(() => {}));
  } else if (pathname === '/settings.json') {
    const newest = fetchNewest(request).then((response) => whole(pathname, response));
    // They change without a new version of the app.
    event.waitUntil(newest.then((settings) => renewFile(pathname, settings.clone())).catch(() => {}));
    event.respondWith(newestOrKept(pathname, newest));
  } else if (pathname.startsWith('/assets/')) {
    // A file that is gone belonged to an older version: the next start needs the new one.
    const answer = findApp(pathname).then((kept) => kept ?? fetchFile(pathname, request));
    event.respondWith(answer);
    event.waitUntil(answer.then(({ ok }) => (ok ? keepHosted(pathname) : keepApp())).catch(() => {}));
  } else if (pathname !== '/files.json') {
    // Also what is none of the app's files: a school may have its web services on the same origin.
    const ask = () => (request.destination === 'image' ? showPicture(event) : fetch(request));
    event.respondWith(findApp(pathname).then((kept) => kept ?? ask()));
  }
});

/** Pages beside the app, such as the tests' own, come as they are. */
const isOtherPage = (pathname: string): boolean => pathname.endsWith('.html') && pathname !== '/index.html';

/**
 * The browser asks the server whether its own copy still counts; else a server that says nothing about it lets it count for days.
 * Only the address is passed on: for the request itself the browser may have an answer by its usual rules, which it got while
 * this worker was starting.
 */
const fetchNewest = ({ url, redirect }: Request): Promise<Response> => fetch(url, { cache: 'no-cache', redirect });

/**
 * A file that isn't kept. The browser may have stored a web page that once came in its place, so the server is asked again;
 * a page that still comes isn't handed on, or the browser would take it for the file when the right one is there.
 */
async function fetchFile(path: string, request: Request): Promise<Response> {
  for (const ask of [fetch, fetchNewest]) {
    const answer = await ask(request);
    if (isFile(path, answer)) return answer;
  }
  return Response.error();
}

async function newestOrKept(path: string, asked: Promise<Response>): Promise<Response> {
  const late = new Promise<void>((resolve) => setTimeout(resolve, patience));
  const newest = asked.then((response) => (isFile(path, response) ? response : undefined)).catch(() => undefined);
  return (await Promise.race([newest, late])) ?? (await findApp(path)) ?? asked;
}

async function keepOpened(files: string[]): Promise<void> {
  // One by one: the first file of an app brings all the others.
  for (const file of files) await keepHosted(file).catch(() => {});
}

self.addEventListener('message', (event) => {
  const message = event.data as PageMessage;
  if (message.kind === 'unattended') event.waitUntil(self.clients.claim());
  else if (message.kind === 'shown')
    event.waitUntil(Promise.all([...message.pictures.map(keepPicture), keepOpened(message.files)]));
});

self.addEventListener('notificationclick', (event) => {
  event.notification.close();
  event.waitUntil(openApp(event.notification.data));
});

/** Brings the open app to the front, or opens it with the message. */
async function openApp(message: PushMessage): Promise<void> {
  const windows = await self.clients.matchAll({ type: 'window', includeUncontrolled: true });
  for (const client of windows) client.postMessage({ kind: 'opened', message } satisfies OpenedMessage);
  if (windows[0]) {
    await windows[0].focus();
    return;
  }
  const key = crypto.randomUUID();
  const cache = await caches.open(openedCache);
  await cache.put(`/${key}`, Response.json(message));
  await self.clients.openWindow(`/?${openedParameter}=${key}`);
}
