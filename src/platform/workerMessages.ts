/** What the app and its service worker tell each other. */

export interface PushMessage {
  title: string;
  body: string;
  data: Record<string, string>;
}

export interface OpenedMessage {
  kind: 'opened';
  message: PushMessage;
}

/**
 * A tapped message waits in this cache until the app it opens has started; the address only names it, by this parameter.
 * Types, not constants: the build would put a value that app and worker share into a file of its own, which the worker can't load.
 */
export type OpenedCache = 'opened-notifications';
export type OpenedParameter = 'notification';

/** From a page to its worker. */
export type PageMessage = ShownFiles | { kind: 'unattended' };

/** What the page has fetched before this worker looked after it. */
interface ShownFiles {
  kind: 'shown';
  /** Pictures of other servers. */
  pictures: string[];
  /** Paths of the app's own files. */
  files: string[];
}
