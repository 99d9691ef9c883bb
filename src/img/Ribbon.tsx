import type { ReactNode } from 'react';
import styles from './Ribbon.module.css';

/** A banner with swallowtail ends for a title; its size follows the font size, its colour `color`. */
export function Ribbon({ children, className = '' }: { children: ReactNode; className?: string }) {
  return (
    <span className={`${styles.ribbon} ${className}`}>
      <span>{children}</span>
    </span>
  );
}
