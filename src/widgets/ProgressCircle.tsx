import type { CSSProperties } from 'react';
import styles from './ProgressCircle.module.css';

interface Props {
  /** Diameter; without it the ring fills its box. */
  width?: number;
  /** 0 to 1. */
  progress: number;
  colorBook: string;
  /** Colour of what is still to do. */
  colorZero?: string;
  colorTextContent?: string;
  /** Shown in place of the percent. */
  textContent?: string;
}

const thickness = 9;
const radius = (107 - thickness) / 2;

/** A ring that fills from its top, with the percent inside. */
export function ProgressCircle({ width, progress, colorBook, colorZero = '#0000001A', ...text }: Props) {
  const { textContent, colorTextContent = '#036194' } = text;
  const ring = { cx: 53.5, cy: 53.5, r: radius, fill: 'none', strokeWidth: thickness };
  return (
    <span className={styles.circle} style={{ width, color: colorTextContent } as CSSProperties}>
      <svg viewBox="0 0 107 107" aria-hidden="true">
        <circle {...ring} fill="#fff" stroke={colorZero} />
        {progress > 0 && (
          <circle
            {...ring}
            stroke={colorBook}
            strokeLinecap="round"
            pathLength={1}
            strokeDasharray={`${Math.min(progress, 1)} 1`}
            transform="rotate(-90 53.5 53.5)"
          />
        )}
      </svg>
      <span>{textContent || `${Math.round(1000 * progress) / 10}%`}</span>
    </span>
  );
}
