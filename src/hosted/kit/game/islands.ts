import { type DeviceUtils, LayoutConstants, makeDeviceUtils } from '../sizes';

/** Distances from two edges of the map. */
export type IslandPlace = Partial<Record<'top' | 'bottom' | 'left' | 'right', number>>;

/** A map as wide as the screen's short side, and its islands. */
export const measureMap = (width: number) => ({
  width,
  height: Math.round(width * 1.15),
  island: Math.round(width / 4 - 10),
});

/** Makes what answers where an island lies on a map of this kind. */
export function makeIslandPlaces(device: DeviceUtils, shortSide: number) {
  const { width, height, island } = measureMap(shortSide);
  const unit = shortSide / 4 + 50;
  const { detachDevice, ifDeviceBiggerIphone6, ifIphone6 } = device;

  /** Percents of the room that the island leaves free: 0 at the left and upper edge, 100 at the others. */
  const at = (across: number, down: number): IslandPlace => ({
    left: Math.round(((width - island) * across) / 100),
    top: Math.round(((height - island) * down) / 100),
  });

  // biome-ignore format: a row for each kind of map
  const maps: readonly (readonly IslandPlace[])[] = [
    [{ left: ifDeviceBiggerIphone6(unit - 50, unit - 45), top: 0 }, at(82, 12), { top: unit / 2 + 30, left: 5 }, at(50, 45), at(96, 68), at(30, 92)],
    [at(3, 0), at(12, 36), at(34, 70), { right: detachDevice(unit - 25, unit / 2 + 35, unit - 30), top: unit / 2 + ifIphone6(40, 30) }, at(98, 56), at(76, 94)],
    [at(4, 95), at(46, 84), at(96, 96), at(78, 52), at(22, 46), at(52, 4)],
    [at(96, 2), at(56, 12), at(8, 4), at(18, 46), at(66, 54), at(44, 96)],
    [at(2, 50), at(22, 4), at(70, 2), at(98, 42), at(72, 90), at(20, 94)],
    [at(96, 2), at(52, 10), at(4, 28), { bottom: 10, left: detachDevice(115, 90, 110) }, at(94, 84), at(64, 46)],
    [{ top: detachDevice(20, 0, 20), left: 20 }, at(58, 4), at(98, 32), at(50, 46), at(4, 72), at(62, 95)],
    [at(50, 0), at(4, 20), at(12, 64), at(50, 96), at(92, 66), at(96, 20)],
    [at(2, 2), at(50, 24), at(98, 4), at(96, 60), at(50, 80), at(2, 60)],
    [at(44, 0), at(2, 22), at(48, 38), at(96, 34), { bottom: 60, right: 15 }, at(24, 88)],
  ];
  /** The last three kinds are alike. */
  return (kind: number, index: number): IslandPlace | undefined =>
    kind > 12 ? undefined : maps[Math.min(kind, 10) - 1]?.[index];
}

export const getContainerIslandStyle = makeIslandPlaces(makeDeviceUtils('fitted'), LayoutConstants.dimensions.width);
