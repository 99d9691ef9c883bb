// npm run check: type errors and lint findings together.
// npm run format: formats the files, and mends what lint can mend.
import { spawnSync } from 'node:child_process';
import { pathToFileURL } from 'node:url';
import { installPackages } from './install.mjs';

/** Answers whether an installed tool was content. */
export const run = (script, ...words) =>
  spawnSync(process.execPath, [`node_modules/${script}`, ...words], { stdio: 'inherit' }).status === 0;

const biome = (...words) => run('@biomejs/biome/bin/biome', 'check', ...words);

export const checks = {
  types: () => run('typescript/bin/tsc', '--noEmit'),
  lint: () => biome('--error-on-warnings'),
};

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  installPackages();
  const words = process.argv.slice(2);
  const results = words[0] === '--write' ? [biome(...words)] : Object.values(checks).map((isGood) => isGood());
  process.exitCode = results.every(Boolean) ? 0 : 1;
}
