import { useVirtualizer } from '@tanstack/react-virtual';
import { type Key, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { smooth, stage } from '@/platform';
import { ListEntry } from './ListEntry';
import styles from './TileGrid.module.css';

interface Props<Item> {
  items: readonly Item[];
  keyOf(item: Item): Key;
  columns: number;
  /** Size of one cell, in pixels of the stage. Cells that don't fit side by side become narrower. */
  cell: { width: number; height: number };
  /** Of the whole grid: an upright screen's, if not given. */
  width?: number;
  /** The item that is in view from the beginning. */
  startsAt?: number;
  /** Space above the first and below the last row. */
  top?: number;
  bottom?: number;
  className?: string;
  ref?: Ref<{ toTop(): void }>;
  render(item: Item, index: number): ReactNode;
}

/** The same gap before, between and behind the cells of a row; never less than none. */
const gridGap = (width: number, columns: number, cell: number) => Math.max(0, (width - columns * cell) / (columns + 1));

/** A page of tiles in rows as wide as the screen. Only the rows in view exist, so it may hold hundreds. */
export function TileGrid<Item>(props: Props<Item>) {
  const { items, keyOf, columns, cell, width: room = stage.short, startsAt = 0, top = 0, bottom = 0 } = props;
  const { className = '', ref, render } = props;
  const page = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => ({ toTop: () => page.current?.scrollTo({ top: 0, behavior: smooth() }) }), []);
  const rows = useVirtualizer({
    count: Math.ceil(items.length / columns),
    getScrollElement: () => page.current,
    estimateSize: () => cell.height,
    initialRect: { width: stage.short, height: stage.long },
    paddingStart: top,
    paddingEnd: bottom,
    overscan: 3,
    // The row before it stays in sight.
    initialOffset: Math.max(0, Math.floor(startsAt / columns) - 1) * cell.height,
  });
  const gap = gridGap(room, columns, cell.width);
  const width = Math.min(cell.width, room / columns);

  return (
    <div ref={page} className={`${styles.page} ${className}`} style={{ scrollPaddingBottom: bottom }}>
      <ul className={styles.rows} style={{ height: rows.getTotalSize() }}>
        {rows.getVirtualItems().flatMap(({ index: row, start }) =>
          items.slice(row * columns, (row + 1) * columns).map((item, column) => (
            <li
              key={keyOf(item)}
              style={{ transform: `translate(${gap + column * (width + gap)}px, ${start}px)`, width, height: cell.height }}
            >
              <ListEntry item={item} draw={() => render(item, row * columns + column)} />
            </li>
          )),
        )}
      </ul>
    </div>
  );
}
