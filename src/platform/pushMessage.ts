/** What the app and its service worker tell each other about notifications. */
export interface PushMessage {
  title: string;
  body: string;
  data: Record<string, string>;
}

export interface OpenedMessage {
  kind: 'opened';
  message: PushMessage;
}

/** A tapped message waits here until the app it opens has started; the address only names it. */
export const openedCache = 'opened-notifications';
export const openedParameter = 'notification';
