import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';
import { pagePlugins } from './host/page.ts';

// A busy computer needs no advice about the time of a build.
const checks = { pluginTimings: false };

export default defineConfig({
  plugins: [react(), ...pagePlugins],
  resolve: { alias: { '@': fileURLToPath(new URL('src', import.meta.url)) } },
  // The database engine finds its own files beside it.
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm'] },
  worker: { format: 'es', rolldownOptions: { checks } },
  build: {
    emptyOutDir: false,
    target: 'es2022',
    rolldownOptions: {
      checks,
      input: { index: 'index.html', 'app-worker': 'src/app-worker/index.ts' },
      output: { entryFileNames: ({ name }) => (name === 'app-worker' ? 'app-worker.js' : 'assets/[name]-[hash].js') },
    },
  },
  test: { include: ['{src,content,sandbox,host}/**/*.test.{ts,tsx}'], testTimeout: 20_000 },
});
