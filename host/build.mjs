// npm run build -- FILE FOLDER: writes both origins as static folders, FOLDER/app and FOLDER/content, with the settings in this
// file. Without them it takes the sandbox's and writes dist. For developers and tests the gallery is there too.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { fail } from './fail.mjs';
import { groupFiles } from './hostedFiles.mjs';
import { installPackages } from './install.mjs';
import { notices } from './notices.mjs';
import { readInstallation } from './settings.mjs';

const sources = [
  'src',
  'content',
  'public',
  'host/build.mjs',
  'host/hostedFiles.mjs',
  'host/page.ts',
  'index.html',
  'vite.config.ts',
  'package-lock.json',
  'settings.json',
];
const gallery = 'tests/gallery';
const stamp = 'built-from';

function* filesBelow(path) {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) yield path;
  else for (const name of readdirSync(path).sort()) yield* filesBelow(join(path, name));
}

/** Changes whenever a source file does. */
function sourceState() {
  const hash = createHash('sha256');
  for (const source of [...sources, gallery]) {
    for (const path of filesBelow(source)) if (!/\.test\.tsx?$/.test(path)) hash.update(path).update(readFileSync(path));
  }
  return hash.digest('hex');
}

/**
 * Moves a new build to its place. Other runs may finish the same one at this very moment:
 * each moves away what is there, and the last one stays.
 */
function replaceBuild(made, folder, aside) {
  for (let round = 1; ; round++) {
    try {
      if (existsSync(folder)) renameSync(folder, `${aside}/${round}`);
      return renameSync(made, folder);
    } catch (error) {
      if (round === 20) throw error;
    }
  }
}

/** A page of the tests, built beside the app: it shares no file with it. */
async function buildGallery(outDir) {
  const { build, loadConfigFromFile } = await import('vite');
  const { config } = await loadConfigFromFile({ command: 'build', mode: 'production' });
  const options = { outDir, assetsDir: 'gallery', emptyOutDir: false, target: config.build.target };
  // No phone loads it.
  options.chunkSizeWarningLimit = 2000;
  options.rolldownOptions = { input: `${gallery}/gallery.html` };
  await build({ ...config, configFile: false, root: gallery, publicDir: false, logLevel: 'warn', build: options });
}

/** Without the state of its sources a build is made for hosting, and `npm start` makes its own. */
export async function build(state, settings = readInstallation('settings.json'), folder = 'dist') {
  const { build: viteBuild } = await import('vite');
  const { buildContent } = await import('../content/build.mjs');
  // Other runs serve the last build until the new one is whole.
  const aside = `${folder}-${process.pid}`;
  const making = `${aside}/new`;
  const app = `${making}/app`;
  const clear = () => rmSync(aside, { recursive: true, force: true });
  mkdirSync(app, { recursive: true });
  process.once('exit', clear);
  await Promise.all([
    viteBuild({ logLevel: 'warn', build: { outDir: app, manifest: 'manifest.json' } }),
    buildContent(`${making}/content`, { appOrigins: [settings.appOrigin] }),
  ]);
  const manifest = JSON.parse(readFileSync(`${app}/manifest.json`, 'utf8'));
  rmSync(`${app}/manifest.json`);
  writeFileSync(`${app}/settings.json`, JSON.stringify(settings, null, 2));
  // What the service worker keeps, so that the app starts without network.
  const files = [...filesBelow(app)].map((path) => `/${relative(app, path).replaceAll('\\', '/')}`);
  const version = createHash('sha256');
  for (const file of files) version.update(file).update(readFileSync(join(app, file)));
  const groups = groupFiles(manifest, files, (file) => readFileSync(join(app, file), 'utf8'));
  writeFileSync(`${app}/files.json`, JSON.stringify({ version: version.digest('hex').slice(0, 16), ...groups }));
  // The database of a first start; the service worker needn't keep it.
  const { tsImport } = await import('tsx/esm/api');
  const { makeDatabase } = await tsImport('../src/services/schema/makeDatabase.ts', import.meta.url);
  writeFileSync(`${app}/database.db`, await makeDatabase());
  // The first catalogue of the picture dictionary, for which it asks at its first opening.
  const { makeCatalogue } = await tsImport('../src/hosted/glimra/data/makeCatalogue.ts', import.meta.url);
  mkdirSync(`${app}/www`);
  writeFileSync(`${app}/www/data.db`, await makeCatalogue());
  for (const origin of ['app', 'content']) writeFileSync(`${making}/${origin}/notices.txt`, notices());
  if (state) {
    await buildGallery(resolve(app));
    writeFileSync(`${making}/${stamp}`, state);
  }
  replaceBuild(making, folder, aside);
  clear();
}

/** Builds unless the last build was made from these very sources. */
export async function buildWhenNeeded() {
  const state = sourceState();
  const built = `dist/${stamp}`;
  if (existsSync(built) && readFileSync(built, 'utf8') === state) return;
  console.log('Building …');
  await build(state);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const [file = 'settings.json', target = 'dist'] = process.argv.slice(2);
  const folder = resolve(target);
  const settings = readInstallation(file);
  // The last build goes when the new one takes its place, and nothing else may go with it.
  const others = existsSync(folder) ? readdirSync(folder).filter((name) => !['app', 'content', stamp].includes(name)) : [];
  if (others.length > 0) fail(`${folder} also holds ${others[0]}, which would be lost: name a folder for the build alone.`);
  installPackages();
  await build(undefined, settings, folder);
  console.log(`${folder}/app is ready to be served at ${settings.appOrigin}, ${folder}/content at ${settings.contentOrigin}.`);
}
