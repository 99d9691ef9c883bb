import { isHandheld, stage } from './screenSize';
import { type Orientation, type Placement, type Point, pageToStage, placeStage, wayOnStage } from './stageMapping';

const inBrowser = typeof document !== 'undefined';
const view = inBrowser ? window.visualViewport : null;
const listeners = new Set<() => void>();

let orientation: Orientation = 'portrait';
let wanted: 'portrait' | 'landscape' | 'landscape-primary' = 'portrait';
/** A stage that is much lower has no room for its screens; it gets smaller then, as under a keyboard that shortens the page. */
const leastHeight = 0.7;
let page = measurePage();
let placement: Placement = place();
let uprightHeight = placement.height;

function measurePage(): { width: number; height: number } {
  return inBrowser ? { width: window.innerWidth, height: window.innerHeight } : { width: stage.short, height: stage.long };
}

const isZoomed = (): boolean => view !== null && view.scale > 1.01;

/** Where on the page the keyboard begins, or null without one. A page that is zoomed in has a small view without any. */
export const keyboardTop = (): number | null =>
  !view || isZoomed() || page.height - view.height < 60 ? null : view.offsetTop + view.height;

/**
 * A phone that doesn't turn its screen is turned in the hand: a wide stage lies on its side there, and fills the page. The
 * keyboard stays as the phone has it, so the stage stands straight above it. Some keyboards make the page itself that low.
 */
function place(): Placement {
  const isAcross = isHandheld && orientation === 'landscape' && page.height > Math.max(page.width, leastHeight * stage.long);
  if (isAcross && view && keyboardTop() !== null) return placeStage(stage, orientation, view);
  return placeStage(stage, orientation, page, { leastHeight, isTurned: isAcross });
}

function update(): void {
  const next = place();
  if (JSON.stringify(next) === JSON.stringify(placement)) return;
  placement = next;
  if (orientation === 'portrait') uprightHeight = placement.height;
  for (const listener of listeners) listener();
}

/** While the user looks closer, everything stays where it is. */
function follow(): void {
  if (isZoomed()) return;
  page = measurePage();
  update();
}
if (inBrowser) window.addEventListener('resize', follow);
view?.addEventListener('resize', follow);
// Some browsers move the page up behind the keyboard.
view?.addEventListener('scroll', follow);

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
 * They keep it while a landscape screen is shown. In style sheets it is `--upright`.
 */
export const upright = { height: (): number => uprightHeight, subscribe };

/** A pointer's position in stage units. Positions, ways and boxes on the page are converted here alone. */
export const toStage = (event: { clientX: number; clientY: number }): Point =>
  pageToStage(placement, { x: event.clientX, y: event.clientY });

/** How far a pointer has come on the page, in stage units. */
export const toStageWay = (way: Point): Point => wayOnStage(placement, way);

/** Where an element is seen, in stage units. */
export function boxOnStage(element: Element): DOMRect {
  const { left, top, right, bottom } = element.getBoundingClientRect();
  const from = toStage({ clientX: left, clientY: top });
  const to = toStage({ clientX: right, clientY: bottom });
  // On a turned stage these are its lower left and upper right corner.
  return new DOMRect(Math.min(from.x, to.x), Math.min(from.y, to.y), Math.abs(to.x - from.x), Math.abs(to.y - from.y));
}

/** The sizes that all style sheets count with, and where the stage lies, as styles of its element. */
export function stageStyles({ width, height, middle, scale, isTurned }: Placement): Record<string, string> {
  const [left, top] = [middle.x - width / 2, middle.y - height / 2];
  const isPlain = scale === 1 && left === 0 && top === 0 && !isTurned;
  return {
    '--long': `${stage.long}px`,
    '--short': `${stage.short}px`,
    '--width': `${width}px`,
    '--height': `${height}px`,
    '--upright': `${upright.height()}px`,
    transform: isPlain ? 'none' : `translate(${left}px, ${top}px) scale(${scale})${isTurned ? ' rotate(90deg)' : ''}`,
  };
}

export const stageHeight = (): number => placement.height;
