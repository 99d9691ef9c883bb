import type { ReactElement } from 'react';
import type { Foundation } from '../foundation';
import type { PopupCenterManager, PopupComponentManager } from './types';

export type * from './types';

/** The two single views of one app that lie above its screens and below its popups. */
export function makeOverlays(_: Foundation): {
  PopupCenterManager: PopupCenterManager;
  PopupComponentManager: PopupComponentManager;
  /** Drawn above the screens. */
  overlays: ReactElement | null;
} {
  return {
    PopupCenterManager: { show: () => {}, hide: () => {} },
    PopupComponentManager: { show: () => {}, hide: () => true },
    overlays: null,
  };
}
