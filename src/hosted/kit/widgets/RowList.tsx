import { useVirtualizer } from '@tanstack/react-virtual';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { stage } from '@/platform';
import { ListFooter } from './ListFooter';
import styles from './RowList.module.css';

interface RowListProps<Item> {
  items: readonly Item[];
  render(item: Item, index: number): ReactNode;
  /** For rows that hold something of their own; otherwise a row may come twice. */
  keyOf?(item: Item): string;
  /** More can be had than the items here. */
  canLoadMore?: boolean;
  /** The end is less than this many heights of the list away. */
  handleLoadMore?(): void;
  reach?: number;
  className?: string;
}

/** A list of any length: only the rows in view exist. They may differ in height, and change it. */
export function RowList<Item>({
  items,
  render,
  keyOf,
  canLoadMore = false,
  handleLoadMore,
  reach = 2.6,
  className = '',
}: RowListProps<Item>) {
  const list = useRef<HTMLDivElement>(null);
  const rows = useVirtualizer({
    count: items.length,
    getScrollElement: () => list.current,
    estimateSize: () => 49,
    getItemKey: (index) => keyOf?.(items[index] as Item) ?? index,
    initialRect: { width: stage.short, height: stage.long },
    overscan: 8,
  });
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
            {render(items[index] as Item, index)}
          </li>
        ))}
      </ul>
      {canLoadMore && <ListFooter />}
    </div>
  );
}
