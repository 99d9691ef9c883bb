/*
 * Lets the user pick an order for the reviews or back out. A choice reports the order and calls
 * onClosed directly, while Cancel and the popup's own onClose only set isLeaving, which turns
 * isShown off; onClosed then waits for the popup's onGone. ReviewList mounts the sheet anew for
 * each opening, so isLeaving needs no reset.
 */
import { Check } from 'lucide-react';
import { useState } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { device, Popup } from '@/platform';
import { type ReviewOrder, reviewOrders } from './reviews';
import styles from './SortReviewDialog.module.css';

interface Props {
  order: ReviewOrder;
  onSort(order: ReviewOrder): void;
  onClosed(): void;
}

/** Room for the bar that such phones draw over the lower edge. */
const hasHomeBar = device.system === 'ios' && device.hasNotch;

/** The sheet with the orders. A choice closes it at once; otherwise it leaves the way it came. */
export function SortReviewDialog({ order, onSort, onClosed }: Props) {
  const language = useLanguage();
  const [isLeaving, setLeaving] = useState(false);
  // Calling onClosed here instead would make ReviewList unmount the sheet at once, with no time
  // left for it to leave.
  const leave = () => setLeaving(true);

  return (
    <Popup
      kind="sheet"
      closable="beside"
      isShown={!isLeaving}
      onClose={leave}
      onGone={onClosed}
      ground={`${styles.ground} ${hasHomeBar ? styles.aboveHomeBar : ''}`}
      className={styles.sheet}
      aria-label={UIStrings.SortBy[language]}
    >
      <div className={styles.card}>
        <h2>{UIStrings.SortBy[language]}</h2>
        {reviewOrders.map((option) => (
          <button
            key={option}
            type="button"
            aria-pressed={option === order}
            onClick={() => {
              // The order already in force can be pressed as well and is reported like any other.
              onSort(option);
              onClosed();
            }}
          >
            {UIStrings[option][language]}
            {option === order && <Check />}
          </button>
        ))}
      </div>
      <button type="button" className={styles.cancel} onClick={leave}>
        {UIStrings.Cancel[language]}
      </button>
    </Popup>
  );
}
