// npm test: types, lint, unit tests and end-to-end tests, and one closing line.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { sentences } from './fail.mjs';
import { installBrowser, installPackages } from './install.mjs';

installPackages();
process.env.CHROMIUM = installBrowser();

const results = 'test-results';
rmSync(results, { recursive: true, force: true });
mkdirSync(results);
let passed = 0;
let failed = 0;

const run = (script, ...words) =>
  spawnSync(process.execPath, [`node_modules/${script}`, ...words], { stdio: 'inherit' }).status === 0;

function check(name, isGood) {
  console.log(`${isGood ? '✓' : '✗'} ${name}\n`);
  if (isGood) passed++;
  else failed++;
}

/** Adds what a test runner counted; one that broke down counts as a failure. */
function count(name, isGood, read) {
  let counts = { passed: 0, failed: 0 };
  try {
    counts = read();
  } catch {}
  passed += counts.passed;
  failed += counts.failed;
  if (!isGood && counts.failed === 0) failed++;
  console.log(`${isGood ? '✓' : '✗'} ${name}\n`);
}
const readJson = (file) => JSON.parse(readFileSync(`${results}/${file}`, 'utf8'));

check('types', run('typescript/bin/tsc', '--noEmit'));
check('lint', run('@biomejs/biome/bin/biome', 'check', '--error-on-warnings'));
count(
  'unit tests',
  run('vitest/vitest.mjs', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${results}/unit.json`),
  () => {
    const { numPassedTests, numFailedTests, numFailedTestSuites } = readJson('unit.json');
    return { passed: numPassedTests, failed: numFailedTests || numFailedTestSuites };
  },
);
const { buildWhenNeeded } = await import('./build.mjs');
const isBuilt = await buildWhenNeeded().then(
  () => true,
  ({ code, message }) => console.error(sentences[code] ?? message),
);
check('build', isBuilt);
if (isBuilt) {
  process.env.PLAYWRIGHT_JSON_OUTPUT_NAME = `${results}/walks.json`;
  count('end-to-end tests', run('@playwright/test/cli.js', 'test', '--reporter=list,json'), () => {
    const { expected, flaky, unexpected } = readJson('walks.json').stats;
    return { passed: expected + flaky, failed: unexpected };
  });
}

console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
