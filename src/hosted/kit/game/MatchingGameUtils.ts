/*
 * Works out sizes of the matching game from the kind of device and the height of the screen, both
 * read once when the module loads.
 */
import { LayoutConstants, makeDeviceUtils } from '../sizes';

const device = makeDeviceUtils('fitted');
const { height } = LayoutConstants.dimensions;
const isSmall = device.isDeviceAndroidSmall();

function marginViewCanvas(): number {
  // Asked first, so such a device gets -11 even if it also counts as small.
  if (device.isDeviceS8()) return -11;
  return isSmall ? -10.5 : (-14 * height) / 736;
}

/** Sizes of the matching game. */
export const Constants = {
  SizeImageLeftVocab: isSmall ? 76 : 86,
  SizeContainerLeft: isSmall ? 86 : 96,
  WidthContainerRight: isSmall ? 165 : 192,
  MARGIN_TOP_ELEMENT: isSmall ? 5 : 12,
  MarginViewCanvas: marginViewCanvas(),
} as const;

/** Of its pictures, which are smaller in the list of answers. */
export function getSizeImageInstruction(containerSize = 96, mode?: 'result') {
  // Sizes grow in proportion to the height: at 736 the picture is 86 and its container 96, at 368
  // half of that.
  const [base, reference] = mode === 'result' ? [36, 680] : [86, 736];
  return { deviceSize: (base / reference) * height, containerHeight: (containerSize / reference) * height };
}

export const getCurrentPercent = (share: number, whole: number): number => share * whole;
