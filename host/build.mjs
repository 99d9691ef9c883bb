// Writes both origins as static folders: dist/app and dist/content.
import './fail.mjs';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { installPackages } from './install.mjs';

const sources = [
  'src',
  'content',
  'public',
  'host/build.mjs',
  'index.html',
  'vite.config.ts',
  'package-lock.json',
  'settings.json',
];
const stamp = 'dist/built-from';

function* filesBelow(path) {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) yield path;
  else for (const name of readdirSync(path).sort()) yield* filesBelow(join(path, name));
}

/** Changes whenever a source file does. */
function sourceState() {
  const hash = createHash('sha256');
  for (const source of sources) {
    for (const path of filesBelow(source)) if (!/\.test\.tsx?$/.test(path)) hash.update(path).update(readFileSync(path));
  }
  return hash.digest('hex');
}

export async function build() {
  const { build: viteBuild } = await import('vite');
  rmSync('dist', { recursive: true, force: true });
  mkdirSync('dist/app', { recursive: true });
  const { buildContent } = await import('../content/build.mjs');
  await Promise.all([viteBuild({ logLevel: 'warn' }), buildContent('dist/content')]);
  writeFileSync('dist/app/settings.json', readFileSync('settings.json'));
  // What the service worker keeps, so that the app starts without network.
  const files = [...filesBelow('dist/app')].map((path) => `/${relative('dist/app', path).replaceAll('\\', '/')}`);
  const version = createHash('sha256');
  for (const file of files) version.update(file).update(readFileSync(join('dist/app', file)));
  writeFileSync('dist/app/files.json', JSON.stringify({ version: version.digest('hex').slice(0, 16), files }));
  // The database of a first start; the service worker needn't keep it.
  const { tsImport } = await import('tsx/esm/api');
  const { makeDatabaseFile } = await tsImport('../src/services/schema/makeDatabaseFile.ts', import.meta.url);
  await makeDatabaseFile('dist/app/database.db');
}

/** Builds unless the last build was made from these very sources. */
export async function buildWhenNeeded() {
  const state = sourceState();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === state) return;
  console.log('Building …');
  await build();
  writeFileSync(stamp, state);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  installPackages();
  await build();
  writeFileSync(stamp, sourceState());
  console.log('dist/app and dist/content are ready to be hosted, each on an origin of its own.');
}
