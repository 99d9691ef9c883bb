/** One thing that the services remember of each owner. */
export interface Kept<Value> {
  /** What a new owner begins with. */
  fresh(): Value;
  /** What an account has after a device signed in to it that had gathered something of its own. */
  join(own: Value, gathered: Value): Value;
}

export const kept = <Value>(fresh: () => Value, join: Kept<Value>['join']): Kept<Value> => ({ fresh, join });

/** What either side has, each entry once: two records are the same when all their fields are. */
export const union = <Item>(own: Item[], more: Item[]): Item[] => [
  ...new Map([...own, ...more].map((item) => [JSON.stringify(item), item])).values(),
];
