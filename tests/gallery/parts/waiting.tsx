/*
 * Shows and hides the loading layers in different orders, including an end that comes at once and
 * a start right after clearing. The counter at the bottom lets one see whether presses get through
 * while a layer is up.
 */
import type { GalleryApp } from '../apps';

export const title = 'Waiting';

export function Part({ app: { PopupManager, actions, use } }: { app: GalleryApp }) {
  const { count } = use(({ presses }) => presses);
  // Taken out of the manager and called bare, so these functions must not rely on this.
  const { showLoading, hideLoading, showPopupTransparent, clearPopup } = PopupManager;
  const endAfter = (time: number) => setTimeout(() => hideLoading(), time);
  // The arrays just run their calls from left to right; nobody reads the result. Waits end by a
  // timer of 1500 or 2500 ms, except where hiding follows in the same press.
  const ways: Record<string, () => unknown> = {
    'Spinner on a veil': () => [showLoading(true, true), endAfter(1500)],
    Spinner: () => [showLoading(false, true), endAfter(1500)],
    Balloon: () => [showLoading(false, false, true, 'The sky is being painted', 'A moment, please'), endAfter(2500)],
    'Nothing to see': () => [showPopupTransparent(), endAfter(1500)],
    'Over before it came': () => [showLoading(true, true), hideLoading()],
    'Cleared, then again': () => [showLoading(true, true), clearPopup(), showLoading(true, true), endAfter(1500)],
  };
  return (
    <>
      {Object.entries(ways).map(([name, show]) => (
        <button key={name} type="button" onClick={show}>
          {name}
        </button>
      ))}
      <button type="button" onClick={actions.presses.press}>
        Pressed {count} times
      </button>
    </>
  );
}
