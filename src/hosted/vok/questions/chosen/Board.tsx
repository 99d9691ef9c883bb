import type { ReactNode } from 'react';
import styles from './Board.module.css';

interface BoardProps {
  title?: string;
  children: ReactNode;
}

/** A white board whose upper edge lies below a blue card with what is asked. */
export const Board = ({ title, children }: BoardProps) => (
  <div className={styles.place}>
    <p className={styles.card}>{title}</p>
    <div className={styles.board}>{children}</div>
  </div>
);
