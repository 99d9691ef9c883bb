// npm test: types, lint, unit tests and end-to-end tests, and one closing line.
// npm test -- shell: only the files of tests with this word in their names.
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { checks, run } from './check.mjs';
import { fail, sentences } from './fail.mjs';
import { installBrowser, installPackages } from './install.mjs';

/**
 * Words from the command line narrow both test runners. They are compared in lower case with the
 * whole path, so a folder name such as "sandbox" matches too.
 */
const wanted = process.argv.slice(2);
const testFiles = ['src', 'content', 'sandbox', 'host', 'tests']
  .flatMap((folder) => readdirSync(folder, { recursive: true }).map((name) => `${folder}/${name}`.toLowerCase()))
  .filter((name) => /\.(test|spec)\.tsx?$/.test(name));
/**
 * Both runners are told to pass when they find no tests, so a mistyped word would otherwise look
 * like success.
 */
const unknown = wanted.find((word) => !testFiles.some((name) => name.includes(word.toLowerCase())));
if (unknown) fail(`No test file has "${unknown}" in its name.`);

installPackages();
// The Playwright config reads this variable first when it looks for a browser.
process.env.CHROMIUM = installBrowser();

const results = 'test-results';
// Reports of an earlier run must go, or a runner that breaks down would have its old counts read.
rmSync(results, { recursive: true, force: true });
mkdirSync(results);
let passed = 0;
let failed = 0;

function check(name, isGood) {
  console.log(`${isGood ? '✓' : '✗'} ${name}\n`);
  if (isGood) passed++;
  else failed++;
}

/** Adds what a test runner counted; one that broke down counts as a failure. */
function count(name, isGood, read) {
  // These zeros stay when the report is missing or unreadable.
  let counts = { passed: 0, failed: 0 };
  try {
    counts = read();
  } catch {}
  passed += counts.passed;
  failed += counts.failed;
  // A runner can end badly without a failed test, for example by crashing; that adds one failure,
  // so the exit code still tells it.
  if (!isGood && counts.failed === 0) failed++;
  console.log(`${isGood ? '✓' : '✗'} ${name}\n`);
}
const readJson = (file) => JSON.parse(readFileSync(`${results}/${file}`, 'utf8'));

for (const [name, isGood] of Object.entries(checks)) check(name, isGood());
count(
  'unit tests',
  run(
    'vitest/vitest.mjs',
    'run',
    ...wanted,
    '--passWithNoTests',
    '--reporter=default',
    '--reporter=json',
    `--outputFile.json=${results}/unit.json`,
  ),
  () => {
    // A test file that doesn't load has no failed tests, just a failed suite, so suites are
    // counted when tests give 0.
    const { numPassedTests, numFailedTests, numFailedTestSuites } = readJson('unit.json');
    return { passed: numPassedTests, failed: numFailedTests || numFailedTestSuites };
  },
);
const { buildWhenNeeded } = await import('./build.mjs');
/**
 * A failed build prints its reason and gives undefined, which counts as not built and skips the
 * end-to-end tests.
 */
const isBuilt = await buildWhenNeeded().then(
  () => true,
  ({ code, path, message }) => console.error(sentences[code]?.(path) ?? message),
);
check('build', isBuilt);
if (isBuilt) {
  process.env.PLAYWRIGHT_JSON_OUTPUT_NAME = `${results}/walks.json`;
  count(
    'end-to-end tests',
    run('@playwright/test/cli.js', 'test', ...wanted, '--pass-with-no-tests', '--reporter=list,json'),
    () => {
      // Flaky tests failed once and passed on the retry, so they count as passed.
      const { expected, flaky, unexpected } = readJson('walks.json').stats;
      return { passed: expected + flaky, failed: unexpected };
    },
  );
}

console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
