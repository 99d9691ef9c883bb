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
  useEffect(showFocus, []);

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

/** Browsers let it be when a part of what the keyboard has reached is in view, and another part is not. */
function showFocus(): () => void {
  const show = ({ target }: FocusEvent) => {
    const isReached = target instanceof Element && target.matches(':focus-visible:not(input, textarea, select, [tabindex="-1"])');
    if (isReached) target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  };
  document.addEventListener('focusin', show);
  return () => document.removeEventListener('focusin', show);
}

/** An upright screen stays small on a device that lies sideways, until the user turns that. */
function TurnHint({ width, height, middle, scale }: Placement) {
  if (!isHandheld || scale > 0.9 || width > height) return null;
  if (screen.orientation?.type.startsWith('portrait') ?? window.innerHeight > window.innerWidth) return null;
  const name = device.isTablet ? say('tablet', 'máy tính bảng') : say('phone', 'điện thoại');
  return (
    <p className={styles.hint} style={{ left: middle.x + (width * scale) / 2 }}>
      <span aria-hidden="true" className={styles.phone} />
      {say(`Turn your ${name} upright`, `Hãy xoay dọc ${name}`)}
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
