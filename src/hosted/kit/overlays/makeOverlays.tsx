import { Overlay } from './Overlay';
import type { PopupCenterManager, PopupComponentManager } from './types';

/** Milliseconds. */
const duration = 400;

/** The two single views of one app that lie above its screens and below its popups. While the app isn't open nothing is shown. */
export function makeOverlays() {
  const center: { current: Overlay | null } = { current: null };
  const slideUp: { current: Overlay | null } = { current: null };

  const PopupCenterManager: PopupCenterManager = {
    show: (component, onHidden, bgColor = 'rgb(0 0 0 / 20%)') => center.current?.show({ component, duration, bgColor, onHidden }),
    hide: (callback) => center.current?.hide(callback),
  };

  const PopupComponentManager: PopupComponentManager = {
    show: (component, { backDropTransparent = false, ...options } = {}) =>
      slideUp.current?.show({
        component,
        duration,
        bgColor: backDropTransparent ? 'transparent' : 'rgb(0 0 0 / 40%)',
        ...options,
      }),
    hide(callback) {
      slideUp.current?.hide(callback);
      return true;
    },
  };

  const overlays = (
    <>
      <Overlay ref={slideUp} kind="sheet" />
      <Overlay ref={center} kind="card" />
    </>
  );
  return { PopupCenterManager, PopupComponentManager, overlays };
}
