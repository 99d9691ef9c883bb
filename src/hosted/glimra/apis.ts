import { device } from '@/platform';
import { Network } from './Network';

const post = (path: string) => () => Network.getInstance().authorizedRequest(path, 'POST');

/** The web API. Each operation ends as the request does. */
export const apis = {
  getVersion: post('GetVersion'),
  getImages: post('GetImages'),
  getDictionary: post('GetDictionary'),
  getGame: post('GetGame'),
  getHighScore: (deviceId = device.uniqueId) =>
    Network.getInstance().authorizedRequest(`GetHighScore/${encodeURIComponent(deviceId)}`),
  /** What the server says to a score is known to nobody, so the answer is handed over as it came. */
  sendScoreApi: (form: string) =>
    Network.getInstance().ask('SendScore', 'POST', form, undefined, {
      'Content-Type': 'application/x-www-form-urlencoded',
    }),
};

/** Records as the server sends them. */
export interface VersionRecord {
  Id: number;
  Version: number;
}

export interface ImagesRecord extends VersionRecord {
  FolderName: string;
  SizeFolder: number;
}

export interface BookRecord extends ImagesRecord {
  Name?: string | null;
  /** The start page, in the folder of the book or game. */
  Url: string;
  /** 1 for what the server has withdrawn. */
  Deleted: number;
}

export interface GameRecord extends BookRecord {
  ImgName: string;
}

export interface ScoreRecord {
  IdGame: number;
  IdLevel: number;
  Score: number;
}
