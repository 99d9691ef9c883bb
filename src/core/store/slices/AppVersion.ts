/*
 * Keeps two version texts, each null until its own action sets it. Both actions carry their value
 * as `data`, so `setData` has to name the field that it replaces.
 */
import { defineSlice, setData } from '../defineSlice';

interface AppVersionState {
  currentReleaseVersion: string | null;
  StoreVersion: string | null;
}

/** The installed version and the newest published one. */
export const AppVersion = defineSlice({ currentReleaseVersion: null, StoreVersion: null } as AppVersionState, (on) => ({
  updateCurrentReleaseVersion: on(
    'UPDATE_currentReleaseVersion',
    (data: string | null) => ({ data }),
    setData('currentReleaseVersion'),
  ),
  updateStoreVersion: on('UPDATE_StoreVersion', (data: string | null) => ({ data }), setData('StoreVersion')),
}));
