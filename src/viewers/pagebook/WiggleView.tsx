import type { CSSProperties, ReactNode } from 'react';
import styles from './WiggleView.module.css';

interface Props {
  /** Milliseconds of one swing to both sides and back. */
  duration?: number;
  className?: string;
  style?: CSSProperties;
  children: ReactNode;
}

/** Keeps swinging what it holds, so that it is noticed. */
export const WiggleView = ({ duration = 1000, className = '', style, children }: Props) => (
  <span className={`${styles.wiggle} ${className}`} style={{ ...style, animationDuration: `${duration}ms` }}>
    {children}
  </span>
);
