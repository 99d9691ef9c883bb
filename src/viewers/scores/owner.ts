import { device, keyValue } from '@/platform';

/** Whose visits are counted: the signed-in account's, else this device's. The other column stays empty. */
export function readOwner(): { column: 'IdAccount' | 'IdDevice'; value: string } {
  const account = keyValue.get('IdAccount');
  return account ? { column: 'IdAccount', value: account } : { column: 'IdDevice', value: device.uniqueId };
}
