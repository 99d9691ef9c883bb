/*
 * Opens the standard popups of an app and some plain cards, to show how several of them get along.
 * The cards go as elements through PopupManager, and the button inside closes its own popup by way
 * of usePopup. Two buttons ask for more than one popup in a single press.
 */
import { BasePopup, usePopup } from '@/hosted/kit';
import type { GalleryApp } from '../apps';

export const title = 'Popups';

/**
 * A component of its own, so that usePopup runs below BasePopup and not beside it.
 */
const Card = ({ text }: { text: string }) => {
  const popup = usePopup();
  return (
    <div className="card">
      <h2>{text}</h2>
      <button type="button" onClick={() => popup.close()}>
        Done
      </button>
    </div>
  );
};

/**
 * The text doubles as refId, which gives First, Second and Urgent different ids.
 */
const card = (text: string, properties: { priority?: number; cancelable?: boolean } = {}) => (
  <PlainPopup {...properties} refId={text} text={text} />
);

/**
 * It reads nothing but the text; the other properties are declared so that the element can carry
 * them to whoever receives it.
 */
const PlainPopup = ({ text }: { text: string; refId: string; priority?: number; cancelable?: boolean }) => (
  <BasePopup aria-label={text}>
    <Card text={text} />
  </BasePopup>
);

export function Part({ app: { PopupManager, errorHandler, OrvoRootNavigation } }: { app: GalleryApp }) {
  return (
    <>
      <button type="button" onClick={() => errorHandler({ message: 'The list can’t be read.' })}>
        Error
      </button>
      <button type="button" onClick={() => PopupManager.showPopupSuccess({ message: 'All words are saved.' })}>
        Success
      </button>
      <button type="button" onClick={() => PopupManager.showPopupNeedLogin()}>
        Sign-in needed
      </button>
      <button type="button" onClick={() => PopupManager.showConnectionErrorPopup()}>
        No connection
      </button>
      <button
        type="button"
        onClick={() => {
          // Both calls happen in the same press, and the first alone brings a callback, which goes
          // back one route.
          PopupManager.showConnectionError(() => OrvoRootNavigation.pop());
          PopupManager.showConnectionError();
        }}
      >
        No connection, twice
      </button>
      <button
        type="button"
        onClick={() => {
          // Two cards without a priority come at once, and the third follows 700 ms later with
          // priority 5, when the others may still be open or waiting.
          PopupManager.showPopup(card('First'));
          PopupManager.showPopup(card('Second'));
          setTimeout(() => PopupManager.showPopup(card('Urgent', { priority: 5 })), 700);
        }}
      >
        Three in a row
      </button>
    </>
  );
}
