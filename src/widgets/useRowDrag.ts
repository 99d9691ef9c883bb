import { type RefObject, useEffect, useRef } from 'react';
import { stageScale } from '@/platform';

interface Listener {
  onGrasp(): void;
  onLetGo(): void;
}

const slack = 5;

/** Tells when a finger or a mouse takes hold of a row, and lets a mouse pull it sideways as a finger does. */
export function useRowDrag(row: RefObject<HTMLElement | null>, listener?: Listener): void {
  const latest = useRef(listener);
  latest.current = listener;

  useEffect(() => {
    const element = row.current;
    if (!element) return;
    let from: { x: number; offset: number } | null = null;
    let isPulled = false;

    const grasp = () => latest.current?.onGrasp();
    const letGo = () => latest.current?.onLetGo();
    const press = ({ pointerType, button, clientX }: PointerEvent) => {
      isPulled = false;
      if (pointerType !== 'mouse' || button !== 0) return;
      from = { x: clientX, offset: element.scrollLeft };
      grasp();
    };
    const move = ({ clientX }: PointerEvent) => {
      if (!from) return;
      const way = clientX - from.x;
      if (Math.abs(way) > slack) isPulled = true;
      if (isPulled) element.scrollLeft = from.offset - way / stageScale();
    };
    const release = () => {
      if (!from) return;
      from = null;
      letGo();
    };
    // The press that ends a pull opens nothing.
    const click = (event: MouseEvent) => {
      if (!isPulled) return;
      isPulled = false;
      event.stopPropagation();
      event.preventDefault();
    };

    const events = new AbortController();
    const { signal } = events;
    element.addEventListener('touchstart', grasp, { passive: true, signal });
    element.addEventListener('touchend', letGo, { signal });
    element.addEventListener('touchcancel', letGo, { signal });
    element.addEventListener('pointerdown', press, { signal });
    element.addEventListener('click', click, { capture: true, signal });
    window.addEventListener('pointermove', move, { signal });
    window.addEventListener('pointerup', release, { signal });
    return () => events.abort();
  }, [row]);
}
