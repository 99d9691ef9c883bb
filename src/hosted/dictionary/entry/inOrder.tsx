import { Fragment, type ReactNode } from 'react';

/** Draws a list whose items stay where they are, and may be alike: each is known by its place. */
export const inOrder = <Item,>(list: readonly Item[] | null | undefined, draw: (item: Item) => ReactNode) =>
  list?.map((item, place) => {
    // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells them apart
    return <Fragment key={place}>{draw(item)}</Fragment>;
  });
