import { isHandheld, stage } from './screenSize';
import { type Orientation, type Placement, pageToStage, placeStage } from './stageMapping';

const inBrowser = typeof document !== 'undefined';
const listeners = new Set<() => void>();

let orientation: Orientation = 'portrait';
let wanted: 'portrait' | 'landscape' | 'landscape-primary' = 'portrait';
/** A stage that is much lower has no room for its screens; it gets smaller then, as under a keyboard that shortens the page. */
const leastHeight = isHandheld ? 0.7 : 1;
let placement: Placement = measure();
let uprightHeight = placement.height;

function measure(): Placement {
  const page = inBrowser ? { width: window.innerWidth, height: window.innerHeight } : { width: stage.short, height: stage.long };
  return placeStage(stage, orientation, page, leastHeight);
}

function update(): void {
  placement = measure();
  if (orientation === 'portrait') uprightHeight = placement.height;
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

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Where the stage lies. Without React, so that the page can begin to draw before that is there. */
export const placementNow = { get: (): Placement => placement, subscribe };

/**
 * The height that upright screens have, in stage units: at most the long side, less where the browser's bars take some.
 * They keep it while the stage is turned. In style sheets it is `--upright`.
 */
export const upright = { height: (): number => uprightHeight, subscribe };

/** A pointer's position in stage units; the one place where they are converted. */
export const toStage = (event: { clientX: number; clientY: number }): { x: number; y: number } =>
  pageToStage(placement, { x: event.clientX, y: event.clientY });

/** The sizes that all style sheets count with, and where the stage lies, as styles of its element. */
export const stageStyles = ({ width, height, left, top, scale }: Placement): Record<string, string> => ({
  '--long': `${stage.long}px`,
  '--short': `${stage.short}px`,
  '--width': `${width}px`,
  '--height': `${height}px`,
  '--upright': `${upright.height()}px`,
  transform: scale === 1 && left === 0 && top === 0 ? 'none' : `translate(${left}px, ${top}px) scale(${scale})`,
});

/** Page pixels that one stage unit takes. */
export const stageScale = (): number => placement.scale;

export const stageHeight = (): number => placement.height;
