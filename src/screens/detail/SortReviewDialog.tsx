import { Check } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { device, useBackHandler } from '@/platform';
import { type ReviewOrder, reviewOrders } from './reviews';
import styles from './SortReviewDialog.module.css';

interface Props {
  order: ReviewOrder;
  onSort(order: ReviewOrder): void;
  onClosed(): void;
}

const leaving = 700;
/** Room for the bar that such phones draw over the lower edge. */
const hasHomeBar = device.system === 'ios' && device.hasNotch;

/** The sheet with the orders. A choice closes it at once; otherwise it leaves the way it came. */
export function SortReviewDialog({ order, onSort, onClosed }: Props) {
  const language = useLanguage();
  const [isLeaving, setLeaving] = useState(false);
  const leave = () => setLeaving(true);
  const closed = useRef(onClosed);
  closed.current = onClosed;

  useBackHandler(() => {
    leave();
    return true;
  });
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => closed.current(), leaving);
    return () => clearTimeout(timer);
  }, [isLeaving]);

  return (
    <div className={styles.dim} data-leaving={isLeaving || undefined} data-home-bar={hasHomeBar || undefined}>
      <button type="button" className={styles.outside} aria-label={UIStrings.Close[language]} onClick={leave} />
      <div className={styles.sheet} role="dialog" aria-modal="true" aria-label={UIStrings.SortBy[language]}>
        <div className={styles.card}>
          <h2>{UIStrings.SortBy[language]}</h2>
          {reviewOrders.map((option) => (
            <button
              key={option}
              type="button"
              aria-pressed={option === order}
              onClick={() => {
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
      </div>
    </div>
  );
}
