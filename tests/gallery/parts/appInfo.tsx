/*
 * Shows the version from the device info, in Game only.
 */
import { getDeviceInfo } from '@/hosted/kit';

export const title = 'AppInfo';
export const only = 'Game';

export const Part = () => <p>Gallery, version {getDeviceInfo().versionApp}</p>;
