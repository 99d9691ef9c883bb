/*
 * Sums up the user's progress over all given themes as a count of completed themes and a bar with
 * its percentage.
 */
import { type ThemeRecord, UIStrings, useLanguage } from '@/core';
import { studyStatus } from './progress';
import styles from './StudyStatusCard.module.css';

/** How far the user has come in the whole app. Its sizes follow `--status-width` and `--status-height`. */
export function StudyStatusCard({ themes }: { themes: readonly ThemeRecord[] }) {
  const language = useLanguage();
  // The label moves with the end of the bar. Above 9 percent it is set from the right in white, so
  // 40 gives right: 60%. Up to 9 the fill is too short to hold it, so 5 gives left: 5% and the
  // label starts where the fill ends.
  const { percent, completed } = studyStatus(themes);
  // Only language 0 gets the plural mark after the word for theme.
  const plural = language === 0 ? '(s)' : '';
  return (
    <section className={styles.card}>
      <div className={styles.plate}>
        <p className={styles.texts}>
          <b>{UIStrings.StudyStatus[language]}</b>
          <span>
            {completed} {UIStrings.theme[language]}
            {plural} {UIStrings.completed[language]}
          </span>
        </p>
        <div className={styles.bar}>
          <span className={styles.fill} style={{ width: `${percent}%` }} />
          <span
            className={styles.percent}
            style={percent > 9 ? { right: `${100 - percent}%`, color: '#fff' } : { left: `${percent}%` }}
          >
            {percent}%
          </span>
        </div>
      </div>
    </section>
  );
}
