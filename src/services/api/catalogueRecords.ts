/** What the catalogue's servers answer is drawn as it comes: one broken record must not take the whole store away. */

/** Fields that hold records with an `Id`, and those that hold anything else in a list. */
const recordLists = ['Themes', 'Series', 'Supplements'];
const otherLists = ['Labels', 'Grades', 'Subjects', 'Support', 'Categories', 'Votes', 'StarCounts', 'Previews', 'BannerDetails'];

const isThere = (value: unknown): boolean => value !== null && value !== undefined;

/** The list without its empty places; what is no list counts as an empty one. */
export const listOf = <Item>(list: readonly Item[] | null | undefined): Item[] =>
  Array.isArray(list) ? list.filter(isThere) : [];

/** The record with a list wherever one belongs. */
export function soundRecord<Item extends object>(record: Item): Item {
  const sound = Object.entries(record).map(([name, value]) => {
    if (recordLists.includes(name)) return [name, soundRecords(value)];
    return [name, otherLists.includes(name) ? listOf(value) : value];
  });
  return Object.fromEntries(sound);
}

/** The records that can be told apart. */
export const soundRecords = <Item extends object>(list: readonly Item[] | null | undefined): Item[] =>
  listOf(list)
    .filter((record) => isThere((record as { Id?: unknown }).Id))
    .map(soundRecord);
