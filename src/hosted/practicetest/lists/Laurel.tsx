const leaves = [20, 48, 76, 104, 132];

const Branch = () => (
  <>
    <path d="M12 21.2A9 9 0 0 1 5.6 5.4" fill="none" stroke="currentColor" strokeWidth="1.4" strokeLinecap="round" />
    {leaves.map((angle) => (
      <ellipse key={angle} cx="12" cy="21.6" rx="2.6" ry="1.25" fill="currentColor" transform={`rotate(${angle} 12 12.2)`} />
    ))}
  </>
);

/** A wreath for who has passed. */
export const Laurel = () => (
  <svg viewBox="0 0 24 24" aria-hidden="true">
    <Branch />
    <g transform="matrix(-1 0 0 1 24 0)">
      <Branch />
    </g>
  </svg>
);
