/*
 * Checks how groupFiles shares out built files between the app's start and its hosted apps. A
 * handmade manifest and a table of file texts take the place of a real build, and the whole answer
 * is compared, order included.
 */
import { expect, test } from 'vitest';
// @ts-expect-error: plain JavaScript, since it runs before anything is installed
import { groupFiles } from './hostedFiles.mjs';

test('What only hosted apps need is fetched with them; what the app has anyway is not theirs', () => {
  const manifest = {
    'index.html': {
      file: 'assets/index.js',
      isEntry: true,
      dynamicImports: ['src/hosted/vok/index.tsx', 'src/hosted/brel/index.tsx'],
    },
    'src/hosted/vok/index.tsx': { file: 'assets/vok.js', css: ['assets/vok.css'], imports: ['_kit', 'index.html'] },
    'src/hosted/brel/index.tsx': { file: 'assets/brel.js', imports: ['_kit'] },
    _kit: { file: 'assets/kit.js', dynamicImports: ['src/hosted/kit/page.ts'] },
    'src/hosted/kit/page.ts': { file: 'assets/page.js' },
  };
  // index.js names the worker and the worker names engine.wasm, which is found only because files
  // added during the walk are read too.
  const named: Record<string, string> = {
    '/assets/index.js': 'new Worker("worker.js")',
    '/assets/worker.js': 'fetch("engine.wasm")',
    '/assets/kit.js': 'url(a-latin-x.woff2) url(a-cyrillic-ext-x.woff2)',
  };
  const files = ['index', 'vok', 'brel', 'kit', 'page', 'worker'].map((name) => `/assets/${name}.js`);
  const others = ['vok.css', 'engine.wasm', 'a-latin-x.woff2', 'a-cyrillic-ext-x.woff2', 'unused.woff2'];
  const all = ['/icon.svg', ...files, ...others.map((name) => `/assets/${name}`)];
  // Both apps import the kit, so both lists hold these. kit.js names the Cyrillic font as well,
  // but otherLetters keeps that one out.
  const kit = ['/assets/kit.js', '/assets/page.js', '/assets/a-latin-x.woff2'];
  expect(groupFiles(manifest, all, (file: string) => named[file] ?? '')).toEqual({
    files: ['/icon.svg', '/assets/index.js', '/assets/worker.js', '/assets/engine.wasm'],
    hosted: { vok: ['/assets/vok.js', '/assets/vok.css', ...kit], brel: ['/assets/brel.js', ...kit] },
  });
});
