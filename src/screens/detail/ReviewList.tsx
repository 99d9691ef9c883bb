import { ChevronDown } from 'lucide-react';
import { useRef, useState } from 'react';
import { type DataApp, UIStrings, useLanguage } from '@/core';
import { useSettling } from '@/platform';
import detail from './AppDetail.module.css';
import { RatingBox } from './RatingBox';
import { ReviewCard } from './ReviewCard';
import styles from './ReviewList.module.css';
import type { Review, ReviewOrder } from './reviews';
import { SortReviewDialog } from './SortReviewDialog';

interface Props {
  isShown: boolean;
  app: DataApp;
  reviews: readonly Review[];
  order: ReviewOrder;
  onSort(order: ReviewOrder): void;
  onPress(review: Review): void;
}

/** All reviews of an app, in the order that the user likes. */
export function ReviewList({ isShown, app, reviews, order, onSort, onPress }: Props) {
  const language = useLanguage();
  const [isSorting, setSorting] = useState(false);
  const list = useRef<HTMLDivElement>(null);
  useSettling(isShown, list);
  // Another app may take the page over while the sheet is open.
  if (isSorting && !isShown) setSorting(false);
  return (
    <div ref={list} className={styles.list} inert={!isShown} data-hidden={!isShown || undefined}>
      <div key={app.Id} className={styles.scroller}>
        <div className={detail.heading}>
          <h2>{UIStrings.RateAndComment[language]}</h2>
        </div>
        <RatingBox app={app} />
        <button type="button" className={styles.sort} onClick={() => setSorting(true)}>
          {UIStrings[order][language]}
          <ChevronDown />
        </button>
        {reviews.map((review, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two reviews may be the same in every field
          <ReviewCard key={place} review={review} onPress={onPress} />
        ))}
      </div>
      {isSorting && <SortReviewDialog order={order} onSort={onSort} onClosed={() => setSorting(false)} />}
    </div>
  );
}
