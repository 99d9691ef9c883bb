import type { ReactNode, SVGProps } from 'react';

/** A pencil, two halves of a puzzle, a speech bubble with letters, and a cup for whoever comes so far. */
const drawings: ReactNode[] = [
  <g key="pencil" transform="rotate(40 50 50)">
    <rect x="38" y="6" width="24" height="14" rx="6" fill="#ffa9ba" />
    <path d="M38 18h24v50H38z" fill="#ffc83d" />
    <path d="M46 18h8v50h-8z" fill="#ffdd80" />
    <path d="M38 68h24L50 94z" fill="#f6d9a8" />
    <path d="M46 85h8l-4 9z" fill="#2b3a55" />
  </g>,
  <g key="puzzle">
    <path d="M10 26h30v10a9 9 0 1 1 0 18v22H10z" fill="#f8685d" />
    <path d="M52 26h38v50H52V58a13 13 0 0 0 0-22z" fill="#ffc83d" />
    <path d="M18 36h12M18 66h14M66 36h14M66 66h14" stroke="#fff" strokeWidth="5" strokeLinecap="round" />
  </g>,
  <g key="letters">
    <path d="M16 14h68q10 0 10 10v36q0 10-10 10H52L32 90V70H16Q6 70 6 60V24q0-10 10-10z" fill="#fff" />
    <path
      d="M20 56l11-30 11 30M24 46h14"
      fill="none"
      stroke="#4e4cd4"
      strokeWidth="6"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <path
      d="M56 27v29h12a8 8 0 0 0 0-16H56h10a6.500 6.500 0 0 0 0-13z"
      fill="none"
      stroke="#f8685d"
      strokeWidth="6"
      strokeLinejoin="round"
    />
  </g>,
  <g key="cup">
    <path d="M28 22H12q0 26 22 28M72 22h16q0 26-22 28" fill="none" stroke="#f39a1e" strokeWidth="7" strokeLinecap="round" />
    <path d="M26 10h48v24q0 26-24 28-24-2-24-28z" fill="#ffc83d" />
    <path d="M46 60h8v16h-8z" fill="#f39a1e" />
    <rect x="30" y="74" width="40" height="14" rx="5" fill="#7c4a2a" />
    <path d="M50 18l4.500 9 10 1.500-7 7 1.700 10L50 41l-9.200 4.500 1.700-10-7-7 10-1.500z" fill="#fff" />
  </g>,
];

/** Of the review with this place in its unit. */
export const ReviewPicture = ({ reviewNumber, ...props }: { reviewNumber: number } & SVGProps<SVGSVGElement>) => (
  <svg viewBox="0 0 100 100" aria-hidden="true" {...props}>
    {drawings[reviewNumber - 1]}
  </svg>
);
