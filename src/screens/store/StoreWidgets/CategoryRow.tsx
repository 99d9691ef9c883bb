/*
 * Lays out one category as a heading, a button to all of its apps and a row of tiles that scrolls
 * sideways. It knows nothing of the items: the caller supplies their key, tile size and rendering,
 * so store and library can share it.
 */
import { ArrowRight } from 'lucide-react';
import type { Key, ReactNode } from 'react';
import { useHost, useLanguage } from '@/core';
import { Button, SnapRow } from '@/widgets';
import { sizes } from '../sizes';
import { words } from '../words';
import styles from './CategoryRow.module.css';

interface Props<Item> {
  name: string;
  items: readonly Item[];
  keyOf(item: Item): Key;
  /**
   * The height fixes the box around the row, and the width becomes the slot of each item, so both
   * must fit what render draws.
   */
  tile: { width: number; height: number };
  onMore(): void;
  render(item: Item): ReactNode;
}

/** One category of the store or of the library: its name, the way to all of its apps, and a row of tiles. */
export function CategoryRow<Item>({ name, items, keyOf, tile, onMore, render }: Props<Item>) {
  const language = useLanguage();
  // Read from the host store, so the heading and button follow when the series colours change.
  const { ColorBg, ColorCategoryName } = useHost((state) => state.seriesColors);
  return (
    <section className={styles.category}>
      <header className={styles.head}>
        <h2 className={styles.name} style={{ color: ColorCategoryName }}>
          {name}
        </h2>
        <Button
          isRound
          className={styles.more}
          color={ColorBg}
          icon={<ArrowRight />}
          label={`${words.showAll[language]} ${name}`}
          onPress={onMore}
        />
      </header>
      <div style={{ height: tile.height }}>
        <SnapRow
          className={styles.row}
          items={items}
          keyOf={keyOf}
          slot={tile.width}
          start={0.015 * sizes.S}
          end={0.04 * sizes.S}
          render={render}
        />
      </div>
    </section>
  );
}
