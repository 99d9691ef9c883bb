/*
 * Covers the page with a bar of category names above a grid of the chosen category's items.
 * Choosing a name calls onChoose; the caller then passes the new current and the matching items.
 */
import type { CSSProperties, Key, ReactNode } from 'react';
import { CoveringPart, TileGrid } from '@/widgets';
import { sizes } from '../sizes';
import { CategoryBar } from './CategoryBar';
import styles from './ItemsCategory.module.css';

interface Props<Item> {
  names: readonly string[];
  /**
   * Index into names, which must agree with items. It is also the grid's key, so another category
   * mounts a new grid rather than inheriting the old one's scroll position.
   */
  current: number;
  onChoose(index: number): void;
  items: readonly Item[];
  keyOf(item: Item): Key;
  cell: { width: number; height: number };
  bottom: number;
  render(item: Item): ReactNode;
}

/** All apps of one category, with the other categories a tap away. Fills what lies below the header. */
export function ItemsCategory<Item>({ names, current, onChoose, items, keyOf, cell, bottom, render }: Props<Item>) {
  return (
    <CoveringPart
      className={styles.page}
      aria-label={names[current]}
      style={{ '--pill-width': `${sizes.categoryPill}px` } as CSSProperties}
    >
      <CategoryBar names={names} current={current} onPress={onChoose} />
      <TileGrid
        key={current}
        className={styles.grid}
        items={items}
        keyOf={keyOf}
        columns={sizes.columns}
        cell={cell}
        top={0.02 * sizes.L}
        bottom={bottom + 0.03 * sizes.L}
        render={render}
      />
    </CoveringPart>
  );
}
