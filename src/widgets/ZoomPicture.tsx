import { useGesture } from '@use-gesture/react';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { boxOnStage, toStage, toStageWay } from '@/platform';
import type { Point } from './drag';
import styles from './ZoomPicture.module.css';
import { keepCovered, whole, type Zoom, zoomAround } from './zoom';

export interface ZoomPictureRef {
  /** Back to the whole picture, as before a page is turned. */
  reset(): void;
}

/** One finger's way beyond what the picture could follow, in stage units. */
export interface Pull {
  /** Where the finger came down, from the frame's top left corner. */
  from: Point;
  by: Point;
  isFirst: boolean;
}

interface Props {
  /** The picture, or whatever lies over it and grows with it. */
  children: ReactNode;
  /** The largest zoom. */
  most?: number;
  className?: string;
  /** Told with every drawing that shows another zoom, for what lies over the picture but not in it. */
  onZoom?(zoom: Zoom): void;
  /** Told when the fingers let go. */
  onZoomed?(scale: number): void;
  /** One finger that pulls a whole picture, or a zoomed one at its edge. With this, the page around it doesn't scroll. */
  onPull?(pull: Pull): void;
  ref?: Ref<ZoomPictureRef>;
}

/** Zoomed by two fingers or a trackpad, and moved by one while it is larger than its frame. */
export function ZoomPicture({ children, most = 4, className = '', onZoom, onZoomed, onPull, ref }: Props) {
  const frame = useRef<HTMLDivElement>(null);
  const [zoom, setZoom] = useState(whole);
  // Several moves may come before the next drawing.
  const latest = useRef(whole);
  const take = (next: Zoom) => {
    latest.current = next;
    setZoom(next);
  };
  useLayoutEffect(() => onZoom?.(zoom), [zoom, onZoom]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `take` does the same in every drawing
  useImperativeHandle(ref, () => ({ reset: () => take(whole) }), []);

  // What the picture takes from the page it has to refuse as well, or the browser believes that the page rolls on after a quick
  // pull, and takes the next tap for the one that stops it.
  const isPulled = useRef(false);
  const isTaken = zoom.scale > 1 || !!onPull;
  useEffect(() => {
    const element = frame.current;
    if (!isTaken || !element) return;
    const refuse = (event: TouchEvent) => isPulled.current && event.cancelable && event.preventDefault();
    element.addEventListener('touchmove', refuse, { passive: false });
    return () => element.removeEventListener('touchmove', refuse);
  }, [isTaken]);

  const change = (next: (zoom: Zoom) => Zoom) => {
    if (!frame.current) return;
    const { clientWidth: width, clientHeight: height } = frame.current;
    take(keepCovered(next(latest.current), { width, height }));
  };
  useGesture(
    {
      onPinch({ origin: [x, y], offset: [scale] }) {
        if (!frame.current) return;
        const { left, top, width, height } = boxOnStage(frame.current);
        const at = toStage({ clientX: x, clientY: y });
        change((last) => zoomAround(last, scale, { x: at.x - left - width / 2, y: at.y - top - height / 2 }));
      },
      onPinchEnd: ({ offset: [scale] }) => onZoomed?.(scale),
      onDrag({ delta, initial, first, last, pinching, memo = { x: 0, y: 0 } }) {
        isPulled.current = !last;
        if (pinching) return memo;
        const before = latest.current;
        const { x, y } = toStageWay({ x: delta[0], y: delta[1] });
        if (before.scale > 1) change((last) => ({ ...last, x: last.x + x, y: last.y + y }));
        const by: Point = { x: memo.x + x - latest.current.x + before.x, y: memo.y + y - latest.current.y + before.y };
        if (frame.current && onPull) {
          const { left, top } = boxOnStage(frame.current);
          const from = toStage({ clientX: initial[0], clientY: initial[1] });
          onPull({ from: { x: from.x - left, y: from.y - top }, by, isFirst: first });
        }
        return by;
      },
    },
    {
      target: frame,
      // The browser's own zoom would take the whole page.
      eventOptions: { passive: false },
      pinch: { scaleBounds: { min: 1, max: most }, from: () => [zoom.scale, 0] },
      // An unsteady finger still presses what lies on the picture.
      drag: { filterTaps: true, tapsThreshold: 8 },
    },
  );

  return (
    <div
      ref={frame}
      className={`${styles.frame} ${className}`}
      data-zoomed={zoom.scale > 1 || undefined}
      data-pulled={!!onPull || undefined}
    >
      <div className={styles.picture} style={{ transform: `translate(${zoom.x}px, ${zoom.y}px) scale(${zoom.scale})` }}>
        {children}
      </div>
    </div>
  );
}
