import { config, hostActions, hostStore } from '@/core';
import { noAvatar } from '@/img';
import { ApiService, helper, isOnline, readProfile, storeProfile, watchOwner } from '@/services';

/** Where the picture lies, as the server named it last; "~/" stands for the main site. */
const addressOf = (avatar: string) => avatar.replace('~/', config.BaseUrlPelorin);

/** A picture that changed has another stamp, so that no old copy is shown. */
async function findPicture(address: string | null, stamp: string | undefined): Promise<string> {
  if (!address) return noAvatar;
  const isThere = await helper.getImageDimension(address).then(
    () => true,
    () => false,
  );
  return isThere ? `${address}?q=${stamp || Date.now()}` : noAvatar;
}

/** The signed-in user as this device knows them; nobody when the row holds no account. */
export async function showStoredProfile(): Promise<void> {
  const profile = await readProfile();
  hostActions.updateGeneralInfo(profile);
}

/**
 * Brings the server's profile and its picture, and answers the picture's address; `known` is what it was before.
 * They count only while `isOld` says no and the same account is signed in.
 */
export async function refreshProfile(known: string | null, isOld: () => boolean): Promise<string | null> {
  if (!hostStore.getState().generalInfo.generalInfo) return null;
  const hasChanged = watchOwner();
  const isLate = () => isOld() || hasChanged();
  const online = await isOnline();
  if (isLate()) return known;
  if (!online) {
    hostActions.updateAvatar(noAvatar);
    return known;
  }

  const answer = await ApiService.GetInfoAccountV2();
  if (isLate()) return known;
  const profile = answer?.code === 1 && (answer.data?.Email || answer.data?.FullName) ? answer.data : null;
  if (profile) {
    await storeProfile(profile);
    await showStoredProfile();
  }
  const address = profile?.Avatar ? addressOf(profile.Avatar) : known;
  const picture = await findPicture(address, profile?.ModifiedDate);
  if (!isLate()) hostActions.updateAvatar(picture);
  return address;
}
