/*
 * Lays out the library's apps as tiles in one row per category, with sizes derived from the width
 * of a tile's slot. A press hands up the app itself.
 */
import { type CSSProperties, memo } from 'react';
import type { LibraryApp, LibraryCategory } from '@/core';
import { FastImageComponent, ScaleButton } from '@/widgets';
import styles from './BoardApp.module.css';
import { AppProgressTile } from './StoreWidgets/AppProgressTile';
import { CategoryRow } from './StoreWidgets/CategoryRow';
import { largeTile, tile } from './sizes';

/**
 * Keeps the proportion of 155 to 210, so a width of 310 gives a height of 420.
 */
const cellOf = (width: number) => ({ width, height: (210 * width) / 155 });

/** Cell of the page of one category, the same on every device. */
export const libraryCell = cellOf(largeTile);
const rowCell = cellOf(tile);

interface TileProps {
  app: LibraryApp;
  /** Width that the tile has for itself, in pixels of the stage. */
  slot: number;
  onPress(app: LibraryApp): void;
}

/**
 * Drawn again only when app, slot or onPress is a different value, so an app changed in place
 * would keep its old look. Percent runs to 100 and becomes a fraction: 40 gives 0.4.
 */
export const LibraryTile = memo(function LibraryTile({ app, slot, onPress }: TileProps) {
  return (
    <ScaleButton className={styles.app} style={{ '--slot': `${slot}px` } as CSSProperties} onPress={() => onPress(app)}>
      <AppProgressTile width={0.9 * slot} progress={app.Percent / 100} item={app}>
        <FastImageComponent source={{ uri: app.ImageUrl }} width={0.7 * slot} height={0.7 * slot} />
      </AppProgressTile>
      <span className={styles.name}>{app.Name}</span>
    </ScaleButton>
  );
});

interface Props {
  categories: readonly LibraryCategory[];
  onClickApp(app: LibraryApp): void;
  /**
   * Takes the position in categories, not IdCategory, so it holds only for the same list in the
   * same order.
   */
  onShowCategory(index: number): void;
}

/** The user's apps, a row for each category. */
export const BoardApp = memo(function BoardApp({ categories, onClickApp, onShowCategory }: Props) {
  return categories.map(({ IdCategory, Name, Apps }, index) => (
    <CategoryRow
      key={IdCategory}
      name={Name}
      items={Apps}
      keyOf={({ IdBook }) => IdBook}
      tile={rowCell}
      onMore={() => onShowCategory(index)}
      render={(app) => <LibraryTile app={app} slot={tile} onPress={onClickApp} />}
    />
  ));
});
