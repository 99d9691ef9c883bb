import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { pressBackByFullScreen } from './backButton';
import { device } from './device';
import { say } from './language';
import { lockRealOrientation, placementNow, stageStyles } from './orientation';
import { overlays, topOfStage } from './overlay';
import { fullScreen } from './screen';
import { isHandheld } from './screenSize';
import styles from './stage.module.css';
import type { Placement } from './stageMapping';

/** Once: moved again, it would lose the focus, and frames in it would load anew. */
const holdTop = (place: HTMLElement | null) => place?.append(topOfStage());

export const usePlacement = (): Placement => useSyncExternalStore(placementNow.subscribe, placementNow.get, placementNow.get);

/** Draws the app at its fixed logical size, scaled to fit the page. */
export function Stage({ children }: { children: ReactNode }) {
  const placement = usePlacement();
  const overlay = useSyncExternalStore(overlays.subscribe, overlays.first, overlays.first);
  useEffect(fillScreenOnTap, []);

  return (
    <>
      <div className={styles.stage} style={stageStyles(placement)} data-screen>
        <div className={styles.content}>{children}</div>
        <div ref={holdTop} />
        {overlay?.draw(() => overlays.close(overlay))}
      </div>
      <TurnHint {...placement} />
    </>
  );
}

/** Where the browser can't turn the screen, the user does: held the other way, a device shows the stage small. */
function TurnHint({ width, height, left, top, scale }: Placement) {
  if (!isHandheld || scale > 0.9) return null;
  const isUpright = height > width;
  const isHeldUpright = screen.orientation?.type.startsWith('portrait') ?? window.innerHeight > window.innerWidth;
  if (isUpright === isHeldUpright) return null;
  const name = device.isTablet ? say('tablet', 'máy tính bảng') : say('phone', 'điện thoại');
  return (
    <p
      className={styles.hint}
      data-upright={isUpright || undefined}
      style={isUpright ? { left: left + width * scale } : { top: top + height * scale }}
    >
      <span aria-hidden="true" className={styles.phone} />
      {isUpright
        ? say(`Turn your ${name} upright`, `Hãy xoay dọc ${name}`)
        : say(`Turn your ${name} sideways`, `Hãy xoay ngang ${name}`)}
    </p>
  );
}

/**
 * A phone's browser gives its whole screen, and the right to turn it, only after a tap.
 * Android's Back first leaves the full screen, so that counts as a press of Back; the next tap fills the screen again.
 */
function fillScreenOnTap(): (() => void) | undefined {
  const isInstalled = ['fullscreen', 'standalone'].some((mode) => matchMedia(`(display-mode: ${mode})`).matches);
  lockRealOrientation();
  if (!isHandheld || isInstalled || !document.fullscreenEnabled) return;

  const fill = async () => {
    if (!document.fullscreenElement && (await fullScreen.enter())) lockRealOrientation();
  };
  const onChange = () => {
    const isLeftByUser = !document.fullscreenElement && !fullScreen.isLeaving() && document.hasFocus();
    if (isLeftByUser && document.visibilityState === 'visible') pressBackByFullScreen();
  };
  document.addEventListener('click', fill);
  document.addEventListener('fullscreenchange', onChange);
  return () => {
    document.removeEventListener('click', fill);
    document.removeEventListener('fullscreenchange', onChange);
  };
}
