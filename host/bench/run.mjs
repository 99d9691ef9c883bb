// npm run bench: prints how fast the app is, beside what the same work costs without it. Figures, not a test.
import '../fail.mjs';
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildWhenNeeded } from '../build.mjs';
import { installBrowser, installPackages } from '../install.mjs';
import { listen, serveFolder } from '../static.mjs';
import { benchActivity } from './activity.mjs';

installPackages();
const executablePath = installBrowser();
await buildWhenNeeded();
const { build, createServer, loadConfigFromFile } = await import('vite');
const { chromium } = await import('@playwright/test');

const port = 3900;
const app = `http://localhost:${port}`;
const control = `http://localhost:${port + 5600}`;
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
await fetch(`${control}/control/reset`, { method: 'POST' });

const pages = `dist-bench-${process.pid}`;
const { config } = await loadConfigFromFile({ command: 'build', mode: 'production' });
const input = ['host/bench/react.html', 'host/bench/engine.html'];
// The engine in memory runs in the page itself, which the app's policy for scripts forbids.
const plugins = config.plugins.flat().filter(({ name }) => name !== 'policy');
await build({ ...config, plugins, configFile: false, logLevel: 'warn', build: { outDir: pages, rolldownOptions: { input } } });
const other = `http://localhost:${await listen(serveFolder(pages), port + 50, port + 99)}/host/bench`;

const browser = await chromium.launch({ executablePath });
process.on('exit', () => rmSync(pages, { recursive: true, force: true }));

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];
const show = (name, value, unit, note = '') =>
  console.log(`${name.padEnd(52)} ${value.toFixed(value < 10 ? 2 : 0).padStart(7)} ${unit.padEnd(3)} ${note}`);
const phone = { viewport: { width: 412, height: 892 }, hasTouch: true, isMobile: true, locale: 'vi-VN' };

/** Milliseconds from the start of the navigation until the text is drawn, and the kilobytes of script loaded until nothing is busy. */
async function open(page, address, text) {
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.body?.textContent.includes(wanted)) window.drawnAt = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, text);
  await page.goto(address);
  const time = await page.waitForFunction(() => window.drawnAt).then((handle) => handle.jsonValue());
  await page.getByRole('status').waitFor({ state: 'hidden' });
  // The worker of the database counts as well.
  const size = await page.evaluate(() => {
    const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
    return scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1024;
  });
  return { time, size };
}

async function openOften(address, text, { again = false } = {}) {
  const runs = [];
  for (let run = 0; run < 9; run++) {
    const context = await browser.newContext(phone);
    if (again) {
      const first = await context.newPage();
      await open(first, address, text);
      await first.evaluate(async () => void (await navigator.serviceWorker.ready));
      await first.close();
    }
    runs.push(await open(await context.newPage(), address, text));
    await context.close();
  }
  return { time: median(runs.map(({ time }) => time)), size: median(runs.map(({ size }) => size)) };
}

console.log('\nStart');
const react = await openOften(`${other}/react.html`, 'React');
const first = await openOften(app, 'Kho nội dung');
const again = await openOften(app, 'Kho nội dung', { again: true });
show('Script of the first screen, compressed', first.size, 'KB', `React alone ${react.size.toFixed(0)} KB, at most 300 KB`);
show('First opening until the first tab label', first.time, 'ms', `React alone ${react.time.toFixed(0)} ms, at most twice`);
show('Next opening until the first tab label', again.time, 'ms');

console.log('\nDatabase, 1,000 single statements');
// A private window, such as the others here, keeps its files in another process: each write costs several times as much.
const profile = mkdtempSync(join(tmpdir(), 'pelorin-bench-'));
process.on('exit', () => rmSync(profile, { recursive: true, force: true }));
const context = await chromium.launchPersistentContext(profile, { executablePath, ...phone });
const engine = await context.newPage();
await engine.goto(`${other}/engine.html`);
await engine.waitForFunction(() => window.benchmarkDatabase);
const database = await engine.evaluate(() => window.benchmarkDatabase());
show('Inserts', database.inserts, 'ms', `in memory ${database.insertsInMemory.toFixed(0)} ms`);
show('Reads', database.reads, 'ms', `in memory ${database.readsInMemory.toFixed(0)} ms`);

console.log('\nPen, one more point');
for (const { tool, with10, with500, ratio } of await engine.evaluate(() => window.benchmarkPen())) {
  show(
    `${tool}, 500 strokes on the page`,
    with500 * 1000,
    'µs',
    `10 strokes ${(with10 * 1000).toFixed(0)} µs: ${ratio.toFixed(2)} times, at most 1.5`,
  );
}
await context.close();

console.log('\nLibrary of 2,000 apps');
const loader = await createServer({
  logLevel: 'error',
  server: { middlewareMode: true, hmr: false, ws: false },
  appType: 'custom',
});
const { benchLibrary } = await loader.ssrLoadModule('/src/services/api/library.bench.ts');
const library = await benchLibrary();
await loader.close();
show(
  'Synchronised',
  Math.max(library.first, library.again),
  'ms',
  `inserted in one transaction ${library.plainInsert.toFixed(0)} ms: ${library.ratio.toFixed(2)} times, at most 3`,
);

console.log('\nActivity');
const activities = await benchActivity(browser, app, phone);
const alone = median(activities.map((activity) => activity.alone));
const inApp = median(activities.map((activity) => activity.inApp));
show('From the tap until its page is painted', inApp, 'ms', `opened alone ${alone.toFixed(0)} ms, at most 200 ms more`);

await browser.close();
process.exit(0);
