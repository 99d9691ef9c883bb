/*
 * Draws the two pictures for a search with nothing to list, one before typing and one after a
 * search without results. Each puts its own parts as children into a shared frame and book, and
 * what comes later is painted over what comes before. Coordinates count in the frame's view box of
 * 240 × 128, save those inside the glass, which count from its centre.
 */
import type { ReactNode } from 'react';
import styles from './pictures.module.css';

/**
 * The pale shape has to come before the children, or it would cover them. Screen readers skip the
 * picture, so its message must also stand in text.
 */
const Picture = ({ children }: { children: ReactNode }) => (
  <svg className={styles.picture} viewBox="0 0 240 128" aria-hidden="true">
    <path d="M34 104c-22-14-20-44 4-54 8-30 44-42 70-26 30-18 74-8 82 22 26 6 32 42 10 58z" fill="#eaf2fe" />
    {children}
  </svg>
);

/** A book that lies open. */
const Book = ({ children }: { children?: ReactNode }) => (
  <>
    <path d="M56 50v56q34-8 64 4 30-12 64-4V50" fill="#2a73e0" />
    <path d="M62 42v56q32-7 58 6V50q-26-15-58-8z" fill="#fff" stroke="#a9caf9" strokeWidth="1.500" />
    <path d="M178 42v56q-32-7-58 6V50q26-15 58-8z" fill="#fff" stroke="#a9caf9" strokeWidth="1.500" />
    {children}
  </>
);

/**
 * The circle has no centre of its own and so sits at 0, 0, which the group moves to `x`, `y`. The
 * handle comes first, so that the lens covers its inner end.
 */
const Glass = ({ x, y, children }: { x: number; y: number; children?: ReactNode }) => (
  <g transform={`translate(${x} ${y})`}>
    <path d="m17 17 17 17" stroke="#d95d14" strokeWidth="9" strokeLinecap="round" />
    <circle r="21" fill="#fff" fillOpacity=".92" stroke="#ffa43a" strokeWidth="5.500" />
    {children}
  </g>
);

/**
 * Three lines of print, 9 apart, with `y` as their key. The curve is relative to its start: from
 * 72 with width 38 and tilt 5, a line ends at 110 and 5 lower. A negative tilt makes it rise, for
 * the right page.
 */
const lines = (from: number, width: number, tilt: number) =>
  [62, 71, 80].map((y) => <path key={y} d={`M${from} ${y}q${width / 2} ${tilt - 3} ${width} ${tilt}`} />);

/** Nothing was typed: the book is open, and its letters wait. */
export const NothingTyped = () => (
  <Picture>
    <Book>
      <g fill="none" stroke="#c9dcfa" strokeWidth="3" strokeLinecap="round">
        {lines(72, 38, 5)}
        {lines(130, 38, -5)}
      </g>
    </Book>
    <g fontWeight="800" textAnchor="middle">
      <text x="92" y="34" fontSize="24" fill="#2a73e0" transform="rotate(-12 92 26)">
        a
      </text>
      <text x="122" y="25" fontSize="19" fill="#ffa43a" transform="rotate(8 122 20)">
        b
      </text>
      <text x="150" y="36" fontSize="22" fill="#5fae4e" transform="rotate(14 150 30)">
        c
      </text>
    </g>
  </Picture>
);

/** Nothing was found: the page below the glass is empty. */
export const NothingFound = () => (
  <Picture>
    <Book>
      <g fill="none" stroke="#c9dcfa" strokeWidth="3" strokeLinecap="round">
        {lines(72, 38, 5)}
      </g>
    </Book>
    <Glass x={148} y={60}>
      <text y="10" fontSize="28" fontWeight="800" textAnchor="middle" fill="#2a73e0">
        ?
      </text>
    </Glass>
  </Picture>
);
