import { useGesture } from '@use-gesture/react';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { stageScale } from '@/platform';
import styles from './ZoomPicture.module.css';
import { keepCovered, whole, type Zoom, zoomAround } from './zoom';

export interface ZoomPictureRef {
  /** Back to the whole picture, as before a page is turned. */
  reset(): void;
}

interface Props {
  /** The picture, or whatever lies over it and grows with it. */
  children: ReactNode;
  /** The largest zoom. */
  most?: number;
  className?: string;
  /** Told when the fingers let go. */
  onZoomed?(scale: number): void;
  ref?: Ref<ZoomPictureRef>;
}

/** Zoomed by two fingers or a trackpad, and moved by one while it is larger than its frame. */
export function ZoomPicture({ children, most = 4, className = '', onZoomed, ref }: Props) {
  const frame = useRef<HTMLDivElement>(null);
  const [zoom, setZoom] = useState(whole);
  useImperativeHandle(ref, () => ({ reset: () => setZoom(whole) }), []);

  // Several moves may come before the next drawing.
  const change = (next: (zoom: Zoom) => Zoom) => {
    if (!frame.current) return;
    const { clientWidth: width, clientHeight: height } = frame.current;
    setZoom((last) => keepCovered(next(last), { width, height }));
  };
  useGesture(
    {
      onPinch({ origin: [x, y], offset: [scale] }) {
        const box = frame.current?.getBoundingClientRect();
        if (!box) return;
        const middle = { x: (box.left + box.right) / 2, y: (box.top + box.bottom) / 2 };
        const at = { x: (x - middle.x) / stageScale(), y: (y - middle.y) / stageScale() };
        change((last) => zoomAround(last, scale, at));
      },
      onPinchEnd: ({ offset: [scale] }) => onZoomed?.(scale),
      onDrag({ delta: [x, y], pinching }) {
        if (!pinching) change((last) => ({ ...last, x: last.x + x / stageScale(), y: last.y + y / stageScale() }));
      },
    },
    {
      target: frame,
      // The browser's own zoom would take the whole page.
      eventOptions: { passive: false },
      pinch: { scaleBounds: { min: 1, max: most }, from: () => [zoom.scale, 0] },
      drag: { filterTaps: true },
    },
  );

  return (
    <div ref={frame} className={`${styles.frame} ${className}`} data-zoomed={zoom.scale > 1 || undefined}>
      <div className={styles.picture} style={{ transform: `translate(${zoom.x}px, ${zoom.y}px) scale(${zoom.scale})` }}>
        {children}
      </div>
    </div>
  );
}
