const cacheName = 'pictures';
const atMost = 500;
/** How long a kept picture waits for a newer one, in milliseconds. */
const patience = 1500;

/** Servers that don't let their pictures be read: those can't be kept without taking far more room than they need. */
const closedServers = new Set<string>();
let kept = 0;

const fetchReadable = (url: string) => fetch(url, { mode: 'cors', credentials: 'omit' });

async function store(url: string, picture: Response): Promise<void> {
  const cache = await caches.open(cacheName);
  await cache.put(url, picture);
  if (kept++ % 50 !== 0) return;
  // The picture shown longest ago stands first.
  const urls = await cache.keys();
  for (const old of urls.slice(0, Math.max(0, urls.length - atMost))) await cache.delete(old);
}

export async function keepPicture(url: string): Promise<void> {
  try {
    const picture = await fetchReadable(url);
    if (picture.ok) await store(url, picture);
  } catch {
    // Not kept; it is shown from the network the next time.
  }
}

/** A picture from the network, or the kept one when the network is late or gone. */
export async function showPicture(event: FetchEvent): Promise<Response> {
  const { url } = event.request;
  const { origin } = new URL(url);
  if (closedServers.has(origin)) return fetch(event.request);

  const old = await (await caches.open(cacheName)).match(url);
  const answer = fetchReadable(url);
  event.waitUntil(answer.then((picture) => (picture.ok ? store(url, picture.clone()) : undefined)).catch(() => {}));
  const newest = answer.then((picture) => (picture.ok ? picture : (old ?? picture)));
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
