import type { Foundation } from '../foundation';
import { KeyboardHelper } from '../KeyboardHelper';
import type { PopupManager } from '../popups/types';
import type { GamePopups } from './types';

interface Layer {
  isOpen(): boolean;
  getManager(): PopupManager;
}

/**
 * The operations of a game as `PopupManager` has them. An app opens without the code behind them: it is fetched at the first
 * call, and the calls are served in their order.
 */
export function openDoor(foundation: Foundation, { isOpen, getManager }: Layer): GamePopups {
  let loaded: Promise<GamePopups> | null = null;

  const load = () => {
    loaded ??= import('./index').then(({ makeGamePopups }) => makeGamePopups(foundation, getManager()));
    return loaded;
  };

  /** While the app isn't open nothing is shown, and nothing is kept for later. */
  const call =
    <Name extends keyof GamePopups>(name: Name) =>
    (...args: Parameters<GamePopups[Name]>): void => {
      if (!isOpen()) return;
      KeyboardHelper.dismiss();
      const isLeft = foundation.watchOpening();
      load().then(
        (popups) => {
          if (!isLeft()) (popups[name] as (...args: unknown[]) => void)(...args);
        },
        () => {
          loaded = null;
          if (!isLeft()) getManager().showConnectionErrorPopup();
        },
      );
    };

  return {
    showBottomSheetFeedback: call('showBottomSheetFeedback'),
    showTransparentPopup: call('showTransparentPopup'),
    showEmptyPopup: call('showEmptyPopup'),
    showBottomSheetUnlockLevel: call('showBottomSheetUnlockLevel'),
    showBottomSheetEnoughCoin: call('showBottomSheetEnoughCoin'),
    showBottomSheetPurchaseShopping: call('showBottomSheetPurchaseShopping'),
    showPopupCommingSoon: call('showPopupCommingSoon'),
  };
}
