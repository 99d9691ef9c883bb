import { keyValue } from '@/platform';

const keys = ['Authorization', 'Expired', 'IdAccount', 'Type'] as const;

/** What the key-value store holds of a session; also columns of `GeneralInfo`. */
export type SessionKeys = Record<(typeof keys)[number], string | null>;

export const readKeys = () => Object.fromEntries(keys.map((key) => [key, keyValue.get(key)])) as SessionKeys;

export function writeKeys(session: SessionKeys | null): void {
  for (const key of keys) {
    const value = session?.[key];
    if (value) keyValue.set(key, value);
    else keyValue.remove(key);
  }
}
