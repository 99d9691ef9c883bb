import { type RefObject, useRef } from 'react';
import { smooth } from '@/platform';
import { useDrag } from './useDrag';

/** Share of a page's width that a mouse has to pull it before the next one comes. */
const pull = 0.2;

/** For a row of pages as wide as itself, which rests on one of them by `scroll-snap-type`: a mouse turns it as a finger does. */
export function usePagePull(row: RefObject<HTMLElement | null>): void {
  const from = useRef(0);
  useDrag(row, {
    // Fingers scroll by themselves.
    isFollowed: ({ pointerType }) => pointerType === 'mouse',
    onLift() {
      if (!row.current) return;
      from.current = Math.round(row.current.scrollLeft / (row.current.clientWidth || 1));
      // Rests on a page again only when it is let go.
      row.current.style.scrollSnapType = 'none';
    },
    onMove({ way }) {
      const width = row.current?.clientWidth ?? 0;
      if (row.current) row.current.scrollLeft = from.current * width - Math.max(-width, Math.min(width, way.x));
    },
    onDrop({ way }) {
      const element = row.current;
      if (!element) return;
      const width = element.clientWidth;
      const step = Math.abs(way.x) > pull * width ? -Math.sign(way.x) : 0;
      element.scrollTo({ left: (from.current + step) * width, behavior: smooth() });
      element.addEventListener('scrollend', () => element.style.removeProperty('scroll-snap-type'), { once: true });
    },
  });
}
