/*
 * Builds one app's PopupManager, the shortcuts on top of it, and the PopupLayer element that does
 * the showing. Calls for messages, sheets and loading popups turn their options into an element
 * and hand it to showPopup, which passes it to the mounted layer. The calls share the layer
 * variable and the wish object. Without a mounted layer, showPopup and clearPopup do nothing, and
 * clearPopup doesn't run its callback either.
 */
import type { ComponentType } from 'react';
import { showAlert } from '@/platform';
import { appStrings } from '../appStrings';
import type { Foundation } from '../foundation';
import { openDoor } from '../game/door';
import { makeGameShortcuts } from '../game/shortcuts';
import { KeyboardHelper } from '../KeyboardHelper';
import { openAppStore } from '../storePage';
import { BalloonLoadingPopup } from './BalloonLoadingPopup';
import { BaseBottomSheet } from './BaseBottomSheet';
import { BasicPopup, type BasicPopupProps } from './BasicPopup';
import { ConnectionErrorPopup } from './ConnectionErrorPopup';
import { LoadingPopup } from './LoadingPopup';
import { PRIORITY_BOTTOMSHEET, REF_LOADINGPOPUP } from './layers';
import { makeShortcuts } from './makeShortcuts';
import { PopupLayer } from './PopupLayer';
import { Checked, NoNetwork, Notebook, Thanks, Warning } from './pictures';
import { BottomSheetInfo } from './sheets/BottomSheetInfo';
import { BottomSheetNotice } from './sheets/BottomSheetNotice';
import { ChooseImageBottomSheet } from './sheets/ChooseImageBottomSheet';
import { DatePickerBottomSheet } from './sheets/DatePickerBottomSheet';
import type { LoadingWish } from './shown';
import type { PopupManager as Manager, MessageOptions, SheetContentProps } from './types';

/**
 * Shared by the messages and showConnectionError, so a message is dropped while either kind is
 * open or waits.
 */
const REF_CONNECTION_ERROR_POPUP = 'REF_CONNECTION_ERROR_POPUP';
/** Until it is left, there is nothing to go back to. */
const startScreen = 'LoadingScreen';

