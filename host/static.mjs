// A static web server for one folder.
import { readFile, stat } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.webmanifest': 'application/manifest+json; charset=utf-8',
  '.svg': 'image/svg+xml; charset=utf-8',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.db': 'application/vnd.sqlite3',
};
const compressed = /^(text|application\/(json|manifest|wasm|vnd\.sqlite3)|image\/svg)/;
const packed = new Map();
/** This computer by its number. The two origins know each other by name only. */
const numbered = /^(127\.0\.0\.1|\[::1\])(?=:|$)/;

async function pack(path, changed, content) {
  const key = `${path} ${changed}`;
  if (!packed.has(key)) packed.set(key, await promisify(gzip)(content));
  return packed.get(key);
}

/** The two origins differ by their port only; with this header a lesson page in an endless loop leaves the app alone. */
export const ownProcess = { 'Origin-Agent-Cluster': '?1' };

/** Serves `folder`; `answers` holds texts made on the way, by path. */
export function serveFolder(folder, { answers = {} } = {}) {
  return createServer(async (request, response) => {
    let type = types['.html'];
    const send = (status, body, more = {}) => {
      response.writeHead(status, { 'Content-Type': type, 'Cache-Control': 'no-cache', ...ownProcess, ...more });
      response.end(request.method === 'HEAD' ? undefined : body);
    };
    const { host = '' } = request.headers;
    if (numbered.test(host)) {
      return send(307, '', { Location: `http://${host.replace(numbered, 'localhost')}${request.url}` });
    }
    try {
      const path = decodeURIComponent(new URL(request.url, 'http://host').pathname);
      const file = join(folder, path.endsWith('/') ? `${path}index.html` : path);
      if (!file.startsWith(join(folder, '/'))) throw new Error('Outside of the folder');
      type = types[extname(file)] ?? 'application/octet-stream';
      if (answers[path]) return send(200, answers[path]());
      const { mtimeMs } = await stat(file);
      const tag = `"${mtimeMs}"`;
      if (request.headers['if-none-match'] === tag) return send(304);
      const content = await readFile(file);
      // Built files carry a hash of their content in the name: they never change.
      const more = path.startsWith('/assets/') ? { 'Cache-Control': 'public, max-age=31536000, immutable' } : { ETag: tag };
      if (compressed.test(type) && /\bgzip\b/.test(request.headers['accept-encoding'] ?? '')) {
        return send(200, await pack(file, mtimeMs, content), { ...more, 'Content-Encoding': 'gzip', Vary: 'Accept-Encoding' });
      }
      send(200, content, more);
    } catch {
      type = types['.html'];
      send(404, await readFile(join(folder, '404.html')).catch(() => 'Not found'));
    }
  });
}

/** Listens on the first free port from `port` to `last`; answers it. */
export function listen(server, port, last = port) {
  return new Promise((resolve, reject) => {
    let tried = port;
    server.on('error', (error) => {
      if (error.code === 'EADDRINUSE' && tried < last) server.listen(++tried);
      else reject(error);
    });
    server.once('listening', () => resolve(tried));
    server.listen(tried);
  });
}
