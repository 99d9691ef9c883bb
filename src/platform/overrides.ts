/** What a test or a developer chooses in the address, as in `?device=ios-phone-notch&locale=en&free=1000000&network=offline`. */
interface Overrides {
  /** Words: `android` or `ios`, `phone` or `tablet`, `notch`. */
  device?: string;
  locale?: string;
  /** Free space in bytes. */
  free?: string;
  /** `wifi`, `cellular` or `offline`. */
  network?: string;
}

const names = ['device', 'locale', 'free', 'network'] as const;
const key = 'overrides';

/** What the address asks for. In a frame of a shown page that is the page's wish, not the user's. */
export const asked = new URLSearchParams(typeof document !== 'undefined' && parent === window ? location.search : '');

/** Kept for the tab's session, since the app takes the address over after its start. */
function read(): Overrides {
  if (typeof document === 'undefined') return {};
  try {
    const chosen: Overrides = JSON.parse(sessionStorage.getItem(key) ?? '{}');
    for (const name of names) if (asked.has(name)) chosen[name] = asked.get(name) || undefined;
    if (Object.keys(chosen).length > 0) sessionStorage.setItem(key, JSON.stringify(chosen));
    return chosen;
  } catch {
    return {};
  }
}

export const overrides: Readonly<Overrides> = read();
