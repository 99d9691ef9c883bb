import type { CSSProperties } from 'react';
import { Mascot } from '@/img';
import { I18n } from '../farvanes';
import type { Unit } from '../server/records';
import { totalPercent } from '../server/scores';
import styles from './ProgressHeader.module.css';

export interface ProgressHeaderProps {
  /** With the user's scores, once they are there. */
  units: Unit[] | null;
  /** Only where they could not be loaded, and nothing else on the screen offers to try again. */
  onRetry?: false | (() => void);
  onPressAvatar?(): void;
}

/** How much of the whole course the user has done. */
export function ProgressHeader({ units, onRetry, onPressAvatar }: ProgressHeaderProps) {
  const t = I18n.useTexts();
  const percent = units && `${totalPercent(units)}%`;
  return (
    <div className={styles.header}>
      <button type="button" className={styles.avatar} aria-label={t('Profile')} disabled={!onPressAvatar} onClick={onPressAvatar}>
        <Mascot />
      </button>
      <div className={styles.progress}>
        <span>{t('Total_Percent')}</span>
        {!percent && onRetry ? (
          <button type="button" className={styles.retry} onClick={onRetry}>
            {t('Retry')}
          </button>
        ) : (
          <span className={styles.line}>
            <span className={styles.bar} style={{ '--done': percent ?? 0 } as CSSProperties} />
            <span className={styles.percent}>{percent}</span>
          </span>
        )}
      </div>
    </div>
  );
}
