/** What servers answer is drawn as it comes: one broken record must not take a whole store or class away. */

const isThere = (value: unknown): boolean => value !== null && value !== undefined;

/** The list without its empty places; what is no list counts as an empty one. */
export const listOf = <Item>(list: readonly Item[] | null | undefined): Item[] =>
  Array.isArray(list) ? list.filter(isThere) : [];

/** The record with the lists in it without their empty places. */
export const withSoundLists = <Item extends object>(record: Item): Item =>
  record &&
  (Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, Array.isArray(value) ? listOf(value) : value]),
  ) as Item);

/** Fields of these names hold what is drawn, searched and cut to pieces as a text. */
const isText = /Name|Title|Content|Description|Color|URL|Url|Date|Author|House|Memory/;
const textOf = (value: unknown): string | null => (isThere(value) && typeof value !== 'object' ? String(value) : null);

/** `recordLists` are the fields that hold records with an `Id`, `otherLists` those that hold anything else in a list. */
export function soundBy(recordLists: readonly string[], otherLists: readonly string[]) {
  const soundValue = (name: string, value: unknown): unknown => {
    if (recordLists.includes(name)) return soundRecords(value as object[]);
    if (otherLists.includes(name)) return listOf(value as unknown[]).map(soundItem);
    if (isText.test(name)) return textOf(value);
    return soundItem(value);
  };
  const soundItem = (value: unknown): unknown =>
    typeof value === 'object' && !Array.isArray(value) ? soundRecord(value) : value;

  /** The record with lists and texts wherever they belong, also in the records that it holds. A library has thousands. */
  function soundRecord<Item extends object | null>(record: Item): Item {
    if (!record) return record;
    const sound: Record<string, unknown> = { ...record };
    for (const name in sound) sound[name] = soundValue(name, sound[name]);
    return sound as Item;
  }

  /** The records that can be told apart. */
  const soundRecords = <Item extends object>(list: readonly Item[] | null | undefined): Item[] =>
    listOf(list)
      .filter((record) => ['number', 'string'].includes(typeof (record as { Id?: unknown }).Id))
      .map(soundRecord);

  return { soundRecord, soundRecords };
}
