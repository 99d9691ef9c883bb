import type { Foundation } from '../../foundation';
import type { PopupManager } from '../../popups/types';
import type { GamePopups } from '../types';

type Sheets = Omit<GamePopups, 'showEmptyPopup' | 'showTransparentPopup' | 'showPopupCommingSoon'>;

/** Sheets that ask for points and diamonds, or for a word about a question. */
export function makeGameSheets(_foundation: Foundation, _popups: PopupManager): Sheets {
  const nothingYet = () => {};
  return {
    showBottomSheetFeedback: nothingYet,
    showBottomSheetUnlockLevel: nothingYet,
    showBottomSheetEnoughCoin: nothingYet,
    showBottomSheetPurchaseShopping: nothingYet,
  };
}
