import type { ReactElement } from 'react';

/** One view in the middle of the screen, which grows from a point. */
export interface PopupCenterManager {
  /** The colour lies behind the view. */
  show(component: ReactElement, onHidden?: () => void, bgColor?: string): void;
  /** Heard once the view is fully there. The callback takes the place of `onHidden`. */
  hide(callback?: unknown): void;
}

export interface SlideUpOptions {
  /** Told of the view's height when it begins to slide in, and whenever that height changes. */
  onShow?(view: { height: number }): void;
  /** Told when it begins to slide out. */
  onHide?(): void;
  onHidden?(): void;
  /** Milliseconds; 0 shows and hides it at once. */
  duration?: number;
  backDropTransparent?: boolean;
}

/** One view that slides up from the bottom edge. Back closes it. */
export interface PopupComponentManager {
  show(component: ReactElement, options?: SlideUpOptions): void;
  /** A view that still slides in leaves once it is there. The callback takes the place of `onHidden`. Always true, for Back. */
  hide(callback?: unknown): true;
}
