import type { Documents } from '../../content/messages';
import { FolderCalls } from './folderCalls';

const folder = 'own-files';
const calls = new FolderCalls();
let worker: Worker | null = null;

/** The worker of the documents folder, here on the app's origin. iPhones let nobody else write a private file. */
function open(): Worker {
  if (worker) return worker;
  const opened = new Worker(new URL('../../content/files.ts', import.meta.url), { type: 'module' });
  opened.onmessage = ({ data }) => calls.take(data);
  opened.onerror = ({ message }) => {
    opened.terminate();
    worker = null;
    calls.rejectAll(new Error(message || 'The folder for files can’t be opened.'));
  };
  worker = opened;
  return opened;
}

const run = <Name extends keyof Documents>(operation: Name, ...given: Parameters<Documents[Name]>) =>
  calls.run((request) => open().postMessage(request), operation, given);
const place = (path: string) => `${folder}/${path}`;
/** Lies beside a file that is on its way. The app may be closed meanwhile, and its beginning alone is no file. */
const mark = (path: string) => `${place(path)}.part`;

/**
 * Files that belong to a user: pictures, documents, saved words. They lie on the app's origin, where no shown page can
 * reach them; what can be fetched again lies in the documents folder (`files`).
 */
export const ownFiles = {
  /** What is in a folder; empty for a folder that doesn't exist. */
  list: (path: string) => run('list', place(path)),
  /** Null when there is no such file. What was read can't be read any more once the file is written anew. */
  read: async (path: string) => ((await run('exists', mark(path))) ? null : run('read', place(path))),
  /** Makes the folders that are missing. */
  write: (path: string, data: Blob | string) => run('write', place(path), new Blob([data])),
  /** Fetches a file. A refused request writes none: look at the status. What doesn't arrive whole isn't kept either. */
  async download(url: string, path: string) {
    await run('write', mark(path), new Blob());
    await run('remove', place(path));
    const answer = await run('download', place(path), { url, method: 'GET', headers: {}, body: null });
    await run('remove', mark(path));
    return answer;
  },
  /** Removes a file, or a folder with all that is in it. Nothing there is no error. */
  remove: (path: string) => run('remove', place(path)),
  /** An address under which a page of the app shows the file, until `URL.revokeObjectURL`; null when there is none. */
  async url(path: string): Promise<string | null> {
    const file = await ownFiles.read(path);
    return file && URL.createObjectURL(file);
  },
};
