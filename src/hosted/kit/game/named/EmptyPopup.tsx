/*
 * Looks up a popup by its name and draws it inside the common frame, handing on its text and the
 * caller's callback. Before that it decides whether there is anything to show; if not, the whole
 * screen becomes one button that closes it. The frame itself never calls the callback, so closing
 * from here leaves the caller without an answer.
 */
import type { ComponentType } from 'react';
import { BasePopup } from '../../popups/BasePopup';
import { usePopup } from '../../popups/shown';
import type { PopupProps } from '../../popups/types';
import type { GameParts, NamedAnswer } from '../types';
import { CommingSoon } from './CommingSoon';
import { ConfirmUpgradeLevelMyWorld } from './ConfirmUpgradeLevelMyWorld';
import { CourseGameResult } from './CourseGameResult';
import styles from './EmptyPopup.module.css';
import { GameResult } from './GameResult';
import { MoreOption } from './MoreOption';
import { SpinWheelResultPopup } from './SpinWheelResultPopup';
import { type Run, ThreeDaysCheckin } from './ThreeDaysCheckin';
import { type NamedPopupProps, readRecord } from './types';

interface Named {
  /** Read aloud. */
  label: string;
  Popup: ComponentType<NamedPopupProps>;
  /** Stands in the middle, and a press beside it closes it; the others fill the screen. */
  isCard?: boolean;
  /** Whether it has something to show for this text, in an app with these parts. */
  takes?(popupData: string, game: GameParts): boolean;
}

/**
 * The keys are the names callers use, so renaming one turns its popup into the empty screen.
 */
const names = new Map<string, Named>([
  ['ConfirmUpgradeLevelMyWorld', { label: 'Upgrade', Popup: ConfirmUpgradeLevelMyWorld, isCard: true }],
  [
    'ThreeDaysCheckin',
    {
      label: 'Rewards for three days',
      Popup: ThreeDaysCheckin,
      // Needs both an app with daily rewards and a text with the days in it.
      takes: (text, { dailyReward }) => dailyReward && Boolean(readRecord<Run>(text)?.threeDayCheckingInfo),
    },
  ],
  ['MoreOption', { label: 'Menu', Popup: MoreOption }],
  ['SpinWheelResultPopup', { label: 'Reward', Popup: SpinWheelResultPopup, isCard: true }],
  ['CourseGameResult', { label: 'Score', Popup: CourseGameResult }],
  ['GameResult', { label: 'Result', Popup: GameResult, takes: (text) => readRecord(text) !== null }],
  ['CommingSoon', { label: 'Coming soon', Popup: CommingSoon }],
]);

interface EmptyPopupProps extends PopupProps {
  popupName: string;
  popupData?: string;
  callback?: NamedAnswer;
}

/** Frame of a named popup. */
export function EmptyPopup({ popupName, popupData, callback }: EmptyPopupProps) {
  const named = names.get(popupName);
  const popup = usePopup({
    // With nothing on it, no button could ever close it.
    requestCancel: () => {
      // Reading isEmpty before its declaration works because this runs on a later request, when
      // drawing has already set it. A popup that forbids cancelling still closes if it is empty.
      if (isEmpty || popup.props.cancelable !== false) popup.close();
    },
  });
  const { game } = popup.foundation;
  // The comparison with false matters: an entry without takes gives undefined and must count as
  // having something to show.
  const isEmpty = !named || typeof popupData !== 'string' || named.takes?.(popupData, game) === false;
  const isCard = !isEmpty && named.isCard;
  // Read apart from the popup's own data, and also for an unknown name. Any value but 'dark' gives
  // the light blur.
  const { blurType } = readRecord<{ blurType: string }>(popupData) ?? {};
  return (
    <BasePopup
      blurType={blurType === 'dark' ? 'dark' : 'light'}
      closesBeside={isCard ?? false}
      className={isCard ? styles.card : styles.screen}
      aria-label={isEmpty ? 'Nothing to show' : named.label}
    >
      {isEmpty ? (
        <button type="button" className={styles.nothing} aria-label="Close" onClick={() => popup.close()} />
      ) : (
        <named.Popup {...{ popupData, callback }} onRequestClose={() => popup.close()} />
      )}
    </BasePopup>
  );
}
