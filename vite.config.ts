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

/** The screens stand in scripts of their own, which the first one asks for when it runs: the page asks for all at once. */
const screensAhead: Plugin = {
  name: 'screens-ahead',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler: (_, { bundle = {} }) => {
      const parts = Object.values(bundle);
      const screens = parts.find((part) => part.type === 'chunk' && part.name === 'Screens');
      if (screens?.type !== 'chunk') return [];
      const isFirst = (file: string) => parts.some((part) => part.type === 'chunk' && part.isEntry && part.fileName === file);
      const scripts = [screens.fileName, ...screens.imports.filter((file) => !isFirst(file))];
      const styles = Object.keys(bundle).filter((file) => /\/Screens-[^/]*\.css$/.test(file));
      const link = (file: string, how: Record<string, string>) =>
        ({ tag: 'link', attrs: { ...how, crossorigin: true, href: `/${file}` }, injectTo: 'head' }) as const;
      return [
        ...scripts.map((file) => link(file, { rel: 'modulepreload', fetchpriority: 'low' })),
        ...styles.map((file) => link(file, { rel: 'preload', as: 'style' })),
      ];
    },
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
