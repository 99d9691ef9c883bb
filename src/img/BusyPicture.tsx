/*
 * Draws a small animated scene around the `body` and `restingWing` of the mascot, with an eye and
 * a bill of its own. Groups carry classes of the module stylesheet, which does the moving; the
 * component keeps no state. A change to those two shared shapes in `Mascot` shows here as well.
 */
import type { SVGProps } from 'react';
import styles from './BusyPicture.module.css';
import { body, restingWing } from './Mascot';

/** Pelo's pouch catches what falls from a cloud. Moves; 520 × 220. */
export function BusyPicture({ color = '#d5f2fa', ...props }: SVGProps<SVGSVGElement>) {
  // The three falling things are drawn around 0,0 and have no place of their own here, so without
  // the stylesheet they would pile up in the top left corner. The bird sits in two groups because
  // a CSS transform on an element replaces its `transform` attribute: the outer one places and
  // scales it, the inner one is free to nod. At scale .74 its feet, at y 192, land at 62 + 142 =
  // 204, on the grass.
  return (
    <svg viewBox="0 0 520 220" aria-hidden="true" {...props}>
      <path d="M0 0h520v220H0z" fill={color} />
      <g fill="#fff">
        <path className={styles.drift} d="M40 92q0-18 20-18q6-22 30-20q20 0 26 18q22-2 22 20z" opacity=".9" />
        <path className={styles.driftLate} d="M392 66q0-14 16-14q6-16 24-15q16 1 20 14q18-1 18 15z" opacity=".9" />
      </g>
      <path d="M0 196q90-26 190-12t180-4t150 8v32H0z" fill="#8fd6a5" />
      <path d="M0 206q120-16 250-4t270-6v24H0z" fill="#4dbb6b" />
      <path d="M272 44q0-20 22-20q8-20 32-18q22 2 28 18q24-2 24 20z" fill="#9adcf4" />
      <g className={styles.falling}>
        <path d="M0-11l3.4 7 7.6 1-5.5 5.3 1.3 7.7-6.8-3.6-6.8 3.6 1.3-7.7L-11-3l7.6-1z" fill="#ffc233" />
        <rect x="-9" y="-11" width="18" height="22" rx="3" fill="#ff7a59" />
        <circle r="10" fill="#8b6fd6" />
      </g>
      <g transform="translate(186 62) scale(.74)">
        <g className={styles.nod}>
          {body}
          <path d="M106 72q38 10 80 0q8 44-30 46q-38 0-50-46z" fill="#f39a1e" />
          <path className={styles.bill} d="M104 70q40-10 84-12q8 0 6 6q-2 5-8 6q-40 8-80 6z" fill="#ffc233" />
          <circle cx="80" cy="80" r="8" fill="#ffa8a0" />
          <circle cx="99" cy="56" r="11" fill="#fff" />
          <circle cx="103" cy="53" r="6.5" fill="#1d3b4a" />
          <circle cx="105" cy="51" r="2.2" fill="#fff" />
          {restingWing}
        </g>
      </g>
    </svg>
  );
}
