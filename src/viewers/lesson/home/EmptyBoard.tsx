import { UIStrings, useLanguage } from '@/core';
import { Mascot } from '@/img';
import styles from './EmptyBoard.module.css';

/** Stands where a theme or a lesson has nothing to play yet. */
export function EmptyBoard() {
  return (
    <div className={styles.empty}>
      <Mascot pose="sleep" />
      <p>{UIStrings.CommingSoon[useLanguage()]}</p>
    </div>
  );
}
