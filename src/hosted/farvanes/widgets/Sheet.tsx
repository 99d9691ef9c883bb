import type { ReactNode } from 'react';
import styles from './Sheet.module.css';

interface SheetProps {
  /** As high as most of the screen, with a handle; otherwise as high as a question. */
  kind?: 'tall' | 'question';
  children: ReactNode;
}

/** What the course shows by `PopupComponentManager`. */
export const Sheet = ({ kind = 'tall', children }: SheetProps) => (
  <div className={styles.sheet} data-kind={kind}>
    {children}
  </div>
);
