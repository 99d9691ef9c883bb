/**
 * The local web server: a service worker that answers /html/… from the documents folder and /remote/… from other
 * servers, and adds the app's script to every page.
 */
import { frameAddress, meantAddress, realAddress } from './addresses';
import { isMissing, openFile } from './documents';

/**
 * Filled in by the build: the script for pages, and the app's own files of this origin by name. They are part of the
 * worker, since a shown page could change them in a cache, and would then hear all that the app sends here.
 */
declare const PAGE_SCRIPT: string;
declare const SHELL: Record<string, string>;

const scope = self as unknown as ServiceWorkerGlobalScope;
const here = scope.location.origin;
const shell = SHELL;
const settings = '/settings.json';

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

const openSettings = () => caches.open('settings');

async function appOrigins(): Promise<string[]> {
  const stored = (await (await openSettings()).match(settings)) ?? (await fetch(settings));
  const { appOrigins }: { appOrigins: string[] } = await stored.json();
  // A shown page can write into the kept settings: what it puts there must not run in the pages of other servers.
  return appOrigins.filter((origin) => /^https?:\/\/[\w.:[\]-]+$/.test(origin));
}

/** A page with the app's script in front of its own. The page's bytes stay as they are, whatever their character set. */
async function withScript(page: Blob, type: string | null, status = 200, failed = false): Promise<Response> {
  const start = new TextDecoder('latin1').decode(await page.slice(0, 8192).arrayBuffer());
  const prologue = /^(?:ï»¿)?(?:\s|<!--[\s\S]*?-->)*(?:<!doctype[^>]*>)?/i.exec(start)?.[0].length ?? 0;
  const charset =
    /charset=["']?([\w-]+)/i.exec(type ?? '')?.[1] ??
    /<meta[^>]+charset\s*=\s*["']?([\w-]+)/i.exec(start.slice(0, 2048))?.[1] ??
    'utf-8';
  const script = `<script data-apps="${(await appOrigins()).join(' ')}"${failed ? ' data-failed' : ''}>${PAGE_SCRIPT}</script>`;
  return new Response(new Blob([page.slice(0, prologue), script, page.slice(prologue)]), {
    status,
    headers: { 'Content-Type': `text/html; charset=${charset}`, 'Cache-Control': 'no-store' },
  });
}

function failure(status: number): Promise<Response> {
  const page = `<!doctype html><meta name="viewport" content="width=device-width"><title>Pelorin</title>
<style>body{margin:0;min-height:100vh;display:grid;place-content:center;gap:.5em;padding:1em;box-sizing:border-box;text-align:center;font:1.1em/1.4 system-ui;font-weight:600;color:#055381;background:#e3f5fc}p{margin:0}</style>
<p>Không tải được trang này. Vui lòng kiểm tra kết nối mạng của bạn và thử lại!</p>
<p>This page could not be loaded. Please check your network and try again!</p>`;
  return withScript(new Blob([page]), null, status, true);
}

/** The part of a file that a player asks for; without this, video can't seek. */
function part(file: Blob, type: string, range: string | null): Response {
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes', 'Cache-Control': 'no-store' };
  const [, first = '', last = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (first === '' && last === '') return new Response(file, { headers: { ...headers, 'Content-Length': `${file.size}` } });
  const from = first === '' ? Math.max(0, file.size - Number(last)) : Number(first);
  const to = first === '' || last === '' ? file.size - 1 : Math.min(Number(last), file.size - 1);
  if (from > to) return new Response(null, { status: 416, headers: { 'Content-Range': `bytes */${file.size}` } });
  return new Response(file.slice(from, to + 1), {
    status: 206,
    headers: { ...headers, 'Content-Range': `bytes ${from}-${to}/${file.size}`, 'Content-Length': `${to + 1 - from}` },
  });
}

async function fromDocuments(request: Request, url: URL): Promise<Response> {
  try {
    const path = url.pathname.split('/').map(decodeURIComponent).join('/');
    const file = await (await openFile(path.endsWith('/') ? `${path}index.html` : path)).getFile();
    const type = typeOf(file.name) ?? (file.type || 'application/octet-stream');
    return type === 'text/html' ? await withScript(file, null) : part(file, type, request.headers.get('range'));
  } catch (error) {
    if (!isMissing(error) && !(error instanceof URIError)) console.error(error);
    return request.mode === 'navigate' ? failure(404) : new Response('Not found', { status: 404 });
  }
}

/** Headers that the browser adds by itself; sent on, they would only make other servers refuse the request. */
const ownHeaders = /^(user-agent|upgrade-insecure-requests|referer|origin|sec-.*)$/;

async function fromServer(request: Request, address: string): Promise<Response> {
  const isPage = request.mode === 'navigate';
  const hasBody = request.method !== 'GET' && request.method !== 'HEAD';
  try {
    const answer = await fetch(address, {
      method: request.method,
      headers: [...request.headers].filter(([name]) => !ownHeaders.test(name)),
      body: hasBody ? await request.blob() : null,
      cache: isPage ? 'no-cache' : 'default',
      signal: request.signal,
    });
    if (!isPage) return request.mode === 'same-origin' || answer.redirected ? new Response(answer.body, answer) : answer;
    // The page's own links count from where it really is.
    if (answer.redirected) return Response.redirect(frameAddress(answer.url, here) ?? answer.url);
    const type = answer.headers.get('content-type');
    return /^text\/html\b/i.test(type ?? '') ? await withScript(await answer.blob(), type, answer.status) : answer;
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

/** The newest settings; without network those from before. */
async function fromSettings(): Promise<Response> {
  const kept = await openSettings();
  try {
    const fresh = await fetch(settings, { cache: 'no-store' });
    if (fresh.ok) await kept.put(settings, fresh.clone());
    return fresh;
  } catch {
    return (await kept.match(settings)) ?? Response.error();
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
    return page ? withScript(await page.blob(), null) : failure(404);
  }
  if (url.pathname === settings) return fromSettings();
  const own = shell[url.pathname.slice(1)];
  return own === undefined ? fetch(request) : new Response(own, { headers: { 'Content-Type': `${typeOf(url.pathname)}` } });
}

scope.addEventListener('install', (event) => {
  const keep = async () => {
    await (await openSettings()).add(new Request(settings, { cache: 'reload' }));
    await scope.skipWaiting();
  };
  event.waitUntil(keep());
});

scope.addEventListener('activate', (event) => event.waitUntil(scope.clients.claim()));

scope.addEventListener('fetch', (event) => {
  if (new URL(event.request.url).origin === here) event.respondWith(answer(event));
});
