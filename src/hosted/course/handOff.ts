import { parseJson } from '@/hosted/kit';
import { keyValue } from '@/platform';

/** What the host leaves for the app that it opens. Exactly one of account and device is filled. */
export interface HandOff {
  AppId: number;
  IdAccount: string;
  IdDevice: string;
  Mode: string;
}

export const readHandOff = (): Partial<HandOff> => parseJson<HandOff>(keyValue.get('DataTranfer')) ?? {};

/** Text by which the app's server knows the user. */
export const makeToken = (secretKey: string, { IdAccount, IdDevice = '' }: Partial<HandOff>): string =>
  `${secretKey}###${IdAccount || IdDevice}`;
