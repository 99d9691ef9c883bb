import { keyValue } from '@/platform';
import { readSettings } from '../farvanes';

interface DataTranfer {
  AppId?: number;
  UserId?: string;
  IdAccount?: string;
  IdDevice?: string;
}

/** What the host leaves for the app that it opens. */
export const getDataTranfer = (): DataTranfer | null => JSON.parse(keyValue.get('DataTranfer') ?? 'null');

/** By this the course's server knows the user. Asked for anew with each request: the host may have opened the app for another one. */
export function getUserId(): string {
  const { UserId, IdAccount, IdDevice } = getDataTranfer() ?? {};
  return String(UserId || IdAccount || IdDevice || readSettings().USER_ID);
}
