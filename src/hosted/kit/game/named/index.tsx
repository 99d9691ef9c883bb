/*
 * Wraps a name and its JSON text in an EmptyPopup element and hands that to showPopup. The
 * transparent and the coming-soon variants only build the record and end in the same
 * showEmptyPopup.
 */
import type { PopupManager } from '../../popups/types';
import type { GamePopups } from '../types';
import { EmptyPopup } from './EmptyPopup';
import { readRecord } from './types';

type NamedPopups = Pick<GamePopups, 'showEmptyPopup' | 'showTransparentPopup' | 'showPopupCommingSoon'>;

/** Popups that any code of an app can open by name, with a record as JSON text. */
export function makeNamedPopups({ showPopup }: PopupManager): NamedPopups {
  const showEmptyPopup: NamedPopups['showEmptyPopup'] = (popupName, popupData, callback, cancelable = true) => {
    // An empty text or one without a record gives null, hence the fallback to {}; below, only a
    // real true counts, not the text "true".
    const { isTransparent } = readRecord<{ isTransparent: boolean }>(popupData) ?? {};
    showPopup(
      <EmptyPopup
        refId={crypto.randomUUID()}
        isTransparent={isTransparent === true}
        {...{ popupName, popupData, callback, cancelable }}
      />,
    );
  };
  const showTransparentPopup: NamedPopups['showTransparentPopup'] = (popupName, extra = {}) =>
    showEmptyPopup(popupName, JSON.stringify({ isTransparent: true, ...extra }));

  return {
    showEmptyPopup,
    showTransparentPopup,
    showPopupCommingSoon: (title) => showTransparentPopup('CommingSoon', { title }),
  };
}
