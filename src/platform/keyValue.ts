import { logger } from './logger';

/** Holds what the browser's storage doesn't take: it is full, forbidden, or there is no browser. */
const memory = new Map<string, string>();
const stored = typeof document === 'undefined' ? null : openStorage();

function openStorage(): Storage | null {
  try {
    return window.localStorage;
  } catch {
    return null;
  }
}

/** Short texts that survive restarts. */
export const keyValue = {
  get(key: string): string | null {
    return memory.get(key) ?? stored?.getItem(key) ?? null;
  },
  set(key: string, value: string): void {
    memory.set(key, value);
    try {
      stored?.setItem(key, value);
      if (stored) memory.delete(key);
    } catch (error) {
      logger.warn(`"${key}" is kept until the app closes only:`, error);
    }
  },
  remove(key: string): void {
    memory.delete(key);
    stored?.removeItem(key);
  },
};
