// Serves the built app, the content origin and the sandbox until the process ends.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync } from 'node:fs';
import { fail } from './fail.mjs';
import { moveAddresses, port, ports } from './ports.mjs';
import { listen, serveFolder } from './static.mjs';

/** The settings file as this run hands it to the app. */
export function readSettings(contentPort) {
  try {
    const settings = JSON.parse(moveAddresses(readFileSync('settings.json', 'utf8')));
    const { hostname, port: wanted } = new URL(settings.contentOrigin);
    if (hostname === 'localhost' && Number(wanted) === ports.content) settings.contentOrigin = `http://localhost:${contentPort}`;
    return settings;
  } catch (error) {
    const reason = error.code === 'ERR_INVALID_URL' ? 'contentOrigin is no web address' : error.message.replace(/\s+/g, ' ');
    fail(`settings.json can’t be used (${reason}): mend it and start again.`);
  }
}

/** Ends the program when a port can't be had. */
const failWhenTaken = (subject) => (error) => {
  const reason = { EADDRINUSE: 'busy', EACCES: 'kept for the system' }[error.code];
  if (!reason) throw error;
  fail(`${subject} is ${reason}: end the program that uses it, or choose another one, as in PORT=${port + 100} npm start.`);
};

/** Serves the content origin on the next free port; answers it. */
export function serveContent(folder = 'dist/content') {
  const answers = { '/settings.json': () => JSON.stringify({ appOrigins: [`http://localhost:${port}`] }) };
  const taken = failWhenTaken(`Every port from ${ports.content} to ${ports.lastContent}`);
  return listen(serveFolder(folder, { answers }), ports.content, ports.lastContent).catch(taken);
}

export function serveApp(contentPort) {
  const answers = { '/settings.json': () => JSON.stringify(readSettings(contentPort)) };
  return listen(serveFolder('dist/app', { answers }), port).catch(failWhenTaken(`Port ${port}`));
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
      // The channel tells the sandbox to end even when this process is killed; else it would keep its ports from the next run.
      stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
    },
  );
  process.on('exit', () => sandbox.kill());
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));
  return new Promise((resolve) => {
    sandbox.stdout.on('data', (text) => {
      if (String(text).includes('sandbox ready')) resolve();
      else process.stdout.write(text);
    });
    // It has said why, unless something ended it from outside.
    sandbox.on('exit', (code) => (code ? process.exit(code) : fail('The sandbox was ended: start again.')));
  });
}
