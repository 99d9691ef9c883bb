import { LoadingIndicator, sizeStyle } from '@/hosted/kit';
import { BackArrow } from '@/widgets';
import { t } from '../glimra';
import { scale } from '../sizes';
import styles from './Loading.module.css';

/** Covers the screen that waits, and goes with it when it is closed. */
export const Loading = () => (
  <div className={styles.layer} style={sizeStyle(scale, { padding: 20, radius: 8, text: 20, gap: 12 })}>
    <div className={styles.card}>
      <LoadingIndicator color="#004278" />
      {t('pleaseWait')}...
    </div>
    <BackArrow isLate />
  </div>
);
