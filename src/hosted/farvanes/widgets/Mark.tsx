/*
 * Draws a square badge with a check or a cross, read out as one image.
 */
import { Check, X } from 'lucide-react';
import styles from './Mark.module.css';

interface MarkProps {
  /**
   * When false, the `data-right` attribute is left out altogether, so its mere presence means
   * right.
   */
  isRight: boolean;
  size: number;
  className?: string;
}

/** Says at a glance whether an answer was right. */
export const Mark = ({ isRight, size, className = '' }: MarkProps) => (
  <span
    className={`${styles.mark} ${className}`}
    style={{ width: size, height: size }}
    data-right={isRight || undefined}
    role="img"
    aria-label={isRight ? '✓' : '✗'}
  >
    {isRight ? <Check /> : <X />}
  </span>
);
