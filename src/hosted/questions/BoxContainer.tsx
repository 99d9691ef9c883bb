import type { ReactNode } from 'react';
import styles from './BoxContainer.module.css';

interface BoxContainerProps {
  className?: string;
  /** Whether it begins with the upper edge of the pad. */
  isHead?: boolean;
  children: ReactNode;
}

/** A sheet of note paper on its pad. */
export const BoxContainer = ({ className = '', isHead = true, children }: BoxContainerProps) => (
  <div className={`${styles.pad} ${className}`} data-head={isHead}>
    <div className={styles.paper}>{children}</div>
  </div>
);
