// Brings what the project needs onto a machine that has only Node.js. Plain Node.js, since nothing is installed yet.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fail, sentences } from './fail.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) fail(`Pelorin needs Node.js 20.19 or newer; this is ${process.versions.node}.`);

const stamp = 'node_modules/.installed-for';

/** Installs the packages when there are none or the list of them changed since. */
export function installPackages() {
  const wanted = createHash('sha256')
    .update(readFileSync('package.json'))
    .update(readFileSync('package-lock.json'))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages …');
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
    if (known) fail(sentences[known]);
    const [, code = 'npm stopped'] = /^npm error code (\w+)/m.exec(stderr) ?? [];
    fail(`The packages could not be installed (${code}): check the network and run the command again.`);
  }
  writeFileSync(stamp, wanted);
}

const find = (name) => name && spawnSync('sh', ['-c', 'command -v "$0"', name], { encoding: 'utf8' }).stdout.trim();

/** The path of Chromium, for the tests; Debian's package when there is none. */
export function installBrowser() {
  const present = find(process.env.CHROMIUM) || find('chromium') || find('chromium-browser') || find('google-chrome');
  if (present) return present;
  const how = 'Install Chromium (on Debian: apt-get install chromium) and run the command again, or name its path in CHROMIUM.';
  if (!find('apt-get') || process.getuid?.() !== 0) fail(`The tests need a browser. ${how}`);
  console.log('Installing Chromium …');
  spawnSync('sh', ['-c', 'apt-get update -qq; DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium >/dev/null'], {
    stdio: 'inherit',
  });
  return find('chromium') || fail(`Chromium could not be installed. ${how}`);
}
