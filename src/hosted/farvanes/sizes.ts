import { stage } from '@/platform';
import { farvanes } from './farvanes';

const { DeviceUtils } = farvanes;
export const { isIOS, isIPadOrTablet: isTablet, isIphoneX } = DeviceUtils;

/** Long side of the tablet that the screens were drawn for. */
const drawnFor = 896;

/** A size of the design in points of this device. In style sheets it is written `calc(16 * var(--unit))`. */
export const normalize = (size: number): number =>
  isTablet() ? Math.round((size * stage.long) / drawnFor) : DeviceUtils.normalize(size);

export const isLargeTablet = () => isTablet() && stage.long >= 1112;

/** Sides of the screen, however it is held. */
export const getDimensions = () => ({ height: stage.long, width: stage.short });
