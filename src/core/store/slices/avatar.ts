/*
 * Holds one picture address, null until `updateAvatar` sets it.
 */
import { defineSlice } from '../defineSlice';

export const avatar = defineSlice({ imgUrl: null as string | null }, (on) => ({
  updateAvatar: on('UPDATE_AVATAR', (imgUrl: string | null) => ({ imgUrl })),
}));
