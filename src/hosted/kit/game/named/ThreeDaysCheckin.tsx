/*
 * Shows three days side by side as past, present or still to come, and lets the present one be
 * claimed. Claiming tells the caller and closes; the cross closes without a word. Nothing is
 * booked here, so paying out the reward is up to the caller.
 */
import { Check, X } from 'lucide-react';
import { ScaleButton } from '@/widgets';
import { PopupGradientButton } from '../../widgets/PopupGradientButton';
import { Coin } from '../pictures';
import styles from './ThreeDaysCheckin.module.css';
import { type NamedPopupProps, readRecord } from './types';

export interface Run {
  /** From 0. */
  currentDateNumber: number;
  /**
   * Read by day, from 0. Three days are drawn whatever its length, and one without an entry shows
   * no number.
   */
  threeDayCheckingInfo: readonly { awardPoint?: number; awardDiamond?: number }[];
}

/** A reward for each of three days. Only today's can be claimed. */
export function ThreeDaysCheckin({ popupData, callback, onRequestClose }: NamedPopupProps) {
  // With today at 1, day 0 gets a tick, day 1 the word TODAY and the button, and day 2 reads DAY
  // 3. From 3 on all days are past and nothing can be claimed.
  const { currentDateNumber: today = 0, threeDayCheckingInfo: days = [] } = readRecord<Run>(popupData) ?? {};
  // The answer doesn't name the day, so the caller must know which one is due.
  const claim = () => {
    callback?.(true);
    onRequestClose();
  };
  return (
    <div className={styles.board}>
      <ScaleButton className={styles.close} aria-label="Close" onPress={onRequestClose}>
        <X />
      </ScaleButton>
      <h2>
        <b>3</b> days check-in
      </h2>
      <p>Come back everyday and claim your reward</p>
      <ol>
        {[0, 1, 2].map((day) => (
          <li key={day} data-today={day === today || undefined} data-past={day < today || undefined}>
            <div className={styles.face}>
              <strong>{day === today ? 'TODAY' : `DAY ${day + 1}`}</strong>
              <Coin />
              <b>{days[day]?.awardPoint}</b>
              {day === today && (
                <PopupGradientButton
                  title="Claim"
                  containerStyle={{ width: 75, height: 25 }}
                  contentStyle={{ height: 25, colorStart: '#5CC41C', colorEnd: '#23B129' }}
                  titleStyle={{ fontSize: 14 }}
                  onTapped={claim}
                />
              )}
            </div>
            {day < today && <Check className={styles.tick} aria-label="Claimed" />}
          </li>
        ))}
      </ol>
    </div>
  );
}
