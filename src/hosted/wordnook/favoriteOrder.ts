import type { FavoriteItem, FavoriteTopic } from '@/hosted/dictionary';

/** Its label is the text "favorite_topic_sort_" with this name. */
export type FavoriteSortOrder = 'date_desc' | 'date_asc' | 'name_desc' | 'name_asc';

type Saved = FavoriteItem | FavoriteTopic;

export const nameOf = (item: Saved): string => ('name' in item ? item.name : item.head_word);

const { compare } = new Intl.Collator('vi');
const ascending = {
  date: (one: Saved, other: Saved) => one.created_time.getTime() - other.created_time.getTime(),
  name: (one: Saved, other: Saved) => compare(nameOf(one), nameOf(other)),
};

/** What are equal stay in the order in which they came. */
export function sorted<Item extends Saved>(items: readonly Item[], order: FavoriteSortOrder): Item[] {
  const [by, way] = order.split('_') as ['date' | 'name', 'asc' | 'desc'];
  const sign = way === 'asc' ? 1 : -1;
  return [...items].sort((one, other) => sign * ascending[by](one, other));
}

/** What a press on one of the two buttons leads to: first upwards, then the other way round. */
export const turned = (order: FavoriteSortOrder | null, by: 'date' | 'name'): FavoriteSortOrder =>
  order === `${by}_asc` ? `${by}_desc` : `${by}_asc`;
