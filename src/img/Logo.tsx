/*
 * Joins the mascot and the name, set as live text, into one picture.
 */
import type { SVGProps } from 'react';
import { Mascot } from './Mascot';

/** Pelo beside the name. 376 × 183. */
export function Logo(props: SVGProps<SVGSVGElement>) {
  // The label speaks for the whole, since the mascot is hidden from screen readers. `textLength`
  // holds the name between x 158 and 372 in whatever font loads.
  return (
    <svg viewBox="0 0 376 183" role="img" aria-label="Pelorin" {...props}>
      <Mascot x="0" y="10" width="160" height="160" />
      <text
        x="158"
        y="124"
        fill="#055381"
        fontSize="66"
        fontWeight="800"
        textLength="214"
        style={{ fontFamily: 'var(--font-title)' }}
      >
        Pelorin
      </text>
    </svg>
  );
}
