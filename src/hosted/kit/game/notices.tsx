/*
 * Builds the content of sheets that tell how something ended or ask whether to apply a skin. The
 * functions return plain data with an icon element, texts and a size, and show nothing themselves.
 */
import { appStrings } from '../appStrings';
import { Checked, Notebook, Thanks, Warning } from '../popups/pictures';
import { type DeviceUtils, LayoutConstants } from '../sizes';
import type { SheetContent } from './types';

/** What came of a decision, as a sheet shows it. Kind 1 is a report, 2 a lesson that was added. */
export function makeNotices({ normalize }: Pick<DeviceUtils, 'normalize'>) {
  // Both sides go through normalize, so that a picture is scaled by the same rule as the rest of
  // the layout.
  const sized = (width: number, height: number) => ({ width: normalize(width), height: normalize(height) });
  return {
    buildDataBottomSheetNotify(isSuccess: boolean, message?: string, kind?: number): SheetContent {
      // Failure is asked first, so kind has no effect on it; the message is passed on as it came,
      // even when undefined.
      if (!isSuccess)
        return {
          icon: <Warning />,
          iconStyle: LayoutConstants.iconWarning,
          message,
          title: appStrings.common_message_warning,
          isSuccess,
        };
      // For kinds 1 and 2 the texts are fixed, and a message from the caller is ignored.
      if (kind === 1)
        return {
          icon: <Thanks />,
          iconStyle: sized(112, 93),
          message: appStrings.feedback_feature_message_success,
          title: appStrings.feedback_feature_result_title,
          isSuccess,
        };
      if (kind === 2)
        return {
          icon: <Notebook />,
          iconStyle: sized(70, 77),
          message: appStrings.add_lesson_success_message,
          title: appStrings.add_lesson_success_title,
          isSuccess,
        };
      // Reached by success of any other kind or of none. With || an empty message falls back to
      // the purchase text too, which ?? would not do.
      return {
        icon: <Checked />,
        iconStyle: sized(66, 66),
        message: message || appStrings.common_item_purchase_success,
        title: appStrings.lucky_wheel_confirm_apply_skin_title,
        isSuccess,
      };
    },

    /** Asked once a skin has been bought. */
    buildDataPopupApplySkin: (): SheetContent => ({
      icon: <Checked />,
      iconStyle: LayoutConstants.iconSuccessBottomSheet,
      message: appStrings.lucky_wheel_confirm_apply_skin,
      title: appStrings.lucky_wheel_confirm_apply_skin_title,
      buttonConfirmTitle: appStrings.lucky_wheel_confirm_apply_skin_button_success,
      buttonCancelTitle: appStrings.lucky_wheel_confirm_apply_skin_button_cancel,
      showButtonControl: true,
    }),
  };
}
