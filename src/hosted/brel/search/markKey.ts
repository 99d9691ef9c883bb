/**
 * The example in three pieces, of which the second is the key, or null where it isn't marked. With capitals as typed, what
 * stands between blanks comes first, then what stands beside a slash, and last what ends the text.
 */
export function markKey(example: string, typed: string): [before: string, key: string, after: string] | null {
  const key = typed.trim();
  if (!key) return null;
  /** Where the key is in the first of these texts, `offset` characters into it. */
  const find = (text: string, offset = 0) => {
    const place = example.indexOf(text);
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
  return start === null ? null : [example.slice(0, start), key, example.slice(start + key.length)];
}
