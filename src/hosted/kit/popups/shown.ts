import { createContext, useContext, useLayoutEffect } from 'react';
import type { Foundation } from '../foundation';
import type { PopupProps } from './types';

/** A popup on the screen, as its own parts and the layer see it. */
export interface ShownPopup {
  /** What it was handed to the layer with. */
  readonly props: PopupProps;
  readonly foundation: Foundation;
  readonly wish: LoadingWish;
  /** When it came up, on the clock of `performance.now()`. */
  readonly since: number;
  /** Ends it; `after` is called once it is gone. A popup that leaves slowly puts its own way out here, which ends in `end`. */
  close(after?: () => void): void;
  /** Takes it off the screen. All who wait for its end are called then. */
  end(): void;
  whenGone(after?: () => void): void;
  /** Back was pressed, or the screen beside the popup. */
  requestCancel(): void;
  hideLoading?(isAnimated: boolean, after?: () => void): void;
}

/** What was last asked for: a popup that comes up late finds here that it is no longer wanted. */
export interface LoadingWish {
  isOver: boolean;
  isAnimated: boolean;
}

export const ShownContext = createContext<ShownPopup | null>(null);

/** The popup that a component is drawn in. What is handed over replaces its operations. */
export function usePopup(own?: Partial<Pick<ShownPopup, 'close' | 'requestCancel' | 'hideLoading'>>): ShownPopup {
  const popup = useContext(ShownContext);
  if (!popup) throw new Error('A popup is shown by showPopup.');
  useLayoutEffect(() => {
    Object.assign(popup, own);
  });
  return popup;
}
