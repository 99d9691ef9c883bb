/** The worker that reads and writes the documents folder. Only the bridge page talks to it. */
import { BlobReader, configure, type Entry, ZipReader } from '@zip.js/zip.js';
import { isMissing, openFile, openFolder, steps } from './documents';
import type { Documents, Reply, Request } from './messages';

/** A download gives up when nothing arrives for so long. */
const patience = 30_000;
const reportEvery = 1000;

type Context = { signal: AbortSignal; abort(reason: DOMException): void; report(...numbers: number[]): void };
type Operations = {
  [Name in keyof Documents]: (context: Context, ...given: Parameters<Documents[Name]>) => ReturnType<Documents[Name]>;
};

// This is a worker already; more of them would only cost memory.
configure({ useWebWorkers: false });

/** Opens a file for writing from its start. What was only half written is removed, so that nobody takes it for whole. */
async function writing(path: string, fill: (add: (bytes: Uint8Array<ArrayBuffer>) => void) => Promise<void>): Promise<void> {
  const file = await openFile(path, true);
  const access = await file.createSyncAccessHandle();
  let isWhole = false;
  try {
    access.truncate(0);
    let size = 0;
    await fill((bytes) => {
      const written = access.write(bytes, { at: size });
      // In a private window, Chromium answers a full disk with a large number.
      if (written !== bytes.length) throw new DOMException('There is no space left on this device.', 'QuotaExceededError');
      size += written;
    });
    access.flush();
    isWhole = true;
  } finally {
    access.close();
    if (!isWhole) await operations.remove(silent, path);
  }
}

const silent: Context = { signal: new AbortController().signal, abort: () => {}, report: () => {} };

/** Ends the stream too when a part of it can't be taken, such as the rest of a download that finds no room. */
const each = (stream: ReadableStream<Uint8Array<ArrayBuffer>>, take: (bytes: Uint8Array<ArrayBuffer>) => void): Promise<void> =>
  stream.pipeTo(new WritableStream({ write: take }));

/** Where an entry of a package goes. Names from outside never lead out of the folder. */
function placeOf(entry: Entry): string[] {
  const name = entry.filename.replaceAll('\\', '/');
  if (name.startsWith('/') || /^[a-z]:/i.test(name)) throw new Error(`The package holds the absolute path ${name}.`);
  return steps(name);
}

