/** The hidden page through which the app reaches the documents folder. It answers the app's origin only. */
import type { Reply, Request } from './messages';

async function start(): Promise<void> {
  parent.postMessage({ kind: 'here' } satisfies Reply, '*');
  const { appOrigins }: { appOrigins: string[] } = await (await fetch('/settings.json')).json();
  const tell = (reply: Reply) => {
    for (const app of appOrigins) parent.postMessage(reply, app);
  };
  try {
    // A shown page could have put another worker before the local server, and no page would open any more.
    for (const worker of await navigator.serviceWorker.getRegistrations()) {
      if (worker.scope !== `${location.origin}/`) await worker.unregister();
    }
    await navigator.serviceWorker.register('/sw.js');
    await navigator.serviceWorker.ready;
    const files = new Worker('/files.js');
    files.onmessage = ({ data }: MessageEvent<Reply>) => tell(data);
    addEventListener('message', ({ source, origin, data }: MessageEvent<Request>) => {
      if (source === parent && appOrigins.includes(origin)) files.postMessage(data);
    });
    // Pages that the app made itself live as long as it runs.
    await caches.delete('pages');
    tell({ kind: 'ready' });
  } catch (error) {
    tell({ kind: 'failed', message: String(error) });
  }
}

start();
