// Brings what the project needs onto a machine that has only Node.js. Plain Node.js, since nothing is installed yet.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { fail, sentences } from './fail.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) fail(`Pelorin needs Node.js 20.19 or newer; this is ${process.versions.node}.`);

const stamp = 'node_modules/.installed-for';
/** There while packages are being installed; holds the number of the process that does it. */
const mark = 'node_modules/.installing';
/** No install takes so long: by then the number belongs to another process. */
const longest = 20 * 60_000;

function isBrokenOff() {
  try {
    const id = Number(readFileSync(mark, 'utf8'));
    if (id === process.pid || Date.now() - statSync(mark).mtimeMs > longest) return true;
    process.kill(id, 0);
    return false;
  } catch ({ code }) {
    return code === 'ESRCH';
  }
}

/** One run installs at a time. One that was broken off has left half packages, which npm would take for whole. */
function takeTurn() {
  for (;;) {
    mkdirSync('node_modules', { recursive: true });
    try {
      return writeFileSync(mark, String(process.pid), { flag: 'wx' });
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
    }
    if (isBrokenOff()) rmSync('node_modules', { recursive: true, force: true, maxRetries: 5 });
    else Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 200);
  }
}

/** Installs the packages when there are none or the list of them changed since. */
export function installPackages() {
  const wanted = createHash('sha256')
    .update(readFileSync('package.json'))
    .update(readFileSync('package-lock.json'))
    .digest('hex');
  const isReady = () => existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted;
  if (isReady() && !existsSync(mark)) return;
  console.log('Installing packages …');
  takeTurn();
  if (!isReady()) install();
  writeFileSync(stamp, wanted);
  rmSync(mark, { force: true });
}

function install() {
  // Nothing is saved: a changed lock file would stand in the way of the next git pull.
  const { status, stderr } = spawnSync(
    'npm',
    ['install', '--include=dev', '--no-save', '--no-audit', '--no-fund', '--loglevel=error'],
    {
      stdio: ['inherit', 'inherit', 'pipe'],
      encoding: 'utf8',
      shell: process.platform === 'win32',
    },
  );
  if (status !== 0) {
    // npm keeps a log of its own; its long errors would only hide what to do.
    const known = Object.keys(sentences).find((code) => stderr?.includes(code));
    if (known) fail(sentences[known]());
    // Without network, npm puts back what was there before.
    if (status !== null) rmSync(mark, { force: true });
    const [, code = 'npm stopped'] = /^npm error code (\w+)/m.exec(stderr) ?? [];
    fail(`The packages could not be installed (${code}): check the network and run the command again.`);
  }
}

const find = (name) => name && spawnSync('sh', ['-c', 'command -v "$0"', name], { encoding: 'utf8' }).stdout.trim();

const light = 'chromium-headless-shell';

/**
 * The path of Chromium, for the tests; Debian's package when there is none. Debian also has it without its windows:
 * most walks take that one, which needs a ninth of the computer's time.
 */
export function installBrowser() {
  const look = () => find(process.env.CHROMIUM) || find('chromium') || find('chromium-browser') || find('google-chrome');
  const canInstall = find('apt-get') && process.getuid?.() === 0;
  if (canInstall && !(look() && find(light))) {
    console.log('Installing Chromium …');
    const missing = [!look() && 'chromium', light].filter(Boolean).join(' ');
    const install = `apt-get update -qq; DEBIAN_FRONTEND=noninteractive apt-get install -y -qq ${missing} >/dev/null`;
    spawnSync('sh', ['-c', install], { stdio: 'inherit' });
  }
  return (
    look() ||
    fail(
      'The tests need a browser. Install Chromium (on Debian: apt-get install chromium) and run the command again, or name its path in CHROMIUM.',
    )
  );
}
