import type { ReactNode } from 'react';
import styles from './TabTitle.module.css';

interface Props {
  /** In pixels of the stage, with the inset. */
  height: number;
  /** Space for the device's own bar. */
  inset: number;
  children: ReactNode;
}

/** The head of a page in a tab of the start screen. */
export const TabTitle = ({ height, inset, children }: Props) => (
  <header className={styles.band} style={{ height, paddingTop: inset }}>
    <h1>{children}</h1>
  </header>
);
