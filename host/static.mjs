// A static web server for one folder.
import { readFile, stat } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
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

async function pack(path, changed, content) {
  const key = `${path} ${changed}`;
  if (!packed.has(key)) packed.set(key, await promisify(gzip)(content));
  return packed.get(key);
}

/** Serves `folder`; `answers` holds texts made on the way, by path. */
export function serveFolder(folder, { answers = {}, headers = {} } = {}) {
  return createServer(async (request, response) => {
    const path = decodeURIComponent(new URL(request.url, 'http://host').pathname);
    const file = normalize(join(folder, path.endsWith('/') ? `${path}index.html` : path));
    const type = types[extname(file)] ?? 'application/octet-stream';
    const send = (status, body, more = {}) => {
      response.writeHead(status, { 'Content-Type': type, 'Cache-Control': 'no-cache', ...headers, ...more });
      response.end(request.method === 'HEAD' ? undefined : body);
    };
    try {
      if (answers[path]) return send(200, answers[path]());
      if (!file.startsWith(normalize(folder))) return send(404, 'Not found');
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
      const page = await readFile(join(folder, '404.html')).catch(() => 'Not found');
      send(404, page, { 'Content-Type': types['.html'] });
    }
  });
}

/** Listens on `port`, or on the next free one when `mayMove`; answers the port. */
export function listen(server, port, mayMove = false) {
  return new Promise((resolve, reject) => {
    const tryPort = (number) => {
      server.once('error', (error) => {
        if (error.code === 'EADDRINUSE' && mayMove && number < port + 14) tryPort(number + 1);
        else reject(error);
      });
      server.listen(number, () => {
        server.removeAllListeners('error');
        resolve(number);
      });
    };
    tryPort(port);
  });
}
