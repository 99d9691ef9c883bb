import type { GalleryApp } from '../apps';

/** On the screen of this name a failure can always be tried again. */
export const title = 'LoadingScreen';

export function Part({ app: { PopupManager } }: { app: GalleryApp }) {
  return (
    <>
      <button type="button" onClick={() => PopupManager.showAuthenError('This account is not known here.')}>
        Refused
      </button>
      <button type="button" onClick={() => PopupManager.showConnectionErrorPopup()}>
        Unreachable
      </button>
    </>
  );
}
