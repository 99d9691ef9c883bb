import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react';
import type { Point } from './drag';
import styles from './Movable.module.css';
import { useDrag } from './useDrag';

interface Props {
  /** Its place, in stage units. Whoever shows it keeps the one where it is dropped. */
  at: Point;
  onDrop(at: Point): void;
  /** What it stays inside; otherwise what its place counts from. */
  bounds?(): Element | null;
  className?: string;
  style?: CSSProperties;
  children: ReactNode;
}

/** Below a button no finger would find it again. */
function isCovered(piece: Element | null): boolean {
  const { x, y, width, height } = piece?.getBoundingClientRect() ?? new DOMRect();
  const top = document.elementFromPoint(x + width / 2, y + height / 2);
  return Boolean(top?.closest('button')) && !piece?.contains(top);
}

/**
 * Something that a finger moves about, and that stays where it is let go, unless a button covers it there. Buttons and sliders
 * on it work as ever.
 */
export function Movable({ at, onDrop, bounds, className = '', style, children }: Props) {
  const piece = useRef<HTMLDivElement>(null);
  const shift = ({ x, y }: Point) => {
    if (piece.current) piece.current.style.translate = `${x}px ${y}px`;
  };
  useDrag(piece, {
    bounds: () => (bounds ? bounds() : (piece.current?.offsetParent ?? null)),
    isFollowed: ({ target }) => !(target instanceof HTMLInputElement),
    onMove: ({ way }) => shift(way),
    onDrop({ way }, isLost) {
      if (isLost || isCovered(piece.current)) shift({ x: 0, y: 0 });
      else onDrop({ x: at.x + way.x, y: at.y + way.y });
    },
  });
  // Its new place takes over from the way that the finger went.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each new place
  useLayoutEffect(() => shift({ x: 0, y: 0 }), [at.x, at.y]);

  return (
    <div ref={piece} className={`${styles.piece} ${className}`} style={{ left: at.x, top: at.y, ...style }}>
      {children}
    </div>
  );
}
