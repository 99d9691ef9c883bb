import { type CSSProperties, type ReactNode, useId } from 'react';
import styles from './ProgressCircle.module.css';

interface Props {
  /** Diameter; without it the ring fills its box. */
  width?: number;
  /** 0 to 1. */
  progress: number;
  /** One colour, or two between which it goes over from left to right. */
  colorBook: string | readonly [string, string];
  /** Of the two colours the ring has the first one while it is empty, and goes over to the second as it fills. */
  isBlended?: boolean;
  /** Colour of what is still to do. */
  colorZero?: string;
  colorTextContent?: string;
  /** Shown in place of the percent; null for nothing. */
  textContent?: ReactNode;
  /** Of the line, where the diameter is 107. */
  thickness?: number;
  /** What lies inside. */
  colorGround?: string;
  /** Degrees that a full ring goes round; a part of a circle is open at the bottom. */
  turn?: number;
  /** Filled anticlockwise. */
  isMirrored?: boolean;
  /** Milliseconds in which a change of the progress is drawn. */
  duration?: number;
}

/** A ring that fills from its top, with the percent inside. */
export function ProgressCircle({ width, progress, colorBook, isBlended, colorZero = '#0000001A', ...look }: Props) {
  const {
    textContent,
    colorTextContent = '#036194',
    thickness = 9,
    colorGround = '#fff',
    turn = 360,
    isMirrored,
    duration,
  } = look;
  const ring = { cx: 53.5, cy: 53.5, r: (107 - thickness) / 2, fill: 'none', strokeWidth: thickness, pathLength: 360 };
  const start = turn === 360 ? -90 : 270 - turn / 2;
  const share = Math.max(0, Math.min(progress, 1));
  const filled = turn * share;
  const [first, second] = typeof colorBook === 'string' ? [colorBook] : colorBook;
  const gradient = useId();
  const hasGradient = second && !isBlended;
  const color = second && isBlended ? `color-mix(in srgb, ${second} ${100 * share}%, ${first})` : first;
  return (
    <span
      className={styles.circle}
      style={
        {
          width,
          color: colorTextContent,
          '--inside': colorGround,
          '--duration': `${duration ?? 0}ms`,
          '--empty': first,
        } as CSSProperties
      }
    >
      <svg viewBox="0 0 107 107" aria-hidden="true" data-mirrored={isMirrored || undefined} data-blended={isBlended || undefined}>
        {hasGradient && (
          <linearGradient id={gradient} gradientUnits="userSpaceOnUse" x1="0" y1="107" x2="107" y2="0">
            <stop stopColor={first} />
            <stop offset="1" stopColor={second} />
          </linearGradient>
        )}
        <g transform={`rotate(${start} 53.5 53.5)`} strokeLinecap="round">
          <circle {...ring} stroke={colorZero} strokeDasharray={turn === 360 ? undefined : `${turn} 360`} />
          {(filled > 0 || duration) && (
            <circle
              {...ring}
              className={styles.filled}
              stroke={hasGradient ? `url(#${gradient})` : color}
              strokeDasharray={`${filled} 360`}
              opacity={filled > 0 ? 1 : 0}
            />
          )}
        </g>
      </svg>
      {textContent !== null && <span>{textContent || `${Math.round(1000 * progress) / 10}%`}</span>}
    </span>
  );
}
