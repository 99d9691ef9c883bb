/*
 * Shows what one spin or a series of spins has won, under a title with a cross. The type in the
 * popup's text decides: 'spinning' gives one amount, 'auto' a numbered table, and anything else
 * leaves the title alone. Closing gives the caller no answer.
 */
import { useState } from 'react';
import { listOf } from '@/services';
import { formatNumberToMoney } from '../../format';
import { Coin, Diamond } from '../pictures';
import { PopupFrame } from './PopupFrame';
import styles from './SpinWheelResultPopup.module.css';
import { ordinal, type SpinResultData, spinTitle } from './spin';
import { type NamedPopupProps, readRecord } from './types';

/** What the lucky wheel gave. */
export function SpinWheelResultPopup({ popupData, onRequestClose }: NamedPopupProps) {
  // The function runs on the first drawing alone, so the title stays the same while the popup is
  // open.
  const [title] = useState(() => spinTitle(popupData));
  // A single win with a unit other than 1 gets a diamond, whereas a row of the table gets an icon
  // for types 1 and 2 only.
  const { type, coinWon, unit, result } = readRecord<SpinResultData>(popupData) ?? {};
  return (
    <PopupFrame title={title} onBack={onRequestClose}>
      {type === 'spinning' && (
        <p className={styles.amount}>
          {formatNumberToMoney(coinWon)}
          {unit === 1 ? <Coin /> : <Diamond />}
        </p>
      )}
      {type === 'auto' && listOf(result).length > 0 && (
        <ol className={styles.table}>
          {listOf(result).map((reward, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the spins have no other name
            <li key={index}>
              <span>{ordinal(index + 1)} Reward</span>
              <b>{formatNumberToMoney(reward.value)}</b>
              <i>
                {reward.type === 1 && <Coin />}
                {reward.type === 2 && <Diamond />}
              </i>
            </li>
          ))}
        </ol>
      )}
    </PopupFrame>
  );
}
