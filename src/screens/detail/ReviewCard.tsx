import { Stars } from '@/img';
import { helper } from '@/services';
import styles from './ReviewCard.module.css';
import { type Review, scoreColor } from './reviews';

/** A review in short; a press shows it whole. */
export function ReviewCard({ review, onPress }: { review: Review; onPress(review: Review): void }) {
  const { Name, Title, Description, StarScore, Created_Date } = review;
  return (
    <button type="button" className={styles.card} onClick={() => onPress(review)}>
      <span className={styles.head}>
        <span>
          <strong>{Name}</strong>
          <span className={styles.date}>{helper.FormatDate(Created_Date)}</span>
        </span>
        <Stars
          value={StarScore}
          of={5}
          color={scoreColor(StarScore)}
          role="img"
          aria-hidden={false}
          aria-label={`${StarScore} / 5`}
        />
      </span>
      <span className={styles.title}>{Title}</span>
      {Description && <span className={styles.text}>{Description}</span>}
    </button>
  );
}
