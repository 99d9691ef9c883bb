import { stage } from '@/platform';
import { farvanes } from './farvanes';

const { DeviceUtils } = farvanes;
export const { isIOS, isIPadOrTablet: isTablet, isIphoneX } = DeviceUtils;

/** Long side of the tablet that the screens were drawn for. */
const drawnFor = 896;

/**
 * A size of the design in points of this device. In style sheets those of letters and pictures are written `calc(16 * var(--unit))`,
 * places and gaps beside them `calc(16 * var(--px))`: pixels on phones, and on tablets as much more as the letters grow.
 */
export const normalize = (size: number): number =>
  isTablet() ? Math.round((size * stage.long) / drawnFor) : DeviceUtils.normalize(size);

/** Sides of the screen, however it is held. */
export const getDimensions = () => ({ height: stage.long, width: stage.short });
