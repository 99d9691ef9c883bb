import type { ReactNode } from 'react';
import { BackArrow } from './BackArrow';
import styles from './Sky.module.css';

/** What a course begins with. The host shows it while the course's code is on its way. */
export const Sky = ({ children }: { children?: ReactNode }) => (
  <div className={styles.sky}>
    {children}
    <BackArrow />
  </div>
);
