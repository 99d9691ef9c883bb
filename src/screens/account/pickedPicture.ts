import { keyValue, logger, ownFiles } from '@/platform';
import { readProfile } from '@/services';

/** A new profile picture, from the moment it is picked until the profile is saved. */
interface PickedPicture {
  Name: string;
  /** Its place among the user's own files. */
  Path: string;
  Type: 'image/png';
}

const key = 'DATA_AVATAR';
const folder = 'avatar';

export const pickedPicture = (): PickedPicture | null => JSON.parse(keyValue.get(key) ?? 'null');

/** What was picked takes the place of what was picked before. */
export async function keepPicture(content: Blob): Promise<void> {
  await dropPicked();
  const Name = `${crypto.randomUUID()}.png`;
  const picture: PickedPicture = { Name, Path: `${folder}/${Name}`, Type: 'image/png' };
  await ownFiles.write(picture.Path, content);
  keyValue.set(key, JSON.stringify(picture));
}

/** Its file stays if the profile was saved with it. */
async function dropPicked(): Promise<void> {
  const picked = pickedPicture();
  if (!picked) return;
  keyValue.remove(key);
  const profile = await readProfile();
  if (profile?.AvartarName !== picked.Name) await ownFiles.remove(picked.Path);
}

/** What was picked is no longer wanted. */
export function dropPicture(): void {
  dropPicked().catch((error) => logger.error('Profile picture:', error));
}

/** Nothing of a user's pictures is left for the next one. */
export async function forgetPictures(): Promise<void> {
  keyValue.remove(key);
  await ownFiles.remove(folder);
}
