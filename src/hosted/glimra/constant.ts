import { settingsOf } from '@/hosted/kit';

declare module '@/hosted/kit/settings' {
  interface HostedSettings {
    /** By these the picture dictionary is known to its server. */
    USERNAME: string;
    PASSWORD: string;
  }
}

const settings = () => settingsOf('glimra');

/** Settings of the installation are read when they are needed. */
export const constant = {
  /** The canvas that every size was drawn for. */
  WIDTH: 1366,
  HEIGHT: 768,
  get USERNAME() {
    return settings().USERNAME ?? '';
  },
  get PASSWORD() {
    return settings().PASSWORD ?? '';
  },
  /** The web API. */
  get BASE_URL() {
    return `${settings().API_URL}/glimra/api/`;
  },
  /** Books, games and pictures. */
  get URL_Glimra() {
    return `${settings().API_URL}/glimra/data/`;
  },
};

/** The installation has a server for this app, and a name and password to use it. */
export function isInstalled(): boolean {
  const { API_URL, USERNAME, PASSWORD } = settings();
  return Boolean(API_URL && USERNAME && PASSWORD);
}
