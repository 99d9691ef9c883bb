import type { CSSProperties } from 'react';
import { useLoadWhenShown } from '@/hosted/kit';
import { Mascot } from '@/img';
import { loadUnitsOfUser, totalPercent } from '../course/scores';
import { I18n } from '../farvanes';
import styles from './ProgressHeader.module.css';

/** How much of the whole course the user has done. */
export function ProgressHeader({ onPressAvatar }: { onPressAvatar?(): void }) {
  const t = I18n.useTexts();
  const { data } = useLoadWhenShown(loadUnitsOfUser);
  const percent = totalPercent(data ?? []);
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
