import { findIn, isFile } from './appFiles';

const cacheName = 'pictures';
/** For all kept pictures, in bytes: covers take little of it, but the photos of a class never end. */
const room = 200 * 2 ** 20;
/** How long a kept picture waits for a newer one, in milliseconds. */
const patience = 1500;

/** Servers that don't let their pictures be read: those can't be kept without taking far more room than they need. */
const closedServers = new Set<string>();
/** Bytes that came since the room was last looked over; the worker doesn't know what was there before it began. */
let added = room;

const fetchReadable = (url: string) => fetch(url, { mode: 'cors', credentials: 'omit' });

/** One after another, so that none that has just been shown again goes with the old ones. */
let last: Promise<unknown> = Promise.resolve();

async function store(url: string, picture: Response): Promise<void> {
  const bytes = await picture.blob();
  const turn = last.then(() => put(url, bytes));
  last = turn.catch(() => {});
  await turn;
}

async function put(url: string, bytes: Blob): Promise<void> {
  const cache = await caches.open(cacheName);
  // Not every server says how large a picture is, and reading them all to know would take long.
  await cache.put(url, new Response(bytes, { headers: { 'Content-Length': String(bytes.size) } }));
  added += bytes.size;
  if (added < room / 10) return;
  added = 0;
  await makeRoom(cache);
}

/** Lets those go that were shown longest ago: they stand first. */
async function makeRoom(cache: Cache): Promise<void> {
  const [urls, pictures] = await Promise.all([cache.keys(), cache.matchAll()]);
  let taken = 0;
  for (const [index, picture] of [...pictures.entries()].reverse()) {
    taken += Number(picture.headers.get('Content-Length') ?? (await picture.blob()).size);
    const url = urls[index];
    if (taken > room && url) await cache.delete(url);
  }
}

export async function keepPicture(url: string): Promise<void> {
  try {
    const picture = await fetchReadable(url);
    if (isFile(url, picture)) await store(url, picture);
  } catch {
    // Not kept; it is shown from the network the next time.
  }
}

/** A picture from the network, or the kept one when the network is late or gone. */
export async function showPicture(event: FetchEvent): Promise<Response> {
  const { url } = event.request;
  const { origin } = new URL(url);
  const old = await findIn(await caches.open(cacheName), url);
  if (!old && closedServers.has(origin)) return fetch(event.request);

  const answer = fetchReadable(url);
  event.waitUntil(answer.then((picture) => (isFile(url, picture) ? store(url, picture.clone()) : undefined)).catch(() => {}));
  const newest = answer.then((picture) => (isFile(url, picture) ? picture : (old ?? picture)));
  if (old) {
    const late = new Promise<Response>((resolve) => setTimeout(resolve, patience, old));
    return Promise.race([newest.catch(() => old), late]);
  }
  return newest.catch(async () => {
    const picture = await fetch(event.request);
    closedServers.add(origin);
    return picture;
  });
}
