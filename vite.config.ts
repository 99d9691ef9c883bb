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

export default defineConfig({
  plugins: [react(), policy],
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
