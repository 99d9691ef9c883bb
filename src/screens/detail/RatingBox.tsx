/*
 * Shows the average in a badge beside one bar for each entry of the rate list. The badge is a
 * circle over four squares, each turned 22.5 degrees further, which gives sixteen evenly spaced
 * points.
 */
import { type DataApp, UIStrings, useLanguage } from '@/core';
import { Stars } from '@/img';
import { Star } from '@/widgets';
import styles from './RatingBox.module.css';

/** The average, and how many gave how many stars. */
export function RatingBox({ app }: { app: DataApp }) {
  const language = useLanguage();
  // The defaults step in for undefined only, not for null. In the list percentRate is a fraction:
  // 0.25 makes a bar 25% wide that is read out as 25 %. The label is rounded, the width is not.
  const { AverageEvaluation = 0, TotalVote, evaluedUserRateList = [] } = app;
  return (
    <div className={styles.box}>
      <div className={styles.average}>
        <span className={styles.badge}>
          <svg viewBox="-50 -50 100 100" aria-hidden="true">
            {[0, 22.5, 45, 67.5].map((turn) => (
              <rect key={turn} x="-34" y="-34" width="68" height="68" rx="9" transform={`rotate(${turn})`} />
            ))}
            <circle r="36" />
          </svg>
          <strong>{AverageEvaluation}</strong>
        </span>
        <Star data={AverageEvaluation} width="7.5em" />
        <span>
          {TotalVote ?? 0} {UIStrings.Reviews[language]}
        </span>
      </div>
      <ul className={styles.bars}>
        {evaluedUserRateList.map(({ id, starNumber, color, percentRate }) => (
          <li key={id}>
            <span className={styles.number}>{starNumber}</span>
            <Stars value={1} color={color} />
            <span className={styles.track} role="img" aria-label={`${Math.round(percentRate * 100)} %`}>
              <span style={{ width: `${percentRate * 100}%`, background: color }} />
            </span>
          </li>
        ))}
      </ul>
    </div>
  );
}
