/*
 * Draws one review as a button, so a press anywhere on the card hands that same review object back
 * through onPress. An empty date or description is left out, whereas the title is drawn
 * unconditionally because Review requires one.
 */
import { helper } from '@/services';
import styles from './ReviewCard.module.css';
import type { Review } from './reviews';
import { Score } from './Score';

/** A review in short; a press shows it whole. */
export function ReviewCard({ review, onPress }: { review: Review; onPress(review: Review): void }) {
  const { Name, Title, Description, StarScore, Created_Date } = review;
  return (
    <button type="button" className={styles.card} onClick={() => onPress(review)}>
      <span className={styles.head}>
        <span>
          <strong>{Name}</strong>
          <span className={styles.date}>{Created_Date && helper.FormatDate(Created_Date)}</span>
        </span>
        <Score score={StarScore} />
      </span>
      <span className={styles.title}>{Title}</span>
      {Description && <span className={styles.text}>{Description}</span>}
    </button>
  );
}
