import { defineSlice } from '../defineSlice';

export interface Insets {
  top: number;
  bottom?: number;
  left?: number;
  right?: number;
}

/** What the device keeps free at the edges of the window. */
export const SafeAreaInsets = defineSlice({ insets: null as Insets | null }, (on) => ({
  updateSafeAreaInsets: on('UPDATE_SAFE_AREA_INSETS', (insets: Insets | null) => ({ insets })),
}));