/** The popups of one app: their door, and the layer that shows them above everything else of the app. */
export function makePopups(foundation: Foundation) {
  const { name, manners, DeviceUtils, OrvoRootNavigation, NetworkMonitor, I18n, signOut } = foundation;
  // Changed in place and handed to the layer as the same object, so a loading popup that mounts
  // later reads the latest wish.
  const wish: LoadingWish = { isOver: true, isAnimated: true };
  let layer: PopupLayer | null = null;

  /** None while the app isn't open. */
  const hold = (mounted: PopupLayer) => {
    // The cleanup compares before it clears, so an old layer that goes late can't take away a
    // newer one.
    layer = mounted;
    return () => {
      if (layer === mounted) layer = null;
    };
  };

  /** On the start screen each failure can be tried again, and Back leaves the app. */
  const showMessage = (message: BasicPopupProps) => {
    // With no route yet, the app counts as being on the start screen.
    const { routeName = startScreen } = OrvoRootNavigation.getLastRoute() ?? {};
    // Spread last, so on the start screen it replaces the caller's button text and callback.
    // Elsewhere it is false, which spreads to nothing.
    const atStart = routeName === startScreen && { titleConfirm: 'Try again', callback: tryAgain, passesBack: true };
    PopupManager.showPopup(<BasicPopup refId={REF_CONNECTION_ERROR_POPUP} isUnique {...message} {...atStart} />);
  };

  const tryAgain = async () => {
    // The await lets the pressed card close first. Were it still open, the new message with the
    // same unique refId would be refused.
    if (await NetworkMonitor.isConnected()) OrvoRootNavigation.restart();
    else PopupManager.showConnectionErrorPopup();
  };

  // The later spread wins: an error with its own title keeps it and still gets the warning picture
  // from look. A key present as undefined overrides too.
  const withClose = (options: MessageOptions, look: MessageOptions): MessageOptions => ({
    titleConfirm: 'Close',
    ...look,
    ...options,
  });

  const showWaiting = (popup: Parameters<Manager['showPopup']>[0]) => {
    // Set before filing: if hideLoading comes before the popup has mounted, it turns this back to
    // true, and LoadingPopup leaves as soon as it comes up.
    wish.isOver = false;
    PopupManager.showPopup(popup);
  };
  // The refId leads to the loading layer whatever the priority. As it is unique, a second call
  // while one is open adds nothing, and the look of the first stays.
  const spinner = { refId: REF_LOADINGPOPUP, isUnique: true, cancelable: false };

  const PopupManager: Manager = {
    ...openDoor(foundation, {
      isOpen: () => layer !== null,
      // Passed as a function because PopupManager has no value yet while openDoor runs; it mustn't
      // be called before this object is complete.
      getManager: () => PopupManager,
    }),

    getInstance: (refId) => layer?.getInstance(refId) ?? null,

    // The first match decides: with manners.waiting 'spinner' a veil is ignored, and hasVeil goes
    // before hasSpinner. The last three arguments reach the balloon alone.
    showLoading(hasVeil = false, hasSpinner = false, animated = true, text, subText) {
      if (manners.waiting === 'spinner') showWaiting(<LoadingPopup {...spinner} color={manners.spinnerColor} />);
      else if (hasVeil) showWaiting(<LoadingPopup {...spinner} hasVeil color="#fff" />);
      else if (hasSpinner) showWaiting(<LoadingPopup {...spinner} color={manners.spinnerColor} />);
      else showWaiting(<BalloonLoadingPopup {...spinner} {...{ animated, text, subText }} />);
    },

    showPopupTransparent: () => showWaiting(<LoadingPopup {...spinner} />),

    hideLoading(isAnimated = true, after) {
      // Needed even when getInstance finds nothing, since the popup may be filed but not mounted.
      // In that case after runs at once.
      Object.assign(wish, { isOver: true, isAnimated });
      const popup = layer?.getInstance(REF_LOADINGPOPUP);
      if (popup?.hideLoading) popup.hideLoading(isAnimated, after);
      else after?.();
    },

    showPopupNotify(options, callback) {
      KeyboardHelper.dismiss();
      showMessage({ cancelable: false, ...options, callback });
    },

    showPopupError(options, callback) {
      // Without a text nothing is shown, and the callback isn't called.
      if (typeof options.message !== 'string' || !options.message) return;
      const look = { icon: <Warning />, iconStyle: { width: 75, height: 82 }, title: appStrings.common_message_warning };
      PopupManager.showPopupNotify(withClose(options, look), callback);
    },

    showPopupSuccess(options, callback) {
      const look = { icon: <Checked />, iconStyle: { width: 80, height: 80 }, title: 'Success!' };
      PopupManager.showPopupNotify(withClose(options, look), callback);
    },

    // The default signs out on 'confirm' only; a caller's own callback takes its place. Of the
    // options, just title and cancelable are used.
    showPopupNeedLogin(options = {}, callback = (answer) => answer === 'confirm' && signOut()) {
      showMessage({
        icon: <Warning />,
        iconStyle: { width: 75, height: 82 },
        title: options.title ?? appStrings.common_message_warning,
        message: appStrings.common_must_login,
        titleCancel: 'Cancel',
        titleConfirm: 'OK',
        confirmColor: '#1f9c2c',
        cancelable: options.cancelable ?? false,
        callback,
      });
    },

    showAuthenError: (message, callback) =>
      PopupManager.showPopupError({ message, titleConfirm: 'OK', cancelable: false }, callback),

    // Away from the start screen its button just closes it; on the start screen showMessage makes
    // it a retry.
    showConnectionErrorPopup(cancelable = true) {
      KeyboardHelper.dismiss();
      showMessage({
        icon: <NoNetwork />,
        title: 'Error!',
        message: appStrings.message_error_network,
        titleConfirm: 'Close',
        cancelable,
      });
    },

    // Not unique, unlike the messages: each call files its own popup with its own retry, and they
    // wait for each other.
    showConnectionError: (retry) =>
      PopupManager.showPopup(<ConnectionErrorPopup refId={REF_CONNECTION_ERROR_POPUP} cancelable={false} callback={retry} />),

    showPopupUpdateApp: () =>
      showAlert(I18n.t('popup_update_app_title'), I18n.t('popup_update_app_desc'), [
        { text: 'OK', onPress: () => openAppStore(name) },
      ]),

    showBottomSheetInfo: (title, message, imageLeft, confirm, cancel) =>
      PopupManager.showBottomSheet(BottomSheetInfo, {
        title,
        message,
        imageLeft,
        titleConfirm: confirm.title,
        confirmCallback: confirm.callback,
        titleCancel: cancel?.title,
        cancelCallback: cancel?.callback,
        heightContainer: DeviceUtils.normalize(200),
      }),

    showBottomSheet(Content, props) {
      KeyboardHelper.dismiss();
      // The random refId serves unless props bring one. Props may also change the priority: 3
      // would file the sheet among the popups.
      const sheet = { refId: crypto.randomUUID(), priority: PRIORITY_BOTTOMSHEET, ...props };
      PopupManager.showPopup(<BaseBottomSheet {...sheet} Component={Content as ComponentType<SheetContentProps>} />);
    },

    showBottomSheetNotice(options, callback) {
      // Matches this exact spelling only. White then wins over a backgroundColor in the options,
      // as it is spread after them.
      const plain = options.overlay === 'rgba(0,0,0,0.5)' && { backgroundColor: 'white' };
      PopupManager.showBottomSheet(BottomSheetNotice, {
        cancelable: false,
        heightContainer: 200,
        ...options,
        ...plain,
        callback,
      });
    },

    showBottomSheetNoticeFeedback: (
      title = appStrings.feedback_feature_result_title,
      message = appStrings.feedback_feature_message_success,
      callback,
    ) =>
      PopupManager.showBottomSheetNotice(
        { title, message, imageLeft: <Thanks />, imgLeftStyle: { width: 112, height: 93 } },
        callback,
      ),

    showBottomSheetNoticeAddLesson: (
      title = appStrings.add_lesson_success_title,
      message = appStrings.add_lesson_success_message,
      callback,
    ) =>
      PopupManager.showBottomSheetNotice(
        { title, message, heightContainer: 250, imageLeft: <Notebook />, imgLeftStyle: { width: 70, height: 77 } },
        callback,
      ),

    showBottomSheetChooseImage: (options = {}) =>
      PopupManager.showBottomSheet(ChooseImageBottomSheet, {
        title: 'Select Avatar',
        heightContainer: options.needShowProfile ? 330 : 250,
        ...options,
      }),

    // isTransparent and callback stand after the options, which therefore can't change them.
    showDatePicker: (callback, options = {}) =>
      PopupManager.showBottomSheet(DatePickerBottomSheet, { title: 'Date', ...options, isTransparent: true, callback }),

    showPopup: (popup) => layer?.showPopup(popup),
    // Calls clear, not the layer's clearPopup, so loading popups and sheets go as well.
    clearPopup: (after) => layer?.clear(after),
  };

  // Comes first because the game shortcuts need its errorHandler. Where names are equal, the
  // game's entry wins.
  const shortcuts = makeShortcuts(foundation, PopupManager);
  return {
    PopupManager,
    shortcuts: { ...shortcuts, ...makeGameShortcuts(foundation, PopupManager, shortcuts.errorHandler) },
    popupRoot: <PopupLayer ref={hold} {...{ foundation, wish }} />,
  };
}
