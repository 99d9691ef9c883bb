import { keyValue } from '@/platform';

/** What one app keeps. The store of the device is shared: an app touches its own keys only. */
export function makeStorage(ownKeys: readonly string[]) {
  /** Holds a key of the installation, so it is made at each opening and never written down. */
  let token = '';
  const isKey = (key: unknown): key is string => typeof key === 'string' && key !== '';
  return {
    /** A text as it is, all else as JSON. Nothing is stored for a missing value. */
    saveItem(key: string, value: unknown): void {
      if (isKey(key) && value !== null && value !== undefined) {
        keyValue.set(key, typeof value === 'string' ? value : JSON.stringify(value));
      }
    },
    getItem: (key: string): string | null => (isKey(key) ? keyValue.get(key) : null),
    getBoolItem: (key: string): boolean => isKey(key) && keyValue.get(key)?.toLowerCase() === 'true',

    getToken: (): string => token,
    setToken(next: string): void {
      token = next;
    },

    /** Forgets the token, and what the app has stored. */
    resetItems(): void {
      token = '';
      for (const key of ownKeys) keyValue.remove(key);
    },
  };
}

export type Storage = ReturnType<typeof makeStorage>;
