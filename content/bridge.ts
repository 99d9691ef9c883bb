/** The hidden page through which the app reaches the documents folder. It answers the app's origin only. */
import { openFile } from './documents';
import type { FilePart, Reply, Request } from './messages';

/** Opens the local server. One with older settings may serve until the new one takes over. */
async function openServer(settings: string): Promise<void> {
  const address = new URL(`/sw.js?${encodeURIComponent(settings)}`, location.href).href;
  const registration = await navigator.serviceWorker.register(address);
  const coming = registration.installing ?? registration.waiting;
  if (registration.active?.scriptURL === address || !coming) return;
  await new Promise<void>((resolve, reject) => {
    coming.addEventListener('statechange', () => {
      if (coming.state === 'activated') resolve();
      else if (coming.state === 'redundant') reject(new Error('The local server could not be installed.'));
    });
  });
}

/** Reads a file for the local server, which can't do it itself in Safari's engine. */
async function readPart({ data, ports: [port] }: MessageEvent<FilePart>): Promise<void> {
  const read = async () => (await (await openFile(data.path)).getFile()).slice(data.from, data.to).arrayBuffer();
  port?.postMessage(await read().catch(() => null));
}

async function start(): Promise<void> {
  parent.postMessage({ kind: 'here' } satisfies Reply, '*');
  const settings = await (await fetch('/settings.json', { cache: 'no-store' })).text();
  const { appOrigins }: { appOrigins: string[] } = JSON.parse(settings);
  const tell = (reply: Reply) => {
    for (const app of appOrigins) parent.postMessage(reply, app);
  };
  try {
    // A shown page could have put another worker before the local server, and no page would open any more.
    for (const worker of await navigator.serviceWorker.getRegistrations()) {
      if (worker.scope !== `${location.origin}/`) await worker.unregister();
    }
    await openServer(settings);
    navigator.serviceWorker.onmessage = readPart;
    const files = new Worker('/files.js');
    files.onmessage = ({ data }: MessageEvent<Reply>) => tell(data);
    addEventListener('message', ({ source, origin, data }: MessageEvent<Request>) => {
      if (source !== parent || !appOrigins.includes(origin)) return;
      if ('operation' in data && data.operation === 'greet') tell({ kind: 'done', id: data.id, value: undefined });
      else files.postMessage(data);
    });
    // Pages that the app made itself live as long as it runs.
    await caches.delete('pages');
    tell({ kind: 'ready' });
  } catch (error) {
    tell({ kind: 'failed', message: String(error) });
  }
}

start();
