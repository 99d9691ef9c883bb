/** What a test or a developer writes into the tab's session, under "overrides", as in `{"device": "ios-phone-notch", "locale": "en"}`. */
interface Overrides {
  /** Words: `android` or `ios`, `phone` or `tablet`, `notch`. */
  device?: string;
  locale?: string;
  /** Free space in bytes. */
  free?: number;
  network?: 'wifi' | 'cellular' | 'offline';
}

function read(): Overrides {
  if (typeof document === 'undefined') return {};
  try {
    return JSON.parse(sessionStorage.getItem('overrides') ?? '{}');
  } catch {
    return {};
  }
}

export const overrides: Readonly<Overrides> = read();
