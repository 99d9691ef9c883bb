import { keyValue } from './keyValue';
import { logger } from './logger';
import { overrides } from './overrides';
import { isAppleDevice, stage } from './screenSize';

const inBrowser = typeof document !== 'undefined';
const profile = overrides.device?.split('-');
const agent = inBrowser ? navigator.userAgent : '';

const system: 'android' | 'ios' = (profile ? profile.includes('ios') : isAppleDevice) ? 'ios' : 'android';
const isTablet = profile ? profile.includes('tablet') : stage.short >= 600;

function readLocale(): string {
  const locale = (overrides.locale ?? (inBrowser ? navigator.language : 'vi')).replace('-', '_');
  return /^vi(_VN)?$/i.test(locale) ? 'vi_VN' : locale;
}

/** Made at random on the first start, since a browser tells no number of the device. */
function readUniqueId(): string {
  const known = keyValue.get('uniqueId');
  if (known) return known;
  const made = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0')).join('');
  keyValue.set('uniqueId', made);
  return made;
}

/** Facts that a browser doesn't tell are null. */
export const device = {
  system,
  isTablet,
  /** Phones of that maker have had a notch ever since their screens grew longer than two to one. */
  hasNotch: profile ? profile.includes('notch') : system === 'ios' && !isTablet && stage.long / stage.short > 2,
  uniqueId: readUniqueId(),
  locale: readLocale(),
  model: /Android [\d.]+; ([^);]+?)(?: Build\/|[);])/.exec(agent)?.[1] ?? /iPhone|iPad/.exec(agent)?.[0] ?? null,
  manufacturer: null as string | null,
  systemVersion: /(?:Android|OS) (\d+(?:[._]\d+)*)/.exec(agent)?.[1]?.replaceAll('_', '.') ?? null,
  buildId: / Build\/([^);\s]+)/.exec(agent)?.[1] ?? null,
  userAgent: agent || null,
  totalMemory: inBrowser && 'deviceMemory' in navigator ? Number(navigator.deviceMemory) * 2 ** 30 : null,
};

/** How much larger than on a phone texts are drawn that have sizes of their own. */
export const textScale = isTablet ? Math.max(1, stage.long / 736) : 1;

const estimate = async (): Promise<StorageEstimate> => (inBrowser && (await navigator.storage?.estimate?.())) || {};

/** Bytes that the app may still store. */
export async function freeSpace(): Promise<number | null> {
  if (overrides.free !== undefined) return overrides.free;
  const { quota, usage } = await estimate();
  return quota === undefined ? null : quota - (usage ?? 0);
}

/** Bytes that the browser lets the app store altogether. It makes no more room for it, however empty the device is. */
export const allowedSpace = async (): Promise<number | null> => (await estimate()).quota ?? null;

/**
 * Without the browser's promise a full device may throw the pupil's work away. Most browsers say yes once the app is installed
 * or much used, so each start asks. Firefox asks the user each time, which needs a good moment.
 */
export async function keepStorage(isGoodMoment: boolean): Promise<void> {
  if (!isGoodMoment && agent.includes('Firefox/')) return;
  try {
    await navigator.storage?.persist?.();
  } catch (error) {
    logger.warn('Lasting storage:', error);
  }
}
