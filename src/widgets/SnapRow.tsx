import { useVirtualizer } from '@tanstack/react-virtual';
import { type Key, type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { smooth, stage } from '@/platform';
import { ListEntry } from './ListEntry';
import styles from './SnapRow.module.css';
import { settleRow } from './settleRow';
import { useRowDrag } from './useRowDrag';

interface Props<Item> {
  items: readonly Item[];
  keyOf(item: Item): Key;
  /** Width of one tile with the gap behind it, in pixels of the stage. */
  slot: number;
  /** Space before the first and behind the last tile. */
  start?: number;
  end?: number;
  className?: string;
  render(item: Item, index: number): ReactNode;
}

const settleAfter = 50;

/** A row of tiles that comes to rest on a tile. Only the tiles in view exist, so it may hold hundreds. */
export function SnapRow<Item>({ items, keyOf, slot, start = 0, end = 0, className = '', render }: Props<Item>) {
  const row = useRef<HTMLDivElement>(null);
  const tiles = useVirtualizer({
    horizontal: true,
    count: items.length,
    getScrollElement: () => row.current,
    estimateSize: () => slot,
    getItemKey: (index) => keyOf(items[index] as Item),
    initialRect: { width: stage.short, height: 0 },
    paddingStart: start,
    paddingEnd: end,
    overscan: 3,
  });

  /** A finger has let it go. One that moves by itself, as to show what has the focus, settles nowhere else. */
  const held = useRef({ isGliding: false, last: 0, timer: 0 });
  useEffect(() => () => clearTimeout(held.current.timer), []);
  const first = items[0] && keyOf(items[0]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list starts at its first tile
  useLayoutEffect(() => {
    row.current?.scrollTo({ left: 0 });
    held.current.last = 0;
  }, [first]);

  const settle = () => {
    const element = row.current;
    if (!element) return;
    held.current.isGliding = false;
    const { target, last } = settleRow({ offset: element.scrollLeft, slot, last: held.current.last });
    held.current.last = Math.min(last, element.scrollWidth - element.clientWidth);
    element.scrollTo({ left: target, behavior: smooth() });
  };
  const settleSoon = () => {
    clearTimeout(held.current.timer);
    held.current.timer = window.setTimeout(settle, settleAfter);
  };
  useRowDrag(row, {
    onGrasp() {
      clearTimeout(held.current.timer);
      held.current.isGliding = false;
    },
    onLetGo() {
      held.current.isGliding = true;
      settleSoon();
    },
  });

  return (
    <div
      ref={row}
      className={`${styles.row} ${className}`}
      onScroll={() => {
        if (held.current.isGliding) settleSoon();
      }}
    >
      <ul className={styles.tiles} style={{ width: tiles.getTotalSize() }}>
        {tiles.getVirtualItems().map(({ key, index, start: left }) => (
          <li key={key} style={{ transform: `translateX(${left}px)`, width: slot }}>
            <ListEntry item={items[index] as Item} draw={(item) => render(item, index)} />
          </li>
        ))}
      </ul>
    </div>
  );
}
