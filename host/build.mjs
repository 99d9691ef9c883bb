// npm run build -- FILE FOLDER: writes both origins as static folders, FOLDER/app and FOLDER/content, with the settings in this
// file. Without them it makes what `npm start` serves: dist, with the sandbox's settings and the gallery.
import { createHash } from 'node:crypto';
import {
  accessSync,
  constants,
  existsSync,
  lstatSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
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
/** What a build writes, and a file by which an earlier one is known. */
const origins = { app: 'files.json', content: 'sw.js' };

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
 * Moves what was made to its place, and what is there out of the way. Other runs may finish the same build at this very moment:
 * each moves away what is there, and the last one stays.
 */
function replace(made, place) {
  for (let round = 1; ; round++) {
    try {
      if (existsSync(place)) renameSync(place, `${made}-${round}`);
      return renameSync(made, place);
    } catch (error) {
      if (round === 20) throw error;
    }
  }
}

/** Works in a folder that goes in the end, also when somebody stops the program or it fails. */
async function workIn(folder, work) {
  const clear = () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
  const stop = () => process.exit(1);
  const signals = ['SIGINT', 'SIGTERM', 'SIGHUP'];
  process.once('exit', clear);
  for (const signal of signals) process.once(signal, stop);
  try {
    mkdirSync(folder, { recursive: true });
    await work();
  } finally {
    for (const signal of signals) process.off(signal, stop);
    process.off('exit', clear);
    clear();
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

/** Writes both origins into `folder`. */
async function make(folder, settings) {
  const { build: viteBuild } = await import('vite');
  const { buildContent } = await import('../content/build.mjs');
  const app = `${folder}/app`;
  await Promise.all([
    viteBuild({ logLevel: 'warn', build: { outDir: app, manifest: 'manifest.json' } }),
    buildContent(`${folder}/content`, { appOrigins: [settings.appOrigin] }),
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
  for (const origin of Object.keys(origins)) writeFileSync(`${folder}/${origin}/notices.txt`, notices());
}

/** Builds unless the last build was made from these very sources. Other runs serve that one until the new one is whole. */
export async function buildWhenNeeded() {
  const state = sourceState();
  const built = `dist/${stamp}`;
  if (existsSync(built) && readFileSync(built, 'utf8') === state) return;
  console.log('Building …');
  const aside = `dist-${process.pid}`;
  const made = `${aside}/new`;
  await workIn(aside, async () => {
    await make(made, readInstallation('settings.json'));
    await buildGallery(resolve(made, 'app'));
    writeFileSync(`${made}/${stamp}`, state);
    replace(made, 'dist');
  });
}

/** Writes a build for hosting. Whatever else lies in the folder stays, and the last build does until the new one is whole. */
async function buildInto(folder, settings) {
  for (const [origin, file] of Object.entries(origins)) {
    const place = join(folder, origin);
    const found = lstatSync(place, { throwIfNoEntry: false });
    if (!found) continue;
    if (!found.isDirectory() || found.dev !== statSync(folder).dev)
      fail(`${place} is a link or a disk of its own, whose place a build can’t take: let ${folder} be one instead.`);
    const isBuild = existsSync(join(place, file)) || readdirSync(place).length === 0;
    if (!isBuild) fail(`${place} holds something else, which would be lost: name another folder.`);
    accessSync(place, constants.W_OK);
  }
  // Inside the folder: nobody may write beside it, and it may be a disk of its own.
  const aside = join(folder, `new-${process.pid}`);
  await workIn(aside, async () => {
    await make(aside, settings);
    for (const origin of Object.keys(origins)) replace(join(aside, origin), join(folder, origin));
  });
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const [file, target = 'dist'] = process.argv.slice(2);
  const folder = resolve(target);
  if (!file) {
    installPackages();
    await buildWhenNeeded();
  } else if (folder === resolve('dist')) {
    fail('Name a folder of its own for the build, as in: npm run build -- /etc/pelorin.json /var/www/pelorin');
  } else {
    const settings = readInstallation(file);
    installPackages();
    await buildInto(folder, settings);
    console.log(`${folder}/app is ready to be served at ${settings.appOrigin}, ${folder}/content at ${settings.contentOrigin}.`);
    if (settings.testSignIn)
      console.log(
        '"testSignIn" lets anybody sign in with its number and code: a trial may want that, a real installation leaves it out.',
      );
  }
}
