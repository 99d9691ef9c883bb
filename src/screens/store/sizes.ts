import { device, stage } from '@/platform';

const S = stage.short;
/** Phones with a notch give a part of their long side away. */
const L = stage.long - (device.system === 'ios' && device.hasNotch ? 78 : 0);

/** Width of a large tile: every tile of a tablet, and those of the library's grid on a phone. */
export const largeTile = (172 * 162) / 155.4;
export const tile = device.isTablet ? largeTile : 162;

/** Sizes that several screens of the store share, in pixels of the stage. */
export const sizes = {
  S,
  L,
  isTablet: device.isTablet,
  columns: device.isTablet ? 4 : 2,
  /** The header without the inset above it. */
  header: Math.round(1.8 * 0.05 * L + 0.05 * S),
  storeTile: { width: tile, height: (263 * tile) / 171 },
  categoryPill: largeTile * (device.isTablet ? (device.system === 'ios' ? 2 : 1.3) : 0.9),
  suggestionTile: device.isTablet ? { width: 147, height: (176 * 147) / 164 } : { width: 134, height: (176 * 134) / 164 },
  bannerWidth: 0.95 * S,
};
