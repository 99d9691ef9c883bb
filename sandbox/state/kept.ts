/** One thing that the services remember of each owner. */
export interface Kept<Value> {
  /** What a new owner begins with. */
  fresh(): Value;
  /** What an account has after a device signed in to it that had gathered something of its own. */
  join(own: Value, gathered: Value): Value;
}

export const kept = <Value>(fresh: () => Value, join: Kept<Value>['join']): Kept<Value> => ({ fresh, join });

/** Of two values by one name the account's own. */
export const ownFirst = <Value>(own: Record<string, Value>, gathered: Record<string, Value>): Record<string, Value> => ({
  ...gathered,
  ...own,
});

/** Of two numbers by one name the higher. */
export function highest(own: Record<string, number>, gathered: Record<string, number>): Record<string, number> {
  const joined = { ...own };
  for (const [name, value] of Object.entries(gathered)) joined[name] = Math.max(value, own[name] ?? 0);
  return joined;
}

/** What either side has, each entry once: two records are the same when all their fields are. */
export const union = <Item>(own: Item[], more: Item[]): Item[] => [
  ...new Map([...own, ...more].map((item) => [JSON.stringify(item), item])).values(),
];
