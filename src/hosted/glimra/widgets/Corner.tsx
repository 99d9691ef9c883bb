import type { ReactNode } from 'react';
import { sizeStyle } from '@/hosted/kit';
import { scale } from '../sizes';
import styles from './Corner.module.css';

/** Buttons at the top right, one above the other. */
export const Corner = ({ children }: { children: ReactNode }) => (
  <div className={styles.corner} style={sizeStyle(scale, { right: 59.4, top: 64.7, gap: 21.5 })}>
    {children}
  </div>
);
