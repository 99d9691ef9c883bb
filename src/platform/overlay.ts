import type { ReactNode } from 'react';

/** What the device layer itself draws above every screen: alerts and sheets, one at a time. */
type Overlay = { draw(close: () => void): ReactNode };

let queue: readonly Overlay[] = [];
let closings = 0;
const listeners = new Set<() => void>();

function change(next: readonly Overlay[]): void {
  queue = next;
  for (const listener of listeners) listener();
}

export function showOverlay(draw: Overlay['draw']): void {
  change([...queue, { draw }]);
}

export const overlays = {
  first: () => queue[0] ?? null,
  close(overlay: Overlay): void {
    closings += 1;
    change(queue.filter((other) => other !== overlay));
  },
  /** How many were closed so far. */
  closings: () => closings,
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
