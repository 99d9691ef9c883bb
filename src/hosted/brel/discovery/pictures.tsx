import type { ReactNode } from 'react';

/** The pictures on the tiles, over a disc of 86 that begins at 8, -2. */
const picture = (content: ReactNode) => (
  <svg viewBox="0 0 120 80" aria-hidden="true">
    {content}
  </svg>
);

/** A speech bubble with the commonest of all sounds. */
export const disco_phonetic = picture(
  <>
    <path d="M22 6h60a11 11 0 0 1 11 11v32a11 11 0 0 1-11 11H52L37 76V60H22a11 11 0 0 1-11-11V17A11 11 0 0 1 22 6Z" fill="#fff" />
    <path d="M40 26c8-9 23-6 23 8 0 9-6 15-13 15-8 0-12-6-12-13h25" fill="none" stroke="#0068b8" strokeWidth="5.500" />
    <path d="M101 20q8 13 0 26M109 13q13 20 0 40" fill="none" stroke="#ffd166" strokeWidth="4.500" strokeLinecap="round" />
  </>,
);

/** One verb turns into another form of itself. */
export const disco_irregular = picture(
  <g fontFamily="var(--bold)" fontSize="19" textAnchor="middle">
    <g transform="rotate(-6 38 24)">
      <rect x="6" y="6" width="62" height="33" rx="8" fill="#fff" />
      <text x="37" y="28" fill="#b84a08">
        go
      </text>
    </g>
    <g transform="rotate(5 76 58)">
      <rect x="40" y="42" width="72" height="33" rx="8" fill="#ffe3a3" />
      <text x="76" y="64" fill="#7a3300">
        went
      </text>
    </g>
    <path
      d="M78 17q17 2 17 17m-6-6 6 7 6-7"
      fill="none"
      stroke="#fff"
      strokeWidth="4"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </g>,
);

/** A page with its first lines, and the pencil that writes them. */
export const disco_writing = picture(
  <>
    <path d="M20 4h46l16 16v50a6 6 0 0 1-6 6H20a6 6 0 0 1-6-6V10a6 6 0 0 1 6-6Z" fill="#fff" />
    <path d="M66 4v10a6 6 0 0 0 6 6h10z" fill="#cfe3b8" />
    <path d="M25 26h28M25 38h46M25 50h34" stroke="#8fb56a" strokeWidth="4.500" strokeLinecap="round" />
    <g transform="rotate(40 78 46)">
      <path d="M71 8h14v44l-7 15-7-15z" fill="#ffb938" />
      <path d="M71 8h14v7H71z" fill="#ff7d6b" />
      <path d="M71 52h14l-7 15z" fill="#ffe9c9" />
      <path d="m75.300 61 2.700 6 2.700-6z" fill="#373b45" />
    </g>
  </>,
);

/** Two children who say who they are. */
export const disco_firstname = picture(
  <>
    <path d="M12 78q2-26 24-26t24 26z" fill="#ffd166" />
    <path d="M17 34c0-26 38-26 38 0v18H17z" fill="#5a3418" />
    <circle cx="36" cy="34" r="14" fill="#ffd9b8" />
    <path d="M22 32q14-2 18-12 4 9 10 11-1-17-14-17T22 32Z" fill="#5a3418" />
    <path d="M58 78q2-24 23-24t23 24z" fill="#fff" />
    <circle cx="81" cy="38" r="14" fill="#f2c199" />
    <path d="M66 37c-3-22 33-24 30-1-4-2-5-5-6-8-8 3-17 2-21 1 0 4-1 6-3 8Z" fill="#2b2f45" />
    <g fill="#373b45">
      <circle cx="31" cy="35" r="1.900" />
      <circle cx="41" cy="35" r="1.900" />
      <circle cx="76" cy="39" r="1.900" />
      <circle cx="86" cy="39" r="1.900" />
    </g>
    <path d="M32 41q4 4 8 0M77 45q4 4 8 0" fill="none" stroke="#b3552f" strokeWidth="2" strokeLinecap="round" />
  </>,
);
