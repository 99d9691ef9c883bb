import { pickPicture, pictureSize, resizePicture } from '@/platform';
import { appStrings } from '../appStrings';
import type { Foundation } from '../foundation';
import { Question } from './pictures';
import { TYPES_RESULT } from './sheets/ChooseImageBottomSheet';
import type { PopupManager as Manager } from './types';

type Choice = NonNullable<Parameters<Manager['showBottomSheetChooseImage']>[0]>;

/** `isProfile`: the user wants to look at the present picture. */
type ImageResult = (isDone: boolean, isProfile?: boolean, picture?: Blob) => void;

/** What checks something first, and then ends in a popup. */
export function makeShortcuts({ OrvoRootNavigation, NetworkMonitor }: Foundation, PopupManager: Manager) {
  return {
    /** Shows the message of a failure in place of all other popups. One without a message has been shown already. */
    errorHandler(error: unknown): void {
      const message = typeof error === 'string' ? error : (error as { message?: unknown } | null | undefined)?.message;
      if (typeof message !== 'string' || !message) return;
      PopupManager.clearPopup(() => PopupManager.showPopupError({ message }));
    },

    /** `isSaved`: nothing is lost. */
    backFromGameConfirmation: (leave = () => OrvoRootNavigation.pop(), isSaved = false): void =>
      PopupManager.showBottomSheetInfo(
        appStrings.title_back_to_main,
        isSaved ? appStrings.question_back_to_main : appStrings.message_back_to_main,
        <Question />,
        { title: 'ok', callback: leave },
        { title: 'Cancel' },
      ),

    async checkNetworkConnectivity(step?: () => void): Promise<void> {
      if (await NetworkMonitor.isConnected()) step?.();
      else PopupManager.showConnectionErrorPopup();
    },

    /** Lets the user choose a picture of at most 1000 by 1000. Whoever backs out of the choice isn't reported. */
    showImagePicker: (options: Choice, onResult: ImageResult): void =>
      PopupManager.showBottomSheetChooseImage({
        async callback(choice) {
          if (choice === TYPES_RESULT.VIEW_PROFILE) return onResult(true, true);
          if (choice !== TYPES_RESULT.CAMERA && choice !== TYPES_RESULT.PHOTO) return onResult(false);
          const file = await pickPicture({ camera: choice === TYPES_RESULT.CAMERA });
          if (!file) return;
          const picture = await resizePicture(file, { width: 1000, height: 1000, quality: 1 }).catch(() => null);
          if (picture) onResult(true, false, picture);
          else PopupManager.showPopupError({ message: appStrings.unreadable_picture });
        },
        ...options,
      }),

    /** Empty for what is no picture. */
    getSizeImage: async (address: string): Promise<{ width?: number; height?: number }> =>
      address ? pictureSize(address).catch(() => ({})) : {},
  };
}
