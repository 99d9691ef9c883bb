import type { ReactNode } from 'react';
import { ImageAssets } from '../pictures';
import styles from './EmptyList.module.css';

interface EmptyListProps {
  text: string;
  picture?: ReactNode;
  logo?: ReactNode;
}

/** Stands where a list has nothing to show, and says why. */
export const EmptyList = ({ text, picture, logo }: EmptyListProps) => (
  <div className={styles.empty}>
    <div role="status">
      {picture ?? <ImageAssets.ic_empty className={styles.picture} />}
      <p>{text}</p>
    </div>
    {logo && <div className={styles.logo}>{logo}</div>}
  </div>
);
