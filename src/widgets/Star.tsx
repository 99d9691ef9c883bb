import type { CSSProperties } from 'react';
import emptyStar from '@/img/AppStore/star_1.svg';
import fullStar from '@/img/AppStore/star-active.svg';
import { litShare } from './litShare';
import styles from './Star.module.css';

interface Props {
  /** 0 to 5. */
  data: number;
  /** Width of the row, in pixels or as any length of CSS. */
  width: number | string;
  className?: string;
  srcActive?: string;
  srcDefault?: string;
}

/** A row of five stars; a part of a point fills that part of its star. Two elements in all, since lists show hundreds. */
export function Star({ data, width, className = '', srcActive = fullStar, srcDefault = emptyStar }: Props) {
  const row: CSSProperties = { width, backgroundImage: `url("${srcDefault}")` };
  const lit: CSSProperties = { backgroundImage: `url("${srcActive}")`, clipPath: `inset(0 ${(1 - litShare(data)) * 100}% 0 0)` };
  return (
    <span role="img" aria-label={`${data} / 5`} className={`${styles.row} ${className}`} style={row}>
      <span className={styles.lit} style={lit} />
    </span>
  );
}
