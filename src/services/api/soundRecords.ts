/** What servers answer is drawn as it comes: one broken record must not take a whole store or class away. */

const isThere = (value: unknown): boolean => value !== null && value !== undefined;

/** The list without its empty places; what is no list counts as an empty one. */
export const listOf = <Item>(list: readonly Item[] | null | undefined): Item[] =>
  Array.isArray(list) ? list.filter(isThere) : [];

/** `recordLists` are the fields that hold records with an `Id`, `otherLists` those that hold anything else in a list. */
export function soundBy(recordLists: readonly string[], otherLists: readonly string[]) {
  const soundValue = (name: string, value: unknown): unknown => {
    if (recordLists.includes(name)) return soundRecords(value as object[]);
    if (otherLists.includes(name)) return listOf(value as unknown[]);
    return typeof value === 'object' && value && !Array.isArray(value) ? soundRecord(value) : value;
  };

  /** The record with a list wherever one belongs, also in the records that it holds. */
  const soundRecord = <Item extends object>(record: Item): Item =>
    Object.fromEntries(Object.entries(record).map(([name, value]) => [name, soundValue(name, value)])) as Item;

  /** The records that can be told apart. */
  const soundRecords = <Item extends object>(list: readonly Item[] | null | undefined): Item[] =>
    listOf(list)
      .filter((record) => isThere((record as { Id?: unknown }).Id))
      .map(soundRecord);

  return { soundRecord, soundRecords };
}
