/** One cache for each version of the app. It counts only with its list in it, which is put there last. */
const prefix = 'app-';
const list = '/files.json';

interface FileList {
  version: string;
  files: string[];
  /** Files that only one hosted app needs, by its name. They are kept from its first opening on. */
  hosted?: Record<string, string[]>;
}

/** Stands in a version's cache once all files of this hosted app do. */
const markOf = (app: string) => `/hosted/${app}`;

const versionNames = async () => (await caches.keys()).filter((name) => name.startsWith(prefix));

/** The whole ones, newest first: caches are listed in the order in which they were made. */
async function openVersions(): Promise<{ name: string; cache: Cache }[]> {
  const versions = [];
  for (const name of (await versionNames()).reverse()) {
    const cache = await caches.open(name);
    if (await cache.match(list)) versions.push({ name, cache });
  }
  return versions;
}

/** Browsers run a script, and take a style sheet, by its type alone. */
const neededTypes: Record<string, RegExp> = { js: /javascript|ecmascript/i, css: /^text\/css/i };

/** A school's filter, or a host that is closed for a while, may answer every path with a web page and status 200. */
export function isFile(path: string, { ok, headers }: Response): boolean {
  const type = headers.get('Content-Type') ?? '';
  const needed = neededTypes[path.split('.').pop() ?? ''];
  return ok && (needed ? needed.test(type) : path.endsWith('.html') || !/^text\/html/i.test(type));
}

/** A kept file. Earlier workers also kept the web pages that came in place of files. */
export async function findIn(cache: Cache, path: string): Promise<Response | undefined> {
  const kept = await cache.match(path);
  if (!kept || !isFile(path, kept)) return undefined;
  // Some hosts lead /index.html to /, and browsers refuse a page that was redirected.
  return kept.redirected ? new Response(kept.body, kept) : kept;
}

/** A kept file of the app; a running page may still ask for files of the version before. */
export async function findApp(path: string): Promise<Response | undefined> {
  for (const { cache } of await openVersions()) {
    const kept = await findIn(cache, path === '/' ? '/index.html' : path);
    if (kept) return kept;
  }
  return undefined;
}

/** Takes over a newer copy of a kept file. */
export async function renewFile(path: string, response: Response): Promise<void> {
  const [newest] = await openVersions();
  if (isFile(path, response)) await newest?.cache.put(path, response);
}

/** Settings may break off on their way, or be copied to the host just now: such ones take no good copy's place. */
export async function whole(path: string, response: Response): Promise<Response> {
  if (path === '/settings.json') await response.clone().json();
  return response;
}

/**
 * A name below /assets/ changes with the content, so an old copy is as good as a new one: this worker's, or the browser's own of
 * what the page has just loaded. The browser may also have stored a web page that once came in the file's place.
 */
async function keepFile(cache: Cache, file: string): Promise<void> {
  const copy = file.startsWith('/assets/') ? ((await findApp(file)) ?? (await fetch(file, { cache: 'force-cache' }))) : undefined;
  const response = copy && isFile(file, copy) ? copy : await fetch(file, { cache: 'no-cache' });
  if (!isFile(file, response)) throw new Error(`${file} is missing (${response.status}).`);
  await cache.put(file, await whole(file, response));
}

const keepFiles = (cache: Cache, files: string[]) => Promise.all(files.map((file) => keepFile(cache, file)));

/**
 * A host that is closed for a while may send its files, and a web page in place of the app's; one to which a new build is being
 * copied may still have the old page. Only the right one names no other scripts than this version's.
 */
async function checkPage(cache: Cache, files: string[]): Promise<void> {
  const page = await (await cache.match('/index.html'))?.text();
  const named = page?.match(/\/assets\/[\w.-]+/g) ?? [];
  if (named.length === 0 || named.some((file) => !files.includes(file))) throw new Error('The page is none of this version.');
}

/** Keeps a hosted app whole once one of its files was asked for. */
export async function keepHosted(path: string): Promise<void> {
  for (const { cache } of await openVersions()) {
    const { hosted = {} }: Partial<FileList> = (await (await cache.match(list))?.json()) ?? {};
    const asked = Object.entries(hosted).filter(([, files]) => files.includes(path));
    // Several may share the file that was asked for: only the one that is opened asks for what is its own.
    const app = asked.length === 1 && asked[0];
    if (!app || ((await cache.match(markOf(app[0]))) && (await findIn(cache, path)))) continue;
    // One after the other: the user waits for what the app itself asks for.
    for (const file of app[1]) await keepFile(cache, file);
    await cache.put(markOf(app[0]), new Response());
  }
}

/** Fetches every file that the present version starts with, unless it is kept already; of hosted apps those that were opened. */
export async function keepApp(): Promise<void> {
  const answer = await fetch(list, { cache: 'no-store' });
  if (!answer.ok) throw new Error(`The list of files is missing (${answer.status}).`);
  const { version, files, hosted = {} }: FileList = await answer.clone().json();
  const name = prefix + version;
  const versions = await openVersions();
  if (versions[0]?.name === name) return;
  // The host may have gone back to a version from before: made anew, that one is the newest.
  await caches.delete(name);
  const cache = await caches.open(name);

  await keepFiles(cache, files);
  await checkPage(cache, files);
  for (const [app, own] of Object.entries(hosted)) {
    if (!(await versions[0]?.cache.match(markOf(app)))) continue;
    await keepFiles(cache, own);
    await cache.put(markOf(app), new Response());
  }
  await cache.put(list, answer);
  // The running page may belong to the newest of the old versions.
  const running = versions.find((old) => old.name !== name)?.name;
  for (const other of await versionNames()) if (other !== name && other !== running) await caches.delete(other);
}
