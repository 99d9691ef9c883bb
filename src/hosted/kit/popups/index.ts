import type { ReactElement } from 'react';
import type { Foundation } from '../foundation';
import type { PopupManager } from './types';

export type * from './types';

const nothing = () => {};

/** The popups of one app: the door to them, and the layer that shows them above everything else of the app. */
export function makePopups(_: Foundation): { PopupManager: PopupManager; popupRoot: ReactElement | null } {
  return {
    PopupManager: {
      getInstance: () => null,
      showLoading: nothing,
      showPopupTransparent: nothing,
      hideLoading: (_isAnimated, after) => after?.(),
      showPopupNotify: nothing,
      showPopupError: nothing,
      showPopupSuccess: nothing,
      showPopupNeedLogin: nothing,
      showAuthenError: nothing,
      showConnectionErrorPopup: nothing,
      showConnectionError: nothing,
      showPopupUpdateApp: nothing,
      showBottomSheetInfo: nothing,
      showBottomSheet: nothing,
      showBottomSheetNotice: nothing,
      showBottomSheetNoticeFeedback: nothing,
      showBottomSheetNoticeAddLesson: nothing,
      showBottomSheetChooseImage: nothing,
      showDatePicker: nothing,
      showPopup: nothing,
      clearPopup: nothing,
    },
    popupRoot: null,
  };
}
