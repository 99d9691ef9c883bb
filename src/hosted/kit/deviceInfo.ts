import { device, freeSpace } from '@/platform';
import { version } from '../../../package.json';

/** The build number is the last part of the version. */
export const getDeviceInfo = () => ({
  deviceName: device.model,
  buildNumber: version.split('.')[2] ?? '0',
  deviceOSVersion: device.systemVersion,
  versionApp: version,
});

export const getFullDeviceInfo = async () => ({
  ...getDeviceInfo(),
  freeStorageSize: await freeSpace(),
  applicationId: location.host,
  isEmulator: false,
  platform: device.system,
  deviceType: device.isTablet ? 'Tablet' : 'Phone',
});

/** An address of its own at which the browser can show or play a copy of the file; empty when it can't be had. */
export async function downloadAndStoreFile(address: string): Promise<string> {
  if (!/^https?:\/\//.test(address)) return '';
  try {
    const answer = await fetch(address, { signal: AbortSignal.timeout(60_000) });
    return answer.ok ? URL.createObjectURL(await answer.blob()) : '';
  } catch {
    return '';
  }
}
