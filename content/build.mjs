import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build } from 'vite';

const folder = fileURLToPath(new URL('.', import.meta.url));

/** One classic script out of one entry: service workers and the first script of a page can't wait for modules. */
async function bundle(entry, define = {}) {
  const [{ output }] = await build({
    configFile: false,
    root: folder,
    logLevel: 'warn',
    define,
    build: {
      write: false,
      target: 'es2022',
      // The zip library asks for its own address, which it needs only for workers that are not used here.
      rolldownOptions: { transform: { define: { 'import.meta': '{}' } } },
      lib: { entry: resolve(folder, entry), formats: ['iife'], name: 'content' },
    },
  });
  return output[0].code;
}

/**
 * Stands before every script but the local server. Shown pages can register whatever script this origin has as a
 * service worker: it would take the local server's place, and the next pages would not open.
 */
const notAsServer = "if ('skipWaiting' in self) throw new Error('This is no local server.');\n";

/**
 * Writes the content origin as static files. Which app may use it stands in settings.json, which is read at run time:
 * a host answers that file with the address that the app really has.
 */
export async function buildContent(outDir, { appOrigins = ['http://localhost:3000'] } = {}) {
  const read = (name) => readFile(join(folder, name), 'utf8');
  const [page, bridge, files, bridgePage, lostPage] = await Promise.all([
    bundle('page.ts'),
    bundle('bridge.ts'),
    bundle('files.ts'),
    read('bridge.html'),
    read('404.html'),
  ]);
  const shell = { 'bridge.html': bridgePage, 'bridge.js': notAsServer + bridge, 'files.js': notAsServer + files };
  const worker = await bundle('worker.ts', {
    PAGE_SCRIPT: JSON.stringify(page.replaceAll('</script', '<\\/script')),
    SHELL: JSON.stringify(shell),
  });
  const written = {
    ...shell,
    '404.html': lostPage,
    'sw.js': worker,
    'settings.json': JSON.stringify({ appOrigins }),
  };
  await mkdir(outDir, { recursive: true });
  await Promise.all(Object.entries(written).map(([name, text]) => writeFile(join(outDir, name), text)));
}
