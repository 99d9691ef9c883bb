import type { CSSProperties } from 'react';
import { Mascot } from '@/img';
import { I18n } from '../farvanes';
import type { Unit } from '../server/records';
import { totalPercent } from '../server/scores';
import styles from './ProgressHeader.module.css';

interface ProgressHeaderProps {
  /** With the user's scores, once they are there. */
  units: Unit[] | null;
  onPressAvatar?(): void;
}

/** How much of the whole course the user has done. */
export function ProgressHeader({ units, onPressAvatar }: ProgressHeaderProps) {
  const t = I18n.useTexts();
  const percent = totalPercent(units ?? []);
  return (
    <div className={styles.header}>
      <button type="button" className={styles.avatar} aria-label={t('Profile')} disabled={!onPressAvatar} onClick={onPressAvatar}>
        <Mascot />
      </button>
      <div className={styles.progress}>
        <span>{t('Total_Percent')}</span>
        <span className={styles.line}>
          <span className={styles.bar} style={{ '--done': `${percent}%` } as CSSProperties} />
          {percent}%
        </span>
      </div>
    </div>
  );
}
