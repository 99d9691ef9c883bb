/*
 * Opens popups by handing a name and a record, written as JSON text, to the manager's
 * showEmptyPopup.
 */
import type { Foundation } from '../../foundation';
import type { PopupManager } from '../../popups/types';
import type { GamePopups } from '../types';

type Named = Pick<GamePopups, 'showEmptyPopup' | 'showTransparentPopup' | 'showPopupCommingSoon'>;

/** Popups that are called by a name, with their data as text. */
export function makeNamedPopups(_: Foundation, PopupManager: PopupManager): Named {
  return {
    showEmptyPopup: () => {},
    // The extra fields are spread last, so an isTransparent among them overrides the true set
    // here.
    showTransparentPopup: (popupName, extra = {}) =>
      PopupManager.showEmptyPopup(popupName, JSON.stringify({ isTransparent: true, ...extra })),
    showPopupCommingSoon: (title) => PopupManager.showEmptyPopup('CommingSoon', JSON.stringify({ title, isTransparent: true })),
  };
}
