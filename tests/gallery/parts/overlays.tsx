/*
 * Tries the ways of laying something over a screen: a card in the middle, a panel from below, and
 * a sliding panel that belongs to the screen itself. The first two are handed as elements to
 * managers of the app, while the last is rendered here and follows local state. The managers
 * report the end through callbacks, which write into one output.
 */
import { useState } from 'react';
import { SlideUpPopup } from '@/hosted/kit';
import type { GalleryApp } from '../apps';

export const title = 'Overlays';

export function Part({ app: { PopupCenterManager, PopupComponentManager, PopupManager } }: { app: GalleryApp }) {
  // The sliding panel gets both the value and its setter, so it can lower itself without a handler
  // from here.
  const [isRaised, raise] = useState(false);
  const [told, tell] = useState('');
  // Its button opens an error popup while the card is still up, so two layers meet.
  const word = (
    <div className="card">
      <h2>meadow</h2>
      <p>a field with grass and flowers</p>
      <button type="button" onClick={() => PopupManager.showPopupError({ message: 'No sound for this word.' })}>
        Listen
      </button>
    </div>
  );
  // The hide function is handed over bare, without its manager, so it must work without a this.
  const panel = (
    <div className="card wide">
      <h2>Zoom</h2>
      <button type="button" onClick={PopupComponentManager.hide}>
        Hide
      </button>
    </div>
  );
  return (
    <>
      <button type="button" onClick={() => PopupCenterManager.show(word, () => tell('word gone'))}>
        In the middle
      </button>
      <button type="button" onClick={() => PopupComponentManager.show(panel, { onHidden: () => tell('panel gone') })}>
        From below
      </button>
      <button
        type="button"
        onClick={() => {
          // Hiding follows 100 ms after showing, to catch the panel while it may still be moving;
          // onHidden should be told in this case too.
          PopupComponentManager.show(panel, { onHidden: () => tell('panel gone early') });
          setTimeout(PopupComponentManager.hide, 100);
        }}
      >
        Hidden on its way in
      </button>
      <button type="button" onClick={() => raise(true)}>
        Panel of the screen
      </button>
      <output>{told}</output>
      <SlideUpPopup
        isShow={isRaised}
        setIsShow={raise}
        shouldHaveXIcon
        aria-label="Speed"
        PopupComponent={
          <div className="card wide">
            <h2>Speed</h2>
            <input aria-label="Speed" />
          </div>
        }
      />
    </>
  );
}
