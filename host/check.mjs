// npm run check: type errors and lint findings together.
import { spawnSync } from 'node:child_process';
import { pathToFileURL } from 'node:url';

/** Answers whether an installed tool was content. */
export const run = (script, ...words) =>
  spawnSync(process.execPath, [`node_modules/${script}`, ...words], { stdio: 'inherit' }).status === 0;

export const checks = {
  types: () => run('typescript/bin/tsc', '--noEmit'),
  lint: () => run('@biomejs/biome/bin/biome', 'check', '--error-on-warnings'),
};

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const results = Object.values(checks).map((isGood) => isGood());
  process.exitCode = results.every(Boolean) ? 0 : 1;
}