const operations: Operations = {
  async greet() {},

  async exists(_, path) {
    const names = steps(path);
    const name = names.pop();
    if (!name) return true;
    try {
      const folder = await openFolder(names);
      await folder.getFileHandle(name).catch(() => folder.getDirectoryHandle(name));
      return true;
    } catch (error) {
      if (isMissing(error)) return false;
      throw error;
    }
  },

  async list(_, path) {
    const entries = [];
    try {
      for await (const entry of (await openFolder(steps(path))).values()) {
        const size = entry.kind === 'file' ? (await (entry as FileSystemFileHandle).getFile()).size : 0;
        entries.push({ name: entry.name, isFolder: entry.kind === 'directory', size });
      }
    } catch (error) {
      if (!isMissing(error)) throw error;
    }
    return entries;
  },

  async read(_, path) {
    try {
      return await (await openFile(path)).getFile();
    } catch (error) {
      if (isMissing(error)) return null;
      throw error;
    }
  },

  write: (_, path, data) => writing(path, (add) => each(data.stream(), add)),

  async remove(_, path) {
    const names = steps(path);
    const name = names.pop();
    if (!name) throw new Error('The documents folder itself is never removed.');
    try {
      await (await openFolder(names)).removeEntry(name, { recursive: true });
    } catch (error) {
      if (!isMissing(error)) throw error;
    }
  },

  async move(context, from, to) {
    if (
      steps(to)
        .join('/')
        .startsWith(`${steps(from).join('/')}/`)
    )
      throw new Error('A folder can not move into itself.');
    const file = await operations.read(context, from);
    if (file) await operations.write(context, to, file);
    else {
      await openFolder(steps(from));
      await openFolder(steps(to), true);
      for (const { name } of await operations.list(context, from))
        await operations.move(context, `${from}/${name}`, `${to}/${name}`);
    }
    await operations.remove(context, from);
  },

  async download({ signal, abort, report }, path, { url, ...request }) {
    const giveUp = () => abort(new DOMException(`Nothing arrived for ${patience / 1000} seconds.`, 'TimeoutError'));
    let timer = setTimeout(giveUp, patience);
    let reporter: ReturnType<typeof setInterval> | undefined;
    try {
      const answer = await fetch(url, { ...request, signal, cache: 'no-store' });
      const result = { status: answer.status, headers: Object.fromEntries(answer.headers) };
      if (!answer.ok || !answer.body) return result;
      const total = Number(answer.headers.get('content-length') ?? 0);
      let received = 0;
      const tell = () => report(received, total);
      reporter = setInterval(tell, reportEvery);
      tell();
      const body = answer.body;
      await writing(path, (add) =>
        each(body, (bytes) => {
          clearTimeout(timer);
          timer = setTimeout(giveUp, patience);
          add(bytes);
          received += bytes.length;
        }),
      );
      return result;
    } finally {
      clearTimeout(timer);
      clearInterval(reporter);
    }
  },

  async unzip({ signal, report }, path, folder, encoding) {
    const file = await (await openFile(path)).getFile();
    // A file that was damaged on its way would be kept as if it were whole.
    const reader = new ZipReader(new BlobReader(file), { checkCrc32: true, ...(encoding && { filenameEncoding: encoding }) });
    const written: string[] = [];
    try {
      // Every name is looked at before the first file is written: a package is taken whole or not at all.
      const entries = (await reader.getEntries()).map((entry) => ({ entry, place: placeOf(entry) }));
      const total = entries.reduce((sum, { entry }) => sum + entry.uncompressedSize, 0);
      let done = 0;
      let told = 0;
      for (const { entry, place } of entries) {
        signal.throwIfAborted();
        const target = [...steps(folder), ...place];
        if (entry.directory) {
          await openFolder(target, true);
          continue;
        }
        await writing(target.join('/'), async (add) => {
          const sink = new WritableStream<Uint8Array<ArrayBuffer>>({
            write(bytes) {
              add(bytes);
              done += bytes.length;
              if (done - told < total / 100) return;
              told = done;
              report(done / total);
            },
          });
          await entry.getData(sink, { signal });
        });
        written.push(target.join('/'));
      }
      report(1);
    } catch (error) {
      // A small package can hold more than the device does: half of it would leave no room for the pupil's work.
      for (const path of written) await operations.remove(silent, path);
      throw error;
    } finally {
      await reader.close();
    }
  },

  async keepPage(_, id, html) {
    const headers = { 'Content-Type': 'text/html; charset=utf-8' };
    await (await caches.open('pages')).put(`/page/${id}`, new Response(html, { headers }));
  },

  async dropPage(_, id) {
    await (await caches.open('pages')).delete(`/page/${id}`);
  },
};

const running = new Map<number, AbortController>();
const tell = (reply: Reply) => self.postMessage(reply);

self.onmessage = async ({ data }: MessageEvent<Request>) => {
  const { id } = data;
  if ('cancel' in data) {
    running.get(id)?.abort();
    return;
  }
  const controller = new AbortController();
  running.set(id, controller);
  const context: Context = {
    signal: controller.signal,
    abort: (reason) => controller.abort(reason),
    report: (...numbers) => tell({ kind: 'progress', id, numbers }),
  };
  try {
    const operation = operations[data.operation] as (context: Context, ...given: unknown[]) => Promise<unknown>;
    tell({ kind: 'done', id, value: await operation(context, ...data.arguments) });
  } catch (error) {
    const { name, message } = error instanceof Error || error instanceof DOMException ? error : new Error(String(error));
    tell({ kind: 'error', id, name, message });
  } finally {
    running.delete(id);
  }
};
