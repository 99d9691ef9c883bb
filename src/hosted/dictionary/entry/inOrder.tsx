import type { ReactNode } from 'react';
import { listOf } from '@/services';
import { ListEntry } from '@/widgets';

/**
 * Draws a list whose items stay where they are, and may be alike: each is known by its place. What is no list has nothing to
 * draw.
 */
export const inOrder = <Item,>(list: readonly Item[] | null | undefined, draw: (item: Item) => ReactNode) =>
  listOf(list).map((item, place) => {
    // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells them apart
    return <ListEntry key={place} item={item} draw={draw} />;
  });
