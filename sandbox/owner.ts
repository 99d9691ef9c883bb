import { type Fields, text } from './form.ts';
import type { Sandbox } from './sandbox.ts';
import type { Call } from './service.ts';
import { joinOwners, newOwner, type Owner } from './state/index.ts';

/** Requests name their owner as an account or as a device, by two spellings. */
function ownerKey(fields: Fields): string {
  const account = text(fields.AccountId) || text(fields.IdAccount);
  return account ? `account ${account}` : `device ${text(fields.DeviceId) || text(fields.IdDevice)}`;
}

export function ownerOf(sandbox: Sandbox, fields: Fields): Owner {
  const { owners } = sandbox.memory.data;
  const key = ownerKey(fields);
  owners[key] ??= newOwner();
  return owners[key];
}

/** Some services know users by one name. An account's is a number; a device has a longer one. */
export const ownerByName = (sandbox: Sandbox, name: string): Owner =>
  ownerOf(sandbox, /^\d{1,9}$/.test(name) ? { AccountId: name } : { DeviceId: name });

/** The courses, tests and games of the hosted apps send it behind their key. */
export const nameOfUser = (c: Call): string => (c.req.header('authorization') ?? '').split('###')[1] ?? '';

/** Joins what a device gathered before the sign-in to the account; the device starts anew. */
export function joinDevice(sandbox: Sandbox, account: number, device: string): void {
  const { owners } = sandbox.memory.data;
  const gathered = owners[`device ${device}`];
  if (!gathered) return;
  owners[`account ${account}`] = joinOwners(ownerOf(sandbox, { AccountId: String(account) }), gathered);
  delete owners[`device ${device}`];
}
