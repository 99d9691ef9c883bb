import { callContent } from './contentBridge';

export interface DownloadOptions {
  method?: string;
  headers?: Record<string, string>;
  body?: BodyInit;
  /** Told when the answer begins, and then once a second. */
  onProgress?(received: number, total: number | null): void;
  signal?: AbortSignal;
}

export interface UnzipOptions {
  /** Character set of the file names, for packages that don't tell: 'gbk'. */
  encoding?: string;
  onProgress?(fraction: number): void;
}

/** The documents folder. Paths count from it: 'html/App/7/L1/index.html'. Frames find its files at the local server. */
export const files = {
  exists: (path: string) => callContent('exists', [path]),
  /** What is in a folder; empty for a folder that doesn't exist. */
  list: (path: string) => callContent('list', [path]),
  read: (path: string) => callContent('read', [path]),
  /** Makes the folders that are missing. */
  write: (path: string, data: Blob | string) => callContent('write', [path, new Blob([data])]),
  /** Removes a file, or a folder with all that is in it. Nothing there is no error. */
  remove: (path: string) => callContent('remove', [path]),
  move: (from: string, to: string) => callContent('move', [from, to]),

  /**
   * Writes the answer of a web address straight into a file. A refused request writes none: look at the status.
   * Rejects when it is cancelled (AbortError), when nothing arrives for 30 s (TimeoutError) and when the disk is full
   * (QuotaExceededError).
   */
  async download(url: string, path: string, { method = 'GET', headers = {}, body, onProgress, signal }: DownloadOptions = {}) {
    // The browser knows how each kind of body is sent, and under which type.
    const request = new Request(url, { method, headers, body });
    return callContent(
      'download',
      [
        path,
        {
          url: request.url,
          method,
          headers: Object.fromEntries(request.headers),
          body: body == null ? null : await request.blob(),
        },
      ],
      { signal, onProgress: (received = 0, total = 0) => onProgress?.(received, total || null) },
    );
  },

  /** Unpacks a zip file into a folder. Rejects before it writes anything when a name in it leads out of the folder. */
  unzip: (path: string, folder: string, { encoding, onProgress }: UnzipOptions = {}) =>
    callContent('unzip', [path, folder, encoding ?? null], { onProgress: (fraction = 0) => onProgress?.(fraction) }),
};
