import { Check } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { useLanguage } from '@/app';
import { addBackHandler } from '@/platform';
import { UIStrings } from '@/services';
import { type ReviewOrder, reviewOrders } from './reviews';
import styles from './SortReviewDialog.module.css';

interface Props {
  order: ReviewOrder;
  onSort(order: ReviewOrder): void;
  onClosed(): void;
}

const leaving = 700;

/** The sheet with the orders. A choice closes it at once; otherwise it leaves the way it came. */
export function SortReviewDialog({ order, onSort, onClosed }: Props) {
  const language = useLanguage();
  const [isLeaving, setLeaving] = useState(false);
  const closed = useRef(onClosed);
  closed.current = onClosed;

  useEffect(
    () =>
      addBackHandler(() => {
        setLeaving(true);
        return true;
      }),
    [],
  );
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => closed.current(), leaving);
    return () => clearTimeout(timer);
  }, [isLeaving]);

  return (
    <div
      className={styles.dim}
      data-leaving={isLeaving || undefined}
      onPointerDown={(event) => event.target === event.currentTarget && setLeaving(true)}
    >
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
        <button type="button" className={styles.cancel} onClick={() => setLeaving(true)}>
          {UIStrings.Cancel[language]}
        </button>
      </div>
    </div>
  );
}
