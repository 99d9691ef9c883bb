/** What the app and the content origin say to each other. Both sides import these types, so neither can drift. */

export interface FolderEntry {
  name: string;
  isFolder: boolean;
  size: number;
}

export interface DownloadRequest {
  url: string;
  method: string;
  headers: Record<string, string>;
  body: Blob | null;
}

export interface DownloadAnswer {
  status: number;
  headers: Record<string, string>;
}

/** The operations on the documents folder, carried out on the content origin. */
export interface Documents {
  /** Only answers. The bridge page does it by itself, however busy its worker is. */
  greet(): Promise<void>;
  exists(path: string): Promise<boolean>;
  list(path: string): Promise<FolderEntry[]>;
  read(path: string): Promise<Blob | null>;
  write(path: string, data: Blob): Promise<void>;
  remove(path: string): Promise<void>;
  move(from: string, to: string): Promise<void>;
  download(path: string, request: DownloadRequest): Promise<DownloadAnswer>;
  unzip(path: string, folder: string, encoding: string | null): Promise<void>;
  /** Keeps the text of a page that the app made itself, to be shown at /page/<id>. */
  keepPage(id: string, html: string): Promise<void>;
  dropPage(id: string): Promise<void>;
}

/** App to bridge page. A cancelled call ends with an AbortError. */
export type Request = { id: number; operation: keyof Documents; arguments: unknown[] } | { id: number; cancel: true };

/** The local server to the bridge page, with a port for the bytes or null. */
export interface FilePart {
  path: string;
  from: number;
  to: number;
}

/** Bridge page to app. */
export type Reply =
  /** Sent at once and to anybody: without it, the frame shows something else than the bridge page. */
  | { kind: 'here' }
  | { kind: 'ready' }
  | { kind: 'failed'; message: string }
  | { kind: 'done'; id: number; value: unknown }
  | { kind: 'error'; id: number; name: string; message: string }
  | { kind: 'progress'; id: number; numbers: number[] };

/** A shown page to the app's web view. */
export type PageMessage =
  | { kind: 'message'; text: string }
  | { kind: 'address'; address: string }
  | { kind: 'loaded' }
  | { kind: 'leaving' }
  | { kind: 'failed' }
  | { kind: 'back' };

/** The app's web view to the page that it shows. */
export interface PageCommand {
  run: string;
}

/** What the web view writes into the name of its frame, where every page in the frame finds it before it starts. */
export interface FrameName {
  webView: true;
  script: string;
}
