import { device, stage } from '@/platform';
import type { Manners } from './manners';

/** A screen that sizes are fitted to. */
export interface Screen {
  system: 'android' | 'ios';
  isTablet: boolean;
  long: number;
  short: number;
  /** Physical pixels in a point. */
  density: number;
}

/** The phone and the tablet that every size was drawn for. */
const drawnFor = { short: 414, long: 736, tabletShort: 1024, tabletLong: 1368 };

const thisScreen: Screen = {
  system: device.system,
  isTablet: device.isTablet,
  ...stage,
  density: typeof devicePixelRatio === 'number' ? devicePixelRatio : 1,
};

/** Fits a size to the screen's long side. */
function flexibleDistanceOn({ isTablet, long }: Screen, size = 0, tabletSize?: number): number {
  return isTablet && tabletSize ? (tabletSize * long) / drawnFor.tabletLong : (size * long) / drawnFor.long;
}

/** Fits a size to the screen, in whole points. May answer 0 or less, which no drawn thing can be sized by. */
export function normalizeOn(screen: Screen, sizes: Manners['sizes'], size: number, tabletSize?: number): number {
  const isFitted = sizes === 'fitted';
  if (!isFitted && screen.system === 'android') return size;
  const fitted = screen.isTablet
    ? flexibleDistanceOn(screen, size, isFitted ? tabletSize : undefined)
    : (size * screen.short) / drawnFor.short;
  const snapped = Math.round(Math.round(fitted * screen.density) / screen.density);
  return screen.system === 'ios' ? snapped : snapped - 2;
}

export function makeDeviceUtils(sizes: Manners['sizes'], screen: Screen = thisScreen) {
  return {
    normalize: (size: number, tabletSize?: number): number => normalizeOn(screen, sizes, size, tabletSize),
    flexibleDistance: (size?: number, tabletSize?: number): number => flexibleDistanceOn(screen, size, tabletSize),
    tabletNormalizeWidth: (size: number): number => (size / drawnFor.tabletShort) * screen.short,
  };
}

export type DeviceUtils = ReturnType<typeof makeDeviceUtils>;
