import { files, freeSpace, showAlert } from '@/platform';
import { type ApiRequest, addressOf, formOf, headersOf } from './request';

/** Told once a second. The total is null when the server doesn't tell it. */
export type OnProgress = (received: number, total: number | null) => void;

/**
 * The path of `name` below `folder`. Names come from servers: one that would lead out of the folder, or name the folder
 * itself, is refused before anything is removed or written.
 */
export function below(folder: string, name: string): string {
  const steps = name.split(/[/\\]/).filter((step) => step !== '' && step !== '.');
  if (steps.length === 0 || steps.includes('..') || /^[/\\]/.test(name)) {
    throw new Error(`"${name}" is no place inside "${folder}".`);
  }
  return `${folder}/${steps.join('/')}`;
}

interface Package extends Omit<ApiRequest, 'body' | 'patience'> {
  body?: Parameters<typeof formOf>[0];
  /** Where the zip is kept until it is unpacked. */
  zip: string;
  folder: string;
  /** Removed before the download begins. */
  replaces?: string;
  /**
   * Watches the free space. When it ran short the package is not unpacked, and the named place is cleared. The user is told,
   * unless `mayTell` says that he has left.
   */
  whenShort?: { remove?: string; mayTell?(): boolean };
  onProgress?: OnProgress;
  onUnpack?(fraction: number): void;
}

/** Downloads a zip and unpacks it. Answers false when the device ran short of space, and throws when anything fails. */
export async function fetchPackage({
  zip,
  folder,
  replaces,
  whenShort,
  onProgress,
  onUnpack,
  ...source
}: Package): Promise<boolean> {
  if (replaces) await files.remove(replaces);

  let isShort = false;
  let spaceReads = Promise.resolve();
  const watchSpace = async (missing: number) => {
    const free = await freeSpace().catch(() => null);
    // The zip and what is in it need room side by side.
    if (free !== null && free < 2 * missing) isShort = true;
  };
  /** Browsers tell their free space roughly, or not at all: then a write shows it. */
  const unlessFull = <Result>(work: Promise<Result>) =>
    work.catch((error) => {
      if (!whenShort || (error as Error).name !== 'QuotaExceededError') throw error;
      isShort = true;
      return null;
    });

  const answer = await unlessFull(
    files.download(addressOf(source.server, source.path), zip, {
      method: source.method ?? 'GET',
      headers: headersOf(source.headers),
      body: source.body && formOf(source.body),
      onProgress(received, total) {
        onProgress?.(received, total);
        if (whenShort && total !== null) spaceReads = spaceReads.then(() => watchSpace(total - received));
      },
    }),
  );
  if (answer && answer.status >= 400) throw new Error(`The server refused the package (status ${answer.status}).`);

  await spaceReads;
  if (!isShort) {
    try {
      await unlessFull(files.unzip(zip, folder, { encoding: 'gbk', onProgress: onUnpack }));
    } finally {
      await files.remove(zip);
    }
  }
  if (!isShort) return true;
  if (whenShort?.mayTell?.() !== false) showAlert('Thông báo', 'Thiết bị của bạn sắp hết dung lượng!');
  if (whenShort?.remove) await files.remove(whenShort.remove);
  return false;
}
