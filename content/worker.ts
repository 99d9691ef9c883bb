/**
 * The local web server: a service worker that answers /html/… from the documents folder and /remote/… from other
 * servers, and adds the app's script to every page.
 */
import { frameAddress, meantAddress, realAddress } from './addresses';
import { isMissing, openFile } from './documents';
import type { FilePart } from './messages';

/**
 * Filled in by the build: the script for pages, and the app's own files of this origin by name. They are part of the
 * worker, since a shown page could change them in a cache, and would then hear all that the app sends here.
 */
declare const PAGE_SCRIPT: string;
declare const SHELL: Record<string, string>;

const scope = self as unknown as ServiceWorkerGlobalScope;
const here = scope.location.origin;
const shell = SHELL;

/**
 * The settings, as text. They stand in this worker's own address, where no shown page can change them. One that was
 * installed before they did asks for them each time.
 */
const keptSettings = decodeURIComponent(scope.location.search.slice(1));

async function fetchSettings(): Promise<string> {
  const answer = await fetch('/settings.json', { cache: 'no-store' });
  // A school's filter may answer with a web page of its own.
  const isFile = answer.ok && !answer.headers.get('Content-Type')?.startsWith('text/html');
  if (!isFile) throw new Error(`The settings are missing (${answer.status}).`);
  return answer.text();
}

async function appOrigins(): Promise<string[]> {
  return JSON.parse(keptSettings || (await fetchSettings())).appOrigins;
}

const types: Record<string, string> = {
  html: 'text/html',
  htm: 'text/html',
  js: 'text/javascript',
  mjs: 'text/javascript',
  css: 'text/css',
  json: 'application/json',
  xml: 'text/xml',
  txt: 'text/plain',
  svg: 'image/svg+xml',
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  webp: 'image/webp',
  mp3: 'audio/mpeg',
  m4a: 'audio/mp4',
  wav: 'audio/wav',
  ogg: 'audio/ogg',
  mp4: 'video/mp4',
  webm: 'video/webm',
  woff: 'font/woff',
  woff2: 'font/woff2',
  ttf: 'font/ttf',
  wasm: 'application/wasm',
  pdf: 'application/pdf',
};
const typeOf = (name: string): string | undefined => types[name.split('.').pop()?.toLowerCase() ?? ''];

type Bytes = Uint8Array<ArrayBuffer>;

/** What answers hold is read as bytes here: in Safari's engine, a worker that serves a frame can't read a `Blob`. */
const bytesOf = async (from: Response | Request): Promise<Bytes> => new Uint8Array(await from.arrayBuffer());

