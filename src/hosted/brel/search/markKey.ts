import { plainApostrophes } from '@/core';

/**
 * The example in three pieces, of which the second is the key, or null where it isn't marked. With capitals as typed, what
 * stands between blanks comes first, then what stands beside a slash, and last what ends the text.
 */
export function markKey(example: string, typed: string): [before: string, key: string, after: string] | null {
  const key = plainApostrophes(typed.trim());
  if (!key) return null;
  const plain = plainApostrophes(example);
  /** Where the key is in the first of these texts, `offset` characters into it. */
  const find = (text: string, offset = 0) => {
    const place = plain.indexOf(text);
    return place < 0 ? null : place + offset;
  };
  const last = find(` ${key}`, 1);
  const start =
    find(` ${key} `, 1) ??
    find(`${key}/`) ??
    find(`${key} `) ??
    find(`/${key}`, 1) ??
    (last !== null && last + key.length === example.length ? last : null) ??
    find(`${key}.`);
  if (start === null) return null;
  const end = start + key.length;
  return [example.slice(0, start), example.slice(start, end), example.slice(end)];
}
