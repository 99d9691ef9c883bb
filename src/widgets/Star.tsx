import type { CSSProperties } from 'react';
import emptyStar from '@/img/AppStore/star_1.svg';
import fullStar from '@/img/AppStore/star-active.svg';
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

const places = [1, 2, 3, 4, 5];

/** How much of the star at that place shines: 0 to 1. */
const share = (place: number, rating: number) => Math.min(1, Math.max(0, rating - place + 1));

/** A row of five stars; a part of a point fills that part of its star. */
export function Star({ data, width, className, srcActive = fullStar, srcDefault = emptyStar }: Props) {
  const length = typeof width === 'number' ? `${width}px` : width;
  return (
    <span
      role="img"
      aria-label={`${data} / 5`}
      className={`${styles.row} ${className ?? ''}`}
      style={{ '--row': length } as CSSProperties}
    >
      {places.map((place) => {
        const full = share(place, data);
        return (
          <span key={place} className={styles.star}>
            {full < 1 && <img src={srcDefault} alt="" />}
            {full > 0 && <img src={srcActive} alt="" style={{ clipPath: `inset(0 ${(1 - full) * 100}% 0 0)` }} />}
          </span>
        );
      })}
    </span>
  );
}
