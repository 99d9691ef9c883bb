import type { ReactNode } from 'react';
import styles from './Report.module.css';

/** A number of the report, with what it counts. */
export const Figure = ({ label, children }: { label: string; children: ReactNode }) => (
  <p className={styles.figure}>
    {label}: <b>{children}</b>
  </p>
);
