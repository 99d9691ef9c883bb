import { appStrings } from '../appStrings';
import type { Foundation } from '../foundation';
import type { PopupManager } from '../popups/types';
import { LayoutConstants } from '../sizes';
import { getMedalNumber } from './medals';
import { covers } from './prices';
import type { NamedAnswer } from './types';

type Ground = Pick<Foundation, 'player' | 'game' | 'OrvoRootNavigation'>;
type Popups = Pick<PopupManager, 'clearPopup' | 'showEmptyPopup' | 'showBottomSheetEnoughCoin' | 'showPopupCommingSoon'>;

export interface FinishedGame {
  /** What was played. */
  type: string | number;
  /** Out of 10. */
  scoreQuestionCorrect: number;
  totalPointUserReceive?: number;
  totalDiamondUserReceive?: number;
  answersOfUser?: readonly object[];
  colorStickerIndex?: string;
  /** The screen that begins the game again. */
  screenData?: { screenName?: string; defaultProps?: object };
}

const { diamond, point } = LayoutConstants.currencyType;
const comingFeatures = ['Course', 'Dictionary', 'Book Store', 'Shopping', 'FAQs'];

const isNumber = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);

/** What checks or ends something in a game, and then opens one of its popups. */
export function makeGameShortcuts(
  { player, game, OrvoRootNavigation }: Ground,
  PopupManager: Popups,
  errorHandler: (message: string) => void,
) {
  const afterGames = {
    /** Says of a feature that isn't there yet that it will come. */
    isAvailableFeature(name = ''): boolean {
      const title = name.replace('_', ' ');
      if (!comingFeatures.includes(title)) return true;
      PopupManager.showPopupCommingSoon(title);
      return false;
    },

    /** Without a callback "confirm" leaves the game, and any other answer begins it again. */
    showPopupResultGame(result?: FinishedGame | null, callback?: NamedAnswer): void {
      if (!result) return;
      const { scoreQuestionCorrect: score, screenData } = result;
      const data = {
        ...result,
        point: result.totalPointUserReceive,
        diamond: result.totalDiamondUserReceive,
        answers: result.answersOfUser,
        medal: getMedalNumber(score),
        score,
      };
      const move: NamedAnswer = (answer) => {
        if (answer === 'confirm') OrvoRootNavigation.pop();
        else if (screenData?.screenName && screenData.defaultProps) {
          OrvoRootNavigation.replace(screenData.screenName, screenData.defaultProps);
        }
      };
      PopupManager.clearPopup(() => PopupManager.showEmptyPopup('GameResult', JSON.stringify(data), callback ?? move, false));
    },
  };

  return {
    /** Whether the player can pay the price; if not, a sheet says what that kind of purchase lacks. */
    isAvailableToPurchase(kind: number, price: unknown = 0, currency: unknown = point, showError = true): boolean {
      if (!isNumber(price) || (currency !== diamond && currency !== point)) {
        if (showError) errorHandler(appStrings.invalid_input_type);
        return false;
      }
      const user = player.read();
      if (covers(currency === diamond ? user?.diamond : user?.point, price)) return true;
      if (showError) PopupManager.clearPopup(() => PopupManager.showBottomSheetEnoughCoin(kind));
      return false;
    },
    ...(game.longResults ? afterGames : ({} as Partial<typeof afterGames>)),
  };
}
