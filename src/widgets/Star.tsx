import type { CSSProperties } from 'react';
import emptyStars from '@/img/AppStore/stars-empty.svg';
import fullStars from '@/img/AppStore/stars-full.svg';
import { litShare } from './litShare';
import styles from './Star.module.css';

interface Props {
  /** 0 to 5. */
  data: number;
  /** Width of the row, in pixels or as any length of CSS. */
  width: number | string;
  className?: string;
}

/** A row of five stars; a part of a point fills that part of its star. Two elements in all, since lists show hundreds. */
export function Star({ data, width, className = '' }: Props) {
  const lit: CSSProperties = { backgroundImage: `url("${fullStars}")`, clipPath: `inset(0 ${(1 - litShare(data)) * 100}% 0 0)` };
  return (
    <span
      role="img"
      aria-label={`${data} / 5`}
      className={`${styles.row} ${className}`}
      style={{ width, backgroundImage: `url("${emptyStars}")` }}
    >
      <span className={styles.lit} style={lit} />
    </span>
  );
}
