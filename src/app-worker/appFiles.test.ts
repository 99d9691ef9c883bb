/*
 * Runs the worker's file keeping against an in-memory cache storage and a fake host. A test sets
 * what the host serves, calls keepApp or keepHosted, and then reads through findApp what a page
 * would be given. The caches are made anew before each test, but the served files are not, so a
 * test must call serve before it keeps anything.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { findApp, keepApp, keepHosted, renewFile, whole } from './appFiles';

/**
 * The page has to name its script, because keepApp refuses a page that names no file below
 * /assets/.
 */
const pageOf = (version: string) => `<script src="/assets/${version}.js"></script>`;
/** What the host serves now; a null file breaks the fetch off. */
let served: Record<string, string | null> = {};
/**
 * Replaces all that was served before, so a script of an older version can afterwards come from a
 * cache alone.
 */
const serve = (version: string, script: string | null = version) => {
  served = {
    '/files.json': JSON.stringify({ version, files: ['/index.html', `/assets/${version}.js`] }),
    '/index.html': pageOf(version),
    [`/assets/${version}.js`]: script,
  };
};
const typed = (type: string) => ({ headers: { 'Content-Type': type } });
/** What a filter or a closed host answers to every path. */
const webPage = (type = 'text/html') => new Response('Back soon.', typed(type));
const shown = async (path: string) => (await findApp(path))?.text();

// The Map lists its names in the order of their making, on which the search for the newest version
// relies. A match hands out a clone, so that one kept body can be read many times; cloning loses a
// redirected mark set by hand, which is therefore copied over.
beforeEach(() => {
  const stores = new Map<string, Map<string, Response>>();
  vi.stubGlobal('caches', {
    keys: async () => [...stores.keys()],
    delete: async (name: string) => stores.delete(name),
    open: async (name: string) => {
      const store = stores.get(name) ?? new Map<string, Response>();
      stores.set(name, store);
      return {
        match: async (path: string) => {
          const kept = store.get(path);
          return kept && Object.defineProperty(kept.clone(), 'redirected', { value: kept.redirected });
        },
        put: async (path: string, response: Response) => void store.set(path, response),
      };
    },
  });
  // A path that is not served answers 404, while null throws as a lost connection does. The
  // capitals in the script type check that types are compared in any letter case.
  vi.stubGlobal('fetch', async (path: string) => {
    const text = served[path];
    if (text === null) throw new TypeError('The network broke off.');
    const type = path.endsWith('.js') ? 'Application/JavaScript' : 'text/plain';
    return new Response(text, { status: text === undefined ? 404 : 200, ...typed(type) });
  });
});

// At the third step the cache of "one" still exists but is the older one; it is deleted and made
// again to become the newest. At "three" the version before is "one", so "two" is dropped.
test('the kept version is the one that the host serves, also when it goes back to an older one', async () => {
  for (const version of ['one', 'two', 'one', 'three']) {
    serve(version);
    await keepApp();
    expect(await shown('/')).toBe(pageOf(version));
  }
  // The page that still runs belongs to the version before, and to none older.
  expect(await shown('/assets/one.js')).toBe('one');
  expect(await shown('/assets/two.js')).toBeUndefined();
});

// The broken try leaves a cache for "two" without its list. The second try must not take that one
// for the running version, or the files of "one" would be deleted.
test('an update that breaks off changes nothing, and its second try leaves the running page its files', async () => {
  serve('one');
  await keepApp();
  serve('two', null);
  await expect(keepApp()).rejects.toThrow('broke off');
  expect(await shown('/')).toBe(pageOf('one'));
  serve('two');
  await keepApp();
  expect(await shown('/')).toBe(pageOf('two'));
  expect(await shown('/assets/one.js')).toBe('one');
});

// Both pages arrive with status 200 and pass as files. The first names no script at all, the
// second names /assets/one.js, which is not in the list of "two".
test.each([
  ['a host that is closed', 'Back soon.'],
  ['the build before, while the new one is being copied', pageOf('one')],
])('the page of %s is not kept as the new version', async (_, page) => {
  serve('one');
  await keepApp();
  serve('two');
  served['/index.html'] = page;
  await expect(keepApp()).rejects.toThrow('none of this version');
  expect(await shown('/')).toBe(pageOf('one'));
  serve('two');
  await keepApp();
  expect(await shown('/')).toBe(pageOf('two'));
});

