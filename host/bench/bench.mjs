// What the rows measure with: the running app, a browser, and pages that hold its parts without the app around them.
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { build, createServer, loadConfigFromFile } from 'vite';
import { listen, serveFolder } from '../static.mjs';

const port = Number(process.env.PORT || 3900);

export const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Makes something when it is first asked for, and then hands out the same. */
export function once(make) {
  let made;
  return (...inputs) => {
    made ??= make(...inputs);
    return made;
  };
}

/** Asks the sandbox for something, or tells it. */
const control = (call, body) =>
  fetch(
    `http://localhost:${port + 5600}/control/${call}`,
    body && { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) },
  );

export async function startBench(executablePath) {
  await startApp();
  const browser = await chromium.launch({ executablePath });
  const phone = { viewport: { width: 412, height: 892 }, hasTouch: true, isMobile: true, locale: 'vi-VN' };

  /** A browser with files that last. A private window keeps them in another process: each write costs several times as much. */
  const openProfile = (settings) => {
    const folder = mkdtempSync(join(tmpdir(), 'pelorin-bench-'));
    process.on('exit', () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 }));
    return chromium.launchPersistentContext(folder, { executablePath, ...phone, ...settings });
  };
  const pages = once(buildPages);
  return {
    app: `http://localhost:${port}`,
    control,
    browser,
    phone,
    openProfile,
    /** Address of a page in this folder. */
    page: async (name) => `${await pages()}/${name}`,
    /** The page of `engine.ts`, where parts of the app run alone. */
    engine: once(async () => {
      const page = await (await openProfile()).newPage();
      await page.goto(`${await pages()}/engine.html`);
      await page.waitForFunction(() => window.isReady);
      return page;
    }),
    /** A module of the app, to run here in Node. */
    load: async (path) => {
      const server = { middlewareMode: true, hmr: false, ws: false };
      const loader = await createServer({ logLevel: 'error', server, appType: 'custom' });
      return loader.ssrLoadModule(path);
    },
  };
}

async function startApp() {
  const host = spawn(process.execPath, ['host/start.mjs'], {
    env: { ...process.env, PORT: String(port) },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  process.on('exit', () => host.kill());
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1));
  await new Promise((resolve) => {
    host.stdout.on('data', (text) => String(text).includes('is ready') && resolve());
    host.on('exit', () => process.exit(1));
  });
  await control('reset', {});
}

/** Builds the pages of this folder as the app is built, and answers where they are served. */
async function buildPages() {
  const outDir = `dist-bench-${process.pid}`;
  process.on('exit', () => rmSync(outDir, { recursive: true, force: true }));
  const { config } = await loadConfigFromFile({ command: 'build', mode: 'production' });
  const input = ['host/bench/react.html', 'host/bench/engine.html'];
  // The engine in memory runs in the page itself, which the app's policy for scripts forbids.
  const plugins = config.plugins.flat().filter(({ name }) => name !== 'policy');
  await build({ ...config, plugins, configFile: false, logLevel: 'warn', build: { outDir, rolldownOptions: { input } } });
  return `http://localhost:${await listen(serveFolder(outDir), port + 50, port + 99)}/host/bench`;
}
