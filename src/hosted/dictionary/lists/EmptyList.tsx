import type { ReactNode } from 'react';
import { ImageAssets } from '../pictures';
import styles from './EmptyList.module.css';

/** Stands where a list has nothing to show, and says why. */
export const EmptyList = ({ text, logo }: { text: string; logo?: ReactNode }) => (
  <div className={styles.empty}>
    <div role="status">
      <ImageAssets.ic_empty className={styles.picture} />
      <p>{text}</p>
    </div>
    {logo && <div className={styles.logo}>{logo}</div>}
  </div>
);
