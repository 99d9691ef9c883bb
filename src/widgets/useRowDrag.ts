import { type RefObject, useEffect, useRef } from 'react';
import { useDrag } from './useDrag';

interface Listener {
  onGrasp(): void;
  onLetGo(): void;
}

/**
 * For a row that scrolls sideways: the keyboard reaches it where nothing in it can have the focus, a mouse pulls it as a finger
 * does, and it tells when one of them takes hold of it.
 */
export function useRowDrag(row: RefObject<HTMLElement | null>, listener?: Listener): void {
  const latest = useRef(listener);
  latest.current = listener;
  const offset = useRef(0);

  useDrag(row, {
    // Fingers scroll by themselves.
    isFollowed: ({ pointerType }) => pointerType === 'mouse',
    onLift() {
      offset.current = row.current?.scrollLeft ?? 0;
    },
    onMove({ way }) {
      if (row.current) row.current.scrollLeft = offset.current - way.x;
    },
  });

  useEffect(() => {
    const element = row.current;
    if (element?.querySelector('button, a, input')) element.removeAttribute('tabindex');
    else if (element) element.tabIndex = 0;
  });

  useEffect(() => {
    const element = row.current;
    if (!element) return;
    let isHeld = false;
    const grasp = () => {
      isHeld = true;
      latest.current?.onGrasp();
    };
    const letGo = () => {
      if (!isHeld) return;
      isHeld = false;
      latest.current?.onLetGo();
    };
    const events = new AbortController();
    const { signal } = events;
    element.addEventListener('pointerdown', ({ button }) => button === 0 && grasp(), { signal });
    // While a finger scrolls, nothing else tells when it leaves.
    element.addEventListener('touchend', letGo, { signal });
    element.addEventListener('touchcancel', letGo, { signal });
    window.addEventListener('pointerup', letGo, { signal });
    return () => events.abort();
  }, [row]);
}
