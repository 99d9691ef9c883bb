import { type CSSProperties, type ReactNode, useRef } from 'react';
import { settle } from '@/platform';
import styles from './SwipeRow.module.css';
import { useDrag } from './useDrag';

interface SwipeRowProps {
  isOpen: boolean;
  /** The row was pulled open or closed; a keyboard that reaches its actions opens it too. */
  onToggle(isOpen: boolean): void;
  /** Buttons that lie behind the right edge. */
  actions: ReactNode;
  /** Of all actions together, in pixels of the stage. */
  width: number;
  isLocked?: boolean;
  className?: string;
  style?: CSSProperties;
  children: ReactNode;
}

/** A row whose actions are pulled in from the right. Its content stays, so that one sees what they are for. */
export function SwipeRow({ isOpen, onToggle, actions, width, isLocked = false, className = '', style, children }: SwipeRowProps) {
  const row = useRef<HTMLDivElement>(null);
  const shelf = useRef<HTMLDivElement>(null);
  const shown = (way: number) => Math.max(0, Math.min((isOpen ? width : 0) - way, width));

  useDrag(row, {
    isMeant: ({ x, y }) => !isLocked && Math.abs(x) > Math.abs(y) && (isOpen || x < 0),
    onMove({ way }) {
      if (!shelf.current) return;
      shelf.current.dataset.held = '';
      shelf.current.style.translate = `${-shown(way.x)}px`;
    },
    onDrop({ way }, isLost) {
      if (!shelf.current) return;
      delete shelf.current.dataset.held;
      shelf.current.style.translate = '';
      // A third of the way is clear enough, whichever way it was.
      const isPulled = shown(way.x) > (isOpen ? 2 / 3 : 1 / 3) * width;
      if (!isLost && isPulled !== isOpen) onToggle(isPulled);
    },
  });

  return (
    <div
      ref={row}
      className={`${styles.row} ${className}`}
      style={{ ...style, '--actions': `${width}px` } as CSSProperties}
      data-open={isOpen || undefined}
    >
      {children}
      {!isLocked && (
        <div
          ref={shelf}
          className={styles.shelf}
          role="none"
          // A closing sheet gives the focus back to the button that called it: only a keyboard asks for the row by that.
          onFocus={({ target }) => isOpen || !target.matches(':focus-visible') || onToggle(true)}
          // The row may go, and the next one come up under the finger.
          onClick={settle}
        >
          {actions}
        </div>
      )}
    </div>
  );
}
