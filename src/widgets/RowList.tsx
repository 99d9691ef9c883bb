import { useVirtualizer } from '@tanstack/react-virtual';
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { stage } from '@/platform';
import { ListEntry } from './ListEntry';
import styles from './RowList.module.css';

export interface RowListProps<Item> {
  items: readonly Item[];
  render(item: Item, index: number): ReactNode;
  /** For rows that hold something of their own; otherwise a row may come twice. */
  keyOf?(item: Item): string;
  /** What the items were found by: with a new text the list begins at its top. */
  searchText?: string;
  /** What most rows have, before they are measured. */
  rowHeight?: number;
  /** More can be had than the items here. */
  canLoadMore?: boolean;
  /** The end is less than this many heights of the list away. */
  handleLoadMore?(): void;
  reach?: number;
  /** Says at the end that more is on its way. */
  footer?: ReactNode;
  className?: string;
}

/** A list of any length: only the rows in view exist. They may differ in height, and change it. */
export function RowList<Item>({
  items,
  render,
  keyOf,
  searchText,
  rowHeight = 49,
  canLoadMore = false,
  handleLoadMore,
  reach = 2.6,
  footer,
  className = '',
}: RowListProps<Item>) {
  const list = useRef<HTMLDivElement>(null);
  const rows = useVirtualizer({
    count: items.length,
    getScrollElement: () => list.current,
    estimateSize: () => rowHeight,
    getItemKey: (index) => keyOf?.(items[index] as Item) ?? index,
    initialRect: { width: stage.short, height: stage.long },
    overscan: Math.round(400 / rowHeight),
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: at each new text
  useLayoutEffect(() => rows.scrollToOffset(0), [searchText]);
  const height = rows.scrollRect?.height ?? 0;
  const isNearEnd = rows.getTotalSize() - (rows.scrollOffset ?? 0) - height < reach * height;
  const loadMore = useEffectEvent(() => handleLoadMore?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: new items may end in view too
  useEffect(() => {
    if (isNearEnd && canLoadMore) loadMore();
  }, [isNearEnd, canLoadMore, items.length]);

  return (
    <div ref={list} className={`${styles.list} ${className}`}>
      <ul style={{ height: rows.getTotalSize() }}>
        {rows.getVirtualItems().map(({ index, key, start }) => (
          <li key={key} ref={rows.measureElement} data-index={index} style={{ transform: `translateY(${start}px)` }}>
            <ListEntry item={items[index] as Item} draw={(item) => render(item, index)} />
          </li>
        ))}
      </ul>
      {canLoadMore && footer}
    </div>
  );
}
