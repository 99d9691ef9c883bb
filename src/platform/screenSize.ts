import { keyValue } from './keyValue';
import { overrides } from './overrides';

const inBrowser = typeof document !== 'undefined';
const agent = inBrowser ? navigator.userAgent : '';

/** Newer iPads call themselves a desktop computer, which never has a touch screen. */
export const isAppleDevice = /iPhone|iPad|iPod/.test(agent) || (/Macintosh/.test(agent) && navigator.maxTouchPoints > 1);

/** The real device is held in the hand, whatever profile a test has chosen. */
export const isHandheld = isAppleDevice || /Android/.test(agent);

const phone = { long: 892, short: 412 };
const tablet = { long: 1024, short: 768 };

/** Logical size of the screen that the app draws for, known once, at the start. */
function measure(): { long: number; short: number } {
  if (isHandheld) return sort(screen.width, screen.height);
  // In a frame of a shown page the address is that page's wish, not the user's.
  const size = inBrowser && parent === window ? new URLSearchParams(location.search).get('screen') : null;
  if (size !== null) keyValue.set('screen', size);
  const [, width, height] = /^(\d{3,4})x(\d{3,4})$/.exec(size ?? keyValue.get('screen') ?? '') ?? [];
  if (width && height) return sort(Number(width), Number(height));
  return overrides.device?.includes('tablet') ? tablet : phone;
}

const sort = (a: number, b: number) => ({ long: Math.max(a, b), short: Math.min(a, b) });

export const stage: { readonly long: number; readonly short: number } = measure();