/** A page with the app's script in front of its own. The page's bytes stay as they are, whatever their character set. */
async function withScript(page: Bytes, type: string | null, status = 200, failed = false): Promise<Response> {
  const start = new TextDecoder('latin1').decode(page.subarray(0, 8192));
  const prologue = /^(?:ï»¿)?(?:\s|<!--[\s\S]*?-->)*(?:<!doctype[^>]*>)?/i.exec(start)?.[0].length ?? 0;
  const charset =
    /charset=["']?([\w-]+)/i.exec(type ?? '')?.[1] ??
    /<meta[^>]+charset\s*=\s*["']?([\w-]+)/i.exec(start.slice(0, 2048))?.[1] ??
    'utf-8';
  const script = new TextEncoder().encode(
    `<script data-apps="${(await appOrigins()).join(' ')}"${failed ? ' data-failed' : ''}>${PAGE_SCRIPT}</script>`,
  );
  const whole = new Uint8Array(page.length + script.length);
  whole.set(page.subarray(0, prologue));
  whole.set(script, prologue);
  whole.set(page.subarray(prologue), prologue + script.length);
  return new Response(whole, {
    status,
    headers: { 'Content-Type': `text/html; charset=${charset}`, 'Cache-Control': 'no-store' },
  });
}

function failure(status: number): Promise<Response> {
  const page = `<!doctype html><meta name="viewport" content="width=device-width"><title>Pelorin</title>
<style>body{margin:0;min-height:100vh;display:grid;place-content:center;justify-items:center;gap:.5em;padding:1em;box-sizing:border-box;text-align:center;font:1.1em/1.4 system-ui;font-weight:600;color:#055381;background:#e3f5fc}p{margin:0}button{min-height:48px;margin-top:.5em;padding:.4em 1.6em;border:0;border-radius:2em;font:inherit;color:#fff;background:#0676ab}</style>
<p>Không tải được trang này. Vui lòng kiểm tra kết nối mạng của bạn và thử lại!</p>
<p>This page could not be loaded. Please check your network and try again!</p>
<button onclick="location.reload()">Thử lại · Try again</button>`;
  return withScript(new TextEncoder().encode(page), null, status, true);
}

const canReadFiles = new Blob(['a']).arrayBuffer().then(
  () => true,
  () => false,
);

/** A part of a file. In Safari's engine the bridge page reads it. */
async function cut(file: File, path: string, from = 0, to = file.size): Promise<Blob | Bytes> {
  if (await canReadFiles) return file.slice(from, to);
  const pages = await scope.clients.matchAll({ includeUncontrolled: true });
  const bridge = pages.find(({ url }) => new URL(url).pathname === '/bridge.html');
  if (!bridge) throw new Error('The bridge page is closed.');
  const { port1, port2 } = new MessageChannel();
  const bytes = await new Promise<ArrayBuffer | null>((resolve) => {
    port1.onmessage = ({ data }) => resolve(data);
    bridge.postMessage({ path, from, to } satisfies FilePart, [port2]);
  });
  port1.close();
  if (!bytes) throw new Error(`${path} can not be read.`);
  return new Uint8Array(bytes);
}

/** The part of a file that a player asks for; without this, video can't seek. */
async function part(file: File, path: string, type: string, range: string | null): Promise<Response> {
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes', 'Cache-Control': 'no-store' };
  const [, first = '', last = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (first === '' && last === '') {
    return new Response(await cut(file, path), { headers: { ...headers, 'Content-Length': `${file.size}` } });
  }
  const from = first === '' ? Math.max(0, file.size - Number(last)) : Number(first);
  const to = first === '' || last === '' ? file.size - 1 : Math.min(Number(last), file.size - 1);
  if (from > to) return new Response(null, { status: 416, headers: { 'Content-Range': `bytes */${file.size}` } });
  return new Response(await cut(file, path, from, to + 1), {
    status: 206,
    headers: { ...headers, 'Content-Range': `bytes ${from}-${to}/${file.size}`, 'Content-Length': `${to + 1 - from}` },
  });
}

async function fromDocuments(request: Request, url: URL): Promise<Response> {
  try {
    const asked = url.pathname.split('/').map(decodeURIComponent).join('/');
    const path = asked.endsWith('/') ? `${asked}index.html` : asked;
    const file = await (await openFile(path)).getFile();
    const type = typeOf(file.name) ?? (file.type || 'application/octet-stream');
    if (type !== 'text/html') return await part(file, path, type, request.headers.get('range'));
    return await withScript(await bytesOf(new Response(await cut(file, path))), null);
  } catch (error) {
    if (!isMissing(error) && !(error instanceof URIError)) console.error(error);
    return request.mode === 'navigate' ? failure(404) : new Response('Not found', { status: 404 });
  }
}

/** Headers that browsers and common libraries add by themselves; sent on, they would only make other servers refuse the request. */
const ownHeaders = /^(user-agent|upgrade-insecure-requests|referer|origin|sec-.*|x-requested-with)$/;

async function fromServer(request: Request, address: string): Promise<Response> {
  const isPage = request.mode === 'navigate';
  const hasBody = request.method !== 'GET' && request.method !== 'HEAD';
  const headers = new Headers([...request.headers].filter(([name]) => !ownHeaders.test(name)));
  // The browser's own is longer than what needs no permission of the server.
  if (isPage) headers.set('accept', 'text/html,*/*;q=0.8');
  try {
    const answer = await fetch(address, {
      method: request.method,
      headers,
      body: hasBody ? await bytesOf(request) : null,
      cache: isPage ? 'no-cache' : 'default',
      signal: request.signal,
    });
    if (!isPage) return request.mode === 'same-origin' || answer.redirected ? new Response(answer.body, answer) : answer;
    // The page's own links count from where it really is.
    if (answer.redirected) return Response.redirect(frameAddress(answer.url, here) ?? answer.url);
    if (answer.status >= 400) return failure(answer.status);
    const type = answer.headers.get('content-type');
    return /^text\/html\b/i.test(type ?? '') ? await withScript(await bytesOf(answer), type, answer.status) : answer;
  } catch (error) {
    if (!isPage) throw error;
    // A server that is there but doesn't open itself to this origin is shown as it is, without the app's functions.
    const isThere = await fetch(address, { method: 'HEAD', mode: 'no-cors', cache: 'no-store' }).then(
      () => true,
      () => false,
    );
    return isThere && !hasBody ? Response.redirect(address) : failure(503);
  }
}

async function answer({ request, clientId }: FetchEvent): Promise<Response> {
  const url = new URL(request.url);
  const asker = (clientId && (await scope.clients.get(clientId))?.url) || request.referrer || here;
  const meant = meantAddress(request.url, asker, here);
  if (new URL(meant).origin !== here) {
    // Outside of the app any link could lead here, and the page that it names would reach the documents.
    if (request.destination === 'document') return failure(404);
    const isElsewhere = request.mode === 'navigate' && realAddress(request.url, here) !== meant;
    return isElsewhere ? Response.redirect(frameAddress(meant, here) ?? meant) : fromServer(request, meant);
  }
  if (url.pathname.startsWith('/html/')) return fromDocuments(request, url);
  if (url.pathname.startsWith('/page/')) {
    const page = await caches.match(url.pathname, { cacheName: 'pages' });
    return page ? withScript(await bytesOf(page), null) : failure(404);
  }
  // The newest; without network those from before.
  if (url.pathname === '/settings.json') return new Response(await fetchSettings().catch(() => keptSettings));
  const own = shell[url.pathname.slice(1)];
  return own === undefined ? fetch(request) : new Response(own, { headers: { 'Content-Type': `${typeOf(url.pathname)}` } });
}

/**
 * A page in an endless loop must hold up neither the app nor the pages after it, and only the app shows pages from
 * outside, some of which have frames of their own.
 */
async function answerPage(event: FetchEvent): Promise<Response> {
  const page = await answer(event);
  const isRedirect = !page.ok && page.status < 400;
  if (isRedirect) return page;
  const guarded = new Response(page.body, page);
  guarded.headers.set('Origin-Agent-Cluster', '?1');
  const isOwn = new URL(event.request.url).pathname.slice(1) in shell;
  if (!isOwn) guarded.headers.append('Content-Security-Policy', `frame-ancestors 'self' ${(await appOrigins()).join(' ')}`);
  return guarded;
}

scope.addEventListener('install', (event) => {
  const check = async () => {
    // A shown page can register this worker too, but not with settings of its own.
    if (keptSettings && keptSettings !== (await fetchSettings())) throw new Error('The settings are others.');
    await scope.skipWaiting();
  };
  event.waitUntil(check());
});

scope.addEventListener('activate', (event) => event.waitUntil(scope.clients.claim()));

scope.addEventListener('fetch', (event) => {
  if (new URL(event.request.url).origin !== here) return;
  event.respondWith(event.request.mode === 'navigate' ? answerPage(event) : answer(event));
});
