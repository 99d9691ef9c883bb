import { config } from '@/core';

/**
 * What an installation says about one hosted app, in `settings.json` below `hostedApps` and the app's name. Whoever opens
 * the app can read it. An app declares what it needs besides: `declare module '@/hosted/kit/settings'`.
 */
export interface HostedSettings {
  /** Address of its web services, without a slash at the end. */
  API_URL: string;
  /** Begins the text by which courses and practice tests sign in. */
  SECRET_KEY: string;
  /** Opens a dictionary's services to those who have not signed in. */
  API_KEY: string;
  /** Does the same where the services want it as their authorization. */
  TOKEN: string;
  /** Its page in the store, where it has one of its own. */
  storePage: string;
  /** The page about privacy. */
  Url_Privacy: string;
}

declare module '@/core/config' {
  interface Settings {
    hostedApps?: Partial<Record<string, Partial<HostedSettings>>>;
  }
}

/** Empty for an app that the installation doesn't know. Read when it is needed: settings come after the first picture. */
export const settingsOf = (app: string): Partial<HostedSettings> => config.hostedApps?.[app] ?? {};
