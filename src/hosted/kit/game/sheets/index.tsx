/*
 * Builds the four functions that open a game's sheets, turning a caller's options into the
 * properties of a sheet component. Feedback, unlocking and shopping hand their component to
 * PopupManager.showBottomSheet, while a shortage goes through the manager's
 * showBottomSheetUnlockLevel with a message and picture of its own. The order in which properties
 * are spread decides what a caller may override, so it matters in each of them. Heights and
 * picture sizes pass through normalize.
 */
import { appStrings } from '../../appStrings';
import { Constants } from '../../constants';
import type { Foundation } from '../../foundation';
import type { PopupManager } from '../../popups/types';
import { CoinAndDiamond, Island, OpenNotebook, Wreath } from '../pictures';
import { type GamePopups, TYPES_ITYEM_BUY, TYPES_POPUP, type UnlockOptions } from '../types';
import { BottomSheetShopItem } from './BottomSheetShopItem';
import { BottomSheetUnlock } from './BottomSheetUnlock';
import { FeedbackFeature } from './FeedbackFeature';

type Sheets = Omit<GamePopups, 'showEmptyPopup' | 'showTransparentPopup' | 'showPopupCommingSoon'>;

/** What a player is told who is short of something. */
const shortages: Record<number, string> = {
  [Constants.Common.Popup_Enough_Coin_Type_Exam]:
    "You don't have enough points or diamonds to take exam. You can get some more points or diamonds in the Shop",
  [Constants.Common.Popup_Enough_Coin_Type_Game]: "You don't have enough diamonds to use Hint",
  [Constants.Common.Popup_Enough_Coin_Type_Skin_Wheel]:
    "You don't have enough diamonds to buy skin. You can get some more diamonds in the Shop.",
  [Constants.Common.Popup_Enough_Coin_Type_Spin_Wheel]:
    "You don't have enoughs points to spin. You can get some more points in the Shop",
  [Constants.Common.Popup_Enough_Coin_Type_Topic]:
    "You don't have enough diamonds to unclock topic. You can get some more diamonds in the Shop.",
  [Constants.Common.Popup_Enough_Coin_Type_Lesson]:
    "You don't have enough diamonds to unclock lesson. You can get some more diamonds in the Shop.",
};

/**
 * Picture sizes by the item's code, before normalize. A code that isn't listed, or none, gets 38
 * by 58.
 */
const itemSizes: Record<string, [width: number, height: number]> = {
  [TYPES_ITYEM_BUY.trap]: [74, 70],
  [TYPES_ITYEM_BUY.ticker]: [78, 80],
};

/** Sheets that ask for points and diamonds, or for a word about a question. */
export function makeGameSheets({ DeviceUtils, OrvoRootNavigation }: Foundation, PopupManager: PopupManager): Sheets {
  const { normalize, isIphoneX } = DeviceUtils;
  const sized = (width: number, height: number) => ({ width: normalize(width), height: normalize(height) });

  /** What is asked before something is unlocked. Its message is ended by the price. */
  const questionOf = ({ type, topicName = '' }: UnlockOptions): Partial<UnlockOptions> => {
    if (type === TYPES_POPUP.LESSON)
      return {
        title: appStrings.topic_title_popup_purchase_lesson,
        message: appStrings.topic_message_popup_purchase_lesson,
        icon: <Island />,
        iconStyle: sized(76, 74),
        shouldShowNotice: true,
      };
    if (type === TYPES_POPUP.EXAM)
      return {
        title: appStrings.topic_title_popup_purchase_exam,
        message: appStrings.topic_message_popup_purchase_exam,
        icon: <Wreath />,
        iconStyle: sized(94, 70),
        shouldShowNotice: true,
      };
    // The name is put in by a function because replace gives a meaning to signs such as $& in a
    // plain string; this way a topic's name appears exactly as it is. Without a name the
    // placeholder becomes empty.
    if (type === TYPES_POPUP.TOPIC)
      return {
        title: appStrings.topic_list_unlock_topic_title,
        message: appStrings.topic_list_unlock_topic_description.replace('[Topic_name]', () => topicName),
        icon: <OpenNotebook />,
        iconStyle: sized(78, 72),
        shouldShowNotice: true,
      };
    // A wheel, or a shortage, which has no type, keeps the texts and picture from its own options.
    return {};
  };

  return {
    // What stands before the options is a default that the caller may override, such as the
    // height; the callbacks stand after them and come from the arguments alone.
    showBottomSheetFeedback: (options, confirmCallback, cancelCallback) =>
      PopupManager.showBottomSheet(FeedbackFeature, {
        cancelable: false,
        overlay: 'rgba(0,0,0,0.5)',
        backgroundColor: 'white',
        // As high as its content.
        heightContainer: 0,
        ...options,
        confirmCallback,
        cancelCallback,
      }),

    // Here the options come first: for a lesson, an exam or a topic the texts, the picture and the
    // notice from questionOf replace those of the caller. A height of 0 or none becomes 245,
    // normalized.
    showBottomSheetUnlockLevel: (options = {}, confirmCallback, cancelCallback) =>
      PopupManager.showBottomSheet(BottomSheetUnlock, {
        ...options,
        ...questionOf(options),
        heightContainer: options.heightContainer || normalize(245),
        confirmCallback,
        cancelCallback,
      }),

    // The kind travels on as screenType, by which BottomSheetUnlock chooses its buttons. A kind
    // without a text in shortages gives an empty message.
    showBottomSheetEnoughCoin(kind) {
      // Serves both ways out of the sheet. A cancel calls it with false and nothing more happens;
      // a confirm, which has no notice here, calls it with "confirm", and that truthy answer leads
      // back to the first screen.
      const callback = (answer: unknown) => {
        if (answer) OrvoRootNavigation.popToTop();
      };
      PopupManager.showBottomSheetUnlockLevel(
        {
          message: shortages[kind] ?? '',
          icon: <CoinAndDiamond />,
          iconStyle: sized(88, 84),
          heightContainer: normalize(kind === Constants.Common.Popup_Enough_Coin_Type_Game ? 170 : 230),
          screenType: kind,
          callback,
        },
        callback,
      );
    },

    // DecisionFrame takes any boolean isSuccess for a result, so it is kept out of the sheet's
    // properties and of data alike.
    showBottomSheetPurchaseShopping(item, confirmCallback) {
      // An item may still tell how its last purchase went.
      const { isSuccess: _, ...fields } = item;
      // The icon must follow the spread fields: the item's own is an address, and the sheet needs
      // an element. In data the address remains.
      PopupManager.showBottomSheet(BottomSheetShopItem, {
        ...fields,
        data: fields,
        shouldShowNotice: true,
        icon: <img src={item.icon} alt="" />,
        iconStyle: sized(...(itemSizes[item.code ?? ''] ?? [38, 58])),
        heightContainer: normalize(isIphoneX() ? 240 : 220),
        confirmCallback,
      });
    },
  };
}
