import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';

/** The built page runs the app's own scripts and no others, whatever text a server sends. Vite's own page for developers needs more. */
const policy: Plugin = {
  name: 'policy',
  apply: 'build',
  transformIndexHtml: () => [
    {
      tag: 'meta',
      attrs: { 'http-equiv': 'Content-Security-Policy', content: "script-src 'self'; object-src 'none'; base-uri 'none'" },
    },
  ],
};

/** The screens stand in a script of their own, which the first one asks for when it runs: the page asks for both at once. */
const screensAhead: Plugin = {
  name: 'screens-ahead',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler: (_, { bundle = {} }) =>
      Object.keys(bundle)
        .filter((file) => /\/Screens-[^/]*\.(js|css)$/.test(file))
        .map((file) => {
          const how = file.endsWith('.js') ? { rel: 'modulepreload', fetchpriority: 'low' } : { rel: 'preload', as: 'style' };
          return { tag: 'link', attrs: { ...how, crossorigin: true, href: `/${file}` }, injectTo: 'head' };
        }),
  },
};

export default defineConfig({
  plugins: [react(), policy, screensAhead],
  resolve: { alias: { '@': fileURLToPath(new URL('src', import.meta.url)) } },
  // The database engine finds its own files beside it.
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm'] },
  worker: { format: 'es' },
  build: {
    emptyOutDir: false,
    target: 'es2022',
    rolldownOptions: {
      input: { index: 'index.html', 'app-worker': 'src/app-worker/index.ts' },
      output: { entryFileNames: ({ name }) => (name === 'app-worker' ? 'app-worker.js' : 'assets/[name]-[hash].js') },
    },
  },
  test: { include: ['{src,content,sandbox,host}/**/*.test.{ts,tsx}'], testTimeout: 20_000 },
});
