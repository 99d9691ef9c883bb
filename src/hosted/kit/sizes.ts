import { hostStore } from '@/core';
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

export const DeviceNames = { S8: 'S8', Pixel_3: 'Pixel 3', Galaxy_A7: 'Galaxy A7' } as const;

/** Layout values that the apps share. Both sides of the screen stay the same when the device turns. */
export const LayoutConstants = {
  popupDuration: 350,
  headerHeight: 64,
  dimensions: { height: stage.long, width: stage.short, heightOfIphone6: 732, androidStatusBarHeight: 24 },
  sizeIconBackHeader: { width: 26, height: 26 },
  iconDimensions: { width: 26, height: 26 },
  sizeIconCoinHeader: { point: { width: 29, height: 33 }, diamond: { width: 29, height: 23 } },
  iconSuccessBottomSheet: { width: 66, height: 66 },
  iconWarning: { width: 74, height: 67 },
  buttonSize: 44,
  shadowStyle: { boxShadow: '0 7px 3.84px rgb(0 0 0 / 15%)' },
  currencyType: { point: 0, diamond: 1 },
  games: {
    vocab: { picToWord: 1, captcha: 2, matching: 3 },
    grammar: { chooseWord: 4, captcha: 5, matching: 6 },
    listening: { picToWord: 7, chooseCorrectAnswer: 8, arrangeSentence: 9 },
    writting: { listenAndWrite: 10, rewriteTheSentences: 11, fixTheSentences: 12 },
    reading: { completeTheSentences: 13, readingAndComprehension: 14 },
  },
  /** Milliseconds between an answer and the next question. */
  timeToNextQuestion: 1500,
} as const;

/** Height of the status bar: what the device keeps free at the upper edge. */
const statusBar = (): number => hostStore.getState().SafeAreaInsets.insets?.top ?? 0;

/**
 * Fits sizes that were drawn for one phone to this device, and tells which kind of device it is. The sides are compared as
 * whole screens of the phones that the layouts were tuned on.
 */
export function makeDeviceUtils(sizes: Manners['sizes'], screen: Screen = thisScreen, getStatusBarHeight = statusBar) {
  const { system, long, short, density } = screen;
  const isFitted = sizes === 'fitted';
  const isIOS = system === 'ios';
  const isAndroid = !isIOS;
  const isIPad = isIOS && screen.isTablet;
  const isPhoneOfApple = isIOS && !isIPad;
  const hasSide = (...sides: number[]) => sides.some((side) => side === long || side === short);

  const isIphone6 = isPhoneOfApple && long < 732;
  const isIphonePlus = isPhoneOfApple && long === 736 && short === 414;
  const isIphoneX = isPhoneOfApple && (isFitted ? hasSide(812, 896) || short === 414 : hasSide(780, 812, 844, 896, 926));
  const isOnlyIphoneX = isPhoneOfApple && long === 812;
  const isDeviceAndroidSmall = isAndroid && short <= 360 && long <= 692;
  const isDeviceBigger6inch = isAndroid && long >= 790;
  const isDeviceAndroidMedium = !isDeviceAndroidSmall && !isDeviceBigger6inch;

  const isPixel = [
    [411, 774],
    [392, 769],
  ].some(([width, height]) => Math.floor(short) === width && Math.floor(long) === height);
  const phone = short === 360 && long === 692 ? DeviceNames.S8 : isPixel ? DeviceNames.Pixel_3 : '';
  const isRabbitEars = () => isAndroid && getStatusBarHeight() > 26;

  /** Fits a size to the long side. */
  const flexibleDistance = (size = 0, tabletSize?: number): number =>
    isFitted && screen.isTablet && tabletSize ? (tabletSize * long) / drawnFor.tabletLong : (size * long) / drawnFor.long;

  const choose =
    (isFirst: boolean) =>
    <First, Second>(first: First, second: Second): First | Second =>
      isFirst ? first : second;

  return {
    /** Fits a size to the short side, in whole points. May answer 0 or less, which no drawn thing can be sized by. */
    normalize(size: number, tabletSize?: number): number {
      if (isAndroid && !isFitted && !screen.isTablet) return size;
      const fitted = screen.isTablet ? flexibleDistance(size, tabletSize) : (size * short) / drawnFor.short;
      const points = Math.round(Math.round(fitted * density) / density);
      return isIOS || !isFitted ? points : points - 2;
    },
    flexibleDistance,
    tabletNormalizeWidth: (size: number): number => (size / drawnFor.tabletShort) * short,

    getPlatformOS: (): 'android' | 'ios' => system,
    isIOS: () => isIOS,
    isAndroid: () => isAndroid,
    isIPad: () => isIPad,
    /** Courses tell an iPad from other tablets. */
    isTablet: () => screen.isTablet && (isAndroid || !isFitted),
    isIPadOrTablet: () => screen.isTablet,
    isIphone6: () => isIphone6,
    isIphonePlus: () => isIphonePlus,
    isIphoneX: () => isIphoneX,
    isOnlyIphoneX: () => isOnlyIphoneX,
    isIphoneProMax: () => isIOS && !isIphone6 && !isIphonePlus && !isOnlyIphoneX,
    isDeviceIOSSmall: () => isIphone6 || isIphonePlus,
    isDeviceAndroidSmall: () => isDeviceAndroidSmall,
    isDeviceAndroidMedium: () => isDeviceAndroidMedium,
    isDeviceBigger6inch: () => isDeviceBigger6inch,
    isDeviceAndroidBiggerIphone6: () => isAndroid && long > 790,
    isDeviceAndroidRabbitEars: isRabbitEars,
    isAspectRatio3_4: () => short / long <= 0.75,
    isDeviceS8: () => isAndroid && phone === DeviceNames.S8,
    detachAndroidPhone: () => isAndroid && phone,

    getStatusBarHeight,
    /** Room that a notched phone needs below the last thing of a screen. */
    paddingBottomContainer: () => (isIphoneX && !isIphonePlus ? 25 : 0),

    ifIphone6: choose(isIphone6),
    ifIphoneX: choose(isIphoneX),
    ifOnlyIphoneX: choose(isOnlyIphoneX),
    ifDeviceAndroidSmall: choose(isDeviceAndroidSmall),
    ifDeviceAndroidRabbitEars: <First, Second>(first: First, second: Second) => choose(isRabbitEars())(first, second),
    ifDeviceBigger6inch: choose(long >= 790),
    /** The first value on screens up to that phone's size. */
    ifDeviceBiggerIphone6: choose(long <= 732),
    detachDevice<Value>(notched: Value, other: Value, android: Value, plus?: Value): Value {
      if (isAndroid) return android;
      if (plus && isIphonePlus) return plus;
      return isIphoneX ? notched : other;
    },
    detachDeviceAndroid<Value>(small: Value, medium: Value, large: Value): Value {
      if (isDeviceAndroidSmall) return small;
      return isDeviceAndroidMedium ? medium : large;
    },
    detachDeviceIOS<Value>(small: Value, plus: Value, notched: Value, other: Value): Value {
      if (isIphone6) return small;
      if (isIphonePlus) return plus;
      return isOnlyIphoneX ? notched : other;
    },
  };
}

export type DeviceUtils = ReturnType<typeof makeDeviceUtils>;
