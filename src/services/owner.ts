import { device, keyValue } from '@/platform';
import { DatabaseService } from './DatabaseService';

/** Whose a row or a request is, as the owner columns of the tables hold it: exactly one of the two is filled. */
export interface Owner {
  IdAccount: string | null;
  IdDevice: string | null;
}

const ownerOf = (account: unknown): Owner =>
  account ? { IdAccount: String(account), IdDevice: null } : { IdAccount: null, IdDevice: device.uniqueId };

/** The account of the key-value store, else this device. Read afresh for every request, so that signing in takes effect at once. */
export const storedOwner = (): Owner => ownerOf(keyValue.get('IdAccount'));

/** The account of the one row of `GeneralInfo`, else this device. */
export async function rowOwner(): Promise<Owner> {
  const [row] = await DatabaseService.GetDataByQuery('SELECT IdAccount FROM GeneralInfo LIMIT 1');
  return ownerOf(row?.IdAccount);
}

/** The column by which a table holds the owner's rows, and its value there. */
export const ownerKey = ({ IdAccount, IdDevice }: Owner) =>
  IdAccount ? ({ column: 'IdAccount', value: IdAccount } as const) : ({ column: 'IdDevice', value: IdDevice } as const);

/** The owner's field where an endpoint names it `AccountId` or `DeviceId`. */
export const ownerField = ({ IdAccount, IdDevice }: Owner) => (IdAccount ? { AccountId: IdAccount } : { DeviceId: IdDevice });

/** The owner's field where an endpoint names it `IdAccount` or `IdDevice`. */
export const ownerColumn = ({ IdAccount, IdDevice }: Owner) => (IdAccount ? { IdAccount } : { IdDevice });

/** The owner's word in a path. Endpoints of the store and of scores say "accounts", the others "apiaccount". */
export const ownerPath = ({ IdAccount }: Owner, account: 'apiaccount' | 'accounts' = 'apiaccount') =>
  IdAccount ? account : 'devices';
