/** One cache for each version of the app. It counts only with its list in it, which is put there last. */
const prefix = 'app-';
const list = '/files.json';

/** Newest first. */
async function openVersions(): Promise<{ name: string; cache: Cache }[]> {
  const names = (await caches.keys()).filter((name) => name.startsWith(prefix)).reverse();
  return Promise.all(names.map(async (name) => ({ name, cache: await caches.open(name) })));
}

/** A kept file of the app; a running page may still ask for files of the version before. */
export async function findApp(path: string): Promise<Response | undefined> {
  for (const { cache } of await openVersions()) {
    if (!(await cache.match(list))) continue;
    const kept = await cache.match(path === '/' ? '/index.html' : path);
    if (kept) return kept;
  }
  return undefined;
}

/** Takes over a newer copy of a kept file. */
export async function renewFile(path: string, response: Response): Promise<void> {
  const [newest] = await openVersions();
  if (response.ok) await newest?.cache.put(path, response);
}

/** Fetches every built file of the present version, unless it is kept already. */
export async function keepApp(): Promise<void> {
  const answer = await fetch(list, { cache: 'no-store' });
  if (!answer.ok) throw new Error(`The list of files is missing (${answer.status}).`);
  const { version, files }: { version: string; files: string[] } = await answer.clone().json();
  const versions = await openVersions();
  const cache = await caches.open(prefix + version);
  if (await cache.match(list)) return;

  await Promise.all(
    files.map(async (file) => {
      // A name below /assets/ changes with the content, so an old copy is as good as a new one.
      const old = file.startsWith('/assets/') ? await findApp(file) : undefined;
      const response = old ?? (await fetch(file, { cache: 'no-cache' }));
      if (!response.ok) throw new Error(`${file} is missing (${response.status}).`);
      await cache.put(file, response);
    }),
  );
  await cache.put(list, answer);
  // The running page may belong to the newest of the old versions.
  for (const { name } of versions.slice(1)) if (name !== prefix + version) await caches.delete(name);
}
