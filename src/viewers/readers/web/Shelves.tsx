/*
 * Puts its children into a scrolling box and hands `perRow` to the stylesheet as `--count`. One
 * flag decides whether the arrow button is there: the number of children sets it at first, and
 * each scroll event measures it anew. A press on the button scrolls the box, and the events of
 * that scroll take the button away again.
 */
import { ArrowDown } from 'lucide-react';
import { type CSSProperties, type ReactNode, useRef, useState } from 'react';
import { useLanguage } from '@/core';
import { smooth } from '@/platform';
import styles from './KetPracticeSc.module.css';
import { words } from './words';

/** Tiles in rows on shelves, and a button that leads to the last row while it is out of sight. */
export function Shelves({ perRow, children }: { perRow: number; children: ReactNode[] }) {
  const language = useLanguage();
  const view = useRef<HTMLDivElement>(null);
  // A guess before anything is laid out: with 4 per row, 8 children start without the button and 9
  // with it. The factor 1.05 in `onScroll` ends it a little early: in a box 400 px high, once 20
  // px or less remain.
  const [isMore, setMore] = useState(children.length > 2 * perRow);
  return (
    <div className={styles.shelves} style={{ '--count': perRow } as CSSProperties}>
      <div
        ref={view}
        className={styles.scroll}
        onScroll={({ currentTarget: { scrollHeight, clientHeight, scrollTop } }) =>
          setMore(scrollTop < scrollHeight - clientHeight * 1.05)
        }
      >
        {children}
      </div>
      {isMore && (
        <button
          type="button"
          className={styles.down}
          aria-label={words.down[language]}
          onClick={() => view.current?.scrollTo({ top: view.current.scrollHeight, behavior: smooth() })}
        >
          <ArrowDown />
        </button>
      )}
    </div>
  );
}