test('settings that break off replace no good ones, neither with a new version nor without', async () => {
  const serveSettings = (version: string, settings: string) => {
    serve(version);
    served['/files.json'] = JSON.stringify({ version, files: ['/index.html', `/assets/${version}.js`, '/settings.json'] });
    served['/settings.json'] = settings;
  };
  serveSettings('one', '{"a":1}');
  await keepApp();
  serveSettings('two', '{"a"');
  await expect(keepApp()).rejects.toThrow();
  // Without a new version the check is whole alone, which rejects before anything could be stored.
  await expect(whole('/settings.json', new Response('{"a"'))).rejects.toThrow();
  expect(await shown('/settings.json')).toBe('{"a":1}');
  expect(await shown('/')).toBe(pageOf('one'));
});

test('a hosted app is kept from its first opening on, through updates too; the others are not', async () => {
  const serveHosted = (version: string) => {
    serve(version);
    const hosted = {
      vok: [`/assets/vok-${version}.js`, '/assets/kit.js'],
      brel: [`/assets/brel-${version}.js`, '/assets/kit.js'],
    };
    const files = ['/index.html', `/assets/${version}.js`];
    served['/files.json'] = JSON.stringify({ version, files, hosted });
    for (const file of Object.values(hosted).flat()) served[file] = file;
  };
  serveHosted('one');
  await keepApp();
  expect(await shown('/assets/kit.js')).toBeUndefined();
  // The kit belongs to both hosted apps and /assets/one.js to neither, so neither request tells
  // which app was opened. The script of vok does, and brings the kit along.
  await keepHosted('/assets/kit.js');
  await keepHosted('/assets/one.js');
  expect(await shown('/assets/kit.js')).toBeUndefined();
  await keepHosted('/assets/vok-one.js');
  expect(await shown('/assets/kit.js')).toBe('/assets/kit.js');
  // The mark of vok in the cache of "one" makes the update fetch its new files; brel has no mark
  // there.
  serveHosted('two');
  await keepApp();
  expect(await shown('/assets/vok-two.js')).toBe('/assets/vok-two.js');
  expect(await shown('/assets/brel-two.js')).toBeUndefined();
});

test('a web page in place of a file is not kept, and one that an earlier worker has kept makes room for the file', async () => {
  const script = '/assets/vok.js';
  serve('one');
  served['/files.json'] = JSON.stringify({ version: 'one', files: ['/index.html', '/assets/one.js'], hosted: { vok: [script] } });
  await keepApp();
  await renewFile('/settings.json', new Response('{}'));
  await renewFile('/settings.json', webPage());
  expect(await shown('/settings.json')).toBe('{}');

  const cache = await caches.open('app-one');
  // The mark is put in too: it must not count as proof that the app is whole while the script
  // itself is a web page.
  for (const file of [script, '/hosted/vok']) await cache.put(file, webPage());
  expect(await shown(script)).toBeUndefined();
  const { fetch } = globalThis;
  // None of these is a script type, so both the browser's copy and the fresh answer are refused,
  // although their status is 200.
  for (const type of ['text/html', 'Text/HTML', 'text/plain', '']) {
    vi.stubGlobal('fetch', async () => webPage(type));
    await expect(keepHosted(script)).rejects.toThrow('missing');
  }
  served[script] = 'vok';
  // The browser still has the page, and the host the file again.
  vi.stubGlobal('fetch', async (path: string, { cache }: RequestInit) => (cache === 'force-cache' ? webPage() : fetch(path)));
  await keepHosted(script);
  expect(await shown(script)).toBe('vok');
});

test('a page that the host has led elsewhere is handed on without that mark, which browsers refuse', async () => {
  serve('one');
  const { fetch } = globalThis;
  // The inner fetch is the fake host's, taken before it is replaced here. The mark is an own
  // property that hides the built-in one, as a Response made by hand is not redirected.
  vi.stubGlobal('fetch', async (path: string) => Object.defineProperty(await fetch(path), 'redirected', { value: true }));
  await keepApp();
  const page = await findApp('/');
  expect(page?.redirected).toBe(false);
  expect(await page?.text()).toBe(pageOf('one'));
});
