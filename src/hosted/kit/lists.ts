import { stage } from '@/platform';

/** Both ends are included. */
export const randomIntFromInterval = (min: number, max: number): number => Math.floor(Math.random() * (max - min + 1) + min);

/** A new list in random order. */
export function shuffle<Item>(list: readonly Item[]): Item[] {
  const mixed = [...list];
  for (let last = mixed.length - 1; last > 0; last--) {
    const other = randomIntFromInterval(0, last);
    [mixed[last], mixed[other]] = [mixed[other] as Item, mixed[last] as Item];
  }
  return mixed;
}

/** Changes the list, as all below that give it back do. */
export function replaceAt<Item>(list: Item[], index: number, value: Item): Item[] {
  if (index >= 0 && index < list.length) list[index] = value;
  return list;
}

// So far nobody calls what follows: it is there for apps to come.

export function removeElement<Item>(list: Item[], ...values: Item[]): Item[] {
  list.splice(0, list.length, ...list.filter((item) => !values.includes(item)));
  return list;
}

/** Removes the first element that is `value`, or whose field `key` is. */
export function findAndRemove<Item>(list: Item[], value: unknown, key?: keyof Item): Item[] {
  const index = list.findIndex((item) => (key ? item[key] : item) === value);
  if (index >= 0) list.splice(index, 1);
  return list;
}

/** A text removes the first one like it, a number what stands there, a record all whose field `key` is `value`. */
export function arrayRemoveElement<Item>(
  list: Item[] = [],
  element: string | number | { key: string; value: unknown } | null = { key: 'id', value: 0 },
): Item[] {
  if (typeof element === 'string') return findAndRemove(list, element);
  if (typeof element === 'number') list.splice(element, 1);
  else if (element) {
    const isMeant = (item: Item) => (item as Record<string, unknown>)[element.key] === element.value;
    list.splice(0, list.length, ...list.filter((item) => !isMeant(item)));
  }
  return list;
}

export const checkDuplicate = (list: readonly unknown[]): boolean => new Set(list).size < list.length;

/** Pieces of `size` elements, at least one; the last holds the rest. */
export const chunkArray = <Item>(list: readonly Item[], size: number): Item[][] => {
  const step = Math.max(1, Math.floor(size) || 1);
  return Array.from({ length: Math.ceil(list.length / step) }, (_, piece) => list.slice(piece * step, (piece + 1) * step));
};

const compare = <Value>(one: Value, other: Value): number => Number(one > other) - Number(one < other);

/** The smallest first, whatever the name says: the apps' lists rely on it. */
export const sortDescBy = <Item>(list: Item[], key: keyof Item): Item[] =>
  list.sort((one, other) => compare(one[key], other[key]));

/** The smallest first here too. */
export function addValueAndSortDesc<Item>(list: Item[], value: Item): Item[] {
  list.push(value);
  return list.sort(compare);
}

export const findMax = (list: readonly number[]): number => Math.max(...list);
export const findMin = (list: readonly number[]): number => Math.min(...list);

/** A list shows its end soon: what lies below the visible part is no higher than `threshold`. */
export function isCloseToBottomScrollView(
  { clientHeight, scrollTop, scrollHeight }: Pick<Element, 'clientHeight' | 'scrollTop' | 'scrollHeight'>,
  threshold?: number,
): boolean {
  return clientHeight + scrollTop >= scrollHeight - (threshold || stage.long / 4);
}
