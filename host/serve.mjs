// Serves the built app, the content origin and the sandbox until the process ends.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync } from 'node:fs';
import { fail } from './fail.mjs';
import { moveAddresses, port, ports } from './ports.mjs';
import { listen, serveFolder } from './static.mjs';

/** The settings file as this run hands it to the app. */
export function readSettings(contentPort) {
  let settings;
  try {
    settings = JSON.parse(moveAddresses(readFileSync('settings.json', 'utf8')));
  } catch (error) {
    fail(`settings.json can’t be read (${error.message}): mend it and start again.`);
  }
  const { hostname, port: wanted } = new URL(settings.contentOrigin);
  if (hostname === 'localhost' && Number(wanted) === ports.content) settings.contentOrigin = `http://localhost:${contentPort}`;
  return settings;
}

export async function serveContent() {
  const appOrigin = `http://localhost:${port}`;
  const answers = { '/settings.json': () => JSON.stringify({ appOrigins: [appOrigin] }) };
  return listen(serveFolder('dist/content', { answers }), ports.content, true);
}

export async function serveApp(contentPort) {
  const answers = { '/settings.json': () => JSON.stringify(readSettings(contentPort)) };
  answers['/settings.json']();
  await listen(serveFolder('dist/app', { answers }), port).catch((error) => {
    if (error.code !== 'EADDRINUSE') throw error;
    fail(`Port ${port} is busy: end the program that uses it, or choose another one, as in PORT=${port + 100} npm start.`);
  });
}

/** Starts the stand-in web services and waits until they answer. */
export function startSandbox({ watch = false } = {}) {
  const state = `.state/${port}`;
  mkdirSync(state, { recursive: true });
  const sandbox = spawn(
    process.execPath,
    ['--import', 'tsx', ...(watch ? ['--watch', '--watch-preserve-output'] : []), 'sandbox/main.ts'],
    {
      env: { ...process.env, PORT: String(port), STATE: state },
      stdio: ['ignore', 'pipe', 'inherit'],
    },
  );
  process.on('exit', () => sandbox.kill());
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));
  return new Promise((resolve) => {
    sandbox.stdout.on('data', (text) => {
      if (String(text).includes('sandbox ready')) resolve();
      else process.stdout.write(text);
    });
    sandbox.on('exit', (code) => fail(`The sandbox stopped${code ? ` (${code})` : ''}: see the line above.`));
  });
}
