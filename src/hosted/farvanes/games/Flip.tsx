/*
 * Keeps both faces mounted and only switches which one assistive technology may read, so a face
 * does not lose its state when turned.
 */
import type { ReactNode } from 'react';
import styles from './Flip.module.css';

interface FlipProps {
  /**
   * When false, data-turned is left off entirely, so a style can test for the attribute's mere
   * presence.
   */
  isTurned: boolean;
  front: ReactNode;
  back: ReactNode;
  className?: string;
}

/** Two faces, of which one is seen. */
export const Flip = ({ isTurned, front, back, className = '' }: FlipProps) => (
  <span className={`${styles.flip} ${className}`} data-turned={isTurned || undefined}>
    <span aria-hidden={isTurned}>{front}</span>
    <span aria-hidden={!isTurned}>{back}</span>
  </span>
);
