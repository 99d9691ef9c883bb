import { type CSSProperties, type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { pressBackByFullScreen } from './backButton';
import { say } from './language';
import { lockRealOrientation, usePlacement } from './orientation';
import { overlays } from './overlay';
import { fullScreen } from './screen';
import { isHandheld, stage } from './screenSize';
import styles from './stage.module.css';

/** Draws the app at its fixed logical size, scaled to fit the page. */
export function Stage({ children }: { children: ReactNode }) {
  const { width, height, left, top, scale } = usePlacement();
  const overlay = useSyncExternalStore(overlays.subscribe, overlays.first, overlays.first);
  useEffect(fillScreenOnTap, []);

  const sides = {
    '--long': `${stage.long}px`,
    '--short': `${stage.short}px`,
    '--width': `${width}px`,
    '--height': `${height}px`,
    transform: scale === 1 && left === 0 && top === 0 ? undefined : `translate(${left}px, ${top}px) scale(${scale})`,
  } as CSSProperties;
  const isTooSmall = isHandheld && width > height && window.innerHeight > window.innerWidth;

  return (
    <>
      <div className={styles.stage} style={sides}>
        <div className={styles.content} inert={overlay !== null}>
          {children}
        </div>
        {overlay?.draw(() => overlays.close(overlay))}
      </div>
      {isTooSmall && (
        <p className={styles.hint} style={{ top: top + height * scale }}>
          <span aria-hidden="true" className={styles.phone} />
          {say('Turn your phone sideways', 'Hãy xoay ngang điện thoại')}
        </p>
      )}
    </>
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
