import { useSyncExternalStore } from 'react';
import { isHandheld, stage } from './screenSize';
import { type Orientation, type Placement, pageToStage, placeStage } from './stageMapping';

const inBrowser = typeof document !== 'undefined';
const listeners = new Set<() => void>();

let orientation: Orientation = 'portrait';
let wanted: 'portrait' | 'landscape' | 'landscape-primary' = 'portrait';
let placement: Placement = measure();

function measure(): Placement {
  const page = inBrowser ? { width: window.innerWidth, height: window.innerHeight } : { width: stage.short, height: stage.long };
  return placeStage(stage, orientation, page);
}

function update(): void {
  placement = measure();
  for (const listener of listeners) listener();
}
if (inBrowser) window.addEventListener('resize', update);

/** Turns the real screen as well, which browsers allow an app that fills it. */
export function lockRealOrientation(): void {
  if (!isHandheld) return;
  const real = screen.orientation as ScreenOrientation & { lock?(wanted: string): Promise<void> };
  real?.lock?.(wanted).catch(() => {});
}

function lock(next: typeof wanted): void {
  wanted = next;
  lockRealOrientation();
  const turned = next === 'portrait' ? 'portrait' : 'landscape';
  if (turned === orientation) return;
  orientation = turned;
  update();
}

export const lockPortrait = (): void => lock('portrait');
export const lockLandscape = (): void => lock('landscape');
/** Landscape with the notch always on the same side. */
export const lockLandscapeLeft = (): void => lock('landscape-primary');

const getPlacement = () => placement;

export function usePlacement(): Placement {
  return useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    getPlacement,
    getPlacement,
  );
}

/** A pointer's position in stage units; the one place where they are converted. */
export const toStage = (event: { clientX: number; clientY: number }): { x: number; y: number } =>
  pageToStage(placement, { x: event.clientX, y: event.clientY });

/** Page pixels that one stage unit takes. */
export const stageScale = (): number => placement.scale;

export const stageHeight = (): number => placement.height;
